import { address } from '@/core/http/address';
import { ServerApi } from '@/core/http/ServerApi';

export interface GeoPositionAnswer {
  /** Whether the player is where the regulation lets them play. */
  is_in: boolean;
  next_check_after_sec: number;
}

export class GeoPosition extends ServerApi {
  sendGeoPosition(longitude: number, latitude: number) {
    return this.oldGet<GeoPositionAnswer>(
      address`/jsapi/geo/on_ca_tracking?longitude=${longitude}&latitude=${latitude}`,
    );
  }
}

declare module '@/core/http/ServerApi' {
  interface Api {
    GeoPosition: GeoPosition;
  }
}
