import type { Demo, Player } from '../../feature';
import { oncePer } from '../../oncePer';
import { offers, present } from './offers';

/** What each player has been given, for all that give something. */
export const presentsOf = oncePer(({ stateOf }: Demo) => stateOf((_: Player) => ({ list: offers.map(present) })));
