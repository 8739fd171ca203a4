import { setSubscriptionSettings } from './actions';
import { subscriptionSettings } from './records';
import { profilePrivacy } from './reducer';

it.each([{}, { success: true }, { subscriptions: null }, []])('rejects a response without any setting: %j', (data) => {
  expect(() => subscriptionSettings(data)).toThrow();
});

it('reads missing and negative values as no consent, and omits phones without a number', () => {
  const phone = { phone: '+4915112345678', confirmed: '1' };
  const settings = subscriptionSettings({
    phones: [{ confirmed: true }, phone, { phone: '+4930123456' }],
    subscriptions: { promo: { freespins: '0', info_digest: 'true', other: true } },
  });
  const state = profilePrivacy(undefined, setSubscriptionSettings(settings));
  expect(state.phones).toEqual([{ phone: phone.phone, confirmed: true, subscribed: false }]);
  expect(state.subscriptions).toEqual({
    transactional: { deposit: false, cashback_rebate: false, withdraw: false },
    tournaments_and_contests: { winners: false, new_rounds: false },
    promo: { deposit_bonus: false, freespins: false, info_digest: true, non_deposit_bonus: false },
  });
});
