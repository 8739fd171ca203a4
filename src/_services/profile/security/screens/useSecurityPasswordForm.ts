/*
 * Controls the password form from opening to a successful change. Submitting dispatches the action
 * and waits for the saga; server errors reach the fields through the store. Only success closes
 * and empties the form.
 */
import { useEffect, useState } from 'react';
import { useForm, useFormState } from 'react-hook-form';
import { useDispatch, useSelector } from 'react-redux';
import { ERequestStatus } from '@/core/redux/requestStatus';
import { useDispatchAndWait } from '@/core/saga/useDispatchAndWait';
import { useServerErrors } from '@/system/notifications/useServerErrors';
import { changeUserPasswordAction, clearUserPassword } from '../actions';
import { getUserPasswordErrors, getUserPasswordRequestStatus } from '../selectors';
import type { PasswordChange } from '../types';

const empty: PasswordChange = { old_password: '', new_password: '', confirm_password: '' };

/** Form for a new password. Stays open until the change succeeds. */
export function useSecurityPasswordForm() {
  const dispatch = useDispatch();
  const dispatchAndWait = useDispatchAndWait();
  const status = useSelector(getUserPasswordRequestStatus);
  const [isActiveForm, setIsActiveForm] = useState(false);
  const methods = useForm<PasswordChange>({ mode: 'onBlur', reValidateMode: 'onBlur', defaultValues: empty });
  const { errors } = useFormState({ control: methods.control });

  useServerErrors(methods, useSelector(getUserPasswordErrors));
  // Resets the status on unmount, which tells the saga to show a late error in a notice.
  useEffect(() => () => void dispatch(clearUserPassword()), [dispatch]);

  return {
    methods,
    isActiveForm,
    open: () => setIsActiveForm(true),
    isDisabled: status === ERequestStatus.PENDING || Object.keys(errors).length > 0,
    /** Validates the repeated password again. Call this when the new password changes, since the two may match now. */
    revalidateRepeated: () => {
      // Limited to a mismatch, so typing a new password doesn't bring up errors in a repeated
      // field that hasn't been filled in yet.
      if (errors.confirm_password?.type === 'isSame') methods.trigger('confirm_password');
    },
    onSubmit: methods.handleSubmit(async (fields) => {
      // After a failure the form stays open with its values, so the player can correct them.
      if (!(await dispatchAndWait(changeUserPasswordAction(fields)))) return;
      setIsActiveForm(false);
      methods.reset();
      // Removes the fulfilled status, so that the next opening starts from the initial state.
      dispatch(clearUserPassword());
    }),
  };
}
