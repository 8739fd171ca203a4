/** The two levels of the console log. Never hand them a request body, a code, a token or a query text. */
export function logError(...parts: unknown[]) {
  console.error(...parts);
}

export function logInfo(...parts: unknown[]) {
  console.info(...parts);
}

/** A failure that no feature turned into a message of its own; the player sees nothing of it. */
export function logFailure(error: unknown) {
  logError('serverMessage500', error);
}

/** An address as it may stand in the log: its query can carry codes and tokens. */
export function withoutQuery(address: string) {
  return address.replace(/[?#].*$/, '');
}
