import { byKey, list, number, type Read, record, text } from '@/core/http/readers';

/** A round of a game. Amounts are in hundredths of the currency's unit. */
const gameRound = record({
  _id: text(''),
  win: number(0),
  bet: number(0),
  date: text(''),
  ext_id: text(''),
  currency: text(''),
});

export const gameRoundsPage = record({
  rounds_history: list(gameRound),
  /** Game names, keyed by the `ext_id` of the rounds. */
  game_names: byKey(text()),
  page_count: number(0),
});

export type GameRound = Omit<Read<typeof gameRound>, 'ext_id'> & { gameName: string };
