import { userFields } from '@/_services/user/records';
import { flag, list, type Read, record, required, text } from '@/core/http/readers';

const subscriptionPhone = record({
  /** International format with a leading "+". */
  phone: required(text()),
  confirmed: flag(false),
  /** Receives offers by SMS. */
  subscribed: flag(false),
});

/** E-mail subscriptions. Missing ones are off. */
const subscriptions = record({
  transactional: record({ deposit: flag(false), cashback_rebate: flag(false), withdraw: flag(false) }),
  tournaments_and_contests: record({ winners: flag(false), new_rounds: flag(false) }),
  promo: record({
    deposit_bonus: flag(false),
    freespins: flag(false),
    info_digest: flag(false),
    non_deposit_bonus: flag(false),
  }),
});
export type Subscriptions = Read<typeof subscriptions>;

export const subscriptionSettings = record({
  /** How the operator introduces itself when it phones the player. */
  anonymity: text(''),
  phones: list(subscriptionPhone),
  /** Names of the switches that the player can't change. */
  disabled_groups: list(text()),
  web_push: flag(false),
  subscriptions,
});
export type SubscriptionSettings = Read<typeof subscriptionSettings>;

/** Response to `savePrivacySettings`: `success` and the player's full record. */
export const savedUser = record({ success: flag(false), _id: required(text()), ...userFields });
