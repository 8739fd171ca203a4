import {
  Accuracy,
  getCurrentPositionAsync,
  getLastKnownPositionAsync,
  hasServicesEnabledAsync,
  requestForegroundPermissionsAsync,
} from 'expo-location';
import { Platform } from 'react-native';
import { EPositionError, type Position, PositionException } from './position';

interface PositionOptions {
  enableHighAccuracy: boolean;
  /** Maximum age of a cached position, in ms. */
  maximumAge: number;
}

/**
 * Whether the permission was granted since the start of the app. Saves further requests on Android, since each pauses
 * the app. Android ends the app when the player revokes the permission, so this never becomes outdated.
 */
let hasAndroidPermission = false;

/**
 * Asks for permission to use the location. Throws if the player denies it, or on Android allows only the approximate
 * location.
 */
export async function requestLocationPermission() {
  if (hasAndroidPermission) return;
  const { granted, android } = await requestForegroundPermissionsAsync();
  if (!granted || android?.accuracy === 'coarse') throw new PositionException(EPositionError.DENIED);
  hasAndroidPermission = Platform.OS === 'android';
}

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
