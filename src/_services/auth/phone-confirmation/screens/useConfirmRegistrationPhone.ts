import { useContext, useEffect, useRef } from 'react';
import { useForm, useWatch } from 'react-hook-form';
import { useDispatch, useSelector } from 'react-redux';
import type { Id } from '@/core/http/readers';
import { ERequestStatus } from '@/core/redux/requestStatus';
import { useStatusReached } from '@/core/redux/useStatusReached';
import { history } from '@/core/routing/history';
import { useQuery } from '@/core/routing/hooks';
import { useDispatchAndWait } from '@/core/saga/useDispatchAndWait';
import { useEffectOn } from '@/core/useEffectOn';
import { useServerErrors } from '@/system/notifications/useServerErrors';
import { isPhone } from '@/ui/form';
import { usePhoneData } from '@/ui/phone-input/usePhoneData';
import { getCaptchaRequestStatus } from '../../captcha/selectors';
import { changeQuery } from '../../query';
import { clearShouldConfirmUserPhoneAction } from '../../registration/actions';
import { RegistrationPageContext } from '../../registration/screens/RegistrationContext';
import { useCancelSignInOnUnmount } from '../../useCancelSignInOnUnmount';
import {
  getVerificationPhone,
  getVerificationSmsCode,
  resetVerificationPhone,
  setVerificationPhoneError,
  setVerificationSmsCodeMaxAttempts,
} from '../actions';
import {
  getVerificationPhoneErrors,
  getVerificationPhoneSendDelay,
  getVerificationPhoneStatus,
  getVerificationSmsCodeErrors,
  getVerificationSmsCodeMaxAttempts,
  getVerificationSmsCodeStatus,
} from '../selectors';
import { useDescendTimer } from '../useDescendTimer';

const CAPTCHA_LENGTH = 4;
const DEFAULT_CODE_LENGTH = 6;

interface CodeValues {
  code: string;
  captcha?: string;
}

export function useConfirmRegistrationPhone(phone: string, userId: Id) {
  const dispatch = useDispatch();
  const dispatchAndWait = useDispatchAndWait();
  const { registrationCodeLength } = useContext(RegistrationPageContext);
  const codeLength = registrationCodeLength || DEFAULT_CODE_LENGTH;
  const methods = useForm<CodeValues>({ mode: 'onChange', defaultValues: { code: '' } });
  const [code, captcha = ''] = useWatch({ control: methods.control, name: ['code', 'captcha'] });
  /** Clears the cells of the code input, but not the form's `code`. */
  const cleanCallback = useRef<() => void>(null);
  // Some servers leave out the "+".
  const phoneWithPlus = phone.replace(/^(?=\d)/, '+');
  /** Undefined until the number formats are loaded, false if none fits. */
  const formattedPhone = usePhoneData()?.formatCompleteNumber(phoneWithPlus);

  // If the length is unknown, the code may be shorter than the input.
  const isComplete = registrationCodeLength ? code.length === codeLength : code !== '';
  const isChecking = useSelector(getVerificationSmsCodeStatus) === ERequestStatus.PENDING;
  const maxAttemptsExceeded = useSelector(getVerificationSmsCodeMaxAttempts);
  const isCaptchaLoading = useSelector(getCaptchaRequestStatus) === ERequestStatus.PENDING;
  const isSmsPending = useSelector(getVerificationPhoneStatus) === ERequestStatus.PENDING;
  const timerStringValue = useResendTimer();
  const resendCaptcha = useResendCaptcha();
  useCancelSignInOnUnmount();

  const codeErrors = useSelector(getVerificationSmsCodeErrors);
  useEffect(() => {
    if (!codeErrors.length) return;
    // Clears the wrong code: otherwise correcting one digit would complete and submit it.
    cleanCallback.current?.();
    methods.setValue('code', '');
  }, [codeErrors, methods]);
  useServerErrors(methods, codeErrors);

  const smsErrors = useSelector(getVerificationPhoneErrors);
  const needsCaptcha = smsErrors.some(({ field }) => field === 'captcha');
  // The captcha replaces the code's field, so errors at the code wait until it is hidden.
  const canShowErrors = needsCaptcha || !resendCaptcha.isShown;
  // The phone number has no field here, so its errors are shown at the code.
  useServerErrors(methods, canShowErrors && smsErrors, { fieldNames: { phone: 'code', all: 'code' } });
  useEffectOn(
    () => {
      if (!smsErrors.length) return;
      resendCaptcha.setShown(needsCaptcha);
      // Clears only the store: the form keeps showing the errors.
      if (canShowErrors) dispatch(setVerificationPhoneError([]));
    },
    smsErrors,
    canShowErrors,
  );

  useEffectOn(() => () => {
    dispatch(clearShouldConfirmUserPhoneAction());
    dispatch(resetVerificationPhone());
  });

  // A second request would cancel the first one, and with it the sign-in.
  const submitCode = (enteredCode: string) =>
    isChecking ? undefined : dispatchAndWait(getVerificationSmsCode(enteredCode.replaceAll(' ', ''), userId));

  return {
    methods,
    cleanCallback,
    // False if the number is invalid. One that fits no format may still be valid.
    userPhone: (formattedPhone !== false || isPhone(phoneWithPlus)) && (formattedPhone || phone),
    registrationCodeLength: codeLength,
    maxAttemptsExceeded,
    showResendCaptchaBlock: resendCaptcha.isShown,
    timerStringValue,
    onSubmit: () => submitCode(methods.getValues('code')),
    handleInputCodeChange: (enteredCode: string) => {
      methods.setValue('code', enteredCode);
      methods.clearErrors('code');
      if (enteredCode.length === codeLength) submitCode(enteredCode);
    },
    buttonIsDisabled: isChecking || maxAttemptsExceeded || !isComplete,
    handleResendVerifyCode: () => {
      cleanCallback.current?.();
      methods.reset({ code: '', captcha });
      dispatch(setVerificationSmsCodeMaxAttempts(false));
      return dispatchAndWait(getVerificationPhone({ phone, captcha, userId }));
    },
    buttonResendCaptchaBlockIsDisabled: captcha.length < CAPTCHA_LENGTH || isCaptchaLoading || isSmsPending,
  };
}

function useResendTimer() {
  const { timerStringValue, resetDescendTimer } = useDescendTimer(useSelector(getVerificationPhoneSendDelay));
  const status = useSelector(getVerificationPhoneStatus);
  useStatusReached(status, ERequestStatus.FULFILLED, resetDescendTimer);
  return timerStringValue;
}

const SHOW_CAPTCHA = 'showResendCaptcha';

/** Whether to show the captcha that the server may require before another SMS. */
function useResendCaptcha() {
  const isShown = useQuery().get(SHOW_CAPTCHA) === 'true';
  const setShown = (shouldShow: boolean) => {
    if (shouldShow !== isShown)
      history.push({ search: `${changeQuery({ [SHOW_CAPTCHA]: shouldShow ? 'true' : '' })}` });
  };

  useStatusReached(useSelector(getVerificationPhoneStatus), ERequestStatus.FULFILLED, () => setShown(false));
  return { isShown, setShown };
}
