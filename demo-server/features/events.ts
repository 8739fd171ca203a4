/*
 * Turns a table of realtime events into console situations, with a title made from each event name
 * and sample data to send. Entries hold fixed data, null for none, or a function of the session
 * and the demo. Some of these functions also change the player's record or other server state,
 * which keeps later requests in line with the event. One more situation, for gifts, steps through
 * the reasons why an activation fails.
 */
import type { Data, Demo, Feature, Session } from '../feature';
import { playerOf } from '../sessions';
import { methods } from './cashier/methods';
import { competitionsOf } from './competitions';
import { gameRecord } from './games/records';
import { playerGifts } from './gifts/playerGifts';
import { changeBalance } from './player/changeBalance';
import { inWallet, toCoins } from './site/currencies';

type Payload = Data | ((session: Session, demo: Demo) => Data | undefined);

/** Realtime events with sample data, by group in the console. */
const events: Record<string, Record<string, Payload | null>> = {
  Player: {
    // Changes the balance by 2,500, converted to the player's currency, rather than just
    // announcing it; what changeBalance returns is the event's data.
    balance: ({ player }) => (player ? changeBalance(player, inWallet(2_500, player.record.currency)) : {}),
    vip_level: { casino_status: { abs: 3_000, level: 7, left: 1_000, size: 1_000 } },
    change_cp_level: null,
    user_last_games_trigger: null,
    user_payout_status_update: { daily: 500_000, weekly: 2_000_000, monthly: 5_000_000 },
    user_frozen_multi_check: ({ player }) => {
      if (player) player.record.freezed = true;
      return undefined;
    },
    user_logout: null,
    // The only session that stays signed in: here, that of another device.
    logout_from_sessions: { sid: 'another-phone' },
    gamstop_logout: null,
    go_to_verification: null,
    aml_av_success: null,
    user_logged_in: null,
  },
  Messages: {
    custom_notification_delete: { name: 'dash' },
  },
  Cashier: {
    first_payment: { redirect_section: 'casino' },
    low_money: null,
    open_cash: null,
    invoice_created: null,
    invoice_canceled: null,
    // Creates a withdrawal first, since the event needs its id and commission. It asks for a tenth
    // of the balance and passes a tenth of that along as the third argument: leaving toCoins
    // aside, 50,000 gives 5,000 and 500.
    invoice_commission_confirmation_required: ({ player }, { payments }) => {
      if (!player) return undefined;
      const { currency, balance } = player.record;
      // The defaults let this work with an empty list of methods: slug and purse are then empty.
      const [{ slug: method = '', purse = '' } = {}] = methods;
      const order = { amount: toCoins(balance / 10, currency), currency, purse, method };
      const { _id, commission } = payments.withdraw(player, order, toCoins(order.amount / 10, currency));
      return { invoice_id: _id, currency, payout_commission_amount: commission };
    },
    payout_declined_due_to_active_freespins: ({ lang = 'en' }, { catalogue, translationsOf }) => {
      const game = catalogue.find('dragons-tithe');
      // Builds the t that gameRecord expects from the session's language; a text without a
      // translation stays as it is.
      const t = (text: string) => translationsOf(lang)[text] ?? text;
      return { success: true, games_data: { casino: game ? [{ ...gameRecord(game, t), is_mobile: true }] : [] } };
    },
    payout_request_check_user: {
      warnings: ['UNCONFIRMED_PURSES', 'NEED_DOCUMENTS', 'UNAPPROVED_ADDRESS', 'UNAPPROVED_ID'],
      warnings_info: { UNCONFIRMED_PURSES: 'Nordpay' },
    },
    payout_request_check_user_profile: null,
    payout_request_check_user_profile_on_threshold: {
      user_docs: ['NO_CONFIRMED_PHONES', 'UNCONFIRMED_PURSES'],
      purses_list: ['Nordpay', 'Bitlane'],
    },
    payout_request_purse_confirmation_required: null,
    payment_declined_due_to_active_bonus: null,
    uk_mobile_commerce_payments_error: null,
    cashier_popup_error: null,
  },
  Gifts: {
    user_gifts_updated: { present_ids: ['gift-spins', 'gift-treat'] },
    user_freespin_present: { redirect_promo: true },
    user_cash_bonus_present: { redirect_promo: true },
    user_present_unavailable: null,
    user_confirm_required: null,
    user_freespin_present_activated: { redirect_promo: true },
    user_tournament_booster_present_activated: ({ player }, demo) => {
      const booster = { multiplier: 2, hours: 24 };
      // The boost needs a signed-in player, but the event has the same data either way.
      if (player) competitionsOf(demo).tournaments.boost(player, booster.multiplier, booster.hours);
      return booster;
    },
    gift_condition_error: { condition: 'personality_and_phone_and_email' },
    user_accept_freespin_error: { amount: 20, currency: 'EUR' },
    cashbonus_condition_sports_error: { max_bet: { EUR: 10_000 }, min_coeff: 1.5, max_coeff: -1 },
    cashbonus_without_sports_setting_error: null,
    cashbonus_condition_sports_amount_error: { bet_amount: 1_000 },
    cashbonus_condition_wagering_snr_error: null,
    insufficient_funds_snr_error: null,
    user_promo_banned_message: null,
    user_promo_not_banned_message: null,
    canceled_minbonus: { btr: 'bonus-welcome' },
  },
  Competitions: {
    rt_jackpots_changed: null,
  },
  'Verification and limits': {
    user_document_changed: null,
    wealth_declaration_state_changed: ({ player }) => {
      const state = 'required';
      if (player) player.record.wealth_declaration = state;
      return { state };
    },
    casino_limits_reality_check_changed: ({ player }) => {
      const reality_check_period = 60;
      // The spread keeps the other limits, as only the period of the check is replaced.
      if (player) player.record.casino_limits = { ...player.record.casino_limits, reality_check_period };
      return { new_value: reality_check_period };
    },
    casino_limits_need_confirm: null,
    payment_declined_due_to_pause_my_play: null,
    payment_declined_due_to_limit: { name: 'daily_deposit', limit: 10_000 },
    payment_declined_due_to_admin_limit: null,
  },
};

/** Values of `activate_error_reason`: things that a player has to confirm before activating a gift. */
const activationErrors = [
  'personality',
  'phone',
  'personality_phone',
  'email_and_phone',
  'email',
  'email_or_phone',
  'personality_and_phone_and_email',
];

export const realtimeEvents: Feature = (demo) => {
  demo.situations('Gifts', [
    {
      title: 'Free spins for a deposit ask for more: each press for something else',
      event: 'user_gifts_updated',
      data(session) {
        const gifts = playerGifts(demo)(playerOf(session)).list;
        for (const gift of gifts.filter(({ offer }) => offer.spins && offer.deposit)) {
          // Moves each gift one step on: without an error, indexOf gives -1 and the first entry
          // follows; after the last entry the index runs past the end, and undefined clears the
          // error, so the round starts again.
          gift.activationError = activationErrors[activationErrors.indexOf(gift.activationError ?? '') + 1];
        }
        return {};
      },
    },
  ]);
  for (const [group, list] of Object.entries(events)) {
    demo.situations(
      group,
      Object.entries(list).map(([event, payload]) => ({
        title: titleOf(event),
        event,
        // Functions run when the data is asked for, with the session at hand, so they see the
        // player's current state. Null becomes undefined.
        data: (session) => (typeof payload === 'function' ? payload(session, demo) : (payload ?? undefined)),
      })),
    );
  }
};

/**
 * Underscores turn into spaces before the prefix is cut, because the pattern expects a space after
 * user: user_freespin_present becomes "Freespin present". This constant may stand below the
 * feature that calls it, as the feature runs after the module has loaded.
 */
const titleOf = (event: string) => {
  const words = event.replace(/[-_]/g, ' ').replace(/^user /, '');
  return words.charAt(0).toUpperCase() + words.slice(1);
};
