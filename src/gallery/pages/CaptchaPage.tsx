/*
 * Shows the server's captcha inside a form, and reCAPTCHA on its own.
 */
import { useForm } from 'react-hook-form';
import { LocalCaptcha, RecaptchaV3 } from '@/_services/auth/captcha/screens';
import { Section } from '@/gallery/Section';
import { Button } from '@/ui/button';
import { Form } from '@/ui/form';

export function CaptchaPage() {
  // "Send" runs the form's validation, but valid values go nowhere, as the submit handler is
  // empty.
  const form = useForm();
  return (
    <>
      <Section title="Captcha of the server">
        <Form form={form}>
          <LocalCaptcha />
          <Button text="Send" onPress={form.handleSubmit(() => {})} />
        </Form>
      </Section>
      <Section title="reCAPTCHA">
        <RecaptchaV3 />
      </Section>
    </>
  );
}
