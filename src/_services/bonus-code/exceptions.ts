import type { CodeResponse } from './records';

/** The server has rejected the code. `response` may contain the reason. */
export class BonusCodeException extends Error {
  constructor(readonly response: CodeResponse) {
    super('The bonus code was refused');
  }
}
