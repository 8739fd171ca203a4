import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Path, Svg } from '@/ui/svg';
import { useTheme } from '@/ui/theme';

/** Width and height of the picture, in pixels. */
const SIZE = 72;
/** How far the mask extends beyond the picture, in pixels, so that no edge shines through. */
const BLEED = 2;

/** Points of a hexagon with round corners, in a box of 100 by 100. Each corner is an arc of 60 degrees. */
const outline = Array.from({ length: 6 }, (_, corner) => {
  const direction = corner * 60 - 90;
  const center = pointAt(50, 50, 40, direction);
  return Array.from({ length: 7 }, (_, step) => pointAt(...center, 10, direction - 30 + step * 10));
}).flat();

function pointAt(x: number, y: number, radius: number, degrees: number): [number, number] {
  const angle = (degrees * Math.PI) / 180;
  return [x + radius * Math.cos(angle), y + radius * Math.sin(angle)];
}

/** `BLEED` in the units of the view box. */
const edge = (BLEED * 100) / SIZE;
const viewBox = `${-edge} ${-edge} ${100 + 2 * edge} ${100 + 2 * edge}`;
/** Path of a rectangle that covers the view box, with the hexagon cut out. */
const coverPath = `M-9-9H109V109H-9Z M${outline.map((point) => point.map((value) => value.toFixed(5)).join(' ')).join('L')}Z`;

/** Clips its content to a hexagon, by covering the corners with the background colour. */
export function EventItemMask({ children }: { children: ReactNode }) {
  const { colors } = useTheme();
  return (
    <View style={stylesBase.box}>
      {children}
      <Svg width={SIZE + 2 * BLEED} height={SIZE + 2 * BLEED} viewBox={viewBox} style={stylesBase.cover}>
        <Path d={coverPath} fillRule="evenodd" fill={colors['secondary-18']} />
      </Svg>
    </View>
  );
}

const stylesBase = StyleSheet.create({
  box: { width: SIZE, height: SIZE, overflow: 'hidden' },
  cover: { position: 'absolute', left: -BLEED, top: -BLEED, pointerEvents: 'none' },
});
