import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Path, Svg } from '@/ui/svg';
import { useTheme } from '@/ui/theme';

/** Rectangle with a rounded hexagon cut out. Extends 2 pixels beyond the picture, whose edge could otherwise show. */
const COVER =
  'M-2-2H74V74H-2Z M32.4 1A7.2 7.2 0 0 1 39.6 1L64.5 15.4A7.2 7.2 0 0 1 68.1 21.6V50.4A7.2 7.2 0 0 1 64.5 56.6' +
  'L39.6 71A7.2 7.2 0 0 1 32.4 71L7.5 56.6A7.2 7.2 0 0 1 3.9 50.4V21.6A7.2 7.2 0 0 1 7.5 15.4Z';

/** Clips its content to a hexagon, by covering the corners with the background colour. */
export function EventItemMask({ children }: { children: ReactNode }) {
  const { colors } = useTheme();
  return (
    <View style={stylesBase.box}>
      {children}
      <Svg width={76} height={76} viewBox="-2 -2 76 76" style={stylesBase.cover}>
        <Path d={COVER} fillRule="evenodd" fill={colors['secondary-18']} />
      </Svg>
    </View>
  );
}

const stylesBase = StyleSheet.create({
  box: { width: 72, height: 72, overflow: 'hidden' },
  cover: { position: 'absolute', left: -2, top: -2, pointerEvents: 'none' },
});
