export const NO_LIMIT = '∞';

/** Formats a limit of the server, where -1 means no limit. */
export const formatLimit = (limit: number, format: (limit: number) => string = String) =>
  limit === -1 ? NO_LIMIT : format(limit);
