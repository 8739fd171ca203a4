import { waitFor } from '@testing-library/react-native';
import { openApp } from '@/testing/openApp';
import { getPrivacySettings, getSubscriptionSettings } from './actions';

it('stores the SMS subscriptions that the short form has saved', async () => {
  for (const method of ['info', 'error'] as const) console[method] = () => {};
  const app = await openApp();
  await app.signIn('emma');
  const getPhones = () => app.store.getState().profilePrivacy.phones;
  app.store.dispatch(getSubscriptionSettings());
  await waitFor(() => expect(getPhones()).toMatchObject([{ subscribed: true }]));

  const phones = { [getPhones()[0]?.phone ?? '']: 'false' } as const;
  app.store.dispatch(getPrivacySettings({ service: 1, transactional: 1, promo: 1 }, phones));
  await waitFor(() => expect(getPhones()).toMatchObject([{ subscribed: false }]));
  await app.server.close();
});
