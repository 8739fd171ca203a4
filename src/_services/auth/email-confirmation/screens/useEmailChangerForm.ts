import { useEffect, useEffectEvent } from 'react';
import { useFormContext, useWatch } from 'react-hook-form';
import { useDispatch, useSelector } from 'react-redux';
import { isEmail, SERVER_ERROR } from '@/ui/form';
import { clearUserEmailChangeErrorAction, setUserEmailChangeAction } from '../actions';
import { getChangeEmailError } from '../selectors';
import type { ConfirmationValues } from './useConfirmationForm';

export function useEmailChangerForm(defaultEmail: string) {
  const dispatch = useDispatch();
  const form = useFormContext<ConfirmationValues>();
  const { control, setValue, setError, clearErrors, getValues, getFieldState } = form;
  const showEmailEditor = useWatch({ control, name: 'showEmailEditor' });
  const emailError = useSelector(getChangeEmailError);

  const showEditor = (isShown: boolean) => setValue('showEmailEditor', isShown);
  const close = () => {
    showEditor(false);
    clearErrors(['email', 'code']);
  };

  // Without an address there is nothing but the editor to show.
  useEffect(() => {
    setValue('showEmailEditor', !defaultEmail, { shouldValidate: !defaultEmail });
    setValue('email', defaultEmail);
  }, [defaultEmail, setValue]);

  const explain = useEffectEvent((message?: string) => {
    if (!message) return clearErrors(['email', 'code']);
    showEditor(true);
    setError('email', { type: SERVER_ERROR, message });
  });
  useEffect(() => explain(emailError), [emailError]);

  return {
    showEmailEditor,
    emailError,
    enableEmailEditor: () => showEditor(true),
    resetEmail: () => {
      setValue('email', defaultEmail);
      dispatch(clearUserEmailChangeErrorAction());
      close();
    },
    submitEmail: () => {
      const { email, userId = '' } = getValues();
      if (!isEmail(email)) return setError('email', { type: SERVER_ERROR, message: isEmail.invalidEmailAddress() });
      if (getFieldState('email').error) return;
      if (email === defaultEmail) return close();
      showEditor(false);
      dispatch(setUserEmailChangeAction(userId, email));
    },
  };
}
