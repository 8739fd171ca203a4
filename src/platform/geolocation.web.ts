import type { Position } from './geolocation';

/** The browser asks by itself, when the position is read. */
export async function requestLocationPermission() {
  return true;
}

export function getPosition(options: PositionOptions) {
  return new Promise<Position>((resolve, reject) => navigator.geolocation.getCurrentPosition(resolve, reject, options));
}
