import { flag, id, optional, type Read, record, text } from '@/core/http/readers';

/** Data for starting the trading terminal. */
export const kestrixData = record({
  allowed: flag(false),
  /** Reason why the player may not use the terminal, or empty. */
  error: text(''),
  game_js: text(''),
  frame_url: optional(text()),
  game_session: optional(id()),
  lang: optional(text()),
  project_id: optional(id()),
});
export type KestrixData = Read<typeof kestrixData>;
