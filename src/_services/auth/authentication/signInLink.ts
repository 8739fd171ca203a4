import { ELocalStorageKeys } from '@/core/storage/keys';
import { localStorageManager } from '@/core/storage/localStorageManager';

const PATIENCE = 15 * 60 * 1000;

/** To be called before the browser opens for a sign-in, which ends in a link back into the app. */
export const expectSignInLink = () =>
  localStorageManager.setValue(ELocalStorageKeys.BROWSER_SIGN_IN, String(Date.now()));

/** Who is signed in expects no link any more: it would put a stranger in their place. */
export const forgetSignInLink = () => localStorageManager.clearValue(ELocalStorageKeys.BROWSER_SIGN_IN);

/**
 * The session that such a link brings, for `setAuthWithSid`; each browser sign-in is good for one. Any other link with
 * a session could sign the player into a stranger's account, where their deposits would land.
 */
export async function takeSignInLink(link: string) {
  const sid = new URLSearchParams(link.replace(/^[^?]*/, '').replace(/#.*$/, '')).get('sid');
  if (!sid) return undefined;

  const begun = Number(await localStorageManager.getValue(ELocalStorageKeys.BROWSER_SIGN_IN));
  await forgetSignInLink();
  const age = Date.now() - begun;
  return age >= 0 && age < PATIENCE ? sid : undefined;
}
