import type { ControllerRenderProps, FieldValues } from 'react-hook-form';
import type { TextInputProps } from 'react-native';

interface Transforms {
  toForm?: (text: string) => unknown;
  toText?: (value: unknown) => string;
}

/** What a text field needs to show and change its field of the form. The caller's own handlers are called too. */
export function bindText(
  field: ControllerRenderProps<FieldValues, string>,
  { onChangeText, onBlur }: TextInputProps,
  { toForm = (text) => text, toText = (value) => String(value ?? '') }: Transforms = {},
) {
  return {
    ref: field.ref,
    autoCapitalize: 'none',
    value: toText(field.value),
    onChangeText: (text) => {
      field.onChange(toForm(text));
      onChangeText?.(text);
    },
    onBlur: (event) => {
      field.onBlur();
      onBlur?.(event);
    },
  } satisfies TextInputProps & { ref: typeof field.ref };
}
