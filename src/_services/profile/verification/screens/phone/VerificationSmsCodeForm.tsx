/*
 * Takes a code from an SMS or a voice call and sends it to be checked. Two of these forms can be
 * on the screen at once: each has its own input, but they share the check's status, errors and
 * attempt limit through the store. `disabled` marks the one whose method wasn't used last, which
 * then offers nothing but the link for another code. That link is replaced by the remaining time
 * while `timer` is set.
 */
import { useForm } from 'react-hook-form';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { getVerificationSmsCode } from '@/_services/auth/phone-confirmation/actions';
import {
  getVerificationSmsCodeErrors,
  getVerificationSmsCodeMaxAttempts,
  getVerificationSmsCodeStatus,
} from '@/_services/auth/phone-confirmation/selectors';
import { getInitDataSmsConfirmLength } from '@/core/init-data/selectors';
import { ERequestStatus } from '@/core/redux/requestStatus';
import { useDispatchAndWait } from '@/core/saga/useDispatchAndWait';
import { useServerErrors } from '@/system/notifications/useServerErrors';
import { Button } from '@/ui/button';
import { Form, ValidatedMaskInput } from '@/ui/form';
import { Link, Typography } from '@/ui/typography';
import { useVerificationPhoneMessages } from '../../../profileTranslationMessages';

/**
 * The parent owns the countdown and the requests for codes; this form handles just the check.
 */
interface VerificationSmsCodeFormProps {
  phone: string;
  /** The code comes by a voice call. */
  isCall?: boolean;
  /** Time until another code can be requested. */
  timer?: string;
  onResend: () => void;
  /** Set if the last code was sent by the other method. This form can then only request another code. */
  disabled?: boolean;
}

export function VerificationSmsCodeForm({ phone, isCall, timer, onResend, disabled }: VerificationSmsCodeFormProps) {
  const texts = useVerificationPhoneMessages();
  const dispatchAndWait = useDispatchAndWait();
  // The setting may be missing or not a number. Both give 4, as does 0, because `Number` then
  // yields NaN or 0. A setting of "6" gives 6 and thus the mask "999999".
  const length = Number(useSelector(getInitDataSmsConfirmLength)) || 4;
  // Hides the input and the verify button, so that requesting another code is the one way to go
  // on.
  const hasTooManyAttempts = useSelector(getVerificationSmsCodeMaxAttempts);
  // Keeps the button from sending the same code twice while a check is running.
  const isChecking = useSelector(getVerificationSmsCodeStatus) === ERequestStatus.PENDING;
  const errors = useSelector(getVerificationSmsCodeErrors);
  const form = useForm<{ code: string }>({ defaultValues: { code: '' } });
  // A disabled form gets `false` instead of the errors. Otherwise a wrong code from the call would
  // also be reported at the SMS input, as both forms read the same errors.
  useServerErrors(form, !disabled && errors);

  // Shared by the form's own submit and the button, so the code is validated either way before it
  // is sent.
  const submit = form.handleSubmit(({ code }) =>
    // `false` ignores the redirect in the server's response.
    dispatchAndWait(getVerificationSmsCode(code, undefined, false)),
  );

  // Just the usable form may take the focus, or two forms on the screen would compete for it.
  return (
    <Form form={form} autoFocus={!disabled} onSubmit={submit}>
      <View style={stylesBase.form}>
        <Typography>{isCall ? `${texts.answerCall}:` : texts.codeSent}</Typography>
        {!disabled && !isCall && (
          <Typography>
            {texts.codeSentTo}: <Typography strong>{phone}</Typography>
          </Typography>
        )}
        {hasTooManyAttempts && <Typography kind="error-500">{texts.tooManyAttempts}</Typography>}
        <View style={stylesBase.row}>
          {!hasTooManyAttempts && (
            <ValidatedMaskInput
              name="code"
              mask={'9'.repeat(length)}
              accessibilityLabel={isCall ? texts.answerCall : texts.codeSent}
              autoComplete="one-time-code"
              editable={!disabled}
              style={stylesBase.code}
            />
          )}
          {timer ? (
            <Typography kind="primary-1-300">
              {texts.resendCode} {timer}
            </Typography>
          ) : (
            <Link onPress={onResend}>{texts.resendCode}</Link>
          )}
        </View>
        {!hasTooManyAttempts && (
          <Button kind="primary1" text={texts.verify} disabled={disabled || isChecking} onPress={submit} />
        )}
      </View>
    </Form>
  );
}

const stylesBase = StyleSheet.create({
  form: { gap: 16, alignItems: 'flex-start' },
  row: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  code: { width: 120 },
});
