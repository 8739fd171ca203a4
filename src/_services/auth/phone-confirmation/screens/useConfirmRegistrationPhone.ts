import { useContext, useEffect, useEffectEvent, useRef } from 'react';
import { useForm, useWatch } from 'react-hook-form';
import { useDispatch, useSelector } from 'react-redux';
import { getCaptchaRequestStatus } from '@/_services/auth/captcha/selectors';
import { clearShouldConfirmUserPhoneAction } from '@/_services/auth/registration/actions';
import { RegistrationPageContext } from '@/_services/auth/registration/screens/RegistrationContext';
import { useGiveUpSignIn } from '@/_services/auth/useGiveUpSignIn';
import type { FieldError } from '@/core/http/serverTexts';
import { ERequestStatus } from '@/core/redux/requestStatus';
import { useStatusReached } from '@/core/redux/useStatusReached';
import { history } from '@/core/routing/history';
import { useQuery } from '@/core/routing/hooks';
import { useWork } from '@/core/saga/useWork';
import { useServerErrors } from '@/system/notifications/useServerErrors';
import { usePhoneData } from '@/ui/phone-input/usePhoneData';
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

export function useConfirmRegistrationPhone(phone: string, userId: string) {
  const dispatch = useDispatch();
  const work = useWork();
  const { registrationCodeLength } = useContext(RegistrationPageContext);
  const codeLength = registrationCodeLength || DEFAULT_CODE_LENGTH;
  const methods = useForm<CodeValues>({ mode: 'onChange', defaultValues: { code: '' } });
  const [code, captcha = ''] = useWatch({ control: methods.control, name: ['code', 'captcha'] });
  /** Empties the cells of the code. */
  const cleanCallback = useRef<() => void>(null);
  const userPhone = usePhoneData()?.formatCompleteNumber(phone);

  // A code of unknown length may be shorter than the cells.
  const isComplete = registrationCodeLength ? code.length === codeLength : code !== '';
  const isChecking = useSelector(getVerificationSmsCodeStatus) === ERequestStatus.PENDING;
  const maxAttemptsExceeded = useSelector(getVerificationSmsCodeMaxAttempts);
  const isPicturePending = useSelector(getCaptchaRequestStatus) === ERequestStatus.PENDING;
  const isSmsPending = useSelector(getVerificationPhoneStatus) === ERequestStatus.PENDING;
  const timerStringValue = useResendTimer();
  const resendCaptcha = useResendCaptcha();
  useGiveUpSignIn();

  const codeErrors = useSelector(getVerificationSmsCodeErrors);
  useEffect(() => {
    if (!codeErrors.length) return;
    // Else the first digit that is corrected would make a whole code again, and send it.
    cleanCallback.current?.();
    methods.setValue('code', '');
  }, [codeErrors, methods]);
  useServerErrors(methods, codeErrors);

  const smsErrors = useSelector(getVerificationPhoneErrors);
  useServerErrors(methods, smsErrors, { places: { phone: 'code', all: 'code' } });
  const followSms = useEffectEvent((errors: FieldError[]) => {
    resendCaptcha.show(errors.some(({ field }) => field === 'captcha'));
    dispatch(setVerificationPhoneError([]));
  });
  useEffect(() => {
    if (smsErrors.length) followSms(smsErrors);
  }, [smsErrors]);

  useEffect(
    () => () => {
      dispatch(clearShouldConfirmUserPhoneAction());
      dispatch(resetVerificationPhone());
    },
    [dispatch],
  );

  // A second attempt would end the session that the first one needs.
  const send = (text: string) =>
    isChecking ? undefined : work(getVerificationSmsCode(text.replaceAll(' ', ''), userId));

  return {
    methods,
    cleanCallback,
    /** Where the code went; false when that is no phone number, and nothing until that is known. */
    userPhone,
    registrationCodeLength: codeLength,
    maxAttemptsExceeded,
    showResendCaptchaBlock: resendCaptcha.isShown,
    timerStringValue,
    onSubmit: () => send(methods.getValues('code')),
    handleInputCodeChange: (text: string) => {
      methods.setValue('code', text);
      methods.clearErrors('code');
      if (text.length === codeLength) send(text);
    },
    buttonIsDisabled: isChecking || maxAttemptsExceeded || !isComplete,
    handleResendVerifyCode: () => {
      cleanCallback.current?.();
      methods.reset({ code: '', captcha });
      dispatch(setVerificationSmsCodeMaxAttempts(false));
      return work(getVerificationPhone({ phone, captcha, userId }));
    },
    buttonResendCaptchaBlockIsDisabled: captcha.length < CAPTCHA_LENGTH || isPicturePending || isSmsPending,
  };
}

/** Counts down to when the server sends the next SMS, and begins anew with each. */
function useResendTimer() {
  const { timerStringValue, resetDescendTimer } = useDescendTimer(useSelector(getVerificationPhoneSendDelay));
  const status = useSelector(getVerificationPhoneStatus);
  useStatusReached(status, ERequestStatus.FULFILLED, resetDescendTimer);
  return timerStringValue;
}

const SHOW_CAPTCHA = 'showResendCaptcha';

/** Whether the server wants to see a captcha before it sends another SMS. The address keeps it. */
function useResendCaptcha() {
  const isShown = useQuery().get(SHOW_CAPTCHA) === 'true';
  const show = (isNeeded: boolean) => {
    const query = new URLSearchParams(history.location.search);
    if ((query.get(SHOW_CAPTCHA) === 'true') === isNeeded) return;
    if (isNeeded) query.set(SHOW_CAPTCHA, 'true');
    else query.delete(SHOW_CAPTCHA);
    history.push({ search: `${query}` });
  };

  useStatusReached(useSelector(getVerificationPhoneStatus), ERequestStatus.FULFILLED, () => show(false));
  return { isShown, show };
}
