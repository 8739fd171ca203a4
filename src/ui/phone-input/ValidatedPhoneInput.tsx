import { useEffect, useImperativeHandle, useRef } from 'react';
import type { TextInput } from 'react-native';
import { type BoundFieldProps, FieldFrame, useBoundField } from '@/ui/form';
import { PhoneInput, type PhoneInputProps } from './PhoneInput';
import { toInternational } from './usePhoneNumber';

export interface ValidatedPhoneInputProps extends BoundFieldProps, Omit<PhoneInputProps, keyof BoundFieldProps> {}

/** Matches a missing "+", as in "49 151" or "0049 151", and separators other than spaces. */
const NOT_INTERNATIONAL = /^(00)?[1-9]|[^+\d\s]/;

/** Phone number field connected to the form. The form gets a typed number with its spaces, such as "+49 151 234". */
export function ValidatedPhoneInput({ ref, ...props }: ValidatedPhoneInputProps) {
  const { field, isInvalid, frameProps, controlProps } = useBoundField(props);
  const input = useRef<TextInput>(null);
  useImperativeHandle(ref, () => input.current as TextInput);
  useImperativeHandle(field.ref, () => input.current as TextInput);

  const value = String(field.value ?? '');
  const { onChange } = field;
  // Converts a value that other code has set, such as "0049-151", to "+49151".
  useEffect(() => {
    if (NOT_INTERNATIONAL.test(value)) onChange(toInternational(value));
  }, [value, onChange]);

  return (
    <FieldFrame {...frameProps}>
      <PhoneInput
        isInvalid={isInvalid}
        {...controlProps}
        ref={input}
        style={props.style}
        initialValue={value}
        onChangePhoneNumber={(text) => {
          onChange(text);
          controlProps.onChangePhoneNumber?.(text);
        }}
        onBlur={(event) => {
          field.onBlur();
          controlProps.onBlur?.(event);
        }}
      />
    </FieldFrame>
  );
}
