import type { ServerCodeAnswer } from './types';

/** The server doesn't take the code, and may say why. */
export class BonusCodeException extends Error {
  constructor(readonly answer: ServerCodeAnswer) {
    super('The bonus code was refused');
  }
}
