import { useEffect, useImperativeHandle, useRef } from 'react';
import type { TextInput } from 'react-native';
import { type BoundFieldProps, FieldFrame, useBoundField } from '@/ui/form';
import { PhoneInput, type PhoneInputProps } from './PhoneInput';

export interface ValidatedPhoneInputProps extends BoundFieldProps, Omit<PhoneInputProps, keyof BoundFieldProps> {}

/** The form gets the number as the field shows it. */
export function ValidatedPhoneInput({ ref, ...props }: ValidatedPhoneInputProps) {
  const { field, isInvalid, frame, control } = useBoundField(props);
  const input = useRef<TextInput>(null);
  useImperativeHandle(ref, () => input.current as TextInput);
  useImperativeHandle(field.ref, () => input.current as TextInput);

  const value = String(field.value ?? '');
  const { onChange } = field;
  // A number that came without its "+" is shown with it, so the form gets it, too.
  useEffect(() => {
    if (/^(00)?[1-9]/.test(value)) onChange(value.replace(/^(00)?/, '+'));
  }, [value, onChange]);

  return (
    <FieldFrame {...frame}>
      <PhoneInput
        isInvalid={isInvalid}
        {...control}
        ref={input}
        style={props.style}
        initialValue={value}
        onChangePhoneNumber={(text) => {
          onChange(text);
          control.onChangePhoneNumber?.(text);
        }}
        onBlur={(event) => {
          field.onBlur();
          control.onBlur?.(event);
        }}
      />
    </FieldFrame>
  );
}
