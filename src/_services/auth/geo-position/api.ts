import { address } from '@/core/http/address';
import { flag, number, record } from '@/core/http/readers';
import { ServerApi } from '@/core/http/ServerApi';

const geoPosition = record({
  /** Whether the player is in a permitted area. */
  is_in: flag(false),
  next_check_after_sec: number(0),
});

export class GeoPosition extends ServerApi {
  sendGeoPosition(longitude: number, latitude: number) {
    const path = address`/jsapi/geo/on_ca_tracking?longitude=${longitude}&latitude=${latitude}`;
    return this.get(path, geoPosition);
  }
}

declare module '@/core/http/ServerApi' {
  interface Api {
    GeoPosition: GeoPosition;
  }
}
