import { ServerApi } from '@/core/http/ServerApi';
import type { ServerFriendBonus } from './types';

export class FriendBonusAPI extends ServerApi {
  async loadBonusData() {
    const data = await this.oldGet<ServerFriendBonus>('/jsapi/refer-a-friend/info');
    // The key alone is a no, whatever it holds.
    if ('error' in data) throw new Error('Unexpected error');
    return data;
  }
}

declare module '@/core/http/ServerApi' {
  interface Api {
    FriendBonus: FriendBonusAPI;
  }
}
