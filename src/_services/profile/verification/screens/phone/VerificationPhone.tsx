/*
 * Leads the player through confirming a phone number, choosing the step by the state of the code
 * request. At first the list with the number field is shown, then a spinner while a code is
 * requested, and the code form once it was sent. If the server requires a captcha, that takes the
 * place of the list. The current number is kept here, above the steps, so that it survives the
 * switch from one to the next.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { resetVerificationPhone } from '@/_services/auth/phone-confirmation/actions';
import { getVerificationPhoneStatus } from '@/_services/auth/phone-confirmation/selectors';
import { ERequestStatus } from '@/core/redux/requestStatus';
import { useEffectOn } from '@/core/useEffectOn';
import { Busy, Spinner } from '@/ui/feedback';
import { Typography } from '@/ui/typography';
import { useVerificationPhoneMessages } from '../../../profileTranslationMessages';
import { getVerificationFirstUnconfirmedPhone, getVerificationPhones } from '../../selectors';
import { useServerRequireCaptcha } from './useServerRequireCaptcha';
import { VerificationCaptcha } from './VerificationCaptcha';
import { VerificationPhonesList } from './VerificationPhonesList';
import { VerificationSmsCode } from './VerificationSmsCode';

interface VerificationPhoneProps {
  /** Shows an introduction. */
  extended?: boolean;
}

export function VerificationPhone({ extended = false }: VerificationPhoneProps) {
  const { introduction } = useVerificationPhoneMessages();
  // The captcha is checked first, so it stays in place while its own request is pending instead of
  // giving way to the spinner.
  const { captchaRequired, isPending, awaitForVerification } = useVerificationPhone();
  const { currentPhoneNumber, ...typing } = useCurrentPhoneNumber();
  return (
    // Takes the focus when the spinner replaces the list.
    <Busy isBusy={isPending} style={stylesBase.screen}>
      {captchaRequired ? (
        <VerificationCaptcha currentPhoneNumber={currentPhoneNumber} />
      ) : (
        !awaitForVerification && (
          <>
            {extended && <Typography>{introduction}</Typography>}
            {isPending ? <Spinner /> : <VerificationPhonesList currentPhoneNumber={currentPhoneNumber} {...typing} />}
          </>
        )
      )}
      {/* Always mounted, as it remembers a request for a voice call while the captcha is shown. */}
      <VerificationSmsCode currentPhoneNumber={currentPhoneNumber} />
    </Busy>
  );
}

function useVerificationPhone() {
  const dispatch = useDispatch();
  const status = useSelector(getVerificationPhoneStatus);
  const [captchaRequired] = useServerRequireCaptcha();
  // The returned function is the effect's cleanup. It resets the request, so that reopening the
  // screen doesn't start at an old code form or error.
  useEffectOn(() => () => dispatch(resetVerificationPhone()));
  return {
    captchaRequired,
    isPending: status === ERequestStatus.PENDING,
    /** Whether a code was sent. */
    awaitForVerification: status === ERequestStatus.FULFILLED,
  };
}

/** Discards the typed number when the account's numbers change. */
function useCurrentPhoneNumber() {
  const confirmedPhones = useSelector(getVerificationPhones) ?? [];
  const unconfirmed = useSelector(getVerificationFirstUnconfirmedPhone)?.phone;
  // Serves as a fingerprint of the account's numbers. With +111 unconfirmed and +222 confirmed it
  // is "+111,+222"; once +111 is confirmed too, it becomes ",+222,+111".
  const knownNumbers = [unconfirmed, ...confirmedPhones.map(({ phone }) => phone)].join();
  const [typed, setTyped] = useState<{ number: string; knownNumbers: string }>();
  // Typed text counts only as long as the fingerprint stored with it still matches. In the example
  // above, confirming +111 ends the editing without an effect that clears the state. Before
  // anything is typed, the left side is undefined and never equals the string.
  const isEditing = typed?.knownNumbers === knownNumbers;
  // An empty typed number still counts as editing, which keeps the input open, but the current
  // number then falls back to the unconfirmed one, if any.
  return {
    currentPhoneNumber: (isEditing && typed.number) || unconfirmed || '',
    isEditing,
    onType: (number: string) => setTyped({ number, knownNumbers }),
  };
}

const stylesBase = StyleSheet.create({ screen: { gap: 16, minHeight: 64 } });
