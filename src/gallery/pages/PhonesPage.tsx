/*
 * Shows the phone input on its own, with several initial values and restrictions, and then as a
 * validated form field. The form holds the number, and the page watches it to print the stored
 * value below the button.
 */
import { useForm, useWatch } from 'react-hook-form';
import { Section } from '@/gallery/Section';
import { Button } from '@/ui/button';
import { Form, isPhone } from '@/ui/form';
import { PhoneInput, ValidatedPhoneInput } from '@/ui/phone-input';
import { Typography } from '@/ui/typography';

export function PhonesPage() {
  // With the default mode, errors first appear after "Verify" is pressed, and from then on they
  // are updated on each change. The submit callback is empty, because the button only has to
  // trigger validation.
  const form = useForm({ defaultValues: { phone: '' } });
  // Rerenders the page when the field changes.
  const phone = useWatch({ control: form.control, name: 'phone' });
  return (
    <>
      <Section title="Phone numbers">
        <PhoneInput />
        <PhoneInput initialValue="+5511961234567" />
        <PhoneInput initialValue="+442055501011" isInvalid />
        <PhoneInput initialValue="+12015550123" disabled />
        <PhoneInput onlyCountries={['pt', 'br']} />
      </Section>
      <Section title="In a form">
        <Form form={form}>
          <ValidatedPhoneInput
            name="phone"
            isInvalid={Boolean(form.formState.errors.phone)}
            validateOptions={{
              required: 'This field can not be empty',
              // The validator's method returns the error message.
              validate: (value) => isPhone(value) || isPhone.invalidPhone(),
            }}
            style={{ width: '100%' }}
          />
          <Button text="Verify" onPress={form.handleSubmit(() => {})} />
          <Typography>{phone}</Typography>
        </Form>
      </Section>
    </>
  );
}
