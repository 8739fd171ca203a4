/*
 * Holds the values of the privacy form and saves them. `useSyncedForm` fills the form from the
 * store and merges later changes of the store with the player's own. On submit, the hook reloads
 * the settings, merges them once more and dispatches the save action of the short or the full
 * form. Both actions take the switches from the form, but the list of phones from the store.
 */
import { useRef, useState } from 'react';
import { useForm, useFormState } from 'react-hook-form';
import { shallowEqual, useSelector, useStore } from 'react-redux';
import { getUserField } from '@/_services/user/selectors';
import type { RootState } from '@/app/state';
import { getInitDataFeaturesSelector } from '@/core/init-data/selectors';
import { ERequestStatus } from '@/core/redux/requestStatus';
import { useDispatchAndWait } from '@/core/saga/useDispatchAndWait';
import { useEffectOn } from '@/core/useEffectOn';
import { getPrivacySettings, getSubscriptionSettings, updateSubscriptionSettings } from '../actions';
import type { SubscriptionSettings, Subscriptions } from '../records';
import { getPrivacySettingsSelector } from '../selectors';
import type { EmailSwitches } from '../types';

/** Switches for SMS are keyed by phone number. */
type PrivacyValues = { anon: string } & Record<keyof EmailSwitches, boolean> &
  Subscriptions['transactional'] &
  Subscriptions['tournaments_and_contests'] &
  Subscriptions['promo'] &
  Record<`+${string}`, boolean>;

export function usePrivacyForm() {
  const dispatchAndWait = useDispatchAndWait();
  const { getState } = useStore<RootState>();
  const { disabled_groups } = useSelector(getPrivacySettingsSelector);
  const { shortPrivacyForm, anonymitySettings } = useSelector(getInitDataFeaturesSelector).profile;
  const { methods, mergeStored } = useSyncedForm();
  const { isValid } = useFormState({ control: methods.control });
  // `isSubmitting` of the form would end at the reset in `mergeStored`.
  const [isSaving, setSaving] = useState(false);

  // `handleSubmit` calls this only if the form is valid, so `anon` isn't null here.
  const onSubmit = methods.handleSubmit(async () => {
    setSaving(true);
    // All switches are saved at once, so first load those that were changed on another device.
    await dispatchAndWait(getSubscriptionSettings());
    // Merged here directly, as the values are needed before the next render.
    const values = mergeStored();
    // Read from the store, because a value from `useSelector` would still be that of the render in
    // which the submit began.
    const settings = getPrivacySettingsSelector(getState());
    // After a failed load nothing is saved: the old settings could switch a subscription on again.
    if (settings.status !== ERequestStatus.REJECTED) {
      await dispatchAndWait(
        shortPrivacyForm ? createShortFormAction(values, settings) : createFullFormAction(values, settings),
      );
    }
    // Reached after a failed load, too, so the form becomes usable again with the player's changes
    // in it.
    setSaving(false);
  });

  return {
    methods,
    onSubmit,
    canSave: isValid,
    isSaving,
    anonymityEnabled: anonymitySettings,
    shortPrivacyForm,
    // `disabled_groups` holds names of switches, such as those in the rows of `EmailSubscription`.
    isDisabled: (name: string) => disabled_groups.includes(name),
  };
}

function createShortFormAction(
  { service, transactional, promo, ...values }: PrivacyValues,
  { phones }: SubscriptionSettings,
) {
  const toNumber = (isSwitchedOn: boolean) => (isSwitchedOn ? 1 : 0);
  const settings = {
    service: toNumber(service),
    transactional: toNumber(transactional),
    promo: toNumber(promo),
  } as const;
  // Goes through the stored phones, so a phone that has vanished from the store isn't sent even if
  // the form still has a value for it.
  const phoneChoices = phones.map(({ phone }) => [phone, String(isOn(values, phone))]);
  // Despite its name, this action saves the settings.
  return getPrivacySettings(settings, Object.fromEntries(phoneChoices));
}

/**
 * Picks the values one by one, which leaves out the switches of the short form. `web_push` has no
 * switch here and is passed on as stored.
 */
function createFullFormAction(values: PrivacyValues, { phones, web_push }: SubscriptionSettings) {
  const { deposit, withdraw, cashback_rebate, new_rounds, winners } = values;
  const { freespins, deposit_bonus, non_deposit_bonus, info_digest } = values;
  return updateSubscriptionSettings({
    phones: phones.map(({ phone }) => ({ phone, subscribed: isOn(values, phone) })),
    anonymity: values.anon,
    web_push,
    subscriptions: {
      transactional: { cashback_rebate, deposit, withdraw },
      promo: { deposit_bonus, non_deposit_bonus, freespins, info_digest },
      tournaments_and_contests: { new_rounds, winners },
    },
  });
}

/**
 * A phone without a value in the form counts as switched off.
 */
const isOn = (values: Record<`+${string}`, boolean>, phone: string) => Boolean(values[phone as `+${string}`]);

/** Form that follows the stored settings, but keeps the player's unsaved changes. */
function useSyncedForm() {
  const { getState } = useStore<RootState>();
  // `getStoredValues` builds a new object on each call. `shallowEqual` keeps the old one while the
  // values are equal, so other changes of the store cause no merge.
  const stored = useSelector(getStoredValues, shallowEqual);
  const lastStored = useRef(stored);
  const methods = useForm<PrivacyValues>({ mode: 'all', defaultValues: stored });

  // Example: `promo` and `winners` were last stored as true and false. The player switches `promo`
  // off, and another device switches `winners` on. Only `promo` differs from `lastStored`, so the
  // result has `promo` false and `winners` true. A switch that the player has put back counts as
  // unchanged and follows the store.
  const mergeStored = () => {
    const lastValues = new Map(Object.entries(lastStored.current));
    const changed = Object.entries(methods.getValues()).filter(([name, value]) => lastValues.get(name) !== value);
    // Must come after `changed` is computed, or changes from another device would look like the
    // player's own.
    lastStored.current = getStoredValues(getState());
    const values: PrivacyValues = { ...lastStored.current, ...Object.fromEntries(changed) };
    // The reset makes the merged values the form's defaults, so the form no longer knows which
    // ones are unsaved. `lastStored` does.
    methods.reset(values);
    return values;
  };
  // Running again without news from the store gives the same values, so the merge in `onSubmit`
  // doesn't conflict with this one.
  useEffectOn(() => void mergeStored(), stored);

  return { methods, mergeStored };
}

/**
 * All groups share one level, so their names must differ. A missing filter gives a switch that is
 * on, and a filter of 1 gives one that is off.
 */
function getStoredValues(state: RootState): PrivacyValues {
  const { anonymity, phones, subscriptions } = getPrivacySettingsSelector(state);
  const filters = getUserField('email_filters')(state);
  return {
    // Filters are on for unwanted e-mails, switches for wanted ones.
    service: !filters?.service,
    transactional: !filters?.transactional,
    promo: !filters?.promo,
    ...subscriptions.transactional,
    ...subscriptions.tournaments_and_contests,
    ...subscriptions.promo,
    ...Object.fromEntries(phones.map(({ phone, subscribed }) => [phone, subscribed])),
    anon: anonymity,
  };
}
