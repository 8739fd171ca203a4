export interface Position {
  coords: { longitude: number; latitude: number };
}

/** The numbers that browsers give these failures. */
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
