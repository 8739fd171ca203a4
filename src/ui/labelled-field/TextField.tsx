import type { ReactNode, Ref } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { Typography } from '@/ui/typography';
import { WithError } from './WithError';

interface InputProps {
  isInvalid?: boolean;
  /** Needed for screen readers, since not all phones connect the visible label to the input. */
  accessibilityLabel?: string;
}

interface TextFieldProps<Props extends InputProps> {
  ref?: Ref<View>;
  label?: string;
  labelStyle?: StyleProp<TextStyle>;
  inputProps?: Props;
  render: (inputProps: Props & InputProps) => ReactNode;
  /** The error message. */
  helperText?: string;
  style?: StyleProp<ViewStyle>;
}

/** An input with a label above and an error message below. */
export function TextField<Props extends InputProps>({
  ref,
  label,
  labelStyle,
  inputProps = {} as Props,
  render,
  helperText,
  style,
}: TextFieldProps<Props>) {
  return (
    <View ref={ref} style={[stylesBase.field, style]}>
      {label ? (
        <Typography kind="primary-1-400" style={labelStyle}>
          {label}
        </Typography>
      ) : null}
      <WithError text={inputProps.isInvalid ? helperText : undefined}>
        {render(label ? { accessibilityLabel: label, ...inputProps } : inputProps)}
      </WithError>
    </View>
  );
}

const stylesBase = StyleSheet.create({ field: { width: '100%', gap: 4 } });
