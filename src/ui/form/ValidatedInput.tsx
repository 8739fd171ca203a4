import { useState } from 'react';
import { Icon } from '@/ui/icon';
import { bindText } from './bindText';
import { FieldFrame } from './FieldFrame';
import { Input, type InputProps } from './Input';
import { type BoundFieldProps, useBoundField } from './useBoundField';
import { useCaret } from './useCaret';

export interface ValidatedInputProps extends BoundFieldProps, Omit<InputProps, keyof BoundFieldProps | 'ref'> {
  /** Hides the check icon of valid fields. */
  hideAdornment?: boolean;
  /** Converts the typed text to the form's value. */
  transformOutput?: (text: string) => unknown;
  /** Converts the form's value to the field's text. */
  transformInput?: (value: unknown) => string;
  /** Formats the text on every change. Not for fields with `transformOutput`. */
  format?: (text: string) => string;
}

/** Keyboards add a space after a suggested address. */
const removeSpaces = (text: string) => text.replace(/\s/g, '');

export function ValidatedInput({
  hideAdornment = false,
  transformOutput,
  transformInput = (value) => String(value ?? ''),
  autoComplete,
  format = autoComplete === 'email' ? removeSpaces : (text) => text,
  ...props
}: ValidatedInputProps) {
  const { field, isValid, isInvalid, frameProps, controlProps } = useBoundField(props);
  const [typed, setTyped] = useState<{ text: string; value: unknown }>();
  const textProps = bindText(field, controlProps, {
    toValue: transformOutput ?? format,
    // If other code has set a new value in the form, that value replaces the typed text.
    toText: (value) => (typed && typed.value === value ? typed.text : format(transformInput(value))),
  });
  const caret = useCaret(textProps.value, format);
  return (
    <FieldFrame {...frameProps}>
      <Input
        {...controlProps}
        autoComplete={autoComplete}
        {...textProps}
        {...caret.props}
        onChangeText={(text) => {
          caret.handleChange(text);
          if (transformOutput) setTyped({ text, value: transformOutput(text) });
          textProps.onChangeText(text);
        }}
        onBlur={(event) => {
          setTyped(undefined);
          textProps.onBlur(event);
        }}
        isValid={isValid}
        isInvalid={isInvalid}
        endAdornment={
          isValid && !hideAdornment ? <Icon name="confirm" size={16} color="success-500" /> : controlProps.endAdornment
        }
      />
    </FieldFrame>
  );
}
