import { Pressable, StyleSheet } from 'react-native';
import { Path, Svg } from '@/ui/svg';

const ACTIVE_COLOR = '#7B52E2';

/** SVG paths of the three parts of a page. */
const pageParts = {
  top: 'M0 18V10.5A10.5 10.5 0 0 1 10.5 0h39A10.5 10.5 0 0 1 60 10.5V18Z',
  center: 'M0 21h60v18H0Z',
  bottom: 'M0 42h60v7.5A10.5 10.5 0 0 1 49.5 60h-39A10.5 10.5 0 0 1 0 49.5Z',
};

type LayoutName = keyof typeof pageParts;

/** An icon of a page with one part highlighted. */
const renderIcon = (active: LayoutName) => (
  <Svg width={40} height={40} viewBox="0 0 60 60">
    {(Object.keys(pageParts) as LayoutName[]).map((name) => (
      <Path key={name} d={pageParts[name]} fill={name === active ? ACTIVE_COLOR : '#c9cbd1'} />
    ))}
  </Svg>
);

export const layoutIcons = { top: renderIcon('top'), center: renderIcon('center'), bottom: renderIcon('bottom') };

interface LayoutButtonProps {
  layout: LayoutName;
  isActive?: boolean;
  onPress?: () => void;
}

/** A button for one of the page layouts in the demo settings. Choosing a layout has no effect yet. */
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
  active: { borderWidth: 4, borderColor: ACTIVE_COLOR, borderRadius: 10 },
});
