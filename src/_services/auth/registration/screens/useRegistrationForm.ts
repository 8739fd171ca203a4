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
  /** Fields of the current step. */
  fields: FieldEntry[];
  onChange: (name: string, value: unknown) => void;
  onSubmit: (values: FieldValues) => Promise<void>;
}

type Save = RegistrationFormOptions['onChange'];

/** Form state for one step, in sync with the values in the store. */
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

/** Syncs form and store in both directions. Each side writes only what differs. */
function useStoredAnswers({ methods, names, save, showField }: StoredAnswers) {
  const { t } = useTranslation();
  const { getState } = useStore<RootState>();
  const answers = useSelector(getRegistrationFieldsValues);

  // In `useState`, so that the values are set before the first render of the fields.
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
    // Reads the latest state: the player may have typed since the last render.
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

/** Fills in the bonus code from the link, unless the visitor has typed one. */
function useBonusCodeOfLink(save: Save) {
  const code = useQuery().get('bonuscode');
  const stored = useSelector(getRegistrationFieldsValues).bonus_code;
  const takeCode = useEffectEvent(() => {
    if (code && stored?.value === undefined) save('bonus_code', code);
  });
  useEffect(() => takeCode(), []);
}
