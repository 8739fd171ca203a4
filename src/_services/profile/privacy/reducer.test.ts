import { setSubscriptionSettings } from './actions';
import { profilePrivacy } from './reducer';
import type { SubscriptionSettings } from './types';

it('takes settings of which much is missing, and offers no switch for a phone without a number', () => {
  const phone = { phone: '+4915112345678', confirmed: true };
  const settings = { phones: [{ confirmed: true }, phone, { phone: '+4930123456' }], subscriptions: { promo: {} } };
  const state = profilePrivacy(undefined, setSubscriptionSettings(settings as unknown as SubscriptionSettings));
  expect(state.phones).toEqual([phone]);
  expect(state.subscriptions.transactional.deposit).toBe(false);
});
