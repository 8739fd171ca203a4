import type { StyleProp, TextStyle, ViewStyle } from 'react-native';
import { TextField } from '@/ui/labelled-field';
import type { BoundFieldProps } from './useBoundField';
import { ValidatedSearchInput, type ValidatedSearchInputProps } from './ValidatedSearchInput';

interface InputSearchComponentProps extends Omit<ValidatedSearchInputProps, 'name' | 'validateOptions' | 'style'> {
  /** Name of the field in the form. */
  id: string;
  validate?: BoundFieldProps['validateOptions'];
  endAdornment?: ValidatedSearchInputProps['endAdornmentIcon'];
  /** The label. */
  title?: string;
  titleStyle?: StyleProp<TextStyle>;
  style?: StyleProp<ViewStyle>;
}

/** A search field with a label. */
export function InputSearchComponent({
  id,
  validate,
  endAdornment,
  title,
  titleStyle,
  style,
  ...rest
}: InputSearchComponentProps) {
  return (
    <TextField
      label={title}
      labelStyle={titleStyle}
      style={style}
      render={(inputProps) => (
        <ValidatedSearchInput
          {...rest}
          {...inputProps}
          id={id}
          name={id}
          validateOptions={validate}
          endAdornmentIcon={endAdornment}
        />
      )}
    />
  );
}
