import type { UserRecord } from '@/_services/user/records';
import { describeFields } from '@/core/http/normalize';
import { ServerApi } from '@/core/http/ServerApi';
import type { EmailFilters, PhoneSubscriptions, SubscriptionChoice, SubscriptionSettings } from './types';

describeFields({
  flags: ['web_push'],
});

const GROUPS = '/jsapi/user/account/subscription_groups';

export class ProfilePrivacyAPI extends ServerApi {
  async loadSubscriptionSettings() {
    return requireSettings(await this.oldGet<SubscriptionSettings>(GROUPS));
  }

  async saveSubscriptionSettings(settings: SubscriptionChoice) {
    return requireSettings(await this.oldPost<SubscriptionSettings>(GROUPS, settings));
  }

  /** Gives the player's whole record. */
  async savePrivacySettings(settings: EmailFilters, phones: PhoneSubscriptions): Promise<UserRecord> {
    const path = '/jsapi/user/account/subscriptions/save';
    const body = { ...settings, ...phones };
    const { success, ...user } = await this.oldPost<UserRecord & { success?: boolean }>(path, body, { due: 'success' });
    return user;
  }
}

function requireSettings(settings: SubscriptionSettings) {
  if (!settings.subscriptions) throw new Error('The answer brings no subscriptions');
  return settings;
}

declare module '@/core/http/ServerApi' {
  interface Api {
    ProfilePrivacy: ProfilePrivacyAPI;
  }
}
