import { get, useFormState } from 'react-hook-form';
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
  const { errors, dirtyFields } = useFormState({ name: id, exact: true });
  return (
    <TextField
      label={title}
      labelStyle={titleStyle}
      style={style}
      inputProps={{ id, isInvalid: Boolean(get(dirtyFields, id) && get(errors, id)) }}
      // `isInvalid` is left out: the search input gets its own from the form.
      render={({ isInvalid, ...inputProps }) => (
        <ValidatedSearchInput
          {...rest}
          {...inputProps}
          name={id}
          validateOptions={validate}
          endAdornmentIcon={endAdornment}
        />
      )}
    />
  );
}
