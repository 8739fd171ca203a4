import { ServerApi } from '@/core/http/ServerApi';
import { serverFriendBonus } from './records';

export class FriendBonusAPI extends ServerApi {
  async loadBonusData() {
    const data = await this.get('/jsapi/refer-a-friend/info', serverFriendBonus);
    // Any `error` key means a failure, whatever its value.
    if ('error' in data) throw new Error('Unexpected error');
    return data;
  }
}

declare module '@/core/http/ServerApi' {
  interface Api {
    FriendBonus: FriendBonusAPI;
  }
}
