import { useEffect, useEffectEvent } from 'react';
import type { FieldValues, UseFormReturn } from 'react-hook-form';
import { useStore } from 'react-redux';
import { getLoggedUser } from '@/_services/user/selectors';
import type { RootState } from '@/app/state';
import { clearHistoryState, useHistoryMemory } from '@/core/routing/useHistoryState';
import { isAccountComplete } from '../missingFields';

const NAME = 'required fields';

/** Restores what the player has typed when they go back to the form, for example from the terms. */
export function useKeptValues({ getValues, setValue, subscribe }: UseFormReturn<FieldValues>) {
  const { restore, save } = useHistoryMemory<FieldValues>(NAME);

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

/** Forgets what the player has typed, such as a password, when the page closes because the account is complete. */
export function useForgetKeptValues() {
  const { getState } = useStore<RootState>();
  useEffect(
    () => () => {
      const player = getLoggedUser(getState());
      if (player && isAccountComplete(player)) clearHistoryState(NAME);
    },
    [getState],
  );
}
