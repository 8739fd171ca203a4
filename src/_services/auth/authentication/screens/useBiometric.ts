import { useEffect, useState } from 'react';
import { useDispatch } from 'react-redux';
import { loadPart } from '@/core/lazyPart';
import { logFailure } from '@/core/log';
import { useIsMounted } from '@/core/saga/useIfMounted';
import { getPlayerSession } from '@/core/session/playerSession';
import { ELocalStorageKeys } from '@/core/storage/keys';
import { localStorageManager } from '@/core/storage/localStorageManager';
import { postBiometricsLogin } from '../actions';
import { KeyChainManager } from '../keyChainManager';
import { EBiometricAuth } from '../types';

/** Offers sign-in by fingerprint or face, if the player has set that up. */
export function useBiometric() {
  const dispatch = useDispatch();
  const [autoFocus, setAutoFocus] = useState(false);
  const isMounted = useIsMounted();

  useEffect(() => {
    localStorageManager
      .getValue(ELocalStorageKeys.BIOMETRIC_AUTH_TYPE)
      .then((choice) => setAutoFocus(choice !== EBiometricAuth.TRUE));
  }, []);

  return {
    /** True if no biometric prompt is going to open. */
    autoFocus,

    invokeBiometricAuth: async () => {
      const session = getPlayerSession();
      try {
        const secret = await KeyChainManager.getSecretData();
        if (!secret) return;
        const { sign } = await loadPart(() => import('@/platform/rsaKeys'));
        const { username: token, password: privateKey } = secret;
        // While the prompt was open, the player may have left the page, or signed in in another way.
        if (!isMounted() || session !== getPlayerSession()) return;
        dispatch(postBiometricsLogin({ signature: sign(privateKey, token), token }));
      } catch (error) {
        logFailure(error);
      }
    },
  };
}
