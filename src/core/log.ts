/** The two levels of the console log. Never log request bodies, codes, tokens or query strings. */
export function logError(...parts: unknown[]) {
  console.error(...parts);
}

export function logInfo(...parts: unknown[]) {
  console.info(...parts);
}

/** Logs an error, whether or not the player also gets a notice about it. */
export function logFailure(error: unknown) {
  logError('serverMessage500', error);
}

/** Removes the query from a URL before it is logged: it can contain codes and tokens. */
export function withoutQuery(address: string) {
  return address.replace(/[?#].*$/, '');
}
