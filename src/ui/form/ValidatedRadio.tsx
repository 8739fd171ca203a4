import { useFormContext } from 'react-hook-form';
import { RadioButton } from './RadioButton';
import { type BoundFieldProps, useBoundField } from './useBoundField';

interface ValidatedRadioProps extends Pick<BoundFieldProps, 'name' | 'validateOptions'> {
  label?: string;
  value: unknown;
  disabled?: boolean;
}

/** A radio button for one value of a form field. All buttons of a field need the same `validateOptions`. */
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
        // `setValue` doesn't remove the field's error.
        clearErrors(name);
      }}
    >
      {label}
    </RadioButton>
  );
}
