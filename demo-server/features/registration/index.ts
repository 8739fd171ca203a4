/*
 * Creates player accounts for the demo and later completes those that were registered without all
 * their details. A create request goes through the field checks, becomes a player in createPlayer,
 * is handed to account, may redeem a bonus code, and then ends in a confirmation request or a
 * sign-in. A player from the simulated bank registration is signed in at once, with a list of
 * fields still to fill, which set_nick_and_currency works off. The confirmation mode and the
 * reCAPTCHA switch are shared by these handlers and read on each request, so a console choice
 * takes effect from the next one.
 */
import { randomInt, randomUUID } from 'node:crypto';
import { escapeHtml, escapeTexts } from '../../escapeHtml';
import type { Call, Data, Feature, Player } from '../../feature';
import { utcText } from '../../time';
import { emailOf, phoneOf } from '../account/findPlayer';
import { signInPlayer } from '../account/signInPlayer';
import { confirmationRequests, requestConfirmation, signInErrors } from '../account/signInSteps';
import { selectCurrency } from '../player/currencies';
import { sendMessage } from '../player/messages';
import { playerRecord, wallet } from '../players';
import { redeemBonusCode } from '../rewards/bonusCodes';
import { findErrors, isAdult, isFree } from './checks';
import { confirmations } from './confirmations';
import { countryTexts } from './countryTexts';
import { registrationForm } from './form';
import { formTexts } from './formTexts';
import { registrationTexts } from './texts';

/**
 * createPlayer sets each field of this list and the next to an empty string, then overwrites those
 * that were filled in.
 */
const personal = [
  't_nick',
  'first_name',
  'last_name',
  'day',
  'month',
  'year',
  'address_country',
  'address_country_iso',
];
const address = ['address_city', 'address_street', 'address_building', 'address_zip', 'occupation'];

/**
 * Drops empty values as well as absent ones: { t_nick: '', first_name: 'Robin' } gives only
 * first_name. createPlayer relies on this, because an empty nick would otherwise replace the
 * fallback name set just before.
 */
const pick = (fields: Data, names: string[]) =>
  Object.fromEntries(names.filter((name) => fields[name]).map((name) => [name, fields[name]]));

/** Registration, and the form for fields that were still missing afterwards. */
export const registration: Feature = (demo) => {
  const { get, post, account, buildInitData, situations, translate } = demo;
  /** How new players confirm their e-mail address. Selected in the console. */
  let emailConfirmation: 'emailCode' | 'emailLink' | undefined = 'emailCode';
  let requiresRecaptcha = false;

  translate(registrationTexts);
  translate(formTexts);
  translate(countryTexts);
  confirmations(demo);

  get('/jsapi/constructor/registration', (call) =>
    registrationForm(call, buildInitData(call).regulation === 'ontario'),
  );

  post('/jsapi/form/validate_field', (call) => ({ valid: isFree(demo, call, call.body.field, call.body.value) }));

  for (const path of ['/jsapi/user/create', '/jsapi/user/simple/create']) {
    post(path, (call) => {
      // Both paths share this handler, and only the flag tells findErrors which form was sent. A
      // falsy result lets the registration go on.
      const errors = findErrors(demo, call, path === '/jsapi/user/simple/create');
      if (errors) return { errors };

      const { body } = call;
      // The language of the call comes last in the spread, so it wins over a lang field in the
      // body.
      const player = createPlayer({ ...body, lang: call.lang });
      // createPlayer only builds an object, so a refusal here returns before the player is handed
      // to account.
      const recaptchaError = requiresRecaptcha && signInErrors.recaptcha(player, call);
      if (recaptchaError) return recaptchaError;

      account(player);
      // A rejected code doesn't stop the registration. redeemBonusCode returns nothing on success
      // and a reason otherwise, and that reason reaches the new player as a message.
      const refusal = body.bonus_code && redeemBonusCode(demo, player, body.bonus_code, player.record.currency);
      if (refusal) {
        const url = '/account/promo/bonus-code';
        sendMessage(demo, player, { name: 'bonus-code', text: refusal, button: 'Bonus Codes', url });
      }
      // Has to be set before requestConfirmation gets the player. A registration by phone alone
      // needs the phone code whatever the console says; with an e-mail address the console's mode
      // applies, and undefined means no confirmation.
      player.unconfirmed = body.phone && !body.email ? 'phoneCode' : emailConfirmation;
      return (
        requestConfirmation(player, call, demo) ?? {
          ...signInPlayer(demo, call, player),
          redirect_url: '/account/cashier/deposit',
        }
      );
    });
  }

  post('/jsapi/trustly/bankid', ({ outsideAddress }) => ({
    cash_url: `${outsideAddress}/bank`,
    cash_js_url: `${outsideAddress}/bank.js`,
    user_temporary_id: randomUUID(),
  }));
  post('/jsapi/trustly/cancel', () => ({ success: true }));

  post('/jsapi/user/set_nick_and_currency', (call) => {
    const { body, player, session, t } = call;
    if (!player) return { errors: { auth: [t('Please sign in')] } };
    if (!isAdult(body)) return { errors: { go_to_support: true } };

    // These four are kept out of the fields copied to the record below: the password belongs to
    // the player object, subscribed is stored inverted, and the currency goes through
    // selectCurrency.
    const { _xsrf, password, subscribed, currency, ...typed } = body;
    const given = escapeTexts(typed);
    if (given.phone) given.phone = phoneOf(given.phone);
    // Works on the address as typed, like createPlayer, so both ways of storing an address treat
    // it alike.
    if (given.email) given.email = emailOf(typed.email);
    // For the player from the bank situation the list is ['email'], so a form without an address
    // is refused.
    const missing = (player.record.fill_required_fields as string[]).filter((name) => !body[name]);
    const taken = ['email', 'phone'].filter((name) => given[name] && !isFree(demo, call, name, given[name]));
    // A password is accepted only while the record still lacks one. Otherwise sending one is an
    // error.
    const hasPassword = password && !player.record.need_fill_password;
    // The three kinds of error are collected and returned together, before anything in the record
    // changes.
    if (missing.length || taken.length || hasPassword) {
      return {
        errors: {
          ...Object.fromEntries(missing.map((name) => [name, [t('This field can not be empty')]])),
          ...Object.fromEntries(taken.map((name) => [name, [t('There is an account with this already')]])),
          ...(hasPassword && { password: [t('Please sign in by password')] }),
        },
      };
    }

    // Read before Object.assign overwrites them, because the comparisons below need the old
    // values.
    const { email, phone } = player.record;
    // The bank doesn't provide the player's language.
    Object.assign(player.record, given, { lang: call.lang, fill_required_fields: [] });
    // undefined means that the form didn't ask, and the filter stays as it was. subscribed = true
    // turns the promo filter off.
    if (subscribed !== undefined) player.record.email_filters.promo = !subscribed;
    // The new address also becomes the login; without one the old login stays. A bank player who
    // had the phone number as login gets the e-mail address.
    if (password) {
      Object.assign(player, { login: given.email ?? player.login, password });
      player.record.need_fill_password = false;
    }
    if (currency) selectCurrency(player.record, currency);
    // Even with confirmation switched off in the console, a changed address needs a code here,
    // unlike at registration.
    if (given.email && given.email !== email) {
      // Signed out until the new address is confirmed.
      player.unconfirmed = emailConfirmation ?? 'emailCode';
      session.player = undefined;
      return requestConfirmation(player, call, demo);
    }
    // Reached only if the e-mail address is absent or unchanged. The session keeps its player, and
    // just the errors of the code request are returned.
    if (given.phone && given.phone !== phone)
      return { errors: confirmationRequests.phoneCode(player, call, demo).errors };
    return { success: true, user: player.record };
  });

  // Returns a function, so that the mode changes when the situation is run and not while the list
  // is built.
  const setConfirmation = (confirmation: typeof emailConfirmation) => () => {
    emailConfirmation = confirmation;
  };
  situations('Registration', [
    { title: 'New addresses are confirmed by code', run: setConfirmation('emailCode') },
    { title: 'New addresses are confirmed by link', run: setConfirmation('emailLink') },
    { title: 'New addresses need no confirmation', run: setConfirmation(undefined) },
    {
      title: 'Registration demands reCAPTCHA, or no longer',
      isOn: () => requiresRecaptcha,
      run: () => {
        requiresRecaptcha = !requiresRecaptcha;
      },
    },
    {
      title: 'The bank has registered the player',
      event: 'user_logged_in',
      // The upper bound of randomInt is exclusive, and both bounds have eight digits, so the
      // number has a constant length. Without an e-mail address, createPlayer uses the phone
      // number as login.
      run: (session) => {
        const player = createPlayer({ phone: `+49151${randomInt(10_000_000, 99_999_999)}`, first_name: 'Robin' });
        // Fields that the bank doesn't provide.
        Object.assign(player.record, {
          registration_form: 'trustly',
          need_fill_password: true,
          required_fields: ['email', 'phone'],
          fill_required_fields: ['email'],
        });
        session.player = account(player);
      },
    },
  ]);
};

/**
 * Builds the player without storing it; callers pass the result to account. The name is the first
 * non-empty one of nick, first name, the part of the e-mail address before the @, and phone
 * number.
 */
function createPlayer(fields: Call['body']): Player {
  const { password, currency = 'EUR', lang = 'en', t_nick, first_name, partner, subscribed } = fields;
  const email = emailOf(fields.email ?? '');
  const phone = fields.phone ? phoneOf(fields.phone) : '';
  const name = t_nick || first_name || email.split('@')[0] || phone;
  return {
    login: email || phone,
    password,
    partner,
    title: `${name}, registered just now`,
    record: playerRecord({
      _id: randomUUID(),
      email,
      hasemail: Boolean(email),
      can_change_email: true,
      phone,
      phones: phone ? [{ phone, confirmed: 'unconfirmed' }] : [],
      confirmed_phones: [],
      has_confirmed_phone: false,
      personality_confirmed: false,
      ...Object.fromEntries([...personal, ...address].map((field) => [field, ''])),
      t_nick: escapeHtml(name),
      ...pick(escapeTexts(fields), [...personal, ...address]),
      lang,
      reg_date: utcText(Date.now()),
      // A filter that is on unsubscribes the player.
      email_filters: { service: false, transactional: false, promo: !subscribed },
      currency,
      currencies: { [currency]: wallet(0) },
      casino_points: 0,
      casino_status: { abs: 0, level: 0, left: 100, size: 100 },
      has_payin_invoices: false,
    }),
  };
}
