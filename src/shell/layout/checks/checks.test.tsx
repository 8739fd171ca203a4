import { type Action, configureStore, type Middleware, Tuple } from '@reduxjs/toolkit';
import { act, render } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import createSagaMiddleware from 'redux-saga';
import { setTermsStatus, setUserLogged, setUserUpdateData } from '@/_services/user/actions';
import { reducers } from '@/app/features';
import { createRootReducer } from '@/app/reducers';
import { setInitDataAction } from '@/core/init-data/actions';
import { ERequestStatus } from '@/core/redux/requestStatus';
import { history } from '@/core/routing/history';
import { AppRouter } from '@/core/routing/Router';
import { ELocalStorageKeys } from '@/core/storage/keys';
import { localStorageManager } from '@/core/storage/localStorageManager';
import { ModalPublisherRoute } from '@/shell/ModalPublisherRoute';
import { hideModal } from '@/system/modals/actions';
import { modalSaga } from '@/system/modals/sagas';
import { StartUpChecks } from '.';

beforeEach(() => jest.useFakeTimers());

const initData = {
  LANGS: ['en', 'de'],
  LANG: 'en',
  ROOT_LANG: 'en',
  langs_settings: [{ slug: 'en' }, { slug: 'de' }],
  services: { sport: { url: '/sports' }, finance: { url: '/finance' } },
  multi_currency_enabled: true,
  currency_settings: { EUR: { in_game: true }, BTC: { in_game: true } },
};

/** The checks on a page, for a player with this record or for a visitor. */
async function start(path: string, player?: object, extra?: object) {
  const told: string[] = [];
  const listen: Middleware = () => (next) => (action) => {
    const { type, notification } = action as Action & { notification?: { id: string } };
    told.push(notification?.id ?? type);
    return next(action);
  };
  const saga = createSagaMiddleware();
  const store = configureStore({ reducer: createRootReducer(reducers), middleware: () => new Tuple(saga, listen) });
  saga.run(modalSaga);
  store.dispatch(setInitDataAction({ ...initData, ...extra } as never, true));
  if (player) store.dispatch(setUserLogged({ userid: '1', ...player } as never));
  jest.spyOn(console, 'group').mockImplementation();
  history.push(path);

  render(
    <Provider store={store}>
      <AppRouter>
        <ModalPublisherRoute />
        <StartUpChecks />
      </AppRouter>
    </Provider>,
  );
  await act(async () => {});
  const go = (to: string) => act(async () => history.push(to));
  const update = (data: object) => act(async () => void store.dispatch(setUserUpdateData(data as never)));
  return { store, told, go, update, modals: () => store.getState().systemModal };
}

const place = () => history.location;

test.each([
  ['/de/casino', { terms_accepted: false }, 'confirmLicenseModal'],
  ['/termsandconditions', { terms_accepted: false }, undefined],
  ['/casino', { privacypolicy_accepted: false }, 'confirmLicenseModal'],
  ['/casino', {}, undefined],
  ['/de/game-iframe/1', { game_currency_chosen: false }, 'gameCurrencyNotChosenModal'],
  ['/casino', { game_currency_chosen: false }, undefined],
  ['/casino', { rg_reminder_popup: null }, 'responsibleGamingReminderModal'],
  ['/casino', { rg_reminder_popup: true }, undefined],
])('on %s a player with %j sees %s', async (path, player, modal) => {
  const { modals } = await start(path, player);
  expect(modals().map(({ id }) => id)).toEqual(modal ? [modal] : []);
});

test('changed terms come before the privacy policy, once each, whatever else happens', async () => {
  const { modals, update, told } = await start('/casino', { terms_accepted: false, privacypolicy_accepted: false });
  for (let balance = 1; balance <= 10; balance++) await update({ balance });
  expect(modals()).toEqual([{ id: 'confirmLicenseModal', settings: { mode: 'termsandconditions' } }]);
  expect(told.length).toBeLessThan(100);
});

test('a barred country is told on the page itself, before anything else', async () => {
  const { modals } = await start('/de/login/x', undefined, { auth_disabled_for_country: true });
  expect(modals()).toEqual([{ id: 'territoryNotProhibitedModal', settings: { isLogin: true } }]);
});

test('a missing field comes before the declaration of wealth, and each keeps the player on its page', async () => {
  const { go, update } = await start('/de/casino', {
    required_fields: ['address_city'],
    wealth_declaration: 'required',
  });
  expect(place().pathname).toBe('/fill-required-fields');
  await go('/casino');
  expect(place().pathname).toBe('/fill-required-fields');

  await update({ address_city: 'Graz' });
  expect(place().pathname).toBe('/source-of-wealth');
  await update({ wealth_declaration: 'submitted' });
  await go('/casino');
  expect(place().pathname).toBe('/casino');
});

test.each([
  [{ required_fields: ['cpf', 'curp', 'password'] }, false],
  [{ required_fields: ['dateOfBirth'] }, true],
  [{ required_fields: ['dateOfBirth'], year: 1990 }, false],
  [{ fill_required_fields: ['cpf'] }, true],
])('%j asks for fields: %s', async (player, isAsked) => {
  await start('/casino', player);
  expect(place().pathname).toBe(isAsked ? '/fill-required-fields' : '/casino');
});

test('an e-mail to confirm by code is prepared once for a query; by link it leads home', async () => {
  const query = '?should_confirm_email=True&confirm_by_code=True&user_email=a%2Bb%40c.example&x=%';
  const { store, told, modals, go } = await start(`/casino${query}`);
  await go(`/promo${query}`);
  expect(store.getState().userEmailConfirmation.shouldConfirmEmailWithCode?.userEmail).toBe('a+b@c.example');
  expect(told.filter((type) => type.includes('SHOW_EMAIL_CONFIRMATION_WITH_CODE'))).toHaveLength(1);
  expect(modals()).toHaveLength(1);

  await go('/casino?should_confirm_email=True&user_email=a%40b.example');
  expect(place()).toMatchObject({ pathname: '/', search: '' });
  expect(modals().at(-1)).toEqual({ id: 'showConfirmUserModal', settings: { email: 'a@b.example' } });
});

test("a link from someone else's letter asks nothing of the player who is in", async () => {
  const query = '?should_confirm_email=True&confirm_by_code=True&user_email=noah%40b.example';
  const { modals } = await start(`/casino${query}`, { email: 'emma@b.example' });
  expect(modals()).toEqual([]);
});

test('who stays on one page for too long is signed out, and only once', async () => {
  const { told, go } = await start('/casino', {}, { logout_after_inactive_minutes: 1 });
  await act(async () => jest.advanceTimersByTime(50_000));
  await go('/promo');
  await act(async () => jest.advanceTimersByTime(59_000));
  expect(told).not.toContain('@authentication/POST_LOGOUT');
  await act(async () => jest.advanceTimersByTime(10_000));
  expect(told.filter((type) => type === '@authentication/POST_LOGOUT')).toHaveLength(1);
});

test('the daily reminder comes once a day until the address is confirmed, and a block is told once', async () => {
  await localStorageManager.setValue(ELocalStorageKeys.USER_BLOCKED, 'user_is_blocked');
  const first = await start('/casino', { confirm_alert: true, should_confirm_email: false });
  expect(first.told).toEqual(expect.arrayContaining(['showConfirmEmailNotification', 'userBlocked']));
  const shown = () => first.store.getState().systemNotifications.map(({ id }) => id);
  expect(shown()).toContain('showConfirmEmailNotification');
  const second = await start('/casino', { confirm_alert: true, should_confirm_email: false });
  expect(second.told).not.toContain('showConfirmEmailNotification');
  expect(second.told).not.toContain('userBlocked');
  await first.update({ confirm_alert: false });
  expect(shown()).not.toContain('showConfirmEmailNotification');
});

test('the partner who sent the visitor stays in the address and in the store', async () => {
  const { store, go } = await start('/casino?partner=ada');
  expect(store.getState().registration.registrationPartner).toBe('ada');
  await act(async () => history.push('/promo?x=1', { from: 'lobby' }));
  expect(place()).toMatchObject({ pathname: '/promo', search: '?x=1&partner=ada', state: { from: 'lobby' } });
  await go('/casino?partner=bob');
  expect(place().search).toBe('?partner=ada');
});

test('terms that cannot be fetched are asked for again on the next page, not with every change of the balance', async () => {
  const { store, modals, go, update } = await start('/casino', { terms_accepted: false });
  expect(modals()).toHaveLength(1);
  await act(async () => {
    store.dispatch(setTermsStatus(ERequestStatus.REJECTED));
    store.dispatch(hideModal('confirmLicenseModal'));
  });
  await update({ balance: 100 });
  await update({ balance: 200 });
  expect(modals()).toEqual([]);
  await go('/shop');
  expect(modals()).toHaveLength(1);
});
