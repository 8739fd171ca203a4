/*
 * Shows a promotional widget as one large link with a picture, a title and a text. Whether the
 * player is logged in selects the variant of the title, text and address, so these change together
 * on login or logout. A widget with a `counter` also gets a running total over its picture.
 */
import { Pressable, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { useSelector } from 'react-redux';
import { Amount } from '@/_services/user/amount';
import { getUserIsLogged } from '@/_services/user/selectors';
import { usePickByLang } from '@/core/language/usePickByLang';
import { useTranslation } from '@/core/language/useTranslation';
import { unescapeHtml } from '@/core/media/unescapeHtml';
import { go } from '@/core/routing/history';
import { openOrAlert } from '@/platform/openOrAlert';
import { parseBackgroundColor } from '@/ui/banner';
import { Card, CardBody, CardContent, CardMedia, CardMediaInfo, CardMediaOverlay } from '@/ui/card';
import { Chip } from '@/ui/chip';
import { ImageLazyLoader } from '@/ui/image';
import { Typography } from '@/ui/typography';
import type { PromotionsWidget } from '../types';

interface WidgetCardProps {
  promo: PromotionsWidget;
  style?: StyleProp<ViewStyle>;
}

export function WidgetCard({ promo, style }: WidgetCardProps) {
  const pickByLang = usePickByLang();
  // These strings are the keys under which `title`, `text`, `url` and `isExternal` keep their
  // variants, so they have to match the widget's data.
  const audience = useSelector(getUserIsLogged) ? 'auth' : 'non_auth';

  // The language is picked first and HTML entities are decoded afterwards, so "&amp;amp;" appears
  // as "&amp;" in the card.
  const pickText = (texts: PromotionsWidget['title']) => unescapeHtml(pickByLang(texts[audience]));
  const title = pickText(promo.title);
  // A "ru" picture is shown in all languages.
  const picture = promo.widget_images?.ru?.original || promo.widget_image.original;

  const openLink = () => {
    const url = promo.url[audience];
    // A widget may have no address for this audience. The press then does nothing.
    if (!url) return;
    // External addresses are handed to the platform, and others go through the app's own router.
    if (promo.isExternal[audience]) openOrAlert(url);
    else go(url);
  };
  return (
    <Card hasShadow style={[stylesBase.card, style]}>
      <Pressable
        accessibilityRole="link"
        style={({ pressed }) => [stylesBase.press, pressed && stylesBase.pressed]}
        onPress={openLink}
      >
        <CardBody style={stylesBase.media}>
          <CardMedia
            background={parseBackgroundColor(promo.background)}
            // Never cropped: the picture may contain text.
            image={<ImageLazyLoader src={{ uri: picture }} fullSize fit="contain" />}
          >
            <CardMediaOverlay right={promo.label && <Chip kind="fancy" text={promo.label} />} />
            {!!promo.counter && <RunningTotal counter={promo.counter} />}
          </CardMedia>
        </CardBody>
        <CardContent title={title} text={pickText(promo.text).trim()} style={stylesBase.content} />
      </Pressable>
    </Card>
  );
}

function RunningTotal({ counter }: { counter: Record<string, number> }) {
  const { t } = useTranslation();
  const titles: Partial<Record<string, string>> = {
    tournament_prizes: t('Total tournament rewards received'),
    jackpots_won: t('Total Jackpots won'),
    jackpots_sum: t('Total Jackpot'),
  };
  // Shows just the first entry: `{ jackpots_sum: 1200 }` gives the name "jackpots_sum" and the
  // value 1200. A name absent from `titles` shows its amount without a title.
  const [total] = Object.entries(counter);
  // An empty object is truthy and passes the caller's check, so it has to be caught here.
  if (!total) return null;
  const [name, value] = total;
  return (
    <CardMediaInfo size="m">
      {titles[name] && <Typography align="center">{titles[name]}</Typography>}
      <Typography size="2xl" strong align="center">
        <Amount value={value} hideCoins />
      </Typography>
    </CardMediaInfo>
  );
}

const stylesBase = StyleSheet.create({
  card: { flexGrow: 0, width: 360, minHeight: 256 },
  press: { flex: 1 },
  pressed: { opacity: 0.8 },
  // The card is higher than 256 if its texts need more than 104.
  media: { flexBasis: 152 },
  content: { minHeight: 104 },
});
