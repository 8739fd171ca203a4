import type { Data, Demo, Player } from '../../feature';
import { bonusesOnDeposit, playerGifts, roundsOnDeposit } from '../gifts/playerGifts';
import { ownMoneyIn } from '../player/changeBalance';
import { playerDocuments } from '../verification/documents';
import { minimumPayment, PAYOUT_TIME } from './payments';

const payout_median_time = new Date(PAYOUT_TIME).toISOString().slice(11, 19);

/** Whether the player is verified. Payouts require it. */
export const isVerified = ({ record }: Player) => record.has_confirmed_phone && record.personality_confirmed;

/** Sample hints, one of each kind. The app shows a hint above the cashier during withdrawals. */
export const samples: Record<string, Data> = {
  'a bonus is still to be wagered': { errors: { active_bonusbalance: 2_500 } },
  'verifications are missing': {
    errors: {
      user_docs: ['NO_CONFIRMED_PHONES', 'UNCONFIRMED_PURSES'],
      allowed_docs: [
        'NO_CONFIRMED_EMAIL',
        'NO_CONFIRMED_PHONES',
        'UNCONFIRMED_PURSES',
        'PERSONALITY_NOT_CONFIRMED',
        'PROFILE_INFO_INCOMPLETE',
      ],
    },
  },
  'a payment method waits for its confirmation': { errors: { purses_confirmation_required: true } },
  'the balance is too low': {
    warnings: { low_balance: { user_balance: 850, min_withdrawal_value: minimumPayment('payout', 'EUR') } },
  },
  'the turnover is too low': { warnings: { turnover_not_enough: { bets_left: 15_000, commission_percent: 10 } } },
  'the next payout costs a fee': { warnings: { next_payout_with_commission: true } },
  'all is well': { success: { withdrawal_sum: 125_950, payout_median_time } },
  'gifts would be lost': {
    success: { withdrawal_sum: 125_950, payout_median_time },
    gifts_to_cancel: [{ title: 'Thirty spins, three worlds' }, { title: 'Weekend reload' }],
  },
};

/** Fields that the app requires before it accepts documents. */
const profileFields = [
  ...['t_nick', 'first_name', 'last_name', 'year'],
  ...['address_country', 'address_city', 'address_street', 'address_zip'],
];

/** Returns the English names of the bonuses and gifts that a payout would cancel. */
export function canceledByPayout(demo: Demo, player: Player) {
  // The welcome bonus, if the first deposit was made without it.
  const unclaimed = playerGifts(demo)(player).list.filter(({ offer, paid }) => offer.isForFirstDeposit && paid > 0);
  const names = [
    ...bonusesOnDeposit(demo, player).map(({ description }) => description),
    ...[...roundsOnDeposit(demo, player), ...unclaimed].map(({ offer }) => offer.name),
  ];
  // Free spins and the bonus from their wins share a name.
  return [...new Set(names)];
}

/** Returns the player's actual hint. */
export function hintOf(demo: Demo, player: Player, currency: string): Data {
  const { record } = player;
  const { balance = 0, bonusbalance = 0 } = record.currencies[currency] ?? {};
  const minimum = minimumPayment('payout', currency);
  const missing = [
    // Only players with a confirmed address can upload documents of their identity.
    record.can_change_email && !record.personality_confirmed && 'NO_CONFIRMED_EMAIL',
    !record.has_confirmed_phone && 'NO_CONFIRMED_PHONES',
    !record.personality_confirmed && profileFields.some((name) => !record[name]) && 'PROFILE_INFO_INCOMPLETE',
    !record.personality_confirmed && !playerDocuments(demo)(player).isIdentityPending() && 'PERSONALITY_NOT_CONFIRMED',
  ].filter(Boolean);
  const allowed_docs = [
    'NO_CONFIRMED_EMAIL',
    'NO_CONFIRMED_PHONES',
    'PROFILE_INFO_INCOMPLETE',
    'PERSONALITY_NOT_CONFIRMED',
  ];
  const isLow = balance < minimum;
  return {
    currency,
    errors: {
      active_bonusbalance: bonusbalance,
      ...(missing.length > 0 && { user_docs: missing, allowed_docs }),
    },
    warnings: {
      low_balance: isLow ? { user_balance: balance, min_withdrawal_value: minimum } : undefined,
      next_payout_with_commission: !demo.payments.isNextFree(player),
    },
    success: { withdrawal_sum: ownMoneyIn(player, currency), payout_median_time },
    gifts_to_cancel: canceledByPayout(demo, player).map((title) => ({ title })),
  };
}
