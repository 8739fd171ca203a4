import { ServerApi } from '@/core/http/ServerApi';
import type { ServerFriendBonus } from './types';

export class FriendBonusAPI extends ServerApi {
  async loadBonusData() {
    const data = await this.get<ServerFriendBonus>('/jsapi/refer-a-friend/info');
    // The key "error" alone says it, whatever it holds: with null there, the answer brings nothing.
    if ('error' in data || !Object.keys(data).length) throw new Error('Unexpected error');
    return data;
  }
}
