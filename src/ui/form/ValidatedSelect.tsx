import { useFormContext } from 'react-hook-form';
import { SelectModal, type SelectModalProps } from '@/ui/select-modal';
import { FieldFrame } from './FieldFrame';
import { type BoundFieldProps, useBoundField } from './useBoundField';

interface ValidatedSelectProps
  extends Omit<BoundFieldProps, 'showAllErrors' | 'errorStyle'>,
    Omit<SelectModalProps, 'ref' | 'kind' | 'style' | 'shownOption'> {
  /** What the form stores. With "label", the select initially shows its prop `activeOption`, not the form's value. */
  stores?: 'label' | 'value';
}

/** A select connected to the form. */
export function ValidatedSelect({ stores = 'label', ...props }: ValidatedSelectProps) {
  const { setValue } = useFormContext();
  const { field, isValid, isInvalid, frameProps, controlProps } = useBoundField(props);
  const selectedOption =
    stores === 'value' ? controlProps.options.find(({ value }) => value === field.value) : undefined;
  return (
    <FieldFrame {...frameProps}>
      <SelectModal
        pressableStyle={fullWidth}
        shownOption={selectedOption?.label}
        {...controlProps}
        ref={field.ref}
        kind={isValid ? 'success' : isInvalid ? 'error' : undefined}
        onChange={(label, value) => {
          setValue(field.name, stores === 'value' ? value : label, { shouldValidate: true, shouldDirty: true });
          controlProps.onChange?.(label, value);
        }}
        onBlur={() => {
          field.onBlur();
          controlProps.onBlur?.();
        }}
      />
    </FieldFrame>
  );
}

const fullWidth = { width: '100%' } as const;
