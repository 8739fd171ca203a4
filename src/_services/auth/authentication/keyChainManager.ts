import i18next from 'i18next';
import { logError } from '@/core/log';
import { settings } from '@/core/settings';
import { ELocalStorageKeys } from '@/core/storage/keys';
import { localStorageManager } from '@/core/storage/localStorageManager';
import { keychain } from '@/platform/keychain';
import { EBiometricAuth } from './types';

const SECRET = 'service_1';
const MARKER = 'server_2';

export interface SecretData {
  /** The token that names the key pair on the server. */
  username: string;
  /** The private key. */
  password: string;
}

/** What a biometric sign-in needs. It counts as readable only once the phone has known its owner. */
export const KeyChainManager = {
  /** Whether the phone has taken it. */
  async setSecretData(token: string, privateKey: string) {
    try {
      await keychain.set(SECRET, JSON.stringify({ username: token, password: privateKey } satisfies SecretData));
      await keychain.remove(MARKER);
      await keychain.set(MARKER, settings.keychainMarker, { prompt: getPrompt() });
      return true;
    } catch (error) {
      logError('keychain', error);
      return false;
    }
  },

  async getSecretData(): Promise<SecretData | false> {
    try {
      const secret = await keychain.get(SECRET);
      if (secret && (await keychain.get(MARKER, { prompt: getPrompt() }))) return JSON.parse(secret);
      await offerAnew();
      return false;
    } catch (error) {
      logError('keychain', error);
      return false;
    }
  },
};

/** Whoever had chosen to sign in like this is asked again: the phone has dropped the key. */
async function offerAnew() {
  const choice = await localStorageManager.getValue(ELocalStorageKeys.BIOMETRIC_AUTH_TYPE);
  if (choice === EBiometricAuth.TRUE) await localStorageManager.clearValue(ELocalStorageKeys.BIOMETRIC_AUTH_TYPE);
}

const getPrompt = () => i18next.t('Sign in');
