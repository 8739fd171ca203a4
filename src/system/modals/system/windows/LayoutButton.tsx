import { Pressable, StyleSheet } from 'react-native';
import { Path, Svg } from '@/ui/svg';

const ACTIVE = '#7B52E2';
const bars = {
  top: 'M0 18V10.5A10.5 10.5 0 0 1 10.5 0h39A10.5 10.5 0 0 1 60 10.5V18Z',
  center: 'M0 21h60v18H0Z',
  bottom: 'M0 42h60v7.5A10.5 10.5 0 0 1 49.5 60h-39A10.5 10.5 0 0 1 0 49.5Z',
};

type LayoutName = keyof typeof bars;

const drawLayout = (active: LayoutName) => (
  <Svg width={40} height={40} viewBox="0 0 60 60">
    {(Object.keys(bars) as LayoutName[]).map((name) => (
      <Path key={name} d={bars[name]} fill={name === active ? ACTIVE : '#c9cbd1'} />
    ))}
  </Svg>
);

export const layoutIcons = { top: drawLayout('top'), center: drawLayout('center'), bottom: drawLayout('bottom') };

interface LayoutButtonProps {
  layout: LayoutName;
  isActive?: boolean;
  onPress?: () => void;
}

export function LayoutButton({ layout, isActive = false, onPress }: LayoutButtonProps) {
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={layout}
      style={[stylesBase.button, isActive && stylesBase.active]}
      onPress={onPress}
    >
      {layoutIcons[layout]}
    </Pressable>
  );
}

const stylesBase = StyleSheet.create({
  button: { marginHorizontal: 12, padding: 15 },
  active: { borderWidth: 4, borderColor: '#7b52e2', borderRadius: 10 },
});
