import i18next from 'i18next';
import { logError, logFailure } from '@/core/log';
import { settings } from '@/core/settings';
import { ELocalStorageKeys } from '@/core/storage/keys';
import { localStorageManager } from '@/core/storage/localStorageManager';
import { keychain } from '@/platform/keychain';
import { EBiometricAuth } from './types';

// With other names, the app would no longer find the entries of earlier versions.
const SECRET_ENTRY = 'service_1';
/** Reading this entry asks for a fingerprint or face. Its value doesn't matter. */
const PROMPT_ENTRY = 'server_2';

export interface SecretData {
  /** The server's token for the key pair. */
  username: string;
  /** The private key. */
  password: string;
}

/** Stores the token and private key for biometric sign-in. */
export const KeyChainManager = {
  async setSecretData(token: string, privateKey: string) {
    try {
      await keychain.set(SECRET_ENTRY, JSON.stringify({ username: token, password: privateKey } satisfies SecretData));
      // On iOS, changing an existing entry would open the prompt.
      await keychain.remove(PROMPT_ENTRY);
      await keychain.set(PROMPT_ENTRY, settings.keychainMarker, { prompt: getPrompt() });
      return true;
    } catch (error) {
      logError('keychain', error);
      return false;
    }
  },

  async getSecretData(): Promise<SecretData | false> {
    try {
      const secret = await keychain.get(SECRET_ENTRY);
      if (secret && (await keychain.get(PROMPT_ENTRY, { prompt: getPrompt() }))) return JSON.parse(secret);
      // An entry is missing. A cancelled prompt throws instead.
      await forgetIncompleteKey();
      return false;
    } catch (error) {
      logError('keychain', error);
      return false;
    }
  },
};

/** Makes the app offer biometric sign-in again, unless the player has declined it. */
async function forgetIncompleteKey() {
  const choice = await localStorageManager.getValue(ELocalStorageKeys.BIOMETRIC_AUTH_TYPE);
  if (choice === EBiometricAuth.TRUE) await localStorageManager.clearValue(ELocalStorageKeys.BIOMETRIC_AUTH_TYPE);
  await keychain.remove(SECRET_ENTRY).catch(logFailure);
}

/** Deletes the key, because as long as there is one, the sign-in page asks for a fingerprint. */
export async function skipBiometrics() {
  await keychain.remove(SECRET_ENTRY).catch(logFailure);
  await localStorageManager.setValue(ELocalStorageKeys.BIOMETRIC_AUTH_TYPE, EBiometricAuth.SKIP);
}

const getPrompt = () => i18next.t('Sign in');
