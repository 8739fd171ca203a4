import type { FieldValues, Validate } from 'react-hook-form';
import { isMax, isMin, isRequiredWithoutSpace, ValidatedInput } from '@/ui/form';
import { useProfileEditor } from '../hooks';
import { Editor } from './Editor';

type TextName = 'first_name' | 'last_name' | 'address_city' | 'address_street' | 'address_building' | 'address_zip';

interface ProfileInputProps {
  name: TextName;
  placeholder?: string;
  validationOptions?: Record<string, Validate<string, FieldValues>>;
  validateMaxLen?: number;
}

export function EditableProfileField(props: ProfileInputProps) {
  const { name } = props;
  const { form, save, editor } = useProfileEditor<Partial<Record<TextName, string>>>({ [name]: '' });
  return (
    <Editor {...editor} onSave={form.handleSubmit((info) => save(info, name))}>
      <ProfileInput {...props} />
    </Editor>
  );
}

interface EditableAddressFieldProps {
  placeholderStreet: string;
  placeholderBuild: string;
  street?: string;
  building?: string;
}

/** Both parts of an address of which one is missing. */
export function EditableAddressField({
  placeholderStreet,
  placeholderBuild,
  street = '',
  building = '',
}: EditableAddressFieldProps) {
  const { form, save, editor } = useProfileEditor({ address_street: street, address_building: building });
  return (
    <Editor {...editor} onSave={form.handleSubmit((info) => save(info, 'address_street'))}>
      <ProfileInput name="address_street" placeholder={placeholderStreet} />
      <ProfileInput name="address_building" placeholder={placeholderBuild} />
    </Editor>
  );
}

function ProfileInput({ name, placeholder, validationOptions, validateMaxLen = 255 }: ProfileInputProps) {
  return (
    <ValidatedInput
      name={name}
      placeholder={placeholder}
      hideAdornment
      autoCapitalize="words"
      validateOptions={{
        minLength: { value: 1, message: isMin.needMoreSymbols(1) },
        maxLength: { value: validateMaxLen, message: isMax.needLessSymbols(validateMaxLen) },
        validate: { required: isRequiredWithoutSpace, ...validationOptions },
      }}
      style={inputStyle}
    />
  );
}

const inputStyle = { flex: 1, width: 'auto' } as const;
