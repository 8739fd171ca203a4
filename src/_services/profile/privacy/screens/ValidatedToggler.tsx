import type { StyleProp, TextStyle } from 'react-native';
import { FieldFrame, Toggler, useBoundField } from '@/ui/form';
import { type Theme, useStylesTheme } from '@/ui/theme';

interface ValidatedTogglerProps {
  name: string;
  label: string;
  disabled?: boolean;
  labelStyle?: StyleProp<TextStyle>;
}

/** Switch bound to a field of the surrounding form. */
export function ValidatedToggler({ name, label, disabled, labelStyle }: ValidatedTogglerProps) {
  const themed = useStylesTheme(getStylesTheme);
  // By default a field is required, but a switch may be off.
  const { field, frameProps } = useBoundField({ name, validateOptions: null });
  const isCheck = Boolean(field.value);
  return (
    <FieldFrame {...frameProps}>
      <Toggler
        isCheck={isCheck}
        disabled={disabled}
        label={label}
        labelStyle={[isCheck ? themed.toggleLabelSelected : themed.toggleLabel, labelStyle]}
        onChange={field.onChange}
      />
    </FieldFrame>
  );
}

const getStylesTheme = ({ textColors }: Theme) => ({
  toggleLabel: { color: textColors['primary-1-200'] },
  toggleLabelSelected: { color: textColors['primary-1-400'] },
});
