import { ERequestStatus } from '@/core/redux/requestStatus';

export interface SubscriptionPhone {
  /** International, with a leading "+". */
  phone: string;
  confirmed: boolean;
  /** Receives offers by SMS. */
  subscribed: boolean;
}

/** Which e-mails the player receives. */
export interface Subscriptions {
  transactional: { deposit: boolean; cashback_rebate: boolean; withdraw: boolean };
  tournaments_and_contests: { winners: boolean; new_rounds: boolean };
  promo: { deposit_bonus: boolean; freespins: boolean; info_digest: boolean; non_deposit_bonus: boolean };
}

export interface SubscriptionSettings {
  /** How the operator introduces itself when it calls the player. */
  anonymity: string;
  phones: SubscriptionPhone[];
  /** The switches that the player may not change. */
  disabled_groups: string[];
  web_push: boolean;
  subscriptions: Subscriptions;
}

/** What the full form saves. */
export interface SubscriptionChoice extends Omit<SubscriptionSettings, 'phones' | 'disabled_groups'> {
  phones: Omit<SubscriptionPhone, 'confirmed'>[];
}

/** What the short form saves: 1 for each kind of e-mail that the player receives, else 0. */
export type EmailFilters = Record<'service' | 'transactional' | 'promo', 0 | 1>;

/** By phone number. */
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
