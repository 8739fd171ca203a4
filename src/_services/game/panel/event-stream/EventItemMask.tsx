import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Path, Svg } from '@/ui/svg';
import { useTheme } from '@/ui/theme';

const SIZE = 72;
/** The cover reaches beyond the picture, whose edge would shine through where it falls between two pixels. */
const BEYOND = 2;

/** A hexagon with round corners in a box of 100: each corner is an arc of 60 degrees around a point of its own. */
const outline = Array.from({ length: 6 }, (_, corner) => {
  const direction = corner * 60 - 90;
  const center = pointAt(50, 50, 40, direction);
  return Array.from({ length: 7 }, (_, step) => pointAt(...center, 10, direction - 30 + step * 10));
}).flat();

function pointAt(x: number, y: number, radius: number, degrees: number): [number, number] {
  const angle = (degrees * Math.PI) / 180;
  return [x + radius * Math.cos(angle), y + radius * Math.sin(angle)];
}

/** In the hexagon's units. */
const edge = (BEYOND * 100) / SIZE;
const viewBox = `${-edge} ${-edge} ${100 + 2 * edge} ${100 + 2 * edge}`;
const outside = `M-9-9H109V109H-9Z M${outline.map((point) => point.map((value) => value.toFixed(5)).join(' ')).join('L')}Z`;

/** Shows its content through a hexagon: the ground of the tab covers what lies outside. */
export function EventItemMask({ children }: { children: ReactNode }) {
  const { colors } = useTheme();
  return (
    <View style={stylesBase.box}>
      {children}
      <Svg width={SIZE + 2 * BEYOND} height={SIZE + 2 * BEYOND} viewBox={viewBox} style={stylesBase.cover}>
        <Path d={outside} fillRule="evenodd" fill={colors['secondary-18']} />
      </Svg>
    </View>
  );
}

const stylesBase = StyleSheet.create({
  box: { width: SIZE, height: SIZE, overflow: 'hidden' },
  cover: { position: 'absolute', left: -BEYOND, top: -BEYOND, pointerEvents: 'none' },
});
