import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { Place } from '@/ui/layers';
import { AnchoredOverlay, type AnchoredOverlayProps } from '@/ui/overlay';
import { ARROW, placeTip, type TooltipPlacement } from './placeTip';

export interface TooltipSurfaceProps extends Omit<AnchoredOverlayProps<Place>, 'place' | 'children'> {
  placement: TooltipPlacement;
  /** Of bubble and arrow. */
  color: string;
  contentStyle?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** A bubble with an arrow that points at its anchor. */
export function TooltipSurface({ placement, color, contentStyle, children, ...rest }: TooltipSurfaceProps) {
  return (
    <AnchoredOverlay {...rest} place={(...frames) => placeTip(placement, ...frames)}>
      {(spot) => (
        <>
          <View style={[stylesBase.content, { backgroundColor: color }, contentStyle]}>{children}</View>
          {spot && <View style={[stylesBase.arrow, arrows[spot.side](spot.arrow, color)]} />}
        </>
      )}
    </AnchoredOverlay>
  );
}

const stylesBase = StyleSheet.create({
  content: { paddingVertical: 8, borderRadius: 4 },
  arrow: { position: 'absolute', borderColor: 'transparent' },
});

const { length } = ARROW;
const half = ARROW.width / 2;
const across = { borderLeftWidth: half, borderRightWidth: half };
const upright = { borderTopWidth: half, borderBottomWidth: half };

/** By the side on which the bubble stands. */
const arrows: Record<TooltipPlacement, (offset: number, color: string) => ViewStyle> = {
  top: (left, color) => ({ ...across, left, bottom: -length, borderTopWidth: length, borderTopColor: color }),
  bottom: (left, color) => ({ ...across, left, top: -length, borderBottomWidth: length, borderBottomColor: color }),
  left: (top, color) => ({ ...upright, top, right: -length, borderLeftWidth: length, borderLeftColor: color }),
  right: (top, color) => ({ ...upright, top, left: -length, borderRightWidth: length, borderRightColor: color }),
};
