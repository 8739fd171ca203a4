import {
  Accuracy,
  getCurrentPositionAsync,
  getForegroundPermissionsAsync,
  getLastKnownPositionAsync,
  hasServicesEnabledAsync,
  type LocationPermissionResponse,
  requestForegroundPermissionsAsync,
} from 'expo-location';
import { EPositionError, type Position, PositionException } from './position';

interface PositionOptions {
  enableHighAccuracy: boolean;
  /** Maximum age of a cached position, in ms. */
  maximumAge: number;
}

/**
 * Asks for permission to use the location. Throws if the player denies it, or on Android allows only the approximate
 * location.
 */
export async function requestLocationPermission() {
  // Android pauses the app during each request, even if the permission is already granted. This closes the keyboard.
  if (isPrecise(await getForegroundPermissionsAsync())) return;
  if (!isPrecise(await requestForegroundPermissionsAsync())) throw new PositionException(EPositionError.DENIED);
}

const isPrecise = ({ granted, android }: LocationPermissionResponse) => granted && android?.accuracy !== 'coarse';

export const GeoPositionManager = { getPosition };

/** Throws `UNAVAILABLE` if location services are off or the phone finds no position. */
async function getPosition({ enableHighAccuracy, maximumAge }: PositionOptions): Promise<Position> {
  const accuracy = enableHighAccuracy ? Accuracy.High : Accuracy.Balanced;
  if (await hasServicesEnabledAsync()) {
    const lastPosition = await getLastKnownPositionAsync({ maxAge: maximumAge });
    const position = lastPosition ?? (await getCurrentPositionAsync({ accuracy }).catch(() => undefined));
    if (position) return position;
  }
  throw new PositionException(EPositionError.UNAVAILABLE);
}
