import { defineAction } from '@/core/redux/defineAction';
import type { ERequestStatus } from '@/core/redux/requestStatus';
import type { SubscriptionSettings } from './records';
import type { EmailSwitches, PhoneSubscriptions, SubscriptionChoice } from './types';

export enum EPrivacyActionTypes {
  GET_PRIVACY_SETTINGS = '@privacy/GET_PRIVACY_SETTINGS',
  GET_SUBSCRIPTION_SETTINGS = '@privacy/GET_SUBSCRIPTION_SETTINGS',
  UPDATE_SUBSCRIPTION_SETTINGS = '@privacy/UPDATE_SUBSCRIPTION_SETTINGS',
  SET_SUBSCRIPTION_SETTINGS = '@privacy/SET_SUBSCRIPTION_SETTINGS',
  SET_SUBSCRIPTION_SETTINGS_REQUEST_STATUS = '@privacy/SET_SUBSCRIPTION_SETTINGS_REQUEST_STATUS',
}

/** Saves the short privacy form, despite its name. */
export const getPrivacySettings = defineAction(
  EPrivacyActionTypes.GET_PRIVACY_SETTINGS,
  (settings: EmailSwitches, phones: PhoneSubscriptions) => ({ settings, phones }),
);

export const getSubscriptionSettings = defineAction(EPrivacyActionTypes.GET_SUBSCRIPTION_SETTINGS);

/** Saves the full privacy form. */
export const updateSubscriptionSettings = defineAction(
  EPrivacyActionTypes.UPDATE_SUBSCRIPTION_SETTINGS,
  (settings: SubscriptionChoice) => ({ settings }),
);

export const setSubscriptionSettings = defineAction(
  EPrivacyActionTypes.SET_SUBSCRIPTION_SETTINGS,
  (settings: SubscriptionSettings) => ({ settings }),
  // Settings that were requested before a save may arrive after it. The saved ones are then stored again.
  { reapplyAfterOlderResponses: true },
);

export const setSubscriptionSettingsRequestStatus = defineAction(
  EPrivacyActionTypes.SET_SUBSCRIPTION_SETTINGS_REQUEST_STATUS,
  (status: ERequestStatus) => ({ status }),
);
