import {
  Accuracy,
  getCurrentPositionAsync,
  getLastKnownPositionAsync,
  hasServicesEnabledAsync,
  requestForegroundPermissionsAsync,
} from 'expo-location';

export interface Position {
  coords: { longitude: number; latitude: number };
}

interface PositionOptions {
  enableHighAccuracy: boolean;
  /** How old, in ms, a known position may be. */
  maximumAge: number;
}

/** The numbers that browsers give the same failures. */
export enum EPositionError {
  DENIED = 1,
  UNAVAILABLE = 2,
}

export class PositionException extends Error {
  constructor(readonly code: EPositionError) {
    super(EPositionError[code]);
  }
}

/** Asks the player once whether the app may know the exact position while it is in use. */
export async function requestLocationPermission() {
  const { granted, android } = await requestForegroundPermissionsAsync();
  return granted && android?.accuracy !== 'coarse';
}

export async function getPosition({ enableHighAccuracy, maximumAge }: PositionOptions): Promise<Position> {
  if (!(await hasServicesEnabledAsync())) throw new PositionException(EPositionError.UNAVAILABLE);
  const accuracy = enableHighAccuracy ? Accuracy.High : Accuracy.Balanced;
  return (await getLastKnownPositionAsync({ maxAge: maximumAge })) ?? getCurrentPositionAsync({ accuracy });
}
