import type { CasinoGame, LiveDealersGame } from '../types';

type Game = CasinoGame | LiveDealersGame;

const NO_CONTRIBUTION = '—';
/** Refers to the note above the live tables, which explains the range. */
const NOTE_MARK = '*';
/** Without a gift, only this provider's games show a range. */
const BET_COVERAGE_OPERATOR = 'eg';

/** Formats the share of a bet that is returned as rebate. */
export const getRebate = ({ bet_cashback }: Game) => `${round((bet_cashback || 0) * 100, 2)}%`;

/** Formats the share of a bet that counts towards wagering. */
export function getWagering(game: Game, giftId?: string) {
  const giftWager = giftId ? game.wager_list?.[giftId] : undefined;
  const { allowed_with_bonus, wager } = giftWager ?? game;
  if (!allowed_with_bonus || !wager) return NO_CONTRIBUTION;

  const hasRange = game.use_bet_coverage && (giftWager || game.operator === BET_COVERAGE_OPERATOR);
  const range = hasRange && 'wager_range' in game ? game.wager_range : undefined;
  return range
    ? `${range.map((bound) => scalePercentage(wager, bound)).join('-')}%${NOTE_MARK}`
    : `${scalePercentage(wager, 100)}%`;
}

const scalePercentage = (share: number | string, percentage: number | string) =>
  Math.floor(round(Number(share) * Number(percentage), 6));

/** Removes floating-point errors: 0.29 * 100 is 28.999999999999996. */
const round = (value: number, digits: number) => Number(value.toFixed(digits));
