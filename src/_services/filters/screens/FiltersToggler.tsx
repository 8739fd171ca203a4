/*
 * Draws a row with a title and a switch. The row keeps no state: `checked` sets the switch and
 * `onChange` passes on the new value, so the parent must store it and render again.
 */
import { StyleSheet, View } from 'react-native';
import { Toggler } from '@/ui/form';
import { Typography } from '@/ui/typography';

interface FiltersTogglerProps {
  title: string;
  checked: boolean;
  onChange: (checked: boolean) => void;
}

export function FiltersToggler({ title, checked, onChange }: FiltersTogglerProps) {
  return (
    <View style={stylesBase.row}>
      <Typography style={stylesBase.title}>{title}</Typography>
      <Toggler isCheck={checked} accessibilityLabel={title} onChange={onChange} />
    </View>
  );
}

const stylesBase = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 8, paddingHorizontal: 12 },
  title: { flexShrink: 1 },
});
