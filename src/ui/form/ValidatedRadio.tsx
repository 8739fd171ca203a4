import { useFormContext } from 'react-hook-form';
import { RadioButton } from './RadioButton';
import { type BoundFieldProps, useBoundField } from './useBoundField';

interface ValidatedRadioProps extends Pick<BoundFieldProps, 'name' | 'validateOptions'> {
  label?: string;
  value: unknown;
  disabled?: boolean;
}

/** One choice of the group that shares a field of the form. Rules, if there are any, are the same for all of them. */
export function ValidatedRadio({ name, validateOptions = null, label, value, disabled }: ValidatedRadioProps) {
  const { setValue, clearErrors } = useFormContext();
  const { field } = useBoundField({ name, validateOptions });
  return (
    <RadioButton
      ref={field.ref}
      checked={field.value === value}
      disabled={disabled}
      onChange={() => {
        setValue(name, value);
        // Also the server's, when the player stands by the same answer.
        clearErrors(name);
      }}
    >
      {label}
    </RadioButton>
  );
}
