/** The server knows no signed-in player. */
export class GiftAuthRequiredException extends Error {}

export class GiftPresentAreActiveException extends Error {
  constructor() {
    super('Promo are active');
  }
}

export class GiftEmailRequireConfirmException extends Error {
  constructor() {
    super('Require email confirm');
  }
}

/** The history may be asked for only now and then. */
export class TooSoonError extends Error {}

export class NoBonusesException extends Error {}
