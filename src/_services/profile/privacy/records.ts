import { userFields } from '@/_services/user/records';
import { flag, list, type Read, record, required, text } from '@/core/http/readers';

const subscriptionPhone = record({
  /** International format with a leading "+". */
  phone: required(text()),
  confirmed: flag(),
  /** Receives offers by SMS. */
  subscribed: flag(),
});

/** E-mail subscriptions. Missing ones are off. */
const subscriptions = record({
  transactional: record({ deposit: flag(), cashback_rebate: flag(), withdraw: flag() }),
  tournaments_and_contests: record({ winners: flag(), new_rounds: flag() }),
  promo: record({ deposit_bonus: flag(), freespins: flag(), info_digest: flag(), non_deposit_bonus: flag() }),
});
export type Subscriptions = Read<typeof subscriptions>;

export const subscriptionSettings = record({
  /** How the operator introduces itself when it phones the player. */
  anonymity: text(),
  phones: list(subscriptionPhone),
  /** Names of the switches that the player can't change. */
  disabled_groups: list(text()),
  web_push: flag(),
  subscriptions,
});
export type SubscriptionSettings = Read<typeof subscriptionSettings>;

/** The response holds the player's full record beside `success`. */
export const savedUser = record({ success: flag(), _id: required(text()), ...userFields });
