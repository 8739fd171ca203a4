import type { Gift } from './types';

/** What is to be done with the gift next; nothing, once it has become a bonus that any game wagers. */
export function nextStepOf({ type, is_activated, games }: Gift) {
  if (!is_activated || type === 'extra_cashback') return 'activate';
  if (type === 'tournament_booster') return 'boost';
  if (games.length) return 'play';
  if (type === 'sport_quest') return 'bet';
}

/** Until when that can be done, in milliseconds. What is played already has no end of its own. */
export const endOf = (gift: Gift) => (nextStepOf(gift) === 'play' ? undefined : gift.time || undefined);
