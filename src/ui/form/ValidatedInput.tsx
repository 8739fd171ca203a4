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
  /** Convert between the typed text and the form's value. While the field is focused, it shows the text as typed. */
  transformOutput?: (text: string) => unknown;
  transformInput?: (value: unknown) => string;
  /** Formats the text on every change, both in the field and in the form. */
  format?: (text: string) => string;
}

export function ValidatedInput({
  hideAdornment = false,
  transformOutput,
  transformInput = (value) => String(value ?? ''),
  format = (text) => text,
  ...props
}: ValidatedInputProps) {
  const { field, isValid, isInvalid, frame, control } = useBoundField(props);
  const [typed, setTyped] = useState<{ text: string; value: unknown }>();
  const text = bindText(field, control, {
    toValue: transformOutput ?? format,
    toText: (value) => (typed && typed.value === value ? typed.text : format(transformInput(value))),
  });
  const caret = useCaret(text.value, format);
  return (
    <FieldFrame {...frame}>
      <Input
        {...control}
        {...text}
        {...caret.props}
        onChangeText={(typed) => {
          caret.handleChange(typed);
          if (transformOutput) setTyped({ text: typed, value: transformOutput(typed) });
          text.onChangeText(typed);
        }}
        onBlur={(event) => {
          setTyped(undefined);
          text.onBlur(event);
        }}
        isValid={isValid}
        isInvalid={isInvalid}
        endAdornment={
          isValid && !hideAdornment ? <Icon name="confirm" size={16} color="success-500" /> : control.endAdornment
        }
      />
    </FieldFrame>
  );
}
