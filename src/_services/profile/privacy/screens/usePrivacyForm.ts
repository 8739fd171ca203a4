import { useForm, useFormState } from 'react-hook-form';
import { useSelector } from 'react-redux';
import { useUserField } from '@/_services/user/hooks';
import { getInitDataFeaturesSelector } from '@/core/init-data/selectors';
import { useWork } from '@/core/saga/useWork';
import { getPrivacySettings, updateSubscriptionSettings } from '../actions';
import { getPrivacySettingsSelector } from '../selectors';
import type { EmailFilters, Subscriptions } from '../types';

/** All switches by their own names, whatever group they belong to; those of the phones by the numbers. */
type PrivacyValues = { anon: string } & Record<keyof EmailFilters, boolean> &
  Subscriptions['transactional'] &
  Subscriptions['tournaments_and_contests'] &
  Subscriptions['promo'] &
  Record<`+${string}`, boolean>;

export function usePrivacyForm() {
  const work = useWork();
  const { anonymity, phones, disabled_groups, web_push, subscriptions } = useSelector(getPrivacySettingsSelector);
  const { shortPrivacyForm, anonymitySettings } = useSelector(getInitDataFeaturesSelector).profile;
  const filters = useUserField('email_filters');

  const methods = useForm<PrivacyValues>({
    mode: 'all',
    // What the player has switched stays when newer settings come.
    resetOptions: { keepDirtyValues: true },
    values: {
      // A filter keeps these e-mails away.
      service: !filters?.service,
      transactional: !filters?.transactional,
      promo: !filters?.promo,
      ...subscriptions.transactional,
      ...subscriptions.tournaments_and_contests,
      ...subscriptions.promo,
      ...Object.fromEntries(phones.map(({ phone, subscribed }) => [phone, subscribed])),
      anon: anonymity,
    },
  });
  const { isValid } = useFormState({ control: methods.control });

  const saveShort = (values: PrivacyValues) => {
    const toNumber = (isOn: boolean) => (isOn ? 1 : 0);
    const settings = {
      service: toNumber(values.service),
      transactional: toNumber(values.transactional),
      promo: toNumber(values.promo),
    } as const;
    const chosen = phones.map(({ phone }) => [phone, String(isOn(values, phone))]);
    return work(getPrivacySettings(settings, Object.fromEntries(chosen)));
  };

  const saveFull = (values: PrivacyValues) => {
    const { deposit, withdraw, cashback_rebate, new_rounds, winners } = values;
    const { freespins, deposit_bonus, non_deposit_bonus, info_digest } = values;
    return work(
      updateSubscriptionSettings({
        phones: phones.map(({ phone }) => ({ phone, subscribed: isOn(values, phone) })),
        anonymity: values.anon,
        web_push,
        subscriptions: {
          transactional: { cashback_rebate, deposit, withdraw },
          promo: { deposit_bonus, non_deposit_bonus, freespins, info_digest },
          tournaments_and_contests: { new_rounds, winners },
        },
      }),
    );
  };

  return {
    methods,
    onSubmit: methods.handleSubmit(shortPrivacyForm ? saveShort : saveFull),
    canSave: isValid,
    anonymityEnabled: anonymitySettings,
    shortPrivacyForm,
    isDisabled: (name: string) => disabled_groups.includes(name),
  };
}

const isOn = (values: PrivacyValues, phone: string) => Boolean(values[phone as `+${string}`]);
