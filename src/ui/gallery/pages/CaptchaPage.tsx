import { useForm } from 'react-hook-form';
import { Button } from '@/ui/button';
import { LocalCaptcha, RecaptchaV3 } from '@/ui/captcha';
import { Form } from '@/ui/form';
import { Section } from '../Section';

export function CaptchaPage() {
  const form = useForm();
  return (
    <>
      <Section title="The server's picture">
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
