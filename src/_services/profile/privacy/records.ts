import { userFields } from '@/_services/user/records';
import { UnusableResponseException } from '@/core/http/exceptions';
import { escapedText, flag, id, list, type Read, type Reader, record, required, text } from '@/core/http/readers';

const subscriptionPhone = record({
  /** International format with a leading "+". */
  phone: required(text()),
  confirmed: flag(false),
  subscribed: flag(false),
});

/** E-mail subscriptions. */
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

const settingsFields = {
  /** How the operator introduces itself when it phones the player. */
  anonymity: escapedText(),
  phones: list(subscriptionPhone),
  /** Names of the switches that the player can't change. */
  disabled_groups: list(text()),
  web_push: flag(false),
  subscriptions,
};
const settings = record(settingsFields);
export type SubscriptionSettings = Read<typeof settings>;

/** An empty response throws, as the next save would otherwise switch all subscriptions off. */
export const subscriptionSettings: Reader<SubscriptionSettings> = (value, name) => {
  const sent = Object(value);
  if (Object.keys(settingsFields).every((field) => sent[field] == null))
    throw new UnusableResponseException('The response contains no subscription settings');
  return settings(value, name);
};

export const savedUser = record({ success: flag(false), _id: required(id()), ...userFields });
