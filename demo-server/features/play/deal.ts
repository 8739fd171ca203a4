import type { Game } from '../games/catalogue';
import { redNumbers } from '../games/results';
import type { Table, TableKind } from '../games/tables';

const kinds: TableKind[] = ['roulette', 'blackjack', 'baccarat'];

/** The kind of table at which a game is played. Undefined for slots. */
export function tableKindOf(game: Game | Table): TableKind | undefined {
  if ('kind' in game) return game.kind;
  if (game.categories.includes('tables')) return kinds.find((kind) => game.categories.includes(kind)) ?? 'other';
}

/** The fields to bet on. `pays` is the payout as a multiple of the bet. */
const sides = {
  wheel: [
    { id: 'red', title: 'Red', pays: 2 },
    { id: 'zero', title: 'Zero', pays: 36 },
    { id: 'black', title: 'Black', pays: 2 },
  ],
  cards: [
    { id: 'player', title: 'Player', pays: 2.1 },
    { id: 'tie', title: 'Tie', pays: 12.6 },
    { id: 'bank', title: 'Bank', pays: 2.1 },
  ],
};

export const sidesOf = (kind: TableKind) => (kind === 'roulette' || kind === 'tvshows' ? sides.wheel : sides.cards);

const upTo = (count: number) => Math.floor(Math.random() * count);

/** Plays a round: draws a number of the wheel, or a card for each side. The higher card wins. */
export function deal(kind: TableKind, bet: number, chosen: unknown) {
  const { drawn, side } = sidesOf(kind) === sides.wheel ? turnWheel() : drawCards();
  const pays = sidesOf(kind).find(({ id }) => id === side)?.pays ?? 0;
  return { drawn, side, win: side === chosen ? bet * pays : 0 };
}

function turnWheel() {
  const number = upTo(37);
  const side = number === 0 ? 'zero' : redNumbers.includes(number) ? 'red' : 'black';
  return { side, drawn: [{ number, color: { zero: '#1f7a3d', red: '#b3202c', black: '#16161c' }[side] }] };
}

function drawCards() {
  const [player, bank] = [1 + upTo(13), 1 + upTo(13)];
  const side = player === bank ? 'tie' : player > bank ? 'player' : 'bank';
  return { side, drawn: [player, bank].map((card) => ({ card, suit: '♠♥♣♦'[upTo(4)] })) };
}
