import { Icon } from '@/ui/icon';
import { bindText } from './bindText';
import { FieldFrame } from './FieldFrame';
import { Input, type InputProps } from './Input';
import { type BoundFieldProps, useBoundField } from './useBoundField';
import { useCaret } from './useCaret';

export interface ValidatedInputProps extends BoundFieldProps, Omit<InputProps, keyof BoundFieldProps | 'ref'> {
  /** No check icon while the field is valid. */
  hideAdornment?: boolean;
  /** From the typed text to the form's value, and back. */
  transformOutput?: (text: string) => unknown;
  transformInput?: (value: unknown) => string;
}

export function ValidatedInput({
  hideAdornment = false,
  transformOutput,
  transformInput,
  ...props
}: ValidatedInputProps) {
  const { field, isValid, isInvalid, frame, control } = useBoundField(props);
  const text = bindText(field, control, { toForm: transformOutput, toText: transformInput });
  const caret = useCaret(text.value, (typed) => {
    const value = transformOutput ? transformOutput(typed) : typed;
    return transformInput ? transformInput(value) : String(value ?? '');
  });
  return (
    <FieldFrame {...frame}>
      <Input
        {...control}
        {...text}
        {...caret.props}
        onChangeText={(typed) => {
          caret.follow(typed);
          text.onChangeText(typed);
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
