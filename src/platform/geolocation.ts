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
 * Saves further requests, since each pauses an Android app. This stays true, because Android ends the app when the
 * player revokes the permission.
 */
let hasAndroidPermission = false;

export async function requestLocationPermission() {
  if (hasAndroidPermission) return;
  const { granted, android } = await requestForegroundPermissionsAsync();
  if (!granted || android?.accuracy === 'coarse') throw new PositionException(EPositionError.DENIED);
  hasAndroidPermission = Platform.OS === 'android';
}

/**
 * Whether Android may ask the player to turn on more accurate positions. The question pauses the app, and the search
 * starts again after each pause, so it is asked only once.
 */
let mayAskForAccuracy = true;

export const GeoPositionManager = { getPosition };

async function getPosition({ enableHighAccuracy, maximumAge }: PositionOptions): Promise<Position> {
  if (await hasServicesEnabledAsync()) {
    const lastPosition = await getLastKnownPositionAsync({ maxAge: maximumAge });
    const position = lastPosition ?? (await searchPosition(enableHighAccuracy).catch(() => undefined));
    if (position) return position;
  }
  throw new PositionException(EPositionError.UNAVAILABLE);
}

function searchPosition(enableHighAccuracy: boolean) {
  const accuracy = enableHighAccuracy ? Accuracy.High : Accuracy.Balanced;
  const mayShowUserSettingsDialog = mayAskForAccuracy;
  mayAskForAccuracy = false;
  return getCurrentPositionAsync({ accuracy, mayShowUserSettingsDialog });
}
