import { waitFor } from '@testing-library/react-native';
import { getPasswordRecoveryEmailAction } from '@/_services/user/actions';
import { getUserEmailResend } from '@/_services/user/emailConfirmation';
import { getUserField } from '@/_services/user/selectors';
import { ERequestStatus } from '@/core/redux/requestStatus';
import { history } from '@/core/routing/history';
import { getNotifications } from '@/system/notifications/selectors';
import { type OpenedApp, openApp } from '@/testing/openApp';
import { postAuthLogin, setAuthWithSid } from './authentication/actions';
import { getUserEmailCode, setUserEmailChangeAction } from './email-confirmation/actions';
import {
  getShouldConfirmEmailWithCode,
  getUserEmailConfirmationResendStatus,
  getUserEmailConfirmationStatus,
} from './email-confirmation/selectors';
import { getVerificationPhone } from './phone-confirmation/actions';
import { getVerificationPhoneStatus } from './phone-confirmation/selectors';
import { setRequiredFields } from './required-fields/actions';

let app: OpenedApp;
const state = () => app.store.getState();
const player = () => getUserField('email')(state());
const emailToConfirm = () => [getShouldConfirmEmailWithCode(state())?.userEmail, history.location.pathname];
const signIn = (name: string) => postAuthLogin({ login: `${name}@velmora.example`, password: 'Velmora1' });

beforeAll(async () => {
  for (const method of ['log', 'info', 'error', 'group'] as const) console[method] = () => {};
  app = await openApp();
});
afterEach(async () => {
  app.server.faults.list = [];
  await app.signOut();
  history.push('/');
});
afterAll(() => app.server.close());

const FIELDS = '/jsapi/user/set_nick_and_currency';
const LOGIN = '/jsapi/user/login';

interface Case {
  /** Player who is signed in before the request. */
  name?: string;
  path: string;
  act: () => Parameters<typeof app.store.dispatch>[0] | Promise<Parameters<typeof app.store.dispatch>[0]>;
  read: () => unknown;
  expected: unknown;
}

it.each<[string, Case]>([
  ['a sign-in', { path: LOGIN, act: () => signIn('emma'), read: player, expected: 'emma@velmora.example' }],
  [
    'a sign-in by a link',
    {
      path: '/jsapi/user/setup_session_with_sid',
      act: async () => {
        const answer = await fetch(app.server.address + LOGIN, {
          method: 'POST',
          headers: { 'Content-Type': 'application/json' },
          body: JSON.stringify({ login: 'emma@velmora.example', password: 'Velmora1' }),
        });
        return setAuthWithSid((await answer.json()).meta.sid);
      },
      read: player,
      expected: 'emma@velmora.example',
    },
  ],
  [
    'a sign-in that needs a code',
    {
      path: LOGIN,
      act: () => signIn('ida'),
      read: emailToConfirm,
      expected: ['ida@velmora.example', '/email-confirmation'],
    },
  ],
  [
    'missing account data',
    {
      name: 'lena',
      path: FIELDS,
      act: () => {
        history.push('/fill-required-fields');
        return setRequiredFields({ t_nick: 'lena_1', currency: 'EUR' });
      },
      read: () => [getUserField('fill_required_fields')(state()), history.location.pathname],
      expected: [[], '/'],
    },
  ],
  [
    'a missing e-mail address',
    {
      name: 'nora',
      path: FIELDS,
      act: () => setRequiredFields({ email: 'nora@home.example', day: '1', month: '1', year: '1990' }),
      read: () => [player(), ...emailToConfirm()],
      expected: [undefined, 'nora@home.example', '/email-confirmation'],
    },
  ],
  [
    'a missing phone number',
    {
      name: 'jan',
      path: FIELDS,
      act: () => setRequiredFields({ phone: '+4915177788800' }),
      read: () => [state().registration.shouldConfirmPhone?.phone, player()],
      expected: ['+4915177788800', 'jan@velmora.example'],
    },
  ],
  [
    'a request to reset the password',
    {
      path: '/jsapi/user/password/recovery',
      act: () => getPasswordRecoveryEmailAction({ email: 'emma@velmora.example' }),
      read: () => JSON.stringify(getNotifications(state())),
      expected: expect.stringContaining('look into your mailbox'),
    },
  ],
  [
    'another SMS with the code',
    {
      path: '/jsapi/user/account/phone_v3/verify',
      act: async () => {
        app.store.dispatch(signIn('pia'));
        await waitFor(() => expect(state().registration.shouldConfirmPhone).toBeTruthy());
        return getVerificationPhone({ phone: '+4915112345614', userId: 'player-pia' });
      },
      read: () => JSON.stringify(getNotifications(state())),
      expected: expect.stringContaining('wait for the SMS'),
    },
  ],
  [
    'another e-mail with the code',
    {
      path: '/jsapi/user/resend_confirmation_email',
      act: async () => {
        app.store.dispatch(signIn('ida'));
        await waitFor(() => expect(emailToConfirm()[1]).toBe('/email-confirmation'));
        return getUserEmailResend('ida@velmora.example');
      },
      read: () => JSON.stringify(getNotifications(state())),
      expected: expect.stringContaining('look into your mailbox'),
    },
  ],
  [
    'another e-mail address for the code',
    {
      path: '/jsapi/user/save_and_resend_confirmation_email',
      act: async () => {
        app.store.dispatch(signIn('ida'));
        await waitFor(() => expect(emailToConfirm()[1]).toBe('/email-confirmation'));
        return setUserEmailChangeAction('player-ida', 'ida@home.example');
      },
      read: emailToConfirm,
      expected: ['ida@home.example', '/email-confirmation'],
    },
  ],
  [
    'another phone number',
    {
      name: 'emma',
      path: '/jsapi/user/account/phone_v3/verify',
      act: () => getVerificationPhone({ phone: '+4915112349999' }),
      read: () => getVerificationPhoneStatus(state()),
      expected: ERequestStatus.FULFILLED,
    },
  ],
])('continues after %s although the response was lost', async (_, { name, path, act, read, expected }) => {
  if (name) await app.signIn(name);
  const action = await act();
  app.server.faults.add({ path, status: 0, isDone: true, times: 1 });
  app.store.dispatch(action);
  await waitFor(() => expect(read()).toEqual(expected));
});

const { REJECTED, FULFILLED } = ERequestStatus;

// The state was the same before these requests, so it doesn't prove that they have succeeded.
it.each<[string, Omit<Case, 'expected'>]>([
  [
    'a call after an SMS',
    {
      name: 'karl',
      path: '/jsapi/user/account/phone_v3/verify',
      act: async () => {
        app.store.dispatch(getVerificationPhone({ phone: '+4915112347777' }));
        await waitFor(() => expect(getVerificationPhoneStatus(state())).toBe(FULFILLED));
        return getVerificationPhone({ phone: '+4915112347777', otpCall: true });
      },
      read: () => getVerificationPhoneStatus(state()),
    },
  ],
  [
    'the code for an e-mail address that may already be confirmed',
    {
      path: '/jsapi/user/confirm_reg_digit_code',
      act: () => getUserEmailCode('123456', 'emma@velmora.example'),
      read: () => getUserEmailConfirmationStatus(state()),
    },
  ],
  [
    'another e-mail to the same address',
    {
      path: '/jsapi/user/save_and_resend_confirmation_email',
      act: () => setUserEmailChangeAction('player-emma', 'emma@velmora.example'),
      read: () => getUserEmailConfirmationResendStatus(state()),
    },
  ],
])('treats %s as failed if the server didn’t receive it', async (_, { name = 'emma', path, act, read }) => {
  const { record = {} } = app.server.players.find(({ login }) => login.startsWith(name)) ?? {};
  Object.assign(record, { can_change_email: true, confirm_alert: true });
  await app.signIn(name);
  const action = await act();
  app.server.faults.add({ path, status: 0, times: 1 });
  app.store.dispatch(action);
  await waitFor(() => expect(read()).toBe(ERequestStatus.PENDING));
  await waitFor(() => expect(read()).not.toBe(ERequestStatus.PENDING));
  expect(read()).toBe(REJECTED);
});

describe('A sign-in without a response ends the session', () => {
  const tryToSignIn = async (isDone: boolean) => {
    const { service } = app.API.UserAuthentication;
    const { sid } = service;
    app.server.faults.add({ path: LOGIN, status: 0, isDone, times: 1 });
    app.store.dispatch(signIn('emma'));
    await waitFor(() => expect(service.sid).not.toBe(sid));
    const answer = await fetch(`${app.server.address}/jsapi/user/info`, { headers: { 'X-Sid': sid } });
    expect(await answer.text()).not.toContain('@velmora');
    expect(player()).toBeUndefined();
  };

  test('if its player can’t be verified', async () => {
    app.server.faults.add({ path: '/jsapi/user/info', status: 500, times: 1 });
    await tryToSignIn(true);
  });

  test('if another player has signed in in another tab', async () => {
    await fetch(`${app.server.address}/console/session`, {
      method: 'POST',
      headers: { 'Content-Type': 'application/json', 'X-Sid': app.API.UserAuthentication.service.sid },
      body: JSON.stringify({ player: 'noah@velmora.example' }),
    });
    await tryToSignIn(false);
  });
});
