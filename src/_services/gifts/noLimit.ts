export const NO_LIMIT = '∞';

/** The server writes -1 for no limit. */
export const orNoLimit = (limit: number, write: (limit: number) => string = String) =>
  limit === -1 ? NO_LIMIT : write(limit);
