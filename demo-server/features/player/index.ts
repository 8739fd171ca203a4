/*
 * Serves the signed-in player's own data: reading the record, saving a nickname or profile,
 * checking the password and storing acceptances. It also registers the texts and starts the
 * currency, message, recovery and VIP features on the same demo. Handlers wrapped in withPlayer
 * run only with a signed-in player, and they write straight to player.record, which the other
 * features read as well. Input is checked against lists of permitted fields before anything is
 * assigned.
 */
import { escapeTexts } from '../../escapeHtml';
import type { Call, Data, Feature, Player } from '../../feature';
import { emailConfirmationErrors } from '../account/signInSteps';
import { currencies } from './currencies';
import { messages } from './messages';
import { recovery } from './recovery';
import { playerTexts } from './texts';
import { vip } from './vip';

/** The fields that players can change by themselves. The others, such as the balance, belong to the platform. */
const personalFields = [
  ...['first_name', 'last_name', 'day', 'month', 'year', 'occupation'],
  ...['country', 'country_iso', 'city', 'street', 'building', 'zip'].map((part) => `address_${part}`),
];

/** What players accept, by the last part of the request's path. */
const acceptances = {
  accept_terms: ['terms_accepted', 'data_protection_policy_accepted', 'privacypolicy_accepted'],
  accept_cashier_popup: ['cashier_popup'],
  accept_deposit_limits_popup: ['deposit_limits_popup'],
  accept_rg_reminder_popup: ['rg_reminder_popup'],
};

/**
 * Accepts letters of any script, spaces, hyphens and both apostrophe forms, so O’Neil-Šimić
 * passes, while R2 and an empty name fail.
 */
const nameLetters = /^[\p{L} '’-]+$/u;

/** Reading and changing the player's own record. */
export const player: Feature = (demo) => {
  const { get, post, players, translate } = demo;
  // Wraps a handler so that it receives a player who surely exists. Signed-out calls get a plain
  // failure and never reach it.
  const withPlayer = (handle: (player: Player, call: Call) => Data) => (call: Call) =>
    call.player ? handle(call.player, call) : { success: false };

  translate(playerTexts);
  for (const part of [currencies, messages, recovery, vip]) part(demo);

  get('/jsapi/user/info', ({ player, query, session: { pendingPlayer } }) => {
    // Without a signed-in player, someone still waiting to enter the e-mail code gets the
    // confirmation errors, and others get an empty object.
    if (!player)
      return pendingPlayer?.unconfirmed === 'emailCode' ? { errors: emailConfirmationErrors(pendingPlayer, true) } : {};
    const fields: string[] | undefined = query.fields?.split(',');
    // With fields=balance,t_nick only these two are returned. Without the parameter the whole
    // record is sent.
    return { user: fields ? Object.fromEntries(fields.map((name) => [name, player.record[name]])) : player.record };
  });

  post(
    '/jsapi/user/account/t_nick/save',
    withPlayer((me, { body, t }) => {
      const nick = String(body.value).trim();
      if (!/^\w{4,12}$/.test(nick)) {
        return { errors: { t_nick: [t('Choose a name of 4 to 12 letters and digits')] } };
      }
      // Duplicate nicknames get a number.
      const namesakes = players.filter((one) => one !== me && one.record.t_nick.split('#')[0] === nick).length;
      // The number counts the other players whose name before the # is the same. If Lucky and
      // Lucky#2 exist, the next one becomes Lucky#3; with no namesake the number is 0 and is left
      // out of the stored name. The pattern above forbids # in the typed name, so the split stays
      // unambiguous.
      const t_nick_num = namesakes ? namesakes + 1 : 0;
      me.record.t_nick = t_nick_num ? `${nick}#${t_nick_num}` : nick;
      return { t_nick: nick, t_nick_num };
    }),
  );

  post(
    '/jsapi/user/account/profile/save',
    withPlayer((me, { body: { _xsrf, ...info }, t }) => {
      // One field outside the list rejects the whole request, so nothing is saved in part. The
      // _xsrf token is taken out beforehand, as it would fail this check.
      if (Object.keys(info).some((name) => !personalFields.includes(name))) return { success: false };
      // Only names present in the request are tested, so a form that sends just the address
      // passes.
      const wrong = ['first_name', 'last_name'].filter((name) => name in info && !nameLetters.test(info[name]));
      if (wrong.length) {
        return { errors: Object.fromEntries(wrong.map((name) => [name, [t('Names consist of letters')]])) };
      }
      Object.assign(me.record, escapeTexts(info));
      return { user: me.record };
    }),
  );

  post(
    '/jsapi/user/password/recheck',
    withPlayer((me, { body }) => ({ password_match: body.password === me.password })),
  );

  for (const [path, fields] of Object.entries(acceptances)) {
    post(
      `/jsapi/user/${path}`,
      withPlayer((me, { body: { _xsrf, ...accepted } }) => {
        // Each path may set only its own fields: accept_cashier_popup can't change terms_accepted,
        // for example.
        if (Object.keys(accepted).some((name) => !fields.includes(name))) return { success: false };
        Object.assign(me.record, accepted);
        return { success: true, user: me.record };
      }),
    );
  }

  // The message is HTML with its markup written as entities, so the receiver has to decode it
  // before it can show paragraphs and the link. Players who have accepted the terms get an empty
  // message.
  get('/jsapi/user/popup_accept_terms_settings', ({ player, t }) => ({
    show_agree_with_terms: true,
    show_data_policy: true,
    // For a new privacy policy, the app has its own text.
    message: player?.record.terms_accepted
      ? ''
      : `&lt;p&gt;${t('We have made our terms easier to read. Please have a look and accept them to go on playing.')}&lt;/p&gt;&lt;p&gt;&lt;a href=&quot;/termsandconditions&quot;&gt;${t('Terms and Conditions')}&lt;/a&gt;&lt;/p&gt;`,
  }));

  post('/jsapi/customizer', () => ({ success: true }));
};
