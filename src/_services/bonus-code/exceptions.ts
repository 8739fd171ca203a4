import type { CodeAnswer } from './records';

/** The server doesn't take the code, and may say why. */
export class BonusCodeException extends Error {
  constructor(readonly answer: CodeAnswer) {
    super('The bonus code was refused');
  }
}
