import type { Data, Feature, Player } from '../../feature';

/** What players want to hear from the brand, and by what name it calls them. */
export const privacy: Feature = ({ get, post, stateOf }) => {
  const settingsOf = stateOf(
    ({ record }: Player): Data => ({
      anonymity: 'ANON_PROJECT',
      phones: record.phones.map(({ phone }: Data) => ({ phone, confirmed: true, subscribed: true })),
      disabled_groups: ['service'],
      web_push: false,
      subscriptions: {
        transactional: { deposit: true, cashback_rebate: true, withdraw: true },
        tournaments_and_contests: { winners: false, new_rounds: true },
        promo: { deposit_bonus: true, freespins: true, info_digest: false, non_deposit_bonus: true },
      },
    }),
  );

  const groups = '/jsapi/user/account/subscription_groups';
  get(groups, ({ player }) => (player ? settingsOf(player) : { success: false }));

  post(groups, ({ player, body: { _xsrf, phones, ...choice }, t }) => {
    if (!player) return { success: false };
    if (/\d/.test(choice.anonymity)) return { errors: { anonymity: [t('Names consist of letters')] } };
    const settings = Object.assign(settingsOf(player), choice);
    for (const { phone, subscribed } of phones) {
      const own = settings.phones.find((one: Data) => one.phone === phone);
      if (own) own.subscribed = subscribed;
    }
    return settings;
  });

  post('/jsapi/user/account/subscriptions/save', ({ player, body: { service, transactional, promo, ...phones } }) => {
    if (!player) return { success: false };
    // A filter keeps e-mails away.
    Object.assign(player.record.email_filters, { service: !service, transactional: !transactional, promo: !promo });
    for (const own of settingsOf(player).phones) own.subscribed = phones[own.phone] === 'true';
    return { success: true, ...player.record };
  });
};
