/*
 * Turns the store's answers to a sign-in into form errors, modals and redirects. Each hook watches
 * its own part of the state: field errors go into the form, a request for a second factor opens
 * the code modal, an e-mail to confirm goes into the URL, and a phone to confirm leads to the
 * registration page. Errors are reset on mount, and again on unmount together with the code
 * request and the captcha token. `useEffectEvent` lets the effects use current values without
 * running again when those change.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import type { UseFormReturn } from 'react-hook-form';
import { useDispatch, useSelector } from 'react-redux';
import { ERequestStatus } from '@/core/redux/requestStatus';
import { history } from '@/core/routing/history';
import { removeAllModal } from '@/system/modals/actions';
import { useServerErrors } from '@/system/notifications/useServerErrors';
import { SERVER_ERROR } from '@/ui/form';
import { EAuthModalNames, useAuthModal, useAuthModalClose } from '../../modals';
import { useRegistrationPageQueries } from '../../registration/hooks';
import { getRegistrationPhoneConfirmSelector } from '../../registration/selectors';
import { useCancelSignInOnUnmount } from '../../useCancelSignInOnUnmount';
import { giveUpSignIn, resetAuthErrors, resetGoogleCaptchaToken, setAuthTwoFactorAuthorization } from '../actions';
import {
  getLoginError,
  getLoginRequestStatus,
  getShouldConfirmEmail,
  getShouldTwoFactorAuthorization,
} from '../selectors';
import type { LoginFormValues } from './useLoginForm';

type LoginForm = UseFormReturn<LoginFormValues>;

/** Handles the responses to a sign-in: field errors, and the codes that the server asks for. */
export function useLoginReactions(form: LoginForm, submitCode: (code: string) => void) {
  useResetOnLeave();
  useFieldErrors(form);
  useTwoFactorCode(form, submitCode);
  useEmailToConfirm(form);
  usePhoneToConfirm();
}

function useResetOnLeave() {
  const dispatch = useDispatch();
  useCancelSignInOnUnmount();
  useEffect(() => {
    dispatch(resetAuthErrors());
    return () => {
      dispatch(setAuthTwoFactorAuthorization(false));
      dispatch(resetAuthErrors());
      dispatch(resetGoogleCaptchaToken());
    };
  }, [dispatch]);
}

function useFieldErrors(form: LoginForm) {
  const { clearErrors, getFieldState, subscribe } = form;
  const errors = useSelector(getLoginError);
  // The code window shows its own errors.
  const isCodeAsked = useSelector(getShouldTwoFactorAuthorization);
  // An error for `login` appears on both inputs, one for `email` on the login input. While a code
  // is asked for, false is passed instead of the errors.
  useServerErrors(form, !isCodeAsked && errors, { places: { login: ['password', 'login'], email: 'login' } });
  // Once the store has no errors, all of the form's are removed, including those from its own
  // validation.
  useEffect(() => {
    if (!errors) clearErrors();
  }, [errors, clearErrors]);

  // The server rejects login and password together, so changing one clears both errors.
  useEffect(
    () =>
      subscribe({
        formState: { values: true },
        callback: ({ name }) => {
          // Editing `login` selects `password` and the reverse. Other fields, such as
          // `two_fv_code`, select nothing.
          const other = name === 'login' ? 'password' : name === 'password' ? 'login' : undefined;
          // A validation error of the other field stays, because its value hasn't changed.
          if (other && getFieldState(other).error?.type === SERVER_ERROR) clearErrors(other);
        },
      }),
    [subscribe, getFieldState, clearErrors],
  );
}

function useTwoFactorCode({ setValue }: LoginForm, submitCode: (code: string) => void) {
  const dispatch = useDispatch();
  const isCodeAsked = useSelector(getShouldTwoFactorAuthorization);
  const showModal = useAuthModal(EAuthModalNames.twoFACheckModal);
  const hideModal = useAuthModalClose(EAuthModalNames.twoFACheckModal);
  const isIn = useSelector(getLoginRequestStatus) === ERequestStatus.FULFILLED;
  // After a sign-in all modals close, before those for the player open.
  const close = useEffectEvent(() => (isIn ? dispatch(removeAllModal()) : hideModal()));

  const ask = useEffectEvent(() =>
    showModal({
      onSendTwoFA: submitCode,
      // Giving up also withdraws the code request and empties the code, so that a later sign-in
      // doesn't start with either.
      onClose: () => {
        dispatch(giveUpSignIn());
        dispatch(resetAuthErrors());
        dispatch(setAuthTwoFactorAuthorization(false));
        setValue('two_fv_code', undefined);
      },
    }),
  );
  // Depends on `isCodeAsked` alone: a new `submitCode` or request status must not open the modal
  // again.
  useEffect(() => {
    if (!isCodeAsked) return;
    ask();
    // Runs when the code is no longer asked for or the page unmounts. `close` then sees the latest
    // request status.
    return () => void close();
  }, [isCodeAsked]);
}

/** Adds the e-mail to confirm to the query, which `useShowConfirmEmailModal` reads. */
function useEmailToConfirm({ getValues, setValue }: LoginForm) {
  const dispatch = useDispatch();
  const isAsked = Boolean(useSelector(getShouldConfirmEmail));
  useEffect(() => {
    if (!isAsked) return;
    // Starts from the current query, so that its other parameters survive.
    const query = new URLSearchParams(history.location.search);
    query.set('should_confirm_email', 'True');
    query.set('confirm_by_code', 'False');
    // Takes the address as typed in the form. The store's value only serves as a flag here.
    query.set('user_email', getValues('login'));
    history.push({ search: `${query}` });
    dispatch(resetAuthErrors());
    setValue('two_fv_code', undefined);
  }, [isAsked, dispatch, getValues, setValue]);
}

/** Redirects to the registration page, where the SMS code is entered. */
function usePhoneToConfirm() {
  const confirmation = useSelector(getRegistrationPhoneConfirmSelector);
  // Ignores the confirmation that was pending on mount, so that "Back" works.
  const [initialConfirmation] = useState(confirmation);
  const { goToSignUpByPhoneWithPhoneQuery } = useRegistrationPageQueries();

  const follow = useEffectEvent((phone: string, userId: string) =>
    goToSignUpByPhoneWithPhoneQuery({
      phone,
      userId,
      pathname: '/registration',
      back: history.location.pathname,
    }),
  );
  useEffect(() => {
    // Compared by identity, so a new confirmation object redirects even if it names the same
    // phone.
    if (confirmation && confirmation !== initialConfirmation) follow(confirmation.phone, confirmation.userId);
  }, [confirmation, initialConfirmation]);
}
