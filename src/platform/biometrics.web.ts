import type { Biometry } from './biometrics';

export async function getBiometry(): Promise<Biometry | undefined> {
  return undefined;
}
