/*
 * Runs the privacy sagas in an app opened for testing, through its real store and against
 * `app.server`. The app is opened and signed in only once, so state carries over between the
 * tests: the phone that the second test unsubscribes is still unsubscribed when the third one
 * starts. Faults added to the server make a single request fail or lose its response.
 */
import { waitFor } from '@testing-library/react-native';
import { ERequestStatus } from '@/core/redux/requestStatus';
import { getNotifications } from '@/system/notifications/selectors';
import { type OpenedApp, openApp } from '@/testing/openApp';
import { getPrivacySettings, getSubscriptionSettings, updateSubscriptionSettings } from './actions';

let app: OpenedApp;
const getSettings = () => app.store.getState().profilePrivacy;
/**
 * Empty until the settings are loaded, so `beforeAll` waits for a phone before any test runs.
 */
const getPhone = () => getSettings().phones[0]?.phone ?? '';

beforeAll(async () => {
  for (const method of ['info', 'error'] as const) console[method] = () => {};
  app = await openApp();
  await app.signIn('emma');
  app.store.dispatch(getSubscriptionSettings());
  await waitFor(() => expect(getSettings().phones).toMatchObject([{ subscribed: true }]));
});
afterAll(() => app.server.close());

it('loads the settings even if the e-mail filters fail', async () => {
  app.server.faults.add({ path: '/jsapi/user/info', status: 500, times: 1 });
  app.store.dispatch(getSubscriptionSettings());
  // Without this check, the wait below could pass at once on the status left by the load in
  // `beforeAll`.
  expect(getSettings().status).toBe(ERequestStatus.PENDING);
  await waitFor(() => expect(getSettings().status).toBe(ERequestStatus.FULFILLED));
});

it('stores the SMS subscriptions that the short form has saved', async () => {
  app.store.dispatch(getPrivacySettings({ service: 1, transactional: 1, promo: 1 }, { [getPhone()]: 'false' }));
  await waitFor(() => expect(getSettings().phones).toMatchObject([{ subscribed: false }]));
});

/**
 * Functions, because the phone is known only after `beforeAll`. Each form differs from what is
 * stored: `full` subscribes the phone again, and `short` switches promo from 1 to 0.
 */
const forms = {
  full: () => updateSubscriptionSettings({ ...getSettings(), phones: [{ phone: getPhone(), subscribed: true }] }),
  short: () => getPrivacySettings({ service: 1, transactional: 1, promo: 0 }, { [getPhone()]: 'true' }),
};

it.each(['full', 'short'] as const)('finds out whether the %s form was saved if the response is lost', async (form) => {
  const lastNotice = () => JSON.stringify(getNotifications(app.store.getState()).at(-1));
  const save = forms[form]();
  app.server.faults.add({ path: '/jsapi/user/account/subscription', status: 0, times: 1 });
  app.store.dispatch(save);
  await waitFor(() => expect(lastNotice()).toContain('nothing has changed'));

  // With `isDone` the settings are stored although the response is lost, so the same action now
  // ends in success.
  app.server.faults.add({ path: '/jsapi/user/account/subscription', status: 0, isDone: true, times: 1 });
  app.store.dispatch(save);
  await waitFor(() => expect(lastNotice()).toContain('profileInformationChangeSuccessful'));
});
