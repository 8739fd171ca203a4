import { useEffect } from 'react';
import { useForm, useFormState } from 'react-hook-form';
import { StyleSheet, View } from 'react-native';
import { LocalCaptcha } from '@/_services/auth/captcha/screens';
import { useVerificationPhoneMessages } from '@/_services/profile/profileTranslationMessages';
import { ButtonBox } from '@/ui/button';
import { Form, SERVER_ERROR } from '@/ui/form';
import { IconBox } from '@/ui/icon-box';
import { Typography } from '@/ui/typography';
import { useAddPhone } from './useAddPhone';

interface VerificationCaptchaProps {
  phone: string;
  /** What was wrong with the characters before; empty at first. */
  error: string;
}

/** Stands before the code where the server wants to see a captcha. */
export function VerificationCaptcha({ phone, error }: VerificationCaptchaProps) {
  const { enterCaptcha, verify } = useVerificationPhoneMessages();
  const form = useForm<{ captcha: string }>({ mode: 'all', defaultValues: { captcha: '' } });
  const { errors } = useFormState({ control: form.control });
  const addPhone = useAddPhone();
  const submit = form.handleSubmit(({ captcha }) => addPhone(phone, captcha));

  const { setError } = form;
  useEffect(() => {
    if (error) setError('captcha', { type: SERVER_ERROR, message: error });
  }, [error, setError]);

  const isDisabled = Boolean(errors.captcha);
  return (
    <Form form={form} onSubmit={submit}>
      <View style={stylesBase.form}>
        <Typography>{enterCaptcha}</Typography>
        <LocalCaptcha>
          <ButtonBox accessibilityLabel={verify} disabled={isDisabled} onPress={submit}>
            <IconBox icon="arrow-3" size="l" disabled={isDisabled} />
          </ButtonBox>
        </LocalCaptcha>
      </View>
    </Form>
  );
}

const stylesBase = StyleSheet.create({ form: { gap: 16 } });
