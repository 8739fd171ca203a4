/*
 * Holds the form's values and connects them to the store: a complete code is dispatched, and
 * errors that the sagas store come back into the fields. The visible cells and the form's `code`
 * are separate, so whoever empties one has to empty the other.
 */
import { useEffect, useRef } from 'react';
import { useForm } from 'react-hook-form';
import { useDispatch, useSelector } from 'react-redux';
import type { Id } from '@/core/http/readers';
import { ERequestStatus } from '@/core/redux/requestStatus';
import { useDispatchAndWait } from '@/core/saga/useDispatchAndWait';
import { useServerErrors } from '@/system/notifications/useServerErrors';
import { useCancelSignInOnUnmount } from '../../useCancelSignInOnUnmount';
import { getUserEmailCode, setUserEmailCodeError } from '../actions';
import { getUserEmailConfirmationError, getUserEmailConfirmationStatus } from '../selectors';

const CODE_LENGTH = 6;

export interface ConfirmationValues {
  /**
   * The text in the address editor, which may differ from the hook's `email` argument until it is
   * saved; the code is sent with the argument.
   */
  email: string;
  userId?: Id;
  showEmailEditor: boolean;
  code: string;
}

export function useConfirmationForm(email: string, userId?: Id) {
  const dispatch = useDispatch();
  const dispatchAndWait = useDispatchAndWait();
  const errors = useSelector(getUserEmailConfirmationError);
  /** Clears the cells of the code input, but not the form's `code`. */
  const cleanCallback = useRef<() => void>(null);
  const methods = useForm<ConfirmationValues>({
    mode: 'all',
    defaultValues: { email, userId, showEmailEditor: false, code: '' },
  });

  // Uses `setValue`, because `handleCodeChange` would also clear the code's error.
  useEffect(() => {
    if (!errors?.length) return;
    cleanCallback.current?.();
    methods.setValue('code', '');
  }, [errors, methods]);
  // Errors of the address are shown by `useEmailChangerForm`.
  useServerErrors(methods, errors?.[0]?.field !== 'email' && errors);
  // Otherwise the next form to open would start with the old errors.
  useEffect(() => () => void dispatch(setUserEmailCodeError([])), [dispatch]);
  useCancelSignInOnUnmount();

  const isChecking = useSelector(getUserEmailConfirmationStatus) === ERequestStatus.PENDING;
  // A second request would cancel the first one, for which the server may already have accepted the code.
  const onSubmit = () => (isChecking ? undefined : dispatchAndWait(getUserEmailCode(methods.getValues('code'), email)));
  return {
    onSubmit,
    methods,
    cleanCallback,
    codeNumbersAmount: CODE_LENGTH,
    // With `12345` the code is only stored; `123456` is also sent. The value is set first because
    // `onSubmit` reads it from the form.
    handleCodeChange: (code: string) => {
      methods.setValue('code', code);
      methods.clearErrors('code');
      if (code.length === CODE_LENGTH) onSubmit();
    },
  };
}
