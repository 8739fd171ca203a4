import type { ReactNode } from 'react';
import { Pressable, type PressableProps, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { useTranslation } from '@/core/language/useTranslation';
import { GradientBlock } from '@/ui/gradient';

export interface EdgeArrowProps extends Omit<PressableProps, 'style'> {
  /** Places the arrow at the right edge and mirrors its content. */
  isNext?: boolean;
  /** Fades out the row behind the arrow. */
  gradient?: boolean;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** A button over the left or right edge of a row, as high as the row. */
export function EdgeArrow({ isNext = false, gradient = false, style, children, ...rest }: EdgeArrowProps) {
  const { t } = useTranslation();
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={isNext ? t('Next') : t('Previous')}
      hitSlop={2}
      {...rest}
      style={({ pressed }) => [
        stylesBase.arrow,
        isNext ? stylesBase.next : stylesBase.previous,
        pressed && stylesBase.pressed,
        style,
      ]}
    >
      {gradient && <GradientBlock kind="gradient-9" style={stylesBase.shade} />}
      {children}
    </Pressable>
  );
}

const stylesBase = StyleSheet.create({
  arrow: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    zIndex: 1,
    width: 42,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
  },
  pressed: { opacity: 0.6 },
  previous: { left: 0 },
  next: { right: 0, transform: [{ scaleX: -1 }] },
  // The first 28 points of the mirrored gradient are opaque. `left` moves them beyond the row's edge.
  shade: { ...StyleSheet.absoluteFill, left: -28, transform: [{ scaleX: -1 }] },
});
