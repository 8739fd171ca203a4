/*
 * Asks for the captcha and then requests the code again for the same phone number. The form holds
 * the typed text, and submitting it passes number and captcha to `requestCode`. If the server
 * answers with a captcha error, that error comes back through the store and is copied into the
 * form, where it shows at the field and disables the button.
 */
import { useEffect } from 'react';
import { useForm, useFormState } from 'react-hook-form';
import { StyleSheet, View } from 'react-native';
import { LocalCaptcha } from '@/_services/auth/captcha/screens';
import { ButtonBox } from '@/ui/button';
import { Form, SERVER_ERROR } from '@/ui/form';
import { IconBox } from '@/ui/icon-box';
import { Typography } from '@/ui/typography';
import { useVerificationPhoneMessages } from '../../../profileTranslationMessages';
import { useAddPhone } from './useAddPhone';
import { useServerRequireCaptcha } from './useServerRequireCaptcha';

/** Captcha that the server requires before it sends a code. */
export function VerificationCaptcha({ currentPhoneNumber }: { currentPhoneNumber: string }) {
  const { enterCaptcha, verify } = useVerificationPhoneMessages();
  const { methods, sendCaptchaButtonDisabled, onSendCaptcha } = useCaptcha(currentPhoneNumber);
  return (
    <Form form={methods} onSubmit={onSendCaptcha}>
      <View style={stylesBase.form}>
        <Typography>{enterCaptcha}</Typography>
        <LocalCaptcha>
          <ButtonBox accessibilityLabel={verify} disabled={sendCaptchaButtonDisabled} onPress={onSendCaptcha}>
            <IconBox icon="arrow-3" size="l" disabled={sendCaptchaButtonDisabled} />
          </ButtonBox>
        </LocalCaptcha>
      </View>
    </Form>
  );
}

function useCaptcha(currentPhoneNumber: string) {
  const [, error] = useServerRequireCaptcha();
  const methods = useForm<{ captcha: string }>({ mode: 'all', defaultValues: { captcha: '' } });
  const { errors } = useFormState({ control: methods.control });
  // Also repeats the method of the last failed request, so a voice call that was stopped by the
  // captcha is still a call afterwards.
  const requestCode = useAddPhone();

  const { setError } = methods;
  // The error arrives through the store after the submit has ended, so an effect has to bring it
  // into the form.
  useEffect(() => {
    if (error) setError('captcha', { type: SERVER_ERROR, message: error });
  }, [error, setError]);

  // The keyboard's submit and the button share `onSendCaptcha`, so both go through the form's
  // validation.
  return {
    methods,
    sendCaptchaButtonDisabled: Boolean(errors.captcha),
    onSendCaptcha: methods.handleSubmit(({ captcha }) => requestCode(currentPhoneNumber, captcha)),
  };
}

const stylesBase = StyleSheet.create({ form: { gap: 16 } });
