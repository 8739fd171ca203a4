/*
 * A sample registration form that brings the validated fields together under one react-hook-form
 * instance. Fields register by `name` through `Form`, and their `validateOptions` decide whether a
 * submission succeeds. The outcome sets `isDone`, which shows or hides the closing message.
 * Nothing is sent anywhere.
 */
import { useState } from 'react';
import { useForm } from 'react-hook-form';
import { Section } from '@/gallery/Section';
import { Button } from '@/ui/button';
import {
  CPF_MASK,
  Form,
  InputSearchComponent,
  isEmail,
  isMin,
  isPasswordRegExp,
  isValidCpfSymbols,
  ValidatedCheckbox,
  ValidatedInput,
  ValidatedMaskInput,
  ValidatedPassword,
  ValidatedRadio,
  ValidatedSelect,
} from '@/ui/form';
import { Typography } from '@/ui/typography';

const texts = {
  terms: 'I accept the terms and conditions',
  news: 'Send me news of promotions',
  done: 'All is well.',
};

/**
 * Label and value are the same code, so 'EUR' is both shown and stored.
 */
const currencies = ['EUR', 'USD', 'BRL', 'JPY'].map((code) => ({ label: code, value: code }));

/**
 * Keys are the group titles, and the arrays hold the options of each group.
 */
const occupations = {
  Technology: ['Engineer', 'Designer', 'Analyst'],
  Education: ['Teacher', 'Researcher'],
  // A search for "engineer" finds two groups.
  Health: ['Doctor', 'Nurse', 'Biomedical engineer'],
};

export function FormsPage() {
  // Reflects the last submission. Editing a field afterwards doesn't reset it.
  const [isDone, setDone] = useState(false);
  // With `criteriaMode: 'all'` a field keeps the errors of all its failed rules instead of the
  // first, which matters for the password with its `showAllErrors`. `onTouched` validates a field
  // when it first loses focus, and on each change from then on.
  const form = useForm({ criteriaMode: 'all', mode: 'onTouched' });
  // The second callback runs when validation fails. Without it, the message of an earlier success
  // would stay after a failed second attempt. Both the form's `onSubmit` and the button use this
  // handler.
  const submit = form.handleSubmit(
    () => setDone(true),
    () => setDone(false),
  );
  // The two radio buttons share the name `gift`, so they are alternatives for a single form value,
  // 'casino' or 'sport'.
  return (
    <Form form={form} onSubmit={submit}>
      <Section title="Registration">
        <ValidatedInput
          name="email"
          placeholder="Email"
          keyboardType="email-address"
          autoComplete="email"
          // Validators such as `isEmail` return whether the value is valid. Their methods return the error messages.
          validateOptions={{ required: true, validate: (value) => isEmail(value) || isEmail.invalidEmailAddress() }}
        />
        <ValidatedPassword
          name="password"
          placeholder="Password"
          autoComplete="new-password"
          showAllErrors
          validateOptions={{
            required: true,
            minLength: { value: 8, message: isMin.needMoreSymbols(8) },
            // `true` passes, and a string becomes the error. This rule is separate from
            // `minLength`, so a short password can fail both at once.
            validate: (value) => isPasswordRegExp(value) || isPasswordRegExp.failedChangePassword(),
          }}
        />
        <ValidatedMaskInput
          name="cpf"
          mask={CPF_MASK}
          maskPlaceholder="000.000.000-00"
          validateOptions={{
            required: true,
            validate: (value) => isValidCpfSymbols(value) || isValidCpfSymbols.isInvalid(),
          }}
        />
        <ValidatedSelect name="currency" placeholder="Currency" options={currencies} />
        <InputSearchComponent
          id="occupation"
          title="Occupation"
          placeholder="Find yours"
          optionsExternal={occupations}
          endAdornment={{ name: 'search', size: 16 }}
        />
        <ValidatedRadio name="gift" value="casino" label="Casino gift" />
        <ValidatedRadio name="gift" value="sport" label="Sports gift" />
        <ValidatedCheckbox name="terms" validateOptions={{ required: 'Please accept the terms' }}>
          {texts.terms}
        </ValidatedCheckbox>
        <ValidatedCheckbox name="subscribed" validateOptions={{ required: false }}>
          {texts.news}
        </ValidatedCheckbox>
        <Button kind="primary1" size="l" text="Sign up" onPress={submit} />
        {isDone && <Typography kind="success-500">{texts.done}</Typography>}
      </Section>
    </Form>
  );
}
