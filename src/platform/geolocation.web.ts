import type { Position } from './position';

/** Does nothing: the browser asks when the position is read. */
export async function requestLocationPermission() {}

export const GeoPositionManager = {
  getPosition: (options: PositionOptions) =>
    new Promise<Position>((resolve, reject) => navigator.geolocation.getCurrentPosition(resolve, reject, options)),
};
