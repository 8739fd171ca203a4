import { useEffect, useEffectEvent } from 'react';
import type { FieldValues, UseFormReturn } from 'react-hook-form';
import { useTranslation } from '@/core/i18n/useTranslation';
import { useOnChange } from '@/core/useOnChange';
import { SERVER_ERROR } from '@/ui/form';
import type { FieldEntry } from './constructorFormFields';

type Form = UseFormReturn<FieldValues>;

/** What a change of one field means for what the form says of it and of others. */
export function useFieldRules(form: Form, fields: FieldEntry[]) {
  const follow = useEffectEvent((changed: string, isTyped: boolean) => {
    const { error } = form.getFieldState(changed);
    // The form's own rules have judged the new value by then, while the server may take its time. A message that goes
    // and comes back would be announced with every letter.
    if (isTyped && error) {
      setTimeout(() => form.getFieldState(changed).error === error && form.clearErrors(changed));
    }
    for (const { name, compare } of fields.map(({ opts }) => opts)) {
      if (compare?.includes(changed) && form.getFieldState(name).isDirty) form.trigger(name);
    }
  });
  useEffect(
    () =>
      form.subscribe({
        formState: { values: true },
        callback: ({ name, type }) => name && follow(name, type === 'change'),
      }),
    [form],
  );
}

/** Brings the messages of a form into a language that was chosen after it failed. */
export function useFormValidationTranslationFix(form: Form) {
  const { language } = useTranslation().i18n;
  useOnChange(() => {
    const invalid = Object.keys(form.getValues()).filter((name) => form.getFieldState(name).invalid);
    if (invalid.length) form.trigger(invalid);
  }, language);
}

/** Checks the fields that a player has passed by; what the server has said of one stays until it changes. */
export function handlePreviousValidation(form: Form, fields: FieldEntry[]) {
  const names = fields.map(({ opts }) => opts.name);
  form.trigger(names.filter((name) => form.getFieldState(name).error?.type !== SERVER_ERROR));
}
