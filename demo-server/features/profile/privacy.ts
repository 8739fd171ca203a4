import type { SubscriptionSettings } from '@/_services/profile/privacy/records';
import type { Data, Feature, Player } from '../../feature';

/** Subscriptions to e-mails and SMS, and the player's public name. */
export const privacy: Feature = ({ get, post, stateOf }) => {
  const settingsOf = stateOf(
    (_: Player): Data =>
      ({
        anonymity: 'ANON_PROJECT',
        disabled_groups: ['service'],
        web_push: false,
        subscriptions: {
          transactional: { deposit: true, cashback_rebate: true, withdraw: true },
          tournaments_and_contests: { winners: false, new_rounds: true },
          promo: { deposit_bonus: true, freespins: true, info_digest: false, non_deposit_bonus: true },
        },
      }) satisfies Omit<SubscriptionSettings, 'phones'>,
  );

  /** Phone numbers without SMS. */
  const unsubscribedOf = stateOf((_: Player) => new Set<string>());
  const setSms = (player: Player, phone: string, isOn: boolean) =>
    isOn ? unsubscribedOf(player).delete(phone) : unsubscribedOf(player).add(phone);
  const responseFor = (player: Player) => ({
    ...settingsOf(player),
    phones: player.record.confirmed_phones.map((phone: string) => ({
      phone,
      confirmed: true,
      subscribed: !unsubscribedOf(player).has(phone),
    })),
  });

  const groups = '/jsapi/user/account/subscription_groups';
  get(groups, ({ player }) => (player ? responseFor(player) : { success: false }));

  post(groups, ({ player, body: { _xsrf, phones, ...choice }, t }) => {
    if (!player) return { success: false };
    if (/\d/.test(choice.anonymity)) return { errors: { anonymity: [t('Names consist of letters')] } };
    Object.assign(settingsOf(player), choice);
    for (const { phone, subscribed } of phones) setSms(player, phone, subscribed);
    return responseFor(player);
  });

  post('/jsapi/user/account/subscriptions/save', ({ player, body: { service, transactional, promo, ...phones } }) => {
    if (!player) return { success: false };
    // The filters are the opposite of subscriptions.
    Object.assign(player.record.email_filters, { service: !service, transactional: !transactional, promo: !promo });
    for (const phone of player.record.confirmed_phones) setSms(player, phone, phones[phone] === 'true');
    return { success: true, ...player.record };
  });
};
