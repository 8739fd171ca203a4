import { useEffect, useState } from 'react';
import { useForm } from 'react-hook-form';
import { useDispatch, useSelector } from 'react-redux';
import { clearUserEmailChangeErrorAction, setUserEmailChangeAction } from '@/_services/auth/email-confirmation/actions';
import {
  getChangeEmailError,
  getUserEmailConfirmationResendStatus,
} from '@/_services/auth/email-confirmation/selectors';
import type { LoggedUser } from '@/_services/user/types';
import { useTranslation } from '@/core/language/useTranslation';
import { ERequestStatus } from '@/core/redux/requestStatus';
import { useStatusReached } from '@/core/redux/useStatusReached';
import { useDispatchAndWait } from '@/core/saga/useDispatchAndWait';
import { isEmail, SERVER_ERROR, ValidatedInput } from '@/ui/form';
import { useUserFieldsTranslationMessages } from '../../profileTranslationMessages';
import { useAreEditorsOpenAtFirst } from '../hooks';
import { Editor } from './Editor';

interface EditableEmailProps {
  user: LoggedUser;
  editor: ReturnType<typeof useEditableEmail>;
}

export function EditableEmail({ user, editor }: EditableEmailProps) {
  const { placeholderEmail } = useUserFieldsTranslationMessages();
  const { isEdit, methods, onSubmit, clearValue, open } = editor;
  const { t } = useTranslation();
  return (
    <Editor form={methods} isEdit={isEdit} value={user.email} onEdit={open} onCancel={clearValue} onSave={onSubmit}>
      <ValidatedInput
        name="email"
        placeholder={placeholderEmail}
        autoComplete="email"
        autoCorrect={false}
        hideAdornment
        validateOptions={{
          required: { value: true, message: t('This field can not be empty') },
          validate: (value) => isEmail(value) || isEmail.invalidEmailAddress(),
        }}
      />
    </Editor>
  );
}

export function useEditableEmail({ _id = '', email = '' }: LoggedUser) {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const dispatchAndWait = useDispatchAndWait();
  const changeError = useSelector(getChangeEmailError);
  const [isEdit, setIsEdit] = useState(useAreEditorsOpenAtFirst());
  const methods = useForm({ mode: 'all', defaultValues: { email } });
  const { setError, clearErrors } = methods;

  useEffect(() => {
    if (changeError) setError('email', { type: SERVER_ERROR, message: t('Cannot set this email') });
    else clearErrors();
  }, [changeError, setError, clearErrors, t]);

  // Saving sends a confirmation e-mail, which closes the editor.
  useStatusReached(useSelector(getUserEmailConfirmationResendStatus), ERequestStatus.FULFILLED, () => setIsEdit(false));

  return {
    isEdit,
    methods,
    open: () => {
      methods.reset({ email });
      setIsEdit(true);
    },
    clearValue: () => {
      dispatch(clearUserEmailChangeErrorAction());
      setIsEdit(false);
    },
    onSubmit: methods.handleSubmit((values) => dispatchAndWait(setUserEmailChangeAction(_id, values.email))),
  };
}
