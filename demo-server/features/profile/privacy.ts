/*
 * Serves and stores which messages a player wants and how the public name is shown. General
 * settings and the SMS choice per phone number are kept apart for each player, and `responseFor`
 * joins them. Until a number has a choice of its own, it follows the promo filter in the player's
 * record, which the second way of saving changes.
 */
import type { SubscriptionSettings } from '@/_services/profile/privacy/records';
import { escapeTexts } from '../../escapeHtml';
import type { Data, Feature, Player } from '../../feature';

/** Subscriptions to e-mails and SMS, and the player's public name. */
export const privacy: Feature = ({ get, post, stateOf }) => {
  /** Whether the player receives offers. Chosen at the registration. */
  const receivesOffers = ({ record }: Player) => !record.email_filters.promo;

  const settingsOf = stateOf((player: Player): Data => {
    const offers = receivesOffers(player);
    return {
      anonymity: 'ANON_PROJECT',
      disabled_groups: ['service'],
      web_push: false,
      subscriptions: {
        transactional: { deposit: true, cashback_rebate: true, withdraw: true },
        tournaments_and_contests: { winners: false, new_rounds: offers },
        promo: { deposit_bonus: offers, freespins: offers, info_digest: false, non_deposit_bonus: offers },
      },
    } satisfies Omit<SubscriptionSettings, 'phones'>;
  });

  /** Whether a phone number receives SMS, if the player has chosen that. */
  const smsOf = stateOf((_: Player) => new Map<string, boolean>());
  // An explicit `false` in the map is kept, because `??` falls back to the offers setting just for
  // numbers without an entry.
  const responseFor = (player: Player) => ({
    ...settingsOf(player),
    phones: player.record.confirmed_phones.map((phone: string) => ({
      phone,
      confirmed: true,
      subscribed: smsOf(player).get(phone) ?? receivesOffers(player),
    })),
  });

  const groups = '/jsapi/user/account/subscription_groups';
  get(groups, ({ player }) => (player ? responseFor(player) : { success: false }));

  post(groups, ({ player, body: { _xsrf, phones, ...choice }, t }) => {
    if (!player) return { success: false };
    // Checked before anything is stored, so a refused name leaves the settings as they were. A
    // request without a name passes.
    if (/\d/.test(choice.anonymity)) return { errors: { anonymity: [t('Names consist of letters')] } };
    // Groups that the request leaves out keep their values, but `subscriptions` is replaced as a
    // whole.
    Object.assign(settingsOf(player), escapeTexts(choice));
    for (const { phone, subscribed } of phones) smsOf(player).set(phone, subscribed);
    return responseFor(player);
  });

  post('/jsapi/user/account/subscriptions/save', ({ player, body: { service, transactional, promo, ...phones } }) => {
    if (!player) return { success: false };
    // The filters are the opposite of subscriptions.
    Object.assign(player.record.email_filters, { service: !service, transactional: !transactional, promo: !promo });
    // The form sends texts under the phone numbers, so a number that is missing counts as
    // unsubscribed.
    for (const phone of player.record.confirmed_phones) smsOf(player).set(phone, phones[phone] === 'true');
    return { success: true, ...player.record };
  });
};
