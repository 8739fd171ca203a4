import type { ReactNode, Ref } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';
import { getGradientStyle, getPromotionFill } from '@/ui/gradient';
import { type GradientToken, useTheme } from '@/ui/theme';

export interface CardMediaProps extends ViewProps {
  ref?: Ref<View>;
  /** The gradient behind the picture. */
  background?: GradientToken;
  image?: ReactNode;
  /** Darkens the lower half, so that light text is readable on any picture. */
  hasOwnShadow?: boolean;
}

/** A card's picture. The children are laid over it, with the first one at the top and the last one at the bottom. */
export function CardMedia({ background, image, hasOwnShadow, style, children, ...rest }: CardMediaProps) {
  const theme = useTheme();
  const shade = theme.gradients['gradient-8'];
  return (
    <View {...rest} style={[stylesBase.media, style]}>
      <View style={[stylesBase.picture, getPromotionFill(theme, background)]}>{image}</View>
      <View style={[stylesBase.content, hasOwnShadow && shade && getGradientStyle(shade)]}>{children}</View>
    </View>
  );
}

const stylesBase = StyleSheet.create({
  media: { flex: 1, alignItems: 'stretch' },
  picture: { flex: 1, minHeight: 152, alignItems: 'center', justifyContent: 'center' },
  content: { ...StyleSheet.absoluteFill, justifyContent: 'space-between' },
});
