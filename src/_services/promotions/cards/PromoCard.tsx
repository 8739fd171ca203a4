/*
 * Lays out the card of a competition: a header with its name and state, a picture, and a footer
 * that the caller supplies. The name and the picture both call `openPage`, so the card itself
 * knows no route. The state and the number of participants go unchanged to `PromoCardLabel`, which
 * decides what the right side of the header shows.
 */
import type { ReactNode } from 'react';
import { Pressable, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { usePickByLang } from '@/core/language/usePickByLang';
import { usePickPicture } from '@/core/language/usePickPicture';
import type { ByLang, ThumbImage } from '@/core/media/types';
import { parseBackgroundColor } from '@/ui/banner';
import { Card, CardBadge, CardBody, CardHeader, CardMedia } from '@/ui/card';
import { Icon, type IconName } from '@/ui/icon';
import { Typography } from '@/ui/typography';
import { PromoCardLabel } from './PromoCardLabel';
import { PromoPicture } from './PromoPicture';

interface PromoCardProps {
  /**
   * A `currentState` other than "active", "upcoming" or "finished" leaves the right side of the
   * header empty.
   */
  promo: { name: ByLang<string>; background: string; currentState: string; participants: number };
  icon: IconName;
  picture?: ByLang<ThumbImage>;
  openPage: () => void;
  /**
   * Placed inside the media area, along with the picture, so a press on it can also open the page.
   */
  children?: ReactNode;
  /**
   * Inserted without a wrapper, so the caller has to bring its own footer element.
   */
  footer: ReactNode;
  style?: StyleProp<ViewStyle>;
}

export function PromoCard({ promo, icon, picture, openPage, children, footer, style }: PromoCardProps) {
  const name = usePickByLang()(promo.name);
  const pickPicture = usePickPicture();

  return (
    <Card hasShadow style={[stylesBase.card, style]}>
      <CardHeader
        left={
          <Pressable accessibilityRole="link" hitSlop={6} style={stylesBase.name} onPress={openPage}>
            <CardBadge left={<Icon name={icon} size={32} />}>
              <Typography strong numberOfLines={2}>
                {name}
              </Typography>
            </CardBadge>
          </Pressable>
        }
        right={<PromoCardLabel status={promo.currentState} participants={promo.participants} />}
      />
      <CardBody flat style={stylesBase.body}>
        {/* Screen readers and keyboards use the name, which opens the same page. */}
        <Pressable accessible={false} tabIndex={-1} style={stylesBase.media} onPress={openPage}>
          <CardMedia
            background={parseBackgroundColor(promo.background)}
            image={<PromoPicture uri={pickPicture(picture)} />}
          >
            {children}
          </CardMedia>
        </Pressable>
      </CardBody>
      {footer}
    </Card>
  );
}

/**
 * `minHeight` lets a tall footer stretch the card beyond 256.
 */
const stylesBase = StyleSheet.create({
  card: { flexGrow: 0, width: 360, minHeight: 256 },
  name: { flexShrink: 1 },
  body: { flexGrow: 1 },
  // A height in proportion to the width would fill the screen in landscape.
  media: { flexGrow: 1, flexShrink: 0, flexBasis: 152 },
});
