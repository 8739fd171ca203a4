import {
  Accuracy,
  getCurrentPositionAsync,
  getLastKnownPositionAsync,
  hasServicesEnabledAsync,
  requestForegroundPermissionsAsync,
} from 'expo-location';
import { EPositionError, type Position, PositionException } from './position';

interface PositionOptions {
  enableHighAccuracy: boolean;
  /** How old, in ms, a known position may be. */
  maximumAge: number;
}

/** Asks the player once whether the app may know the exact position while it is in use, and fails when it may not. */
export async function requestLocationPermission() {
  const { granted, android } = await requestForegroundPermissionsAsync();
  if (!granted || android?.accuracy === 'coarse') throw new PositionException(EPositionError.DENIED);
}

export const GeoPositionManager = { getPosition };

/** Whatever keeps a permitted app from the position makes it unavailable, as in a browser. */
async function getPosition({ enableHighAccuracy, maximumAge }: PositionOptions): Promise<Position> {
  const accuracy = enableHighAccuracy ? Accuracy.High : Accuracy.Balanced;
  if (await hasServicesEnabledAsync()) {
    const known = await getLastKnownPositionAsync({ maxAge: maximumAge });
    const position = known ?? (await getCurrentPositionAsync({ accuracy }).catch(() => undefined));
    if (position) return position;
  }
  throw new PositionException(EPositionError.UNAVAILABLE);
}
