import { useEffect, useEffectEvent } from 'react';
import type { FieldValues, UseFormReturn } from 'react-hook-form';
import { useTranslation } from '@/core/language/useTranslation';
import { useEffectOn } from '@/core/useEffectOn';
import { SERVER_ERROR } from '@/ui/form';
import type { FieldEntry } from './constructorFormFields';

type Form = UseFormReturn<FieldValues>;

/** When a field changes, clears its old error and validates the fields that are compared with it. */
export function useFieldRules(form: Form, fields: FieldEntry[]) {
  const handleChange = useEffectEvent((changed: string, isTyped: boolean) => {
    const { error } = form.getFieldState(changed);
    // Some rules ask the server. Until it answers, the old error would stay.
    // The timeout lets the form's own rules replace it first.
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
        callback: ({ name, type }) => name && handleChange(name, type === 'change'),
      }),
    [form],
  );
}

/** Validates invalid fields again after a change of language, to translate their errors. */
export function useFormValidationTranslationFix(form: Form) {
  const { language } = useTranslation().i18n;
  useEffectOn(() => {
    form.trigger(Object.keys(form.getValues()).filter((name) => form.getFieldState(name).invalid));
  }, language);
}

export function handlePreviousValidation(form: Form, fieldsAbove: FieldEntry[]) {
  const names = fieldsAbove.map(({ opts }) => opts.name);
  // Validating a field would remove its server error.
  form.trigger(names.filter((name) => form.getFieldState(name).error?.type !== SERVER_ERROR));
}
