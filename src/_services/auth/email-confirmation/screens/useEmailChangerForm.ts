import { useEffect, useEffectEvent, useState } from 'react';
import { useFormContext, useWatch } from 'react-hook-form';
import { useDispatch, useSelector } from 'react-redux';
import { useDispatchAndWait } from '@/core/saga/useDispatchAndWait';
import { isEmail, SERVER_ERROR } from '@/ui/form';
import { clearUserEmailChangeErrorAction, setUserEmailChangeAction } from '../actions';
import { getChangeEmailError } from '../selectors';
import type { ConfirmationValues } from './useConfirmationForm';

export function useEmailChangerForm(defaultEmail: string) {
  const dispatch = useDispatch();
  const dispatchAndWait = useDispatchAndWait();
  const { control, setValue, setError, clearErrors, getValues } = useFormContext<ConfirmationValues>();
  const showEmailEditor = useWatch({ control, name: 'showEmailEditor' });
  const emailError = useSelector(getChangeEmailError);
  const [rejectedEmail, setRejectedEmail] = useState<string>();

  const setEditorOpen = (isOpen: boolean) => setValue('showEmailEditor', isOpen);

  useEffect(() => {
    setValue('showEmailEditor', !defaultEmail);
    setValue('email', defaultEmail);
  }, [defaultEmail, setValue]);

  const updateServerError = useEffectEvent((message?: string) => {
    // An error for the code is cleared together with the one for the address.
    if (!message) return clearErrors(['email', 'code']);
    setEditorOpen(true);
    setRejectedEmail(getValues('email'));
    setError('email', { type: SERVER_ERROR, message });
  });
  useEffect(() => updateServerError(emailError), [emailError]);

  const resetEmail = () => {
    setValue('email', defaultEmail);
    dispatch(clearUserEmailChangeErrorAction());
    setEditorOpen(false);
    // The error for an invalid address is only in the form, not in the store.
    clearErrors(['email', 'code']);
  };

  return {
    showEmailEditor,
    findError: (email: string) => (email === rejectedEmail && emailError) || '',
    enableEmailEditor: () => setEditorOpen(true),
    resetEmail,
    submitEmail: () => {
      const { email, userId = '' } = getValues();
      // Has the type of a server error, since any other error would disappear when the field loses the focus.
      if (!isEmail(email)) return setError('email', { type: SERVER_ERROR, message: isEmail.invalidEmailAddress() });
      if (email === defaultEmail) return resetEmail();
      setEditorOpen(false);
      return dispatchAndWait(setUserEmailChangeAction(userId, email));
    },
  };
}
