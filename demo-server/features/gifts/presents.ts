import type { Demo, Player } from '../../feature';
import { oncePer } from '../../oncePer';
import { offers, present, welcome } from './offers';

/** What each player has been given, for all that give something. */
export const presentsOf = oncePer(({ stateOf }: Demo) =>
  stateOf(({ hasPast }: Player) => ({ list: [...(hasPast ? [] : welcome), ...offers].map(present) })),
);
