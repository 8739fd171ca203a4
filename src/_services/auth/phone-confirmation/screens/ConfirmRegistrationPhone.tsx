/*
 * Shows the step of the registration in which the player enters the code sent to the phone. State
 * and requests come from `useConfirmRegistrationPhone`; this component only chooses what to draw.
 * An invalid number leads to the home page, a required captcha takes the place of the code, and
 * otherwise the code input appears with the countdown to the next SMS. Both forms share one
 * `methods` object, so the typed captcha is at hand when the code is requested again.
 */
import { useContext, useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Id } from '@/core/http/readers';
import { go } from '@/core/routing/history';
import { Button, ButtonBox } from '@/ui/button';
import { LiveRegion } from '@/ui/feedback';
import { FieldWithError, Form, MultipleNumberInput } from '@/ui/form';
import { IconBox } from '@/ui/icon-box';
import { useRevealTop } from '@/ui/scroll/useRevealTop';
import { Link, Typography } from '@/ui/typography';
import { LocalCaptcha } from '../../captcha/screens';
import { RegistrationPageContext } from '../../registration/screens/RegistrationContext';
import { useConfirmRegistrationPhone } from './useConfirmRegistrationPhone';

export interface ConfirmRegistrationPhoneProps {
  /**
   * May lack the leading "+"; the hook adds it before checking and formatting.
   */
  phone: string;
  userId: Id;
  /**
   * Without it, no back button is shown.
   */
  handleBack?: () => void;
}

/** Has to be inside `RegistrationContextWrapper`. */
export function ConfirmRegistrationPhone({ phone, userId, handleBack }: ConfirmRegistrationPhoneProps) {
  const { translations: texts } = useContext(RegistrationPageContext);
  const confirmation = useConfirmRegistrationPhone(phone, userId);

  const block = useRef<View>(null);
  useRevealTop(block);

  // Compared with `false` on purpose: until the number formats are loaded, `userPhone` is the
  // unformatted `phone`, which mustn't count as invalid.
  const isPhoneInvalid = confirmation.userPhone === false;
  // Navigation is a side effect, so it waits for the effect instead of running during rendering.
  // `replace` keeps this page out of the history; otherwise going back would return here and
  // redirect again.
  useEffect(() => {
    if (isPhoneInvalid) go('/', { replace: true });
  }, [isPhoneInvalid]);
  // Stays below the hooks, since React needs the same hooks to run on each render.
  if (isPhoneInvalid) return null;

  if (confirmation.showResendCaptchaBlock) {
    // True until the captcha has 4 characters, and while the captcha or an SMS request is loading.
    // The form's `onSubmit` tests it again, because submitting from the keyboard doesn't go
    // through the button: with 3 characters, nothing is sent.
    const isDisabled = confirmation.buttonResendCaptchaBlockIsDisabled;
    return (
      <Form form={confirmation.methods} onSubmit={() => !isDisabled && confirmation.handleResendVerifyCode()}>
        <View style={stylesBase.captcha}>
          <Typography>{texts.enterCaptcha}</Typography>
          <LocalCaptcha>
            <ButtonBox
              accessibilityLabel={texts.sendAgain}
              disabled={isDisabled}
              onPress={confirmation.handleResendVerifyCode}
            >
              <IconBox icon="arrow-3" size="l" disabled={isDisabled} />
            </ButtonBox>
          </LocalCaptcha>
        </View>
      </Form>
    );
  }
  // This form has no `onSubmit`: the code is sent when the last cell is filled, or with the
  // confirm button. If the server gave no code length, there are 6 cells and the button works from
  // the first digit, so a 4-digit code can still be sent. The resend link replaces the countdown
  // only after "00:00" has passed, as that string is still truthy. Once the attempts are used up,
  // the input disappears until another code is requested.
  return (
    <Form form={confirmation.methods}>
      <View ref={block} style={stylesBase.block}>
        <Typography align="center">
          {texts.textCodeSend}:{' '}
          <Typography strong size="m" kind="primary-1-400">
            {confirmation.userPhone}
          </Typography>
        </Typography>
        <Typography align="center" style={stylesBase.countdown}>
          {texts.textRefresh}:{' '}
          {confirmation.timerStringValue ? (
            <Typography kind="brand-color-3-500">{confirmation.timerStringValue}</Typography>
          ) : (
            <Link onPress={confirmation.handleResendVerifyCode}>{texts.sendAgain}</Link>
          )}
        </Typography>
        <FieldWithError name="code" style={stylesBase.error}>
          {!confirmation.maxAttemptsExceeded && (
            <MultipleNumberInput
              autoFocus
              fieldsNumber={confirmation.registrationCodeLength}
              cleanCallback={confirmation.cleanCallback}
              onChange={confirmation.handleInputCodeChange}
            />
          )}
        </FieldWithError>
        <ErrorText>{confirmation.maxAttemptsExceeded && texts.errorConfirmMaxAttempts}</ErrorText>
        <View style={stylesBase.buttons}>
          <Button text={texts.confirm} disabled={confirmation.buttonIsDisabled} onPress={confirmation.onSubmit} />
          {handleBack && <Button kind="link" text={texts.back} onPress={handleBack} />}
        </View>
      </View>
    </Form>
  );
}

/**
 * The live region stays mounted while it is empty, because screen readers announce changes inside
 * an existing region more reliably than a region that appears with its text.
 */
function ErrorText({ children }: { children?: string | false }) {
  return (
    <LiveRegion>
      {children && (
        <Typography kind="error-500" size="m" align="center" style={stylesBase.error}>
          {children}
        </Typography>
      )}
    </LiveRegion>
  );
}

const stylesBase = StyleSheet.create({
  captcha: { width: '100%', gap: 16 },
  block: { width: '100%', alignItems: 'center' },
  countdown: { marginTop: 16, marginBottom: 24 },
  error: { marginTop: 12, textAlign: 'center' },
  buttons: { marginTop: 88, gap: 48, alignItems: 'center' },
});
