import { G } from '@/core/global/G';
import { ValidatedSelect } from '@/ui/form';
import { useUserFieldsTranslationMessages } from '../../profileTranslationMessages';
import { useProfileEditor } from '../hooks';
import { Editor } from './Editor';

export function EditableCountry() {
  const { placeholderAddressCountry } = useUserFieldsTranslationMessages();
  const { form, save, editor } = useProfileEditor({ address_country: '' });
  const countries = G.COUNTRIES_DATA;
  const submit = form.handleSubmit(({ address_country }) => {
    const code = countries.find(({ name }) => name === address_country)?.code;
    return save({ address_country_iso: code, address_country }, 'address_country');
  });
  return (
    <Editor {...editor} onSave={submit}>
      <ValidatedSelect
        name="address_country"
        placeholder={placeholderAddressCountry}
        options={countries.map(({ name, code }) => ({ value: code, label: name }))}
      />
    </Editor>
  );
}
