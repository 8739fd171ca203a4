import { bindText } from './bindText';
import { FieldFrame } from './FieldFrame';
import { InputPassword, type InputPasswordProps } from './InputPassword';
import { type BoundFieldProps, useBoundField } from './useBoundField';

export type ValidatedPasswordProps = BoundFieldProps & Omit<InputPasswordProps, keyof BoundFieldProps | 'ref'>;

export function ValidatedPassword(props: ValidatedPasswordProps) {
  const { field, frameProps, controlProps } = useBoundField(props);
  return (
    <FieldFrame {...frameProps}>
      <InputPassword {...controlProps} {...bindText(field, controlProps)} />
    </FieldFrame>
  );
}
