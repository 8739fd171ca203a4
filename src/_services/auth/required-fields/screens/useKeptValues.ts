import { useEffect, useEffectEvent } from 'react';
import type { FieldValues, UseFormReturn } from 'react-hook-form';
import { useHistoryMemory } from '@/core/routing/useHistoryState';

/** Restores what the player has typed when they go back to the form, for example from the terms. */
export function useKeptValues({ getValues, setValue, subscribe }: UseFormReturn<FieldValues>) {
  const { restore, save } = useHistoryMemory<FieldValues>('required fields');

  const restoreValues = useEffectEvent(() => {
    for (const [name, value] of Object.entries(restore() ?? {})) {
      // Fields that weren't changed aren't validated, so they show no errors.
      if (value !== getValues(name)) setValue(name, value, { shouldDirty: true, shouldValidate: true });
    }
  });
  useEffect(() => restoreValues(), []);

  const saveValues = useEffectEvent(save);
  useEffect(
    () => subscribe({ formState: { values: true }, callback: ({ values }) => saveValues({ ...values }) }),
    [subscribe],
  );
}
