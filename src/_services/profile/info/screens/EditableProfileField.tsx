import type { FieldValues, Validate } from 'react-hook-form';
import { useTranslated } from '@/core/language/useTranslation';
import { isMax, isRequiredWithoutSpace, ValidatedInput } from '@/ui/form';
import { useProfileEditor } from '../hooks';
import { Editor } from './Editor';

type TextName = 'first_name' | 'last_name' | 'address_city' | 'address_street' | 'address_building' | 'address_zip';

interface ProfileInputProps {
  name: TextName;
  placeholder?: string;
  validationOptions?: Record<string, Validate<string, FieldValues>>;
  validateMaxLen?: number;
  /** Shown until the player types, but not saved. */
  initialText?: string;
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

/** Players have to type both street and building, even if one is stored. */
export function EditableAddressField({
  placeholderStreet,
  placeholderBuild,
  street,
  building,
}: EditableAddressFieldProps) {
  // No default values: even an empty text would replace the inputs' `initialText`.
  const { form, save, editor } = useProfileEditor<Partial<Record<TextName, string>>>({});
  return (
    <Editor {...editor} onSave={form.handleSubmit((info) => save(info, 'address_street'))}>
      <ProfileInput name="address_street" placeholder={placeholderStreet} initialText={street} />
      <ProfileInput name="address_building" placeholder={placeholderBuild} initialText={building} />
    </Editor>
  );
}

function ProfileInput({
  name,
  placeholder,
  validationOptions,
  validateMaxLen = 255,
  initialText = '',
}: ProfileInputProps) {
  const tooLong = useTranslated(() => isMax.needLessSymbols(validateMaxLen));
  return (
    <ValidatedInput
      name={name}
      placeholder={placeholder}
      hideAdornment
      autoCorrect={false}
      transformInput={(typed) => String(typed ?? initialText)}
      validateOptions={{
        maxLength: { value: validateMaxLen, message: tooLong },
        // A blank value is invalid, but shows no message.
        validate: { required: isRequiredWithoutSpace, ...validationOptions },
      }}
      style={inputStyle}
    />
  );
}

const inputStyle = { flex: 1, width: 'auto' } as const;
