import { flag, optional, type Read, record, text } from '@/core/http/readers';

/** What the trading terminal starts with. */
export const kestrixData = record({
  allowed: flag(),
  /** Empty, or why the terminal is refused. */
  error: text(),
  game_js: text(),
  frame_url: optional(text()),
  game_session: optional(text()),
  lang: optional(text()),
  project_id: optional(text()),
});
export type KestrixData = Read<typeof kestrixData>;
