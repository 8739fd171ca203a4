import { ServerApi } from '@/core/http/ServerApi';
import { savedUser, subscriptionSettings } from './records';
import type { EmailSwitches, PhoneSubscriptions, SubscriptionChoice } from './types';

const GROUPS = '/jsapi/user/account/subscription_groups';

export class ProfilePrivacyAPI extends ServerApi {
  loadSubscriptionSettings() {
    return this.get(GROUPS, subscriptionSettings);
  }

  /** Saves the full privacy form. */
  saveSubscriptionSettings(settings: SubscriptionChoice) {
    return this.post(GROUPS, settings, subscriptionSettings);
  }

  /** Saves the short privacy form, and returns the player's record. */
  async savePrivacySettings(settings: EmailSwitches, phones: PhoneSubscriptions) {
    const path = '/jsapi/user/account/subscriptions/save';
    const { success, ...user } = await this.post(path, { ...settings, ...phones }, savedUser, { expects: 'success' });
    return user;
  }
}

declare module '@/core/http/ServerApi' {
  interface Api {
    ProfilePrivacy: ProfilePrivacyAPI;
  }
}
