import { ERequestStatus } from '@/core/redux/requestStatus';
import type { SubscriptionSettings } from './records';

/** Settings saved by the full privacy form. */
export interface SubscriptionChoice extends Omit<SubscriptionSettings, 'phones' | 'disabled_groups'> {
  phones: { phone: string; subscribed: boolean }[];
}

/** Switches of the short privacy form: 1 for each kind of e-mail that the player receives, else 0. */
export type EmailSwitches = Record<'service' | 'transactional' | 'promo', 0 | 1>;

/** SMS subscriptions that the short form saves, by phone number. The server expects texts here. */
export type PhoneSubscriptions = Record<string, 'true' | 'false'>;

export interface ProfilePrivacyState extends SubscriptionSettings {
  status: ERequestStatus;
}

export const profilePrivacyState: ProfilePrivacyState = {
  status: ERequestStatus.INIT,
  anonymity: '',
  phones: [],
  disabled_groups: [],
  web_push: false,
  subscriptions: {
    transactional: { deposit: false, cashback_rebate: false, withdraw: false },
    tournaments_and_contests: { winners: false, new_rounds: false },
    promo: { deposit_bonus: false, freespins: false, info_digest: false, non_deposit_bonus: false },
  },
};
