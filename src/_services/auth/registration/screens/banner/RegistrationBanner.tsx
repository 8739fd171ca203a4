/*
 * Draws the welcome banner of the registration on a gradient. If the server supplies a title, a
 * picture and offers, these are shown; if one of them is missing, the app's own offers appear with
 * labels placed over an icon. Which labels appear depends on the enabled services and the free bet
 * amount in the store. Both variants print their texts with `RegistrationBannerDescription`.
 */
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { useSelector } from 'react-redux';
import { EInitDataServices } from '@/core/init-data/enums';
import {
  getInitDataMediaUrlSelector,
  getInitDataRegistrationFreeBetAmountSelector,
  getIsServiceEnabledSelector,
} from '@/core/init-data/selectors';
import { getPromotionFill } from '@/ui/gradient';
import { ImageLazyLoader } from '@/ui/image';
import { useScreenChanger } from '@/ui/screen';
import { type ColorToken, type GradientToken, useTheme } from '@/ui/theme';
import { Typography, textShadow } from '@/ui/typography';
import type { RegistrationConstructor } from '../../records';
import { useRegistrationBannerTranslationMessages } from './messages';
import { RegistrationBannerDescription } from './RegistrationBannerDescription';
import { RegistrationBannerIcon } from './RegistrationBannerIcon';

/**
 * From this width on, the title of the server's offers is set in the larger size.
 */
const TABLET_WIDTH = 768;

interface RegistrationBannerProps {
  constructorTitleTranslation?: string;
  /** File name of the image. */
  constructorBanner?: string;
  constructorTranslations?: RegistrationConstructor['description'];
  constructorBannerGradient?: string;
}

/** Shows the welcome offers: those from the server, or else the app's own. */
export function RegistrationBanner({
  constructorTitleTranslation: title,
  constructorBanner: picture,
  constructorTranslations: offers,
  constructorBannerGradient: gradient,
}: RegistrationBannerProps) {
  // `||` also replaces an empty string with the default gradient. The cast only satisfies the
  // type: a name from the server isn't checked here.
  const fill = getPromotionFill(useTheme(), (gradient || 'gradient-2') as GradientToken);
  return (
    <View style={[stylesBase.banner, fill]}>
      {title && picture && offers ? (
        <ServerOffers title={title} picture={picture} offers={offers} />
      ) : (
        <DefaultOffers />
      )}
    </View>
  );
}

interface ServerOffersProps {
  title: string;
  picture: string;
  offers: NonNullable<RegistrationConstructor['description']>;
}

/**
 * Takes the first three offers and ignores further ones. Entries may be missing, hence the `?.`
 * below; a missing offer prints no text.
 */
function ServerOffers({ title, picture, offers: [first, second, third] }: ServerOffersProps) {
  const mediaUrl = useSelector(getInitDataMediaUrlSelector);
  const { width } = useScreenChanger();
  // Smaller than the default sizes, so that three offers fit.
  const size = third?.title ? ({ titleSize: 'lg', subTitleSize: 'sm' } as const) : undefined;
  // The thumbnail is requested at 168x128, the same size as `picture` in the styles, so the two
  // should change together. The third offer is printed without its subtitle.
  return (
    <>
      <ImageLazyLoader
        src={{ uri: `${mediaUrl}/media/m_thumbs/unsafe/168x128/smart/${picture}` }}
        accessibilityLabel="Banner"
        style={stylesBase.picture}
        imgStyle={stylesBase.picture}
      />
      <View style={stylesBase.texts}>
        <Typography kind="secondary-13" size={width >= TABLET_WIDTH ? 'm' : 'sm'} style={textShadow}>
          {title}
        </Typography>
        <RegistrationBannerDescription title={first?.title} subTitle={first?.subtitle} {...size} />
        <RegistrationBannerDescription title={second?.title} subTitle={second?.subtitle} {...size} />
        <RegistrationBannerDescription title={third?.title} {...size} />
      </View>
    </>
  );
}

/**
 * The deposit bonus is always labelled, free spins need the casino, and the free bet needs sport
 * as well as an amount.
 */
function DefaultOffers() {
  const texts = useRegistrationBannerTranslationMessages();
  const hasCasino = useSelector(getIsServiceEnabledSelector(EInitDataServices.CASINO));
  const hasSport = useSelector(getIsServiceEnabledSelector(EInitDataServices.SPORT));
  // "10" and "10 CAD" both count as an amount, the latter because `NaN` is not equal to 0. "0" and
  // "0.00" become 0 and hide the free bet, as does a missing amount.
  const freeBetAmount = useSelector(getInitDataRegistrationFreeBetAmountSelector);
  // Not `Number(…) > 0`: an amount with a currency gives `NaN`.
  const hasFreeBet = hasSport && Boolean(freeBetAmount) && Number(freeBetAmount) !== 0;
  // Selects the icon and the label positions together, so that the texts land on the matching
  // picture.
  const isTriple = hasCasino && hasFreeBet;

  // Positions are offsets within the box around the icon. With the casino but no free bet, the
  // deposit label sits at top 10 and free spins at left 70, top 60. With all three, they move to
  // top 5 and to left 20, top 58, and the free bet stands at left 84, top 55. Without the casino,
  // the free bet keeps that same place.
  const labels: [text: string, isShown: boolean, place: ViewStyle, kind?: ColorToken][] = [
    [texts.titleDepositBonus, true, { left: 30, top: isTriple ? 5 : 10, width: 50 }],
    [texts.titleFreeSpins, hasCasino, isTriple ? { left: 20, top: 58, width: 50 } : { left: 70, top: 60 }],
    [texts.titleFreeBet, hasFreeBet, { left: 84, top: 55 }, 'secondary-1'],
  ];
  // Each label uses its text as the key, so the three texts must differ in each language. The
  // inner `View` holds only the icon and the labels, which are positioned absolutely and take no
  // space in the row.
  return (
    <>
      <View>
        <RegistrationBannerIcon isTriple={isTriple} />
        {labels.map(
          ([text, isShown, place, kind]) =>
            isShown && (
              <RegistrationBannerDescription key={text} subTitle={text} kind={kind} style={[stylesBase.label, place]} />
            ),
        )}
      </View>
      {/* The text names all offers, even those of a service that is off. */}
      <View style={stylesBase.texts}>
        <Typography kind="secondary-13" style={textShadow}>
          {texts.welcome}
        </Typography>
        <RegistrationBannerDescription title={texts.upTo} subTitle={texts.firstDeposit} />
        <RegistrationBannerDescription title={texts.freeSpins} subTitle={texts.days} />
        <RegistrationBannerDescription title={texts.freeBet} />
      </View>
    </>
  );
}

/**
 * `minHeight` equals the height of the picture, so a banner with little text is no lower than one
 * with a picture. `overflow` clips the content to the rounded corners.
 */
const stylesBase = StyleSheet.create({
  banner: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    minHeight: 128,
    marginBottom: 20,
    borderRadius: 8,
    overflow: 'hidden',
  },
  picture: { flexShrink: 1, width: 168, height: 128, overflow: 'hidden' },
  texts: { flex: 1, minWidth: 186, paddingRight: 8 },
  label: { position: 'absolute' },
});
