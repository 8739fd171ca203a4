import { AuthenticationType, supportedAuthenticationTypesAsync } from 'expo-local-authentication';
import { canUseBiometricAuthentication } from 'expo-secure-store';

export type Biometry = 'fingerprint' | 'face' | 'iris';

const NAMES: Record<AuthenticationType, Biometry> = {
  [AuthenticationType.FINGERPRINT]: 'fingerprint',
  [AuthenticationType.FACIAL_RECOGNITION]: 'face',
  [AuthenticationType.IRIS]: 'iris',
};

/** The biometry that can unlock the keychain, if any. Some phones have face unlock that is too weak for that. */
export async function getBiometry(): Promise<Biometry | undefined> {
  if (!canUseBiometricAuthentication()) return undefined;
  const [type] = await supportedAuthenticationTypesAsync();
  return type && NAMES[type];
}
