import { useState } from 'react';
import { useForm } from 'react-hook-form';
import { setUserUpdateNick } from '@/_services/user/actions';
import { useUserField } from '@/_services/user/hooks';
import { useTranslated } from '@/core/language/useTranslation';
import { useDispatchAndWait } from '@/core/saga/useDispatchAndWait';
import { isMax, isMin, isNickName, isRequiredWithoutSpace, ValidatedInput } from '@/ui/form';
import { useFillRequiredFieldsTranslationMessages } from '../../profileTranslationMessages';
import { useAreEditorsOpenAtFirst } from '../hooks';
import { Editor } from './Editor';

const MIN_LENGTH = 4;
const MAX_LENGTH = 11;

/** Nickname with an inline editor. Unlike a name or birthday, it stays editable after it is set. */
export function EditableNick() {
  const { placeholderNick } = useFillRequiredFieldsTranslationMessages();
  const dispatchAndWait = useDispatchAndWait();
  const t_nick = useUserField('t_nick') ?? '';
  const isOpenAtFirst = useAreEditorsOpenAtFirst();
  const [isEdit, setIsEdit] = useState(isOpenAtFirst && !t_nick);
  const form = useForm({ mode: 'all', defaultValues: { t_nick } });
  const lengths = useTranslated(() => ({
    minLength: { value: MIN_LENGTH, message: isMin.needMoreSymbols(MIN_LENGTH) },
    maxLength: { value: MAX_LENGTH, message: isMax.needLessSymbols(MAX_LENGTH) },
  }));

  return (
    <Editor
      form={form}
      isEdit={isEdit}
      value={t_nick}
      onEdit={() => {
        form.reset({ t_nick });
        setIsEdit(true);
      }}
      onCancel={() => setIsEdit(false)}
      onSave={form.handleSubmit(({ t_nick }) => dispatchAndWait(setUserUpdateNick(t_nick, () => setIsEdit(false))))}
    >
      <ValidatedInput
        name="t_nick"
        placeholder={placeholderNick}
        hideAdornment
        autoCorrect={false}
        validateOptions={{
          ...lengths,
          validate: {
            required: (value) => isRequiredWithoutSpace(value) || isRequiredWithoutSpace.fieldCantBeEmpty(),
            isNickName: (value) => isNickName(value) || isNickName.invalidNick(),
          },
        }}
      />
    </Editor>
  );
}
