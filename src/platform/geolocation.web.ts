import type { Position } from './position';

/** The browser asks by itself, when the position is read. */
export async function requestLocationPermission() {}

export const GeoPositionManager = {
  getPosition: (options: PositionOptions) =>
    new Promise<Position>((resolve, reject) => navigator.geolocation.getCurrentPosition(resolve, reject, options)),
};
