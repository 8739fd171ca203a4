import type { Data, Feature, Player, Session } from '../../feature';
import { DAY, utcText } from '../../time';

interface Requirement {
  title: string;
  /** What the player's record says of it. */
  own: Data;
  /** The event by which an open app hears of it; without one it has to start anew. */
  event?: string;
  /** The screen on which it counts. */
  path?: string;
}

const CASHIER = '/account/cashier/deposit';

const inThreeDays = utcText(Date.now() + 3 * DAY);

/** What the platform can ask of a player who is in. */
export const requirements = {
  terms: { title: 'New terms to accept', own: { terms_accepted: false }, event: 'terms_has_been_changed' },
  privacyPolicy: { title: 'New privacy policy to accept', own: { privacypolicy_accepted: false } },
  documents: {
    title: 'Documents to send',
    own: { alert_documents_required: true },
    event: 'users_documents_required',
  },
  comingFreeze: {
    title: 'Frozen in three days, for want of documents',
    own: { alert_documents_required: true, freezed_after: inThreeDays },
    path: CASHIER,
  },
  emailReminder: {
    title: 'E-mail address that may be confirmed',
    own: { confirm_alert: true, can_change_email: true },
  },
  gameCurrency: {
    title: 'Game currency to choose',
    own: { game_currency_chosen: false },
    path: '/game/dragons-tithe',
  },
  wealth: { title: 'Source of wealth to declare', own: { wealth_declaration: 'required' } },
  reminder: { title: 'Responsible gaming reminder', own: { rg_reminder_popup: false } },
  depositLimits: {
    title: 'Notice about deposit limits',
    own: { deposit_limits_popup: false },
    path: CASHIER,
  },
  noGifts: {
    title: 'No gifts for this player',
    own: { allow_presents: false },
    path: '/account/promo/promotions',
  },
  birthday: {
    title: 'Birthday to fill in',
    own: {
      ...{ day: '', month: '', year: '' },
      required_fields: ['day', 'month', 'year'],
      fill_required_fields: ['day', 'month', 'year'],
    },
  },
  password: { title: 'New password to set', own: { need_fill_password: true } },
  freeze: { title: 'Frozen', own: { freezed: true }, event: 'user_frozen' },
  thaw: { title: 'No longer frozen', own: { freezed: false }, event: 'user_unfrozen' },
  block: { title: 'Blocked', own: { blocked: true }, event: 'user_blocked' },
} satisfies Record<string, Requirement>;

const nothing: Data = {
  terms_accepted: true,
  privacypolicy_accepted: true,
  alert_documents_required: false,
  freezed_after: false,
  confirm_alert: false,
  can_change_email: false,
  game_currency_chosen: true,
  wealth_declaration: undefined,
  rg_reminder_popup: true,
  deposit_limits_popup: true,
  allow_presents: true,
  required_fields: [],
  fill_required_fields: [],
  need_fill_password: false,
  freezed: false,
  blocked: false,
};

/** Lets the console put the signed-in player into each of these states, and the visitor's country too. */
export const playerStates: Feature = ({ initData, situations, mailbox, rounds, payments }) => {
  const rules = { logout_after_inactive_minutes: 0, auth_disabled_for_country: false };
  initData(() => ({ ...rules, registration_disabled_for_country: rules.auth_disabled_for_country }));

  const isStopped = ({ record }: Player) => record.freezed || record.blocked;
  rounds.guard(isStopped);
  payments.guard((player) => (isStopped(player) ? 'Your account can not deposit now' : undefined));

  const recordOf = ({ player }: Session) => {
    if (!player) throw new Error('Sign someone in first');
    return player.record;
  };

  situations(
    'Asked of the player',
    [...Object.values<Requirement>(requirements), { title: 'Nothing any more', own: nothing }].map(
      ({ title, own, event, path }: Requirement) => ({
        title,
        event,
        restart: !event,
        path: path ? () => path : undefined,
        run: (session: Session) => Object.assign(recordOf(session), own),
      }),
    ),
  );

  const confirmationOf = (session: Session, byCode: boolean) => {
    const { email, _id } = recordOf(session);
    const query = {
      should_confirm_email: 'True',
      confirm_by_code: byCode ? 'True' : 'False',
      user_email: email,
      user_id: _id,
      can_change_email: 'True',
    };
    return `/?${new URLSearchParams(query)}`;
  };
  situations('Asked of the player', [
    {
      title: 'E-mail address to confirm by code',
      run: (session) => mailbox.sendCode(recordOf(session).email, 'Your confirmation code', 6),
      path: (session) => confirmationOf(session, true),
    },
    { title: 'E-mail address to confirm by link', path: (session) => confirmationOf(session, false) },
  ]);

  situations('Rules', [
    {
      title: 'Signed out after 6 idle seconds, or never',
      isOn: () => rules.logout_after_inactive_minutes > 0,
      restart: true,
      run: () => {
        rules.logout_after_inactive_minutes = rules.logout_after_inactive_minutes ? 0 : 0.1;
      },
    },
    {
      title: 'Nobody of this country signs in or up, or everyone again',
      isOn: () => rules.auth_disabled_for_country,
      path: () => '/login',
      run: () => {
        rules.auth_disabled_for_country = !rules.auth_disabled_for_country;
      },
    },
  ]);
};
