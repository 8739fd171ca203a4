import i18next from 'i18next';
import { logError } from '@/core/log';
import { settings } from '@/core/settings';
import { keychain } from '@/platform/keychain';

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
      if (!secret || !(await keychain.get(MARKER, { prompt: getPrompt() }))) return false;
      return JSON.parse(secret);
    } catch (error) {
      logError('keychain', error);
      return false;
    }
  },
};

const getPrompt = () => i18next.t('Sign in');
