import { type Action, configureStore, type Middleware, Tuple } from '@reduxjs/toolkit';
import { act, render } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import createSagaMiddleware from 'redux-saga';
import { setTermsStatus, setUserLogged, setUserUpdateData } from '@/_services/user/actions';
import type { UserRecord } from '@/_services/user/records';
import type { LoggedUser } from '@/_services/user/types';
import { reducers } from '@/app/features';
import { createRootReducer } from '@/app/reducers';
import { setInitDataAction } from '@/core/init-data/actions';
import type { ServerInitData } from '@/core/init-data/records';
import { ERequestStatus } from '@/core/redux/requestStatus';
import { history } from '@/core/routing/history';
import { AppRouter } from '@/core/routing/Router';
import { ELocalStorageKeys } from '@/core/storage/keys';
import { localStorageManager } from '@/core/storage/localStorageManager';
import { ModalPublisherRoute } from '@/shell/ModalPublisherRoute';
import { hideModal } from '@/system/modals/actions';
import { modalSaga } from '@/system/modals/sagas';
import { StartUpChecks } from '.';
import { RequiredForms } from './RequiredForms';

beforeEach(() => jest.useFakeTimers());

const initData = {
  LANGS: ['en', 'de'],
  LANG: 'en',
  ROOT_LANG: 'en',
  langs_settings: ['en', 'de'].map((slug) => ({ slug, label: '', icon: '' })),
  services: { sport: { url: '/sports' }, finance: { url: '/finance' }, casino: { url: '/casino' }, chat_widget: {} },
  multi_currency_enabled: true,
  currency_settings: { EUR: { minor_units: 2, in_game: true }, BTC: { minor_units: 8, in_game: true } },
};

/** Runs the checks on a page, for a player with this record or for a visitor. */
async function start(path: string, player?: Partial<UserRecord>, extra?: Partial<ServerInitData>) {
  /** Types of dispatched actions, and ids of notifications. */
  const events: string[] = [];
  const listen: Middleware = () => (next) => (action) => {
    const { type, notification } = action as Action & { notification?: { id: string } };
    events.push(notification?.id ?? type);
    return next(action);
  };
  const saga = createSagaMiddleware();
  const store = configureStore({ reducer: createRootReducer(reducers), middleware: () => new Tuple(saga, listen) });
  saga.run(modalSaga);
  store.dispatch(setInitDataAction({ ...initData, ...extra }, true));
  if (player) store.dispatch(setUserLogged({ _id: '1', ...player }));
  jest.spyOn(console, 'group').mockImplementation();
  history.push(path);

  render(
    <Provider store={store}>
      <AppRouter>
        <ModalPublisherRoute />
        <RequiredForms />
        <StartUpChecks />
      </AppRouter>
    </Provider>,
  );
  await act(async () => {});
  const go = (to: string) => act(async () => history.push(to));
  const update = (data: Partial<LoggedUser>) => act(async () => void store.dispatch(setUserUpdateData(data)));
  return { store, events, go, update, modals: () => store.getState().systemModal };
}

const location = () => history.location;

test.each([
  ['/de/casino', { terms_accepted: false }, 'confirmLicenseModal'],
  ['/termsandconditions', { terms_accepted: false }, undefined],
  ['/casino', { privacypolicy_accepted: false }, 'confirmLicenseModal'],
  ['/casino', {}, undefined],
  ['/de/game-iframe/1', { game_currency_chosen: false }, 'gameCurrencyNotChosenModal'],
  ['/casino', { game_currency_chosen: false }, undefined],
  // The declaration of wealth replaces the game.
  ['/game/1', { game_currency_chosen: false, wealth_declaration: 'required' }, undefined],
  ['/casino', { rg_reminder_popup: null }, 'responsibleGamingReminderModal'],
  ['/casino', { rg_reminder_popup: true }, undefined],
])('on %s a player with %j sees %s', async (path, player, modal) => {
  const { modals } = await start(path, player);
  expect(modals().map(({ id }) => id)).toEqual(modal ? [modal] : []);
});

test('shows changed terms before the privacy policy, once each, despite other updates', async () => {
  const { modals, update, events } = await start('/casino', { terms_accepted: false, privacypolicy_accepted: false });
  for (let balance = 1; balance <= 10; balance++) await update({ balance });
  expect(modals()).toEqual([{ id: 'confirmLicenseModal', settings: { mode: 'termsandconditions' } }]);
  expect(events.length).toBeLessThan(100);
});

test('shows the modal for a blocked country on the sign-in page', async () => {
  const { modals } = await start('/de/login/x', undefined, { auth_disabled_for_country: true });
  expect(modals()).toEqual([{ id: 'territoryNotProhibitedModal', settings: { isLogin: true } }]);
});

test('redirects to missing fields first, then to the declaration of wealth, until each is completed', async () => {
  const { go, update } = await start('/de/casino', {
    required_fields: ['address_city'],
    wealth_declaration: 'required',
  });
  expect(location().pathname).toBe('/fill-required-fields');
  // The sign-in page opens the next page itself. If the form came first, it would be replaced.
  await go('/login');
  expect(location().pathname).toBe('/login');
  await go('/casino?a=1');
  expect(location()).toMatchObject({ pathname: '/fill-required-fields', state: { nextPathName: '/casino?a=1' } });

  await update({ address_city: 'Graz' });
  expect(location().pathname).toBe('/source-of-wealth');
  await update({ wealth_declaration: 'submitted' });
  await go('/casino');
  expect(location().pathname).toBe('/casino');
});

test('lets players read the terms, and change language and password, while they have to fill in a form', async () => {
  const { go, update } = await start('/casino', { required_fields: ['address_city'], wealth_declaration: 'required' });
  await go('/language');
  expect(location().pathname).toBe('/language');
  await go('/termsandconditions');
  await update({ address_city: 'Graz' });
  expect(location().pathname).toBe('/termsandconditions');
  await go('/create-password');
  expect(location().pathname).toBe('/create-password');
});

describe.each([{ terms_accepted: false }, { required_fields: ['address_city'] }, { wealth_declaration: 'required' }])(
  'a player with %j',
  (player) => {
    test.each([
      ['/support', true],
      ['/de/support', true],
      ['/LANGUAGE/', true],
      ['/de/privacypolicy', true],
      ['/game-iframe/neon-ronin/language', false],
      // Any first segment counts as a language.
      ['/language/game-iframe/neon-ronin', false],
      ['/support/game-iframe/neon-ronin', false],
      ['/create-password//game-iframe/neon-ronin', false],
      ['/source-of-wealth/game-iframe/neon-ronin', false],
      ['/fill-required-fields/game-iframe/neon-ronin', false],
      ['/privacypolicy%2Fgame-iframe/neon-ronin', false],
    ])('may stay on %s: %s', async (path, mayStay) => {
      const { modals } = await start(path, player);
      const isRedirected = /^.(source-of-wealth|fill-required-fields)$/.test(location().pathname);
      expect(isRedirected || modals().length > 0).toBe(!mayStay);
    });
  },
);

test.each([
  [{ required_fields: ['cpf', 'curp', 'password', 'subscribed', 'bonus_code'] }, false],
  [{ required_fields: ['dateOfBirth'] }, true],
  [{ required_fields: ['dateOfBirth'], year: 1990 }, false],
  // The form wouldn't ask for these.
  [{ required_fields: ['date_of_birth', 'month'], year: 1990 }, false],
  [{ fill_required_fields: ['cpf'] }, true],
])('%j redirects to missing fields: %s', async (player, isRedirected) => {
  await start('/casino', player);
  expect(location().pathname).toBe(isRedirected ? '/fill-required-fields' : '/casino');
});

test('handles a confirmation by code once per query string, and redirects home for one by link', async () => {
  const query = '?should_confirm_email=True&confirm_by_code=True&user_email=a%2Bb%40c.example&x=%';
  const { store, events, modals, go } = await start(`/casino${query}`);
  await go(`/promo${query}`);
  expect(store.getState().userEmailConfirmation.shouldConfirmEmailWithCode?.userEmail).toBe('a+b@c.example');
  expect(events.filter((type) => type.includes('SHOW_EMAIL_CONFIRMATION_WITH_CODE'))).toHaveLength(1);
  expect(modals()).toHaveLength(1);

  await go('/casino?should_confirm_email=True&user_email=a%40b.example');
  expect(location()).toMatchObject({ pathname: '/', search: '' });
  expect(modals().at(-1)).toEqual({ id: 'showConfirmUserModal', settings: { email: 'a@b.example' } });
});

test("ignores a confirmation link for another player's e-mail address", async () => {
  const query = '?should_confirm_email=True&confirm_by_code=True&user_email=noah%40b.example';
  const { modals } = await start(`/casino${query}`, { email: 'emma@b.example' });
  expect(modals()).toEqual([]);
});

test('signs out an inactive player once', async () => {
  const { events, go } = await start('/casino', {}, { logout_after_inactive_minutes: 1 });
  await act(async () => jest.advanceTimersByTime(50_000));
  await go('/promo');
  await act(async () => jest.advanceTimersByTime(59_000));
  expect(events).not.toContain('@authentication/POST_LOGOUT');
  await act(async () => jest.advanceTimersByTime(10_000));
  expect(events.filter((type) => type === '@authentication/POST_LOGOUT')).toHaveLength(1);
});

test('counts the inactive time of a new player from the sign-in', async () => {
  const { store, events } = await start('/login', undefined, { logout_after_inactive_minutes: 1 });
  await act(async () => jest.advanceTimersByTime(120_000));
  await act(async () => void store.dispatch(setUserLogged({ _id: '1' })));
  await act(async () => jest.advanceTimersByTime(59_000));
  expect(events).not.toContain('@authentication/POST_LOGOUT');
  await act(async () => jest.advanceTimersByTime(10_000));
  expect(events).toContain('@authentication/POST_LOGOUT');
});

test('keeps a player signed in who is active in another browser tab', async () => {
  const { events } = await start('/casino', {}, { logout_after_inactive_minutes: 1 });
  await act(async () => jest.advanceTimersByTime(50_000));
  await localStorageManager.setValue(ELocalStorageKeys.LAST_NAVIGATION, String(Date.now()));
  await act(async () => jest.advanceTimersByTime(50_000));
  expect(events).not.toContain('@authentication/POST_LOGOUT');
  await act(async () => jest.advanceTimersByTime(20_000));
  expect(events).toContain('@authentication/POST_LOGOUT');
});

test('shows the reminder to confirm the e-mail address once a day, and the notice about a blocked account once', async () => {
  await localStorageManager.setValue(ELocalStorageKeys.USER_BLOCKED, 'user_is_blocked');
  const first = await start('/casino', { confirm_alert: true, should_confirm_email: false });
  expect(first.events).toEqual(expect.arrayContaining(['showConfirmEmailNotification', 'userBlocked']));
  const shown = () => first.store.getState().systemNotifications.map(({ id }) => id);
  expect(shown()).toContain('showConfirmEmailNotification');
  const second = await start('/casino', { confirm_alert: true, should_confirm_email: false });
  expect(second.events).not.toContain('showConfirmEmailNotification');
  expect(second.events).not.toContain('userBlocked');
  await first.update({ confirm_alert: false });
  expect(shown()).not.toContain('showConfirmEmailNotification');
});

test('keeps the referring partner in the URL and in the store', async () => {
  const { store, go } = await start('/casino?partner=ada');
  expect(store.getState().registration.registrationPartner).toBe('ada');
  await act(async () => history.push('/promo?x=1', { from: 'lobby' }));
  expect(location()).toMatchObject({ pathname: '/promo', search: '?x=1&partner=ada', state: { from: 'lobby' } });
  await go('/casino?partner=bob');
  expect(location().search).toBe('?partner=ada');
});

test('opens the changed terms again when their modal was closed without accepting', async () => {
  const { store, modals } = await start('/casino', { terms_accepted: false });
  await act(async () => void store.dispatch(hideModal('confirmLicenseModal')));
  expect(modals()).toHaveLength(1);
});

test('shows no empty modal after the terms failed to load, but opens it as soon as they have loaded', async () => {
  const { store, modals, go, update } = await start('/casino', { terms_accepted: false });
  expect(modals()).toHaveLength(1);
  await act(async () => {
    store.dispatch(setTermsStatus(ERequestStatus.REJECTED));
    store.dispatch(hideModal('confirmLicenseModal'));
  });
  await update({ balance: 100 });
  await go('/shop');
  expect(modals()).toEqual([]);
  await act(async () => void store.dispatch(setTermsStatus(ERequestStatus.FULFILLED)));
  expect(modals()).toHaveLength(1);
});

test.each(['terms_accepted', 'privacypolicy_accepted'])('loads what is left to accept after %s', async (accepted) => {
  const { events, update } = await start('/casino', { terms_accepted: false, privacypolicy_accepted: false });
  events.length = 0;
  await update({ [accepted]: true });
  expect(events).toContain('@userTerms/GET_TERMS_DATA');
});
