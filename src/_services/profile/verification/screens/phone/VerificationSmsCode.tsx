import { useState } from 'react';
import { Trans } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { useDescendTimer } from '@/_services/auth/phone-confirmation/useDescendTimer';
import { useVerificationPhoneMessages } from '@/_services/profile/profileTranslationMessages';
import { ERequestStatus } from '@/core/redux/requestStatus';
import { Link, Typography } from '@/ui/typography';
import { getVerificationPhone } from '../../actions';
import {
  getVerificationPhoneCallAllowed,
  getVerificationPhoneLabel,
  getVerificationPhoneSendDelay,
  getVerificationPhoneStatus,
} from '../../selectors';
import { useHasConfirmedPhones } from './useHasConfirmedPhones';
import { VerificationSmsCodeForm } from './VerificationSmsCodeForm';

/** Takes the code that went to the phone, and can have it told by a call. */
export function VerificationSmsCode({ currentPhoneNumber }: { currentPhoneNumber: string }) {
  const isSent = useSelector(getVerificationPhoneStatus) === ERequestStatus.FULFILLED;
  const [wasCalled, setCalled] = useState(false);
  // Each code that is sent has a countdown of its own.
  return isSent && <CodeForms phone={currentPhoneNumber} wasCalled={wasCalled} onCall={() => setCalled(true)} />;
}

interface CodeFormsProps {
  phone: string;
  /** The player has asked for a call, at this visit. */
  wasCalled: boolean;
  onCall: () => void;
}

function CodeForms({ phone, wasCalled, onCall }: CodeFormsProps) {
  const { noConfirmedPhone } = useVerificationPhoneMessages();
  const dispatch = useDispatch();
  const channel = useSelector(getVerificationPhoneLabel);
  const isCallAllowed = useSelector(getVerificationPhoneCallAllowed);
  const hasConfirmedPhones = useHasConfirmedPhones();
  const { descendTimer, timerStringValue } = useDescendTimer(useSelector(getVerificationPhoneSendDelay));

  const wait = descendTimer > 0 ? timerStringValue : undefined;
  const resend = () => dispatch(getVerificationPhone({ phone }));
  const call = () => {
    onCall();
    dispatch(getVerificationPhone({ phone, otpCall: true }));
  };
  const common = { phone, wait };

  return (
    <View style={stylesBase.forms}>
      {isCallAllowed ? (
        <>
          <VerificationSmsCodeForm {...common} onResend={resend} disabled={channel === 'voice'} />
          {wasCalled ? (
            <VerificationSmsCodeForm {...common} isCall onResend={call} disabled={channel === 'sms'} />
          ) : (
            !wait && (
              <Typography>
                <Trans
                  i18nKey="<1>Get a callback</1> for phone number confirmation"
                  components={{ 1: <Link onPress={call} /> }}
                />
              </Typography>
            )
          )}
        </>
      ) : (
        <VerificationSmsCodeForm {...common} isCall={channel === 'voice'} onResend={resend} />
      )}
      {!hasConfirmedPhones && <Typography kind="primary-1-300">{noConfirmedPhone}</Typography>}
    </View>
  );
}

const stylesBase = StyleSheet.create({ forms: { gap: 32 } });
