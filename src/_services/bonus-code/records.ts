import { flag, optional, type Read, record, text } from '@/core/http/readers';

export const codeAnswer = record({
  success: flag(),
  /** Why not, with its characters escaped. */
  reason: text(),
  /** What the player can do about it. */
  reason_cta: optional(record({ button: text(), url: text() })),
});
export type CodeAnswer = Read<typeof codeAnswer>;
