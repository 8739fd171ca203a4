/*
 * Wraps its children in a pressable area that opens a bubble with more content. `useTooltip` holds
 * the open state and the preferred side, and `TooltipSurface` draws the bubble next to the same
 * anchor ref. The bubble closes through the surface's `onClose` or by a press on its text, and
 * both end in `handleHideTip`.
 */
import { type ReactNode, useRef } from 'react';
import { Pressable, type StyleProp, type View, type ViewStyle } from 'react-native';
import { type ColorToken, useTheme } from '@/ui/theme';
import { type TypeSize, Typography } from '@/ui/typography';
import type { TooltipPlacement } from './placeTip';
import { TooltipSurface, type TooltipSurfaceProps } from './TooltipSurface';
import { useTooltip } from './useTooltip';

/**
 * `satisfies` checks the tokens but keeps the two keys, from which the type of the `color` prop is
 * derived.
 */
const backgrounds = { fancy: 'brand-color-1-500', dark: 'secondary-18' } satisfies Record<string, ColorToken>;

const paddings = { s: 8, m: 16, l: 20, xl: 30 };

/**
 * The omitted props are either set by the tooltip itself or offered below in another form, such as
 * `color`, which is a key here and a colour value in the surface. The others are passed on.
 */
export interface TooltipProps
  extends Omit<
    TooltipSurfaceProps,
    'anchor' | 'visible' | 'placement' | 'color' | 'onClose' | 'contentStyle' | 'style'
  > {
  /**
   * A string also becomes the accessibility label of the pressable area; other content leaves it
   * without one.
   */
  content: ReactNode;
  placement?: TooltipPlacement;
  color?: keyof typeof backgrounds;
  padding?: keyof typeof paddings;
  typographySize?: TypeSize;
  /** Style of the pressable area around the children. */
  childStyle?: StyleProp<ViewStyle>;
  /** Style of the bubble's content. */
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

export function Tooltip({
  content,
  placement = 'top',
  color = 'fancy',
  padding = 'm',
  typographySize = 'm',
  childStyle,
  style,
  children,
  ...rest
}: TooltipProps) {
  const { colors } = useTheme();
  const anchor = useRef<View>(null);
  // This side is still a preference: `placeTip` may turn the bubble to the opposite side once its
  // size is known.
  const { position: preferredPlacement, showTip, handleShowTip, handleHideTip } = useTooltip(placement, anchor);
  return (
    <>
      <Pressable
        ref={anchor}
        accessibilityRole="button"
        accessibilityLabel={typeof content === 'string' ? content : undefined}
        aria-expanded={showTip}
        hitSlop={14}
        onPress={handleShowTip}
        style={childStyle}
      >
        {children}
      </Pressable>
      <TooltipSurface
        {...rest}
        anchor={anchor}
        visible={showTip}
        placement={preferredPlacement}
        color={colors[backgrounds[color]]}
        onClose={handleHideTip}
        contentStyle={[{ paddingHorizontal: paddings[padding] }, style]}
      >
        {/* Screen readers reach nothing else while the tooltip is open. */}
        <Typography size={typographySize} kind="secondary-17" onPress={handleHideTip}>
          {content}
        </Typography>
      </TooltipSurface>
    </>
  );
}
