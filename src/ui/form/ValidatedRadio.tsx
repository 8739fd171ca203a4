import { useFormContext } from 'react-hook-form';
import { RadioButton } from './RadioButton';
import { useBoundField } from './useBoundField';

interface ValidatedRadioProps {
  name: string;
  label?: string;
  value: unknown;
  disabled?: boolean;
}

/** One choice of the group that shares a field of the form. */
export function ValidatedRadio({ name, label, value, disabled }: ValidatedRadioProps) {
  const { setValue, clearErrors } = useFormContext();
  const { field } = useBoundField({ name, validateOptions: null });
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
