import { AuthenticationType, isEnrolledAsync, supportedAuthenticationTypesAsync } from 'expo-local-authentication';

export type Biometry = 'fingerprint' | 'face' | 'iris';

const NAMES: Record<AuthenticationType, Biometry> = {
  [AuthenticationType.FINGERPRINT]: 'fingerprint',
  [AuthenticationType.FACIAL_RECOGNITION]: 'face',
  [AuthenticationType.IRIS]: 'iris',
};

/** The biometry by which the player can unlock this phone, if any. */
export async function getBiometry(): Promise<Biometry | undefined> {
  if (!(await isEnrolledAsync())) return undefined;
  const [type] = await supportedAuthenticationTypesAsync();
  return type && NAMES[type];
}
