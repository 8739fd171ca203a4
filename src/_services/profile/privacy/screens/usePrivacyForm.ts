import { useRef } from 'react';
import { useForm, useFormState } from 'react-hook-form';
import { shallowEqual, useSelector, useStore } from 'react-redux';
import { getUserInfoPartialAction } from '@/_services/user/actions';
import { getUserField } from '@/_services/user/selectors';
import type { RootState } from '@/app/state';
import { getInitDataFeaturesSelector } from '@/core/init-data/selectors';
import { useWork } from '@/core/saga/useWork';
import { useOnChange } from '@/core/useOnChange';
import { getPrivacySettings, getSubscriptionSettings, updateSubscriptionSettings } from '../actions';
import type { SubscriptionSettings, Subscriptions } from '../records';
import { getPrivacySettingsSelector } from '../selectors';
import type { EmailFilters } from '../types';

/** All switches by their own names, whatever group they belong to; those of the phones by the numbers. */
type PrivacyValues = { anon: string } & Record<keyof EmailFilters, boolean> &
  Subscriptions['transactional'] &
  Subscriptions['tournaments_and_contests'] &
  Subscriptions['promo'] &
  Record<`+${string}`, boolean>;

export function usePrivacyForm() {
  const work = useWork();
  const { disabled_groups } = useSelector(getPrivacySettingsSelector);
  const { shortPrivacyForm, anonymitySettings } = useSelector(getInitDataFeaturesSelector).profile;
  const { methods, takeOver } = useSharedForm();
  const { isValid } = useFormState({ control: methods.control });

  const onSubmit = methods.handleSubmit(async () => {
    // All switches are sent, and no event tells of those that another phone has changed.
    await Promise.all([work(getSubscriptionSettings()), work(getUserInfoPartialAction(['email_filters']))]);
    await work((shortPrivacyForm ? saveShort : saveFull)(...takeOver()));
  });

  return {
    methods,
    onSubmit,
    canSave: isValid,
    anonymityEnabled: anonymitySettings,
    shortPrivacyForm,
    isDisabled: (name: string) => disabled_groups.includes(name),
  };
}

function saveShort({ service, transactional, promo, ...values }: PrivacyValues, { phones }: SubscriptionSettings) {
  const toNumber = (isOn: boolean) => (isOn ? 1 : 0);
  const settings = {
    service: toNumber(service),
    transactional: toNumber(transactional),
    promo: toNumber(promo),
  } as const;
  const chosen = phones.map(({ phone }) => [phone, String(isOn(values, phone))]);
  return getPrivacySettings(settings, Object.fromEntries(chosen));
}

function saveFull(values: PrivacyValues, { phones, web_push }: SubscriptionSettings) {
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

const isOn = (values: Record<`+${string}`, boolean>, phone: string) => Boolean(values[phone as `+${string}`]);

/** Follows the stored settings, but for what the player has changed and not saved. */
function useSharedForm() {
  const { getState } = useStore<RootState>();
  const stored = useSelector(getValues, shallowEqual);
  const known = useRef(stored);
  const methods = useForm<PrivacyValues>({ mode: 'all', defaultValues: stored });

  const takeOver = (): [PrivacyValues, SubscriptionSettings] => {
    const before = new Map(Object.entries(known.current));
    const changed = Object.entries(methods.getValues()).filter(([name, value]) => before.get(name) !== value);
    const state = getState();
    known.current = getValues(state);
    const values = { ...known.current, ...Object.fromEntries(changed) };
    methods.reset(values);
    return [values, getPrivacySettingsSelector(state)];
  };
  useOnChange(() => void takeOver(), stored);

  return { methods, takeOver };
}

function getValues(state: RootState): PrivacyValues {
  const { anonymity, phones, subscriptions } = getPrivacySettingsSelector(state);
  const filters = getUserField('email_filters')(state);
  return {
    // A filter keeps these e-mails away.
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
