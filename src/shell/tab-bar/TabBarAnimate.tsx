import { StyleSheet, View } from 'react-native';
import { Motion } from '@/ui/motion';
import { Defs, LinearGradient, Rect, Stop, Svg } from '@/ui/svg';
import { useColorTheme } from '@/ui/theme';

/** Time for one rotation, in ms. */
const ROTATION_TIME = 3_000;

/** Rotating light behind an item. `inside` covers the light except at the edges, so it looks like a moving border. */
export function TabBarAnimate() {
  const light = useColorTheme('brand-color-1-500');
  const background = useColorTheme('secondary-7');

  return (
    <View style={stylesBase.frame}>
      <Motion from={{ rotate: 0 }} to={{ rotate: 360 }} duration={ROTATION_TIME} loop style={stylesBase.layer}>
        <Svg width="100%" height="100%" viewBox="0 0 140 152">
          <Defs>
            <LinearGradient id="light" x1="0" y1="0" x2="0" y2="1">
              <Stop offset={0.625} stopColor={light} />
              <Stop offset={1} stopColor={light} stopOpacity={0} />
            </LinearGradient>
          </Defs>
          <Rect width={84} height={87} fill="url(#light)" />
        </Svg>
      </Motion>
      <View style={[stylesBase.inside, { backgroundColor: background }]} />
    </View>
  );
}

const stylesBase = StyleSheet.create({
  frame: { position: 'absolute', top: 2, bottom: 2, left: -8, right: -8, borderRadius: 9, overflow: 'hidden' },
  layer: { position: 'absolute', top: '-50%', left: '-50%', width: '200%', height: '200%' },
  inside: { position: 'absolute', top: 3, bottom: 3, left: 3, right: 3, borderRadius: 8 },
});
