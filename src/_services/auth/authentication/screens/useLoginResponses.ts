/*
 * Connects the sign-in state in the store with the login form and the router. While the page is
 * open, errors are shown on their fields, a required second factor opens a modal whose code goes
 * back through `submitCode`, and a pending e-mail or phone confirmation changes the URL. The
 * effects react to the state, so the code that sends the form needn't wait for an answer. On
 * unmount the code request, the errors and the captcha token are reset.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import type { UseFormReturn } from 'react-hook-form';
import { useDispatch, useSelector } from 'react-redux';
import type { Id } from '@/core/http/readers';
import { ERequestStatus } from '@/core/redux/requestStatus';
import { history } from '@/core/routing/history';
import { removeAllModal } from '@/system/modals/actions';
import { useServerErrors } from '@/system/notifications/useServerErrors';
import { SERVER_ERROR } from '@/ui/form';
import { EAuthModalNames, useAuthModal, useAuthModalClose } from '../../modals';
import { changeQuery, confirmByLink } from '../../query';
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

/**
 * `form` and `submitCode` must come from the same `useLoginForm` call, since `submitCode` sends
 * the login and password held in that form.
 */
export function useLoginResponses(form: LoginForm, submitCode: (code: string) => void) {
  useResetSignIn();
  useFieldErrors(form);
  useTwoFactorCode(form, submitCode);
  useOpenEmailConfirmation(form);
  useRedirectToPhoneConfirmation();
}

/**
 * Errors are cleared on mount too, because the store outlives the page and may still hold some.
 */
function useResetSignIn() {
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

/**
 * Keeps the form's server errors in step with the store. They go all at once when the store's
 * errors go, or earlier, as the player types.
 */
function useFieldErrors(form: LoginForm) {
  const { clearErrors, getFieldState, subscribe } = form;
  const errors = useSelector(getLoginError);
  // The code modal shows its own errors.
  const isCodeRequired = useSelector(getShouldTwoFactorAuthorization);
  useServerErrors(form, !isCodeRequired && errors, {
    // Keys: the server's fields. Values: the form's fields that show their errors.
    fieldNames: { login: ['password', 'login'], email: 'login' },
  });
  // `useServerErrors` only adds errors.
  useEffect(() => {
    if (!errors) clearErrors();
  }, [errors, clearErrors]);

  // The server rejects login and password together, so changing one clears both errors.
  useEffect(
    () =>
      subscribe({
        formState: { values: true },
        callback: ({ name }) => {
          if (name !== 'login' && name !== 'password') return;
          // For example, typing in `login` clears the server's error on `password`. A validation
          // error there stays, as its type isn't `SERVER_ERROR`.
          const other = name === 'login' ? 'password' : 'login';
          if (getFieldState(other).error?.type === SERVER_ERROR) clearErrors(other);
        },
      }),
    [subscribe, getFieldState, clearErrors],
  );
}

function useTwoFactorCode({ setValue }: LoginForm, submitCode: (code: string) => void) {
  const dispatch = useDispatch();
  const isCodeRequired = useSelector(getShouldTwoFactorAuthorization);
  const showModal = useAuthModal(EAuthModalNames.twoFACheckModal);
  const hideModal = useAuthModalClose(EAuthModalNames.twoFACheckModal);
  const isSignedIn = useSelector(getLoginRequestStatus) === ERequestStatus.FULFILLED;
  // After a successful sign-in all modals are removed, otherwise only the code modal. As an effect
  // event, it reads the request status at the time of closing, not the one at opening.
  const closeCodeModal = useEffectEvent(() => (isSignedIn ? dispatch(removeAllModal()) : hideModal()));

  const openCodeModal = useEffectEvent(() =>
    showModal({
      onSendTwoFA: submitCode,
      // Withdrawing the request for a code sets `isCodeRequired` to false, which runs the cleanup
      // of the effect below.
      onClose: () => {
        dispatch(giveUpSignIn());
        dispatch(resetAuthErrors());
        dispatch(setAuthTwoFactorAuthorization(false));
        setValue('two_fv_code', undefined);
      },
    }),
  );
  useEffect(() => {
    if (!isCodeRequired) return;
    openCodeModal();
    return () => void closeCodeModal();
  }, [isCodeRequired]);
}

function useOpenEmailConfirmation({ getValues, setValue }: LoginForm) {
  const dispatch = useDispatch();
  const emailToConfirm = useSelector(getShouldConfirmEmail);
  useEffect(() => {
    if (!emailToConfirm) return;
    // The store holds true if the address is unknown. What the player typed is used then.
    const email = typeof emailToConfirm === 'string' ? emailToConfirm : getValues('login');
    // The URL's query opens the modal.
    history.push({ search: `${changeQuery(confirmByLink(email))}` });
    dispatch(resetAuthErrors());
    setValue('two_fv_code', undefined);
  }, [emailToConfirm, dispatch, getValues, setValue]);
}

function useRedirectToPhoneConfirmation() {
  const confirmation = useSelector(getRegistrationPhoneConfirmSelector);
  // The player may have come back from the registration page. Redirecting again would make "Back" useless.
  const [initialConfirmation] = useState(confirmation);
  const { goToSignUpByPhoneWithPhoneQuery } = useRegistrationPageQueries();

  // `back` is read at the moment of the redirect, so it is the path that the player is leaving.
  const openConfirmation = useEffectEvent((phone: string, userId: Id) =>
    goToSignUpByPhoneWithPhoneQuery({
      phone,
      userId,
      pathname: '/registration',
      back: history.location.pathname,
    }),
  );
  useEffect(() => {
    // Objects are compared by identity, so another sign-in redirects again if the store then holds
    // a new object.
    if (confirmation && confirmation !== initialConfirmation) openConfirmation(confirmation.phone, confirmation.userId);
  }, [confirmation, initialConfirmation]);
}
