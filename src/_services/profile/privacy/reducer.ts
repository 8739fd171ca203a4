import { createReducer } from '@reduxjs/toolkit';
import { preserve } from '@/core/redux/preserve';
import { ERequestStatus } from '@/core/redux/requestStatus';
import { setSubscriptionSettings, setSubscriptionSettingsRequestStatus } from './actions';
import { profilePrivacyState } from './types';

preserve('profilePrivacy', { onCurrencyChange: true });

const { subscriptions: ours } = profilePrivacyState;

export const profilePrivacy = createReducer(profilePrivacyState, (builder) =>
  builder
    .addCase(setSubscriptionSettings, (_, { settings }) => ({
      status: ERequestStatus.FULFILLED,
      anonymity: settings.anonymity,
      phones: settings.phones.filter(({ confirmed }) => confirmed),
      disabled_groups: settings.disabled_groups,
      web_push: settings.web_push,
      subscriptions: {
        transactional: pick(ours.transactional, settings.subscriptions.transactional),
        tournaments_and_contests: pick(ours.tournaments_and_contests, settings.subscriptions.tournaments_and_contests),
        promo: pick(ours.promo, settings.subscriptions.promo),
      },
    }))
    .addCase(setSubscriptionSettingsRequestStatus, (state, { status }) => {
      state.status = status;
    }),
);

/** The keys of ours: the server may know more of them. */
const pick = <Group extends object>(ours: Group, given: Group) =>
  Object.fromEntries(Object.keys(ours).map((key) => [key, given[key as keyof Group]])) as Group;
