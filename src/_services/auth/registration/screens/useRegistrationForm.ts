import { useEffect, useEffectEvent, useState } from 'react';
import { type FieldValues, type UseFormReturn, useForm } from 'react-hook-form';
import { useSelector, useStore } from 'react-redux';
import type { RootState } from '@/app/state';
import { useTranslation } from '@/core/language/useTranslation';
import { useQuery } from '@/core/routing/hooks';
import { useIsMounted } from '@/core/saga/useIfMounted';
import { useEffectOn } from '@/core/useEffectOn';
import { SERVER_ERROR, useFieldRows } from '@/ui/form';
import { getRegistrationFieldsValues } from '../selectors';
import type { FieldEntry } from './fields/constructorFormFields';
import { useFieldRules } from './fields/useFieldRules';

interface RegistrationFormOptions {
  fields: FieldEntry[];
  onChange: (name: string, value: unknown) => void;
  onSubmit: (values: FieldValues) => Promise<void>;
}

type Save = RegistrationFormOptions['onChange'];

/** Form state for one step, in sync with the values in the store. */
export function useRegistrationForm({ fields, onChange, onSubmit }: RegistrationFormOptions) {
  const names = fields.map(({ opts }) => opts.name);
  const methods = useForm<FieldValues>({ mode: 'onChange', shouldFocusError: false });
  const { createScrollTarget, showField } = useFieldRows(methods);
  const isMounted = useIsMounted();
  useStoreSync({ methods, names, save: onChange, showField });
  useFieldRules(methods, fields);
  useBonusCodeFromLink(onChange);

  return {
    methods,
    createScrollTarget,
    handleSubmit: methods.handleSubmit(
      // While the server validated the fields, the visitor may have corrected a value or left this form.
      async () => {
        if (isMounted()) await onSubmit(methods.getValues());
      },
      // `RegistrationForm` can show a captcha below the step's fields.
      (errors) => showField([...names, 'captcha'].find((name) => errors[name])),
    ),
  };
}

const setValueOptions = { shouldDirty: true, shouldTouch: true };

interface StoreSync {
  methods: UseFormReturn<FieldValues>;
  names: string[];
  save: Save;
  showField: (name?: string) => void;
}

function useStoreSync({ methods, names, save, showField }: StoreSync) {
  const { t } = useTranslation();
  const { getState } = useStore<RootState>();
  const storedValues = useSelector(getRegistrationFieldsValues);

  // In `useState`, so that the values are set before the first render of the fields.
  useState(() => {
    for (const name of names) {
      if (storedValues[name]?.value) methods.setValue(name, storedValues[name].value, setValueOptions);
    }
  });
  const validateStoredValues = useEffectEvent(() => {
    methods.trigger(names.filter((name) => storedValues[name]?.value && !storedValues[name].error));
  });
  useEffect(() => validateStoredValues(), []);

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

  const updateForm = () => {
    // The player may have typed since the last render.
    const storedValues = getRegistrationFieldsValues(getState());
    let firstRejected: string | undefined;
    for (const name of names) {
      const { value, error } = storedValues[name] ?? {};
      if (value && value !== methods.getValues(name)) {
        // A validation would remove the server's error.
        methods.setValue(name, value, { ...setValueOptions, shouldValidate: !error });
      }
      const message = error && t(error);
      if (message && message !== methods.getFieldState(name).error?.message) {
        methods.setError(name, { type: SERVER_ERROR, message });
        firstRejected ??= name;
      }
    }
    showField(firstRejected);
  };
  useEffectOn(updateForm, storedValues);
}

function useBonusCodeFromLink(save: Save) {
  const code = useQuery().get('bonuscode');
  const storedCode = useSelector(getRegistrationFieldsValues).bonus_code;
  const saveCode = useEffectEvent(() => {
    if (code && storedCode?.value === undefined) save('bonus_code', code);
  });
  useEffect(() => saveCode(), []);
}
