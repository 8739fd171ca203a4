import { createReducer } from '@reduxjs/toolkit';
import { preserve } from '@/core/redux/preserve';
import { ERequestStatus } from '@/core/redux/requestStatus';
import { setSubscriptionSettings, setSubscriptionSettingsRequestStatus } from './actions';
import { profilePrivacyState } from './types';

preserve('profilePrivacy', { onCurrencyChange: true });

const { subscriptions: defaults } = profilePrivacyState;

export const profilePrivacy = createReducer(profilePrivacyState, (builder) =>
  builder
    .addCase(setSubscriptionSettings, (_, { settings }) => ({
      status: ERequestStatus.FULFILLED,
      anonymity: settings.anonymity,
      phones: settings.phones.filter(({ confirmed }) => confirmed),
      disabled_groups: settings.disabled_groups,
      web_push: settings.web_push,
      subscriptions: {
        transactional: pick(defaults.transactional, settings.subscriptions.transactional),
        tournaments_and_contests: pick(
          defaults.tournaments_and_contests,
          settings.subscriptions.tournaments_and_contests,
        ),
        promo: pick(defaults.promo, settings.subscriptions.promo),
      },
    }))
    .addCase(setSubscriptionSettingsRequestStatus, (state, { status }) => {
      state.status = status;
    }),
);

/** Keeps only the known keys, as the server may send more. */
const pick = <Group extends object>(defaults: Group, given: Group) =>
  Object.fromEntries(Object.keys(defaults).map((key) => [key, given[key as keyof Group]])) as Group;
