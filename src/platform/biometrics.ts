import { AuthenticationType, supportedAuthenticationTypesAsync } from 'expo-local-authentication';
import { canUseBiometricAuthentication } from 'expo-secure-store';

export type Biometry = 'fingerprint' | 'face' | 'iris';

const NAMES: Record<AuthenticationType, Biometry> = {
  [AuthenticationType.FINGERPRINT]: 'fingerprint',
  [AuthenticationType.FACIAL_RECOGNITION]: 'face',
  [AuthenticationType.IRIS]: 'iris',
};

/** The biometry that guards the phone's keychain, if any: a weak one, as some phones know faces, unlocks only the phone. */
export async function getBiometry(): Promise<Biometry | undefined> {
  if (!canUseBiometricAuthentication()) return undefined;
  const [type] = await supportedAuthenticationTypesAsync();
  return type && NAMES[type];
}
