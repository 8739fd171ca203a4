/*
 * Connects the phone field to a form: the form's value goes in as the initial value, and each
 * change is stored in the form before the caller's own handler runs.
 */
import { useImperativeHandle, useRef } from 'react';
import type { TextInput } from 'react-native';
import { type BoundFieldProps, FieldFrame, useBoundField } from '@/ui/form';
import { PhoneInput, type PhoneInputProps } from './PhoneInput';

/**
 * Where both sides declare a prop, the form's declaration counts.
 */
export interface ValidatedPhoneInputProps extends BoundFieldProps, Omit<PhoneInputProps, keyof BoundFieldProps> {}

/** Phone number field connected to the form. The form gets a typed number with its spaces, such as "+49 151 234". */
export function ValidatedPhoneInput({ ref, ...props }: ValidatedPhoneInputProps) {
  const { field, isInvalid, frameProps, controlProps } = useBoundField(props);
  // One element serves two refs, the caller's and the form's, so both act on the same text field.
  const input = useRef<TextInput>(null);
  useImperativeHandle(ref, () => input.current as TextInput);
  useImperativeHandle(field.ref, () => input.current as TextInput);

  return (
    <FieldFrame {...frameProps}>
      <PhoneInput
        isInvalid={isInvalid}
        {...controlProps}
        ref={input}
        style={frameProps.style}
        initialValue={String(field.value ?? '')}
        onChangePhoneNumber={(text) => {
          field.onChange(text);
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
