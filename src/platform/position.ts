export interface Position {
  coords: { longitude: number; latitude: number };
}

/** Error codes of the browser's Geolocation API. */
export enum EPositionError {
  DENIED = 1,
  UNAVAILABLE = 2,
  TIMEOUT = 3,
}

export class PositionException extends Error {
  constructor(readonly code: EPositionError) {
    super(EPositionError[code]);
  }
}
