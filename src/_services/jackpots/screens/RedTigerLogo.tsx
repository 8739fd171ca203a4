/*
 * Draws a round logo of 24 by 24 in theme colours: a filled disc, and over it three stripes that
 * inherit the fill of the `Svg`.
 */
import { Circle, Path, Svg } from '@/ui/svg';
import { useTheme } from '@/ui/theme';

export function RedTigerLogo() {
  const { colors } = useTheme();
  return (
    <Svg width={24} height={24} viewBox="0 0 24 24" fill={colors['secondary-17']}>
      <Circle cx={12} cy={12} r={12} fill={colors['error-500']} />
      <Path d="M7 5c3 2 3.5 5 2 14-2-5-3.5-9-2-14zM12 4c2.5 3 2.5 8 0 16-2-6-2-12 0-16zM17 5c1.5 5 0 9-2 14-1.5-9-1-12 2-14z" />
    </Svg>
  );
}
