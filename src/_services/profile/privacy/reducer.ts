import { createReducer } from '@reduxjs/toolkit';
import { ERequestStatus } from '@/core/redux/requestStatus';
import { keepState } from '@/core/redux/reset';
import { setSubscriptionSettings, setSubscriptionSettingsRequestStatus } from './actions';
import { profilePrivacyState } from './types';

keepState('profilePrivacy', { onCurrencyOrLanguageChange: true });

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
        transactional: pickKnown(defaults.transactional, settings.subscriptions.transactional),
        tournaments_and_contests: pickKnown(
          defaults.tournaments_and_contests,
          settings.subscriptions.tournaments_and_contests,
        ),
        promo: pickKnown(defaults.promo, settings.subscriptions.promo),
      },
    }))
    .addCase(setSubscriptionSettingsRequestStatus, (state, { status }) => {
      state.status = status;
    }),
);

/** Returns only the known keys, as the server may send more. */
const pickKnown = <Group extends object>(defaults: Group, received: Group) =>
  Object.fromEntries(Object.keys(defaults).map((key) => [key, received[key as keyof Group]])) as Group;
