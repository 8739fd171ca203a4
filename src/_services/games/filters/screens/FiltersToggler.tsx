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
      <Typography size="sm" style={stylesBase.title}>
        {title}
      </Typography>
      <Toggler isCheck={checked} accessibilityLabel={title} onChange={onChange} />
    </View>
  );
}

const stylesBase = StyleSheet.create({
  row: { width: '50%', flexDirection: 'row-reverse', alignItems: 'center', gap: 8, paddingHorizontal: 4 },
  title: { flex: 1 },
});
