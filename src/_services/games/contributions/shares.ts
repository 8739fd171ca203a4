import type { CasinoGame, LiveDealersGame } from '../types';

type Game = CasinoGame | LiveDealersGame;

const NONE = '—';
const BET_COVERAGE_OPERATOR = 'eg';

/** The share of a bet that comes back as rebate. */
export const getRebate = ({ bet_cashback }: Game) => `${round((bet_cashback || 0) * 100, 2)}%`;

/** The share of a bet that counts towards wagering; a gift may have shares of its own. */
export function getWagering(game: Game, giftId?: string) {
  const ofGift = giftId ? game.wager_list?.[giftId] : undefined;
  const { allowed_with_bonus, wager } = ofGift ?? game;
  if (!allowed_with_bonus || !wager) return NONE;

  const hasRange = game.use_bet_coverage && (ofGift || game.operator === BET_COVERAGE_OPERATOR);
  const range = hasRange && 'wager_range' in game ? game.wager_range : undefined;
  return range ? `${range.map((bound) => part(wager, bound)).join('-')}%*` : `${part(wager, 100)}%`;
}

const part = (share: number | string, of: number | string) => Math.floor(round(Number(share) * Number(of), 6));

/** Without the crumbs of binary fractions: 0.29 of 100 is 29. */
const round = (value: number, digits: number) => Number(value.toFixed(digits));
