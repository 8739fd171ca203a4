import type { CodeAnswer } from './records';

/** The server has rejected the code. `answer` may contain the reason. */
export class BonusCodeException extends Error {
  constructor(readonly answer: CodeAnswer) {
    super('The bonus code was refused');
  }
}
