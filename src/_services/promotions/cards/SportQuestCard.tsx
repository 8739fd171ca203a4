/*
 * Shows a sport quest with its reward, conditions, remaining time and progress. The name and the
 * picture lead to the sportsbook, while the info button opens the terms in a modal. Texts and
 * pictures take different paths: texts go through `usePickByLang`, whereas the picture is looked
 * up by the current language and then by the default one. The card keeps no state of its own, so
 * new progress appears when the caller passes an updated `promo`.
 */
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useSelector } from 'react-redux';
import { getInitDataDefaultLangSelector } from '@/core/init-data/selectors';
import { countNoun } from '@/core/language/countNoun';
import { useLang } from '@/core/language/hooks';
import { usePickByLang } from '@/core/language/usePickByLang';
import { useTranslation } from '@/core/language/useTranslation';
import { go } from '@/core/routing/history';
import { parseBackgroundColor } from '@/ui/banner';
import { ButtonBox } from '@/ui/button';
import {
  Card,
  CardBadge,
  CardBody,
  CardFooter,
  CardHeader,
  CardMedia,
  CardMediaOverlay,
  CardMediaPrize,
} from '@/ui/card';
import { Countdown } from '@/ui/countdown';
import { Icon } from '@/ui/icon';
import { ProgressBar } from '@/ui/progress';
import { Typography } from '@/ui/typography';
import { EPromotionsModalNames, usePromotionsModal } from '../modals';
import type { SportQuest } from '../types';
import { PromoCardInfo } from './PromoCardInfo';
import { PromoCardMinBet } from './PromoCardMinBet';
import { PromoCardNote } from './PromoCardNote';
import { PromoPicture } from './PromoPicture';

interface SportQuestCardProps {
  promo: SportQuest;
  /**
   * Without this callback the close button is left out. The card doesn't hide itself, so the
   * caller has to remove it.
   */
  onClose?: () => void;
  style?: StyleProp<ViewStyle>;
}

/** Remaining time from which the countdown is red, in ms. */
export const WARNING_TIME = 6 * 60 * 60 * 1000;

/**
 * The bar's percentage is rounded to a whole number: 3 of 8 bets is 37.5 and shows as 38%. The
 * countdown gets `WARNING_TIME`, which is 21,600,000 ms, as the limit for its warning colour.
 */
export function SportQuestCard({ promo, onClose, style }: SportQuestCardProps) {
  const { t } = useTranslation();
  const pick = usePickByLang();
  // The fallback keeps this a string, because it serves as a key of `imageSrc`.
  const lang = useLang() ?? '';
  // Tried when the current language has no picture, or one with an empty address. If this language
  // has none either, `PromoPicture` gets an undefined `uri`.
  const defaultLang = useSelector(getInitDataDefaultLangSelector) ?? '';
  // Returns a function that opens the modal. It is given the whole `description`, not a text
  // already picked for the current language.
  const showTerms = usePromotionsModal(EPromotionsModalNames.sportQuestModal);
  const { description, imageSrc, progress } = promo;
  // Used twice: as the visible name and as the label of the progress bar.
  const title = pick(promo.title);
  // Shared by the name and the picture, so that both presses lead to the same page.
  const openSportsbook = () => go('/sports');

  return (
    <Card hasShadow style={[stylesBase.card, style]}>
      <CardHeader
        left={
          <>
            <Pressable accessibilityRole="link" hitSlop={6} style={stylesBase.name} onPress={openSportsbook}>
              <CardBadge left={<Icon name="sport" size={24} />}>
                <Typography strong numberOfLines={2}>
                  {title}
                </Typography>
              </CardBadge>
            </Pressable>
            <PromoCardInfo onPress={() => showTerms({ description })} />
          </>
        }
        right={
          onClose && (
            <ButtonBox accessibilityLabel={t('Close')} hitSlop={14} onPress={onClose}>
              <Icon name="close" size={16} />
            </ButtonBox>
          )
        }
      />
      <CardBody>
        {/* Screen readers and keyboards use the name, which opens the same page. */}
        <Pressable accessible={false} tabIndex={-1} style={stylesBase.media} onPress={openSportsbook}>
          <CardMedia
            background={parseBackgroundColor(promo.background)}
            // Unlike texts, pictures have no English fallback.
            image={<PromoPicture uri={imageSrc[lang]?.original || imageSrc[defaultLang]?.original} />}
          >
            <CardMediaOverlay
              left={<PromoCardMinBet value={promo.min_bet} />}
              right={
                <PromoCardNote>
                  <CardBadge inversed left={<Icon name="min-coefficient" size={16} />}>
                    <Typography size="sm" strong>
                      {promo.min_coefficient}
                    </Typography>
                  </CardBadge>
                </PromoCardNote>
              }
            />
            <CardMediaPrize
              title={`${t('Reward')}:`}
              subtitle={pick(promo.reward)}
              count={
                <Countdown
                  isRow
                  totalTime={promo.counter}
                  isExpired={WARNING_TIME}
                  title={`${t('Ends in')}:`}
                  daysLabel={t('d')}
                  hoursLabel={t('h')}
                  minutesLabel={t('m')}
                  secondsLabel={t('s')}
                />
              }
            />
          </CardMedia>
        </Pressable>
      </CardBody>
      <CardFooter>
        <View style={stylesBase.progress}>
          <ProgressBar
            label={title}
            mode="mini"
            size="full"
            thickness="l"
            withTitles
            isReverseTitles
            max={progress.total}
            current={progress.current}
            renderMinValue={() => t('Target')}
            renderCurrentValue={(current) => `${Math.round((current / progress.total) * 100)}%`}
            renderMaxValue={(total) => countNoun(t, total, 'bet', 'bets')}
          />
        </View>
      </CardFooter>
    </Card>
  );
}

/**
 * The height is fixed, so the picture takes what the header and footer leave. `maxWidth` narrows
 * the card in a container of less than 360, and `flexShrink` lets a long name give way to the info
 * button.
 */
const stylesBase = StyleSheet.create({
  card: { flexGrow: 0, width: 360, maxWidth: '100%', height: 256 },
  name: { flexShrink: 1, marginRight: 8 },
  media: { flex: 1 },
  progress: { flex: 1 },
});
