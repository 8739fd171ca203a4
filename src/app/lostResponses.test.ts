/*
 * Runs the app's store against the demo server while responses get lost, and checks that the state
 * still ends up equal to the server's record. A fault with status 0 drops the response, and
 * `isDone: true` lets the server carry out the request first. All tests share one server, one
 * store and one signed-in player, so they depend on their order. The two-factor test, for example,
 * only reads what the last row of `changes` left behind.
 */
import { codeOf } from '@demo/features/profile/authenticator';
import type { Action } from '@reduxjs/toolkit';
import { waitFor } from '@testing-library/react-native';
import { changePaymentConfirmAction, changeUserPasswordAction } from '@/_services/profile/security/actions';
import { postAuthCodeAction } from '@/_services/profile/two-factor-auth/actions';
import { getAuthCodeState } from '@/_services/profile/two-factor-auth/selectors';
import { saveVerificationSourceOfWealth } from '@/_services/profile/verification/actions';
import {
  acceptTerms,
  getConfirmSafetyUserFunds,
  setUserActiveCurrencyAction,
  setUserCurrenciesAction,
  setUserGameCurrencyAction,
  setUserProfileInfo,
  setUserUpdateNick,
} from '@/_services/user/actions';
import type { UserRecord } from '@/_services/user/records';
import { getUserField } from '@/_services/user/selectors';
import type { LoggedUser } from '@/_services/user/types';
import { ERequestStatus } from '@/core/redux/requestStatus';
import { getNotifications } from '@/system/notifications/selectors';
import { type OpenedApp, openApp } from '@/testing/openApp';

let app: OpenedApp;

beforeAll(async () => {
  for (const method of ['log', 'info', 'error', 'group'] as const) console[method] = () => {};
  app = await openApp();
  // These values have to be set before the sign-in, so that the app loads them and the later
  // actions have something to change. Accepting the terms, for example, turns `terms_accepted`
  // from false to true.
  Object.assign(record(), { terms_accepted: false, cashier_popup: false, wealth_declaration: 'required' });
  await app.signIn('emma');
});
afterEach(() => {
  // Drops leftover faults, so that one row can't disturb the requests of the next.
  app.server.faults.list = [];
});
afterAll(() => app.server.close());

const emma = () => app.server.players.find(({ login }) => login.startsWith('emma'));
const record = () => emma()?.record ?? {};
const failures = () => getNotifications(app.store.getState()).filter(({ status }) => status === 'error');

const wealth = { income: 1, source: 1, occupation: 'Teacher', birth_place: 'Lyon', nationality: 'FR', confirm: true };
const terms = { terms_accepted: true, data_protection_policy_accepted: true } as const;

async function typeCode() {
  // The code is computed from the key that the server holds for the player, or from the one in
  // this response while the player has none. Because this takes a request, the test awaits every
  // `act()`.
  const { otpCode } = await app.API.UserTwoFactorAuth.getQrCode();
  return postAuthCodeAction(codeOf(emma()?.authenticatorKey ?? otpCode));
}

const changes: [path: string, field: keyof UserRecord, act: () => Action | Promise<Action>][] = [
  ['/jsapi/user/account/t_nick/save', 't_nick', () => setUserUpdateNick('Riverfox', () => {})],
  ['/jsapi/user/account/profile/save', 'address_city', () => setUserProfileInfo({ address_city: 'Lyon' })],
  ['/jsapi/user/accept_terms', 'terms_accepted', () => acceptTerms(terms)],
  ['/jsapi/user/accept_cashier_popup', 'cashier_popup', getConfirmSafetyUserFunds],
  ['/jsapi/user/profile/new_payment_confirm', 'payment_confirmation_enabled', changePaymentConfirmAction],
  ['/jsapi/wealth_declaration', 'wealth_declaration', () => saveVerificationSourceOfWealth(wealth)],
  ['/jsapi/user/set_visible_currencies', 'visible_currencies', () => setUserCurrenciesAction(['USDT', 'EUR'])],
  ['/jsapi/user/set_currency/game', 'game_currency', () => setUserGameCurrencyAction('USDT')],
  ['/jsapi/user/set_currency/chosen', 'currency', () => setUserActiveCurrencyAction('USDT')],
  ['/jsapi/user/2fa/set_status', 'is_two_factor_verification_enabled', typeCode],
];

it.each(changes)('updates the field changed by %s although the response was lost: %s', async (path, field, act) => {
  // A string copy compares lists by content: `['USDT', 'EUR']` becomes "USDT,EUR", so a new list
  // with the same entries doesn't count as a change.
  const before = String(record()[field]);
  app.server.faults.add({ path, status: 0, isDone: true });
  app.store.dispatch(await act());
  // Waits for the server first. Otherwise the next check could pass at once, while store and
  // record both still hold the old value.
  await waitFor(() => expect(String(record()[field])).not.toBe(before));
  await waitFor(() => expect(getUserField(field as keyof LoggedUser)(app.store.getState())).toEqual(record()[field]));
  await app.requests.finished();
  expect(failures()).toEqual([]);
});

it('knows that two-factor authentication was enabled although the response was lost', () => {
  expect(getAuthCodeState(app.store.getState())).toEqual({ error: false, requestStatus: ERequestStatus.FULFILLED });
});

it('finds out whether the password was changed although the response was lost', async () => {
  const fields = { old_password: 'Velmora1', new_password: 'Sunflower8', confirm_password: 'Sunflower8' };
  const status = () => app.store.getState().profileSecurity.password.requestStatus;
  const path = '/jsapi/user/profile/password/save';

  // Without `isDone` the server never changes the password, so the action has to end as rejected.
  app.server.faults.add({ path, status: 0, times: 1 });
  app.store.dispatch(changeUserPasswordAction(fields));
  await waitFor(() => expect(status()).toBe(ERequestStatus.REJECTED));
  expect(emma()?.password).toBe('Velmora1');

  // The app sees the same lost response as before, but this time the password was changed, so the
  // action has to end as fulfilled.
  app.server.faults.add({ path, status: 0, isDone: true });
  app.store.dispatch(changeUserPasswordAction(fields));
  await waitFor(() => expect(status()).toBe(ERequestStatus.FULFILLED));
  expect(emma()?.password).toBe('Sunflower8');
});
