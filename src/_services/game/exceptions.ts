export class NotAllowedWithBonusException extends Error {}

/** The player has to use their free spins first. */
export class NotAllowedWithFreespinsException extends Error {}

export class NotAllowedWithGameCurrencyException extends Error {
  constructor(private readonly allowedCurrencies?: string[]) {
    super('Game currency is not allowed');
  }

  /** Undefined if the server didn't list them. */
  getCurrencies() {
    return this.allowedCurrencies;
  }
}

export class NotAllowedPlayDemoException extends Error {}
