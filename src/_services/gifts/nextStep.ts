import type { Gift } from './types';

/** Returns what the player can do next with the gift. Undefined for an active bonus, which any game wagers. */
export function getNextStep({ type, is_activated, games }: Gift) {
  if (!is_activated || type === 'extra_cashback') return 'activate';
  if (type === 'tournament_booster') return 'boost';
  if (games.length) return 'play';
  if (type === 'sport_quest') return 'bet';
}

/** Returns until when the player can take the next step, as a timestamp in ms. Undefined for playing a game. */
export const getDeadline = (gift: Gift) => (getNextStep(gift) === 'play' ? undefined : gift.time || undefined);
