/** The server has no session of a signed-in player. */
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

/** The bonus history was requested again too soon. */
export class TooSoonError extends Error {}

export class NoBonusesException extends Error {}
