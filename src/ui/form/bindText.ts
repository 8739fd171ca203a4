import type { ControllerRenderProps, FieldValues } from 'react-hook-form';
import type { TextInputProps } from 'react-native';

interface Transforms {
  toValue?: (text: string) => unknown;
  toText?: (value: unknown) => string;
}

/**
 * Returns the props that connect a text input to its form field. They also call the handlers that the caller passes.
 */
export function bindText(
  field: ControllerRenderProps<FieldValues, string>,
  { onChangeText, onBlur }: TextInputProps,
  { toValue = (text) => text, toText = (value) => String(value ?? '') }: Transforms = {},
) {
  return {
    ref: field.ref,
    autoCapitalize: 'none',
    value: toText(field.value),
    onChangeText: (text) => {
      field.onChange(toValue(text));
      onChangeText?.(text);
    },
    onBlur: (event) => {
      field.onBlur();
      onBlur?.(event);
    },
  } satisfies TextInputProps & { ref: typeof field.ref };
}
