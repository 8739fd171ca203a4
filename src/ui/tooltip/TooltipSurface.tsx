/*
 * Draws the bubble and arrow inside an `AnchoredOverlay`. The overlay calls `placeTip` with the
 * sizes of anchor, bubble and container, then hands the result to the render function, which needs
 * it just for the arrow.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { Place } from '@/ui/layers';
import { AnchoredOverlay, type AnchoredOverlayProps } from '@/ui/overlay';
import { ARROW, placeTip, type TooltipPlacement } from './placeTip';

export interface TooltipSurfaceProps extends Omit<AnchoredOverlayProps<Place>, 'getPosition' | 'children'> {
  /**
   * The preferred side. The arrow follows the side in the calculated position instead, so it still
   * points at the anchor when the bubble has been flipped.
   */
  placement: TooltipPlacement;
  /** Colour of the bubble and its arrow. */
  color: string;
  contentStyle?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** A bubble with an arrow that points at its anchor. */
export function TooltipSurface({ placement, color, contentStyle, children, ...rest }: TooltipSurfaceProps) {
  // Until there is a position, the bubble is rendered without an arrow.
  return (
    <AnchoredOverlay {...rest} getPosition={(anchor, tip, container) => placeTip(placement, anchor, tip, container)}>
      {(position) => (
        <>
          <View style={[stylesBase.content, { backgroundColor: color }, contentStyle]}>{children}</View>
          {position && <View style={[stylesBase.arrow, arrows[position.side](position.arrow, color)]} />}
        </>
      )}
    </AnchoredOverlay>
  );
}

const stylesBase = StyleSheet.create({
  content: { paddingVertical: 8, borderRadius: 4 },
  arrow: { position: 'absolute', borderColor: 'transparent' },
});

/**
 * Taken from the constant that `placeTip` calculates with, so that the drawn arrow matches the
 * space left for it.
 */
const { length } = ARROW;
const halfWidth = ARROW.width / 2;
/**
 * Two transparent borders of 6 meet in the middle and form the arrow's width of 12.
 */
const horizontal = { borderLeftWidth: halfWidth, borderRightWidth: halfWidth };
const vertical = { borderTopWidth: halfWidth, borderBottomWidth: halfWidth };

/** Styles of the arrow for a bubble on each side of the anchor. The arrow is a triangle made of borders. */
const arrows: Record<TooltipPlacement, (offset: number, color: string) => ViewStyle> = {
  // Above the anchor, the coloured top border tapers downwards to a tip. The negative offset puts
  // the arrow outside the bubble, touching its edge.
  top: (left, color) => ({ ...horizontal, left, bottom: -length, borderTopWidth: length, borderTopColor: color }),
  bottom: (left, color) => ({ ...horizontal, left, top: -length, borderBottomWidth: length, borderBottomColor: color }),
  left: (top, color) => ({ ...vertical, top, right: -length, borderLeftWidth: length, borderLeftColor: color }),
  right: (top, color) => ({ ...vertical, top, left: -length, borderRightWidth: length, borderRightColor: color }),
};
