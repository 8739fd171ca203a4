import { useEffect, useEffectEvent, useState } from 'react';
import { type FieldValues, type UseFormReturn, useForm } from 'react-hook-form';
import { useSelector, useStore } from 'react-redux';
import type { RootState } from '@/app/state';
import { useTranslation } from '@/core/i18n/useTranslation';
import { useQuery } from '@/core/routing/hooks';
import { useOnChange } from '@/core/useOnChange';
import { SERVER_ERROR } from '@/ui/form';
import { getRegistrationFieldsValues } from '../selectors';
import type { FieldEntry } from './fields/constructorFormFields';
import { useFieldRows } from './fields/useFieldRows';
import { useFieldRules } from './fields/useFieldRules';

interface RegistrationFormOptions {
  /** Of the step that is shown. */
  fields: FieldEntry[];
  onChange: (name: string, value: unknown) => void;
  onSubmit: (values: FieldValues) => Promise<void>;
}

type Save = RegistrationFormOptions['onChange'];

/** The form of one step. It opens with what was typed before, and the store holds all that is typed, as it is typed. */
export function useRegistrationForm({ fields, onChange, onSubmit }: RegistrationFormOptions) {
  const names = fields.map(({ opts }) => opts.name);
  const methods = useForm<FieldValues>({ mode: 'onChange', shouldFocusError: false });
  const { keepRow, showField } = useFieldRows(methods);
  useStoredAnswers({ methods, names, save: onChange, showField });
  useFieldRules(methods, fields);
  useBonusCodeOfLink(onChange);

  return {
    methods,
    keepRow,
    handleSubmit: methods.handleSubmit(onSubmit, (errors) =>
      showField([...names, 'captcha'].find((name) => errors[name])),
    ),
  };
}

const filledIn = { shouldDirty: true, shouldTouch: true };

interface StoredAnswers {
  methods: UseFormReturn<FieldValues>;
  names: string[];
  save: Save;
  showField: (name?: string) => void;
}

/** Form and store follow each other; both write only what differs. */
function useStoredAnswers({ methods, names, save, showField }: StoredAnswers) {
  const { t } = useTranslation();
  const { getState } = useStore<RootState>();
  const answers = useSelector(getRegistrationFieldsValues);

  // Before the fields are drawn for the first time.
  useState(() => {
    for (const name of names) {
      if (answers[name]?.value) methods.setValue(name, answers[name].value, filledIn);
    }
  });
  const checkAnswers = useEffectEvent(() => {
    methods.trigger(names.filter((name) => answers[name]?.value && !answers[name].error));
  });
  useEffect(() => checkAnswers(), []);

  const saveChange = useEffectEvent((name: string, value: unknown) => {
    if (value !== getRegistrationFieldsValues(getState())[name]?.value) save(name, value);
  });
  useEffect(
    () =>
      methods.subscribe({
        formState: { values: true },
        callback: ({ name, values }) => name && saveChange(name, values[name]),
      }),
    [methods],
  );

  const takeAnswers = () => {
    // Those of this moment: a fast typist may be ahead of what was drawn.
    const answers = getRegistrationFieldsValues(getState());
    const refused = names.filter((name) => {
      const { value, error } = answers[name] ?? {};
      if (value && value !== methods.getValues(name)) {
        methods.setValue(name, value, { ...filledIn, shouldValidate: !error });
      }
      const message = error && t(error);
      const isNews = message && message !== methods.getFieldState(name).error?.message;
      if (isNews) methods.setError(name, { type: SERVER_ERROR, message });
      return isNews;
    });
    showField(refused[0]);
  };
  useOnChange(takeAnswers, answers);
}

/** A link can bring a bonus code, which stands until the visitor types another one. */
function useBonusCodeOfLink(save: Save) {
  const code = useQuery().get('bonuscode');
  const stored = useSelector(getRegistrationFieldsValues).bonus_code;
  const takeCode = useEffectEvent(() => {
    if (code && stored?.value === undefined) save('bonus_code', code);
  });
  useEffect(() => takeCode(), []);
}
