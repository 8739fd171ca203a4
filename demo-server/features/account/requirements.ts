/*
 * Gives the console buttons that put a player's record into a state the app has to react to, such
 * as unaccepted terms or a freeze. A button merges a few fields into the record, and an event or a
 * reload then brings the app up to date. Further buttons lead to the e-mail confirmation screen,
 * or switch rules that are kept once for the whole server and handed out with the init data.
 * Rounds and payments get guards that read the same record, so a freeze or block set here counts
 * there too.
 */
import type { Data, Feature, Player, Session } from '../../feature';
import { playerOf } from '../../sessions';
import { DAY, utcText } from '../../time';

interface Requirement {
  title: string;
  /** The fields of the player's record that cause it. */
  record: Data;
  /** The event that notifies the app. Without it, the app is reloaded. */
  event?: string;
  /** The screen that shows it. */
  path?: string;
}

const CASHIER = '/account/cashier/deposit';

/**
 * Worked out once, when the module loads: the three days count from then, not from the click.
 */
const inThreeDays = utcText(Date.now() + 3 * DAY);

/** Things that the platform can require of a signed-in player. */
export const requirements = {
  terms: { title: 'New terms to accept', record: { terms_accepted: false }, event: 'terms_has_been_changed' },
  privacyPolicy: { title: 'New privacy policy to accept', record: { privacypolicy_accepted: false } },
  documents: {
    title: 'Documents to send',
    record: { alert_documents_required: true },
    event: 'users_documents_required',
  },
  comingFreeze: {
    title: 'Frozen in three days, for want of documents',
    record: { alert_documents_required: true, freezed_after: inThreeDays },
    path: CASHIER,
  },
  emailReminder: {
    title: 'E-mail address that may be confirmed',
    record: { confirm_alert: true, can_change_email: true },
  },
  gameCurrency: {
    title: 'Game currency to choose',
    record: { game_currency_chosen: false },
    path: '/game/dragons-tithe',
  },
  wealth: { title: 'Source of wealth to declare', record: { wealth_declaration: 'required' } },
  reminder: { title: 'Responsible gaming reminder', record: { rg_reminder_popup: false } },
  depositLimits: {
    title: 'Notice about deposit limits',
    record: { deposit_limits_popup: false },
    path: CASHIER,
  },
  noGifts: {
    title: 'No gifts for this player',
    record: { allow_presents: false },
    path: '/account/promo/promotions',
  },
  birthday: {
    title: 'Birthday to fill in',
    record: {
      ...{ day: '', month: '', year: '' },
      required_fields: ['day', 'month', 'year'],
      fill_required_fields: ['day', 'month', 'year'],
    },
  },
  password: { title: 'New password to set', record: { need_fill_password: true } },
  freeze: { title: 'Frozen', record: { freezed: true }, event: 'user_frozen' },
  thaw: { title: 'No longer frozen', record: { freezed: false }, event: 'user_unfrozen' },
  block: { title: 'Blocked', record: { blocked: true }, event: 'user_blocked' },
} satisfies Record<string, Requirement>;

/**
 * Merging overwrites only the keys it is given, so a field added to a requirement needs its
 * neutral value here as well. An undefined value is copied too, which is how wealth_declaration
 * gets cleared.
 */
const noRequirements: Data = {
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

/** Console buttons for each of these requirements, and for rules that depend on the visitor's country. */
export const playerStates: Feature = ({ initData, situations, mailbox, rounds, payments }) => {
  const rules = { logout_after_inactive_minutes: 0, auth_disabled_for_country: false };
  // A function, so that each call reads the rules as they are now. One flag closes both sign-in
  // and registration.
  initData(() => ({ ...rules, registration_disabled_for_country: rules.auth_disabled_for_country }));

  // Looks at the bare flags: a block counts here even for a player with isBlockNotEnforced, unlike
  // in isLockedOut.
  const isStopped = ({ record }: Player) => record.freezed || record.blocked;
  rounds.guard(isStopped);
  payments.guard((player) => (isStopped(player) ? 'Your account can not deposit now' : undefined));

  const recordOf = (session: Session) => playerOf(session).record;

  situations(
    'Asked of the player',
    [...Object.values<Requirement>(requirements), { title: 'Nothing any more', record: noRequirements }].map(
      ({ title, record, event, path }: Requirement) => ({
        title,
        event,
        restart: !event,
        path: path ? () => path : undefined,
        // States add up: a thaw after a block clears freezed but leaves blocked set. Lists such as
        // required_fields are assigned by reference and shared between records, so replace them
        // rather than change them in place.
        run: (session: Session) => Object.assign(recordOf(session), record),
      }),
    ),
  );

  const confirmationPath = (session: Session, byCode: boolean) => {
    const { email, _id } = recordOf(session);
    // A query holds only text, hence 'True' and 'False' instead of booleans. URLSearchParams also
    // escapes the address, so a plus sign in it arrives as %2B and isn't read as a space.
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
      // Only this variant sends a message. The one by link just opens its path.
      run: (session) => mailbox.sendCode(recordOf(session).email, 'Your confirmation code', 6),
      path: (session) => confirmationPath(session, true),
    },
    { title: 'E-mail address to confirm by link', path: (session) => confirmationPath(session, false) },
  ]);

  situations('Rules', [
    {
      title: 'Signed out after 6 idle seconds, or never',
      isOn: () => rules.logout_after_inactive_minutes > 0,
      restart: true,
      run: () => {
        // Switches between 0, which means never, and 0.1 minutes, which is 0.1 × 60 = 6 seconds.
        rules.logout_after_inactive_minutes = rules.logout_after_inactive_minutes ? 0 : 0.1;
      },
    },
    {
      title: 'Nobody of this country signs in or up, or everyone again',
      isOn: () => rules.auth_disabled_for_country,
      path: () => '/login',
      run: () => {
        // Changes the one shared rules object, so it holds for all sessions until the button is
        // pressed again.
        rules.auth_disabled_for_country = !rules.auth_disabled_for_country;
      },
    },
  ]);
};
