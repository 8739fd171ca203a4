import { ServerApi } from '@/core/http/ServerApi';
import type { InitDataChange } from '@/core/init-data/types';

export class User extends ServerApi {
  /** `userId` names a player whose registration is still under way. */
  async changeLanguage(lang: string, userId?: string) {
    const { data } = await this.service.postData<{ data: { init_data_change?: InitDataChange } }>(
      '/jsapi/user/change/lang',
      { lang, user_id: userId },
    );
    return data;
  }
}

export class Terms extends ServerApi {}

export class Notifications extends ServerApi {}
