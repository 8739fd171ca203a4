import { flag, optional, type Read, record, required, text } from '@/core/http/readers';

export const codeResponse = record({
  success: flag(false),
  /** Why the code was rejected, as escaped HTML. */
  reason: text(''),
  /** Button that helps the player to solve the problem. */
  reason_cta: optional(record({ button: required(text()), url: text('') })),
});
export type CodeResponse = Read<typeof codeResponse>;
