export class NotAllowedWithBonusException extends Error {}

/** Free spins are waiting to be played first. */
export class NotAllowedWithFreespinsException extends Error {}

export class NotAllowedWithGameCurrencyException extends Error {
  constructor(private readonly allowedCurrencies?: string[]) {
    super('Game currency is not allowed');
  }

  /** Nothing when the server doesn't name them. */
  getCurrencies() {
    return this.allowedCurrencies;
  }
}

export class NotAllowedPlayDemoException extends Error {}
