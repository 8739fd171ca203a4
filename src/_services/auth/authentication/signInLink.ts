import { ELocalStorageKeys } from '@/core/storage/keys';
import { localStorageManager } from '@/core/storage/localStorageManager';

/** In ms. */
const MAX_LINK_AGE = 15 * 60 * 1000;

/** Call before opening the browser for a sign-in, which ends with a link back into the app. */
export const allowSignInLink = () =>
  localStorageManager.setValue(ELocalStorageKeys.BROWSER_SIGN_IN, String(Date.now()));

/** Ignores the link of an unfinished browser sign-in. Call when a player has signed in or starts another sign-in. */
export const forgetSignInLink = () => localStorageManager.clearValue(ELocalStorageKeys.BROWSER_SIGN_IN);

/**
 * Returns the session id of a sign-in link, for `setAuthWithSid`. Accepts one link per browser sign-in: any other could
 * sign the player in to a stranger's account.
 */
export async function takeSignInLink(link: string) {
  const query = link.replace(/^[^?]*/, '').replace(/#.*$/, '');
  const sid = new URLSearchParams(query).get('sid');
  if (!sid) return undefined;

  const startedAt = Number(await localStorageManager.getValue(ELocalStorageKeys.BROWSER_SIGN_IN));
  await forgetSignInLink();
  const age = Date.now() - startedAt;
  return age >= 0 && age < MAX_LINK_AGE ? sid : undefined;
}
