import { useFormContext } from 'react-hook-form';
import { RadioButton } from './RadioButton';
import { type BoundFieldProps, useBoundField } from './useBoundField';

/** All buttons of a field need the same `validateOptions`. Default: null, for no rules. */
interface ValidatedRadioProps extends Pick<BoundFieldProps, 'name' | 'validateOptions'> {
  label?: string;
  value: unknown;
  disabled?: boolean;
}

/** A radio button for one value of a form field. */
export function ValidatedRadio({ name, validateOptions = null, label, value, disabled }: ValidatedRadioProps) {
  const { setValue, clearErrors } = useFormContext();
  const { field } = useBoundField({ name, validateOptions });
  return (
    <RadioButton
      ref={field.ref}
      checked={field.value === value}
      disabled={disabled}
      onChange={() => {
        // Unlike `field.onChange`, this doesn't validate the field, so its error has to be removed.
        setValue(name, value);
        clearErrors(name);
      }}
    >
      {label}
    </RadioButton>
  );
}
