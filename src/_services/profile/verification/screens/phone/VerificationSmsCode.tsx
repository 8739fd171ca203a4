/*
 * Shows the forms for entering a code that was sent by SMS or voice call, and lets the player
 * request another. The outer component renders them only while the last request is fulfilled, and
 * remembers whether a call was asked for. A new request goes to the store, which takes the forms
 * away until it succeeds. The method reported by the store then decides which form is usable.
 */
import { useState } from 'react';
import { Trans } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { getVerificationPhone } from '@/_services/auth/phone-confirmation/actions';
import {
  getVerificationPhoneCallAllowed,
  getVerificationPhoneLabel,
  getVerificationPhoneSendDelay,
  getVerificationPhoneStatus,
} from '@/_services/auth/phone-confirmation/selectors';
import { useDescendTimer } from '@/_services/auth/phone-confirmation/useDescendTimer';
import { ERequestStatus } from '@/core/redux/requestStatus';
import { Link, Typography } from '@/ui/typography';
import { useVerificationPhoneMessages } from '../../../profileTranslationMessages';
import { useHasConfirmedPhones } from './useHasConfirmedPhones';
import { VerificationSmsCodeForm } from './VerificationSmsCodeForm';

export function VerificationSmsCode({ currentPhoneNumber }: { currentPhoneNumber: string }) {
  const isSent = useSelector(getVerificationPhoneStatus) === ERequestStatus.FULFILLED;
  // Kept here because state inside `CodeForms` would be lost when it unmounts during the request.
  const [isCallRequested, setCallRequested] = useState(false);
  // `CodeForms` unmounts while another code is requested, so that its countdown restarts.
  return (
    isSent && (
      <CodeForms phone={currentPhoneNumber} isCallRequested={isCallRequested} onCall={() => setCallRequested(true)} />
    )
  );
}

interface CodeFormsProps {
  phone: string;
  isCallRequested: boolean;
  onCall: () => void;
}

/**
 * If calls are allowed, the SMS form is always shown and the call form joins it once a call was
 * requested or made. The form that doesn't match the last method is disabled: after "voice", the
 * code goes into the call form, while the SMS form can just request a new SMS. If calls aren't
 * allowed, a single form adapts to the method.
 */
function CodeForms({ phone, isCallRequested, onCall }: CodeFormsProps) {
  const { noConfirmedPhone } = useVerificationPhoneMessages();
  const isCallAllowed = useSelector(getVerificationPhoneCallAllowed);
  const hasConfirmedPhones = useHasConfirmedPhones();
  const { phoneLabel: codeMethod, timer, handleResendVerifyCode } = useSmsCodeForm(phone);
  // The server may also have chosen a call by itself.
  const isCallShown = isCallRequested || codeMethod === 'voice';
  // Drops any argument, since a press event passed on by the link would otherwise be taken for
  // `otpCall`.
  const resendCode = () => handleResendVerifyCode();
  // Used both for the first call and for repeating it. `onCall` records the wish in the parent, so
  // the call form is there again even if the request first leads to the captcha.
  const requestCall = () => {
    onCall();
    handleResendVerifyCode(true);
  };
  const commonProps = { phone, timer };

  return (
    <View style={stylesBase.forms}>
      {isCallAllowed ? (
        <>
          <VerificationSmsCodeForm {...commonProps} onResend={resendCode} disabled={codeMethod === 'voice'} />
          {isCallShown ? (
            <VerificationSmsCodeForm {...commonProps} isCall onResend={requestCall} disabled={codeMethod === 'sms'} />
          ) : (
            !timer && (
              <Typography>
                <Trans
                  i18nKey="<1>Get a callback</1> for phone number confirmation"
                  components={{ 1: <Link onPress={requestCall} /> }}
                />
              </Typography>
            )
          )}
        </>
      ) : (
        <VerificationSmsCodeForm {...commonProps} isCall={codeMethod === 'voice'} onResend={resendCode} />
      )}
      {!hasConfirmedPhones && <Typography kind="primary-1-300">{noConfirmedPhone}</Typography>}
    </View>
  );
}

function useSmsCodeForm(phone: string) {
  const dispatch = useDispatch();
  const { descendTimer, timerStringValue } = useDescendTimer(useSelector(getVerificationPhoneSendDelay));
  // `timer` is undefined once the countdown has reached zero, and that is what makes the links for
  // another code or a call appear.
  return {
    /** "sms" or "voice". */
    phoneLabel: useSelector(getVerificationPhoneLabel),
    timer: descendTimer > 0 ? timerStringValue : undefined,
    // Without `otpCall` the request doesn't ask for a call.
    handleResendVerifyCode: (otpCall?: true) => dispatch(getVerificationPhone({ phone, otpCall })),
  };
}

const stylesBase = StyleSheet.create({ forms: { gap: 32 } });
