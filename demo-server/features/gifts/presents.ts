import type { Demo, Player } from '../../feature';
import { offers, type Present, present } from './offers';

const opened = new WeakMap<Demo, (player: Player) => { list: Present[] }>();

/** What each player has been given, for all that give something. */
export function presentsOf(demo: Demo) {
  const known = opened.get(demo) ?? demo.stateOf((_: Player) => ({ list: offers.map(present) }));
  opened.set(demo, known);
  return known;
}
