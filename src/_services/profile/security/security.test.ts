/*
 * Tests the security sagas and reducer together in an opened app with a test server. Actions are
 * dispatched to the real store, and the resulting state or notice is checked. The tests share one
 * app and one signed-in player, so each has to cope with the state left by the one before.
 */
import { waitFor } from '@testing-library/react-native';
import { ERequestStatus } from '@/core/redux/requestStatus';
import { getNotifications } from '@/system/notifications/selectors';
import { type OpenedApp, openApp } from '@/testing/openApp';
import { changeUserPasswordAction, clearAuthHistory, clearUserPassword, getAuthHistoryAction } from './actions';

let app: OpenedApp;
const security = () => app.store.getState().profileSecurity;
const fields = { old_password: 'a', new_password: 'b', confirm_password: 'b' };

beforeAll(async () => {
  // Silences the console, as the failures below are intended.
  for (const method of ['info', 'error'] as const) console[method] = () => {};
  app = await openApp();
  await app.signIn('emma');
});
afterAll(() => app.server.close());

// Covers the forms a response can take. An empty error list without `success` confirms the change,
// but an empty object doesn't. Errors without a field give an empty list, and those of the unknown
// field "password" move to "new_password".
it.each([
  [{ success: true }, ERequestStatus.FULFILLED, false],
  [{ errors: [] }, ERequestStatus.FULFILLED, false],
  [{ errors: ['Too common'] }, ERequestStatus.REJECTED, []],
  [
    { errors: { new_password: ['Too common'] } },
    ERequestStatus.REJECTED,
    [{ field: 'new_password', error: 'Too common' }],
  ],
  [{ errors: { password: ['Too common'] } }, ERequestStatus.REJECTED, [{ field: 'new_password', error: 'Too common' }]],
  [{ success: false, errors: {} }, ERequestStatus.REJECTED, []],
  [{}, ERequestStatus.REJECTED, []],
])('after the response %j the status is "%s"', async (data, status, errors) => {
  const { service } = app.API.ProfileSecurity;
  // Replaces one response only, and is restored below so that the later tests reach the server
  // again.
  const post = jest.spyOn(service, 'postData').mockResolvedValueOnce({ data });
  app.store.dispatch(changeUserPasswordAction(fields));
  await waitFor(() => expect(security().password).toEqual({ errors, requestStatus: status }));
  post.mockRestore();
});

it('shows a notice about an error after the form was closed', async () => {
  app.store.dispatch(changeUserPasswordAction(fields));
  // Clears the status before the response arrives, so the saga treats the form as closed.
  app.store.dispatch(clearUserPassword());
  await waitFor(() =>
    expect(getNotifications(app.store.getState())).toContainEqual(
      expect.objectContaining({ settings: { message: 'The password is wrong' } }),
    ),
  );
});

it('shows the last requested page of the history, and ignores responses after it was closed', async () => {
  // Delays only the first request, so page 2 would arrive after page 3 and overwrite it if both
  // were handled.
  app.server.faults.add({ path: '/jsapi/profile/security', delay: 200, times: 1 });
  app.store.dispatch(getAuthHistoryAction(2));
  app.store.dispatch(getAuthHistoryAction(3));
  await waitFor(() => expect(security().authHistory).toMatchObject({ activePage: 3, pageCount: 4 }));
  // Waits for the delayed response too; checking earlier would miss a late overwrite.
  await app.requests.finished();
  expect(security().authHistory.activePage).toBe(3);

  app.store.dispatch(getAuthHistoryAction(2));
  // Sent while page 2 is still loading. The state has to stay initial afterwards, with `items`
  // null rather than an empty list.
  app.store.dispatch(clearAuthHistory());
  await app.requests.finished();
  expect(security().authHistory).toEqual({
    items: null,
    activePage: 1,
    pageCount: 0,
    requestStatus: ERequestStatus.INIT,
  });
});
