import { StyleSheet } from 'react-native';
import { Toggler } from '@/ui/form';
import { Typography } from '@/ui/typography';

interface FiltersTogglerProps {
  title: string;
  checked: boolean;
  onChange: (checked: boolean) => void;
}

export function FiltersToggler({ title, checked, onChange }: FiltersTogglerProps) {
  return (
    <Toggler
      isCheck={checked}
      accessibilityLabel={title}
      label={<Typography size="sm">{title}</Typography>}
      onChange={onChange}
      style={stylesBase.toggler}
    />
  );
}

const stylesBase = StyleSheet.create({
  toggler: { width: '50%', gap: 8, paddingHorizontal: 4 },
});
