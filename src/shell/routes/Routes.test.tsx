/*
 * Renders `Routes` with a real store and the app's history, but with test screens that show the
 * number of their mount. `start` fills the store, opens a path and renders; the functions that it
 * returns drive the app and read the screen's text. A text such as `FiltersPage 2` tells both
 * which screen was matched and whether it was remounted.
 */
import { configureStore } from '@reduxjs/toolkit';
import { act, render, screen } from '@testing-library/react-native';
import { type ComponentType, useState } from 'react';
import { Text } from 'react-native';
import { Provider } from 'react-redux';
import { setUserLogged } from '@/_services/user/actions';
import rootReducer from '@/app/reducers';
import { setInitDataAction } from '@/core/init-data/actions';
import { history } from '@/core/routing/history';
import { AppRouter } from '@/core/routing/Router';
import { setUserLogout } from '@/core/session/actions';
import { ESessionStorageKeys } from '@/core/storage/keys';
import { sessionStorageManager } from '@/core/storage/sessionStorageManager';
import { pressBack } from '@/platform/backHandlers';
import { Routes } from './Routes';

jest.mock('@/shell/layout/Layout', () => ({ Layout: ({ children }: { children: unknown }) => children }));

jest.mock('./screens', () => ({
  // Keeps one component for each name. A new one at each call would be another type to React,
  // which would remount the screen at each render and spoil the count.
  getScreen: (name: string) => (mockScreens[name] ??= mockScreen(name)),
}));

let mounts = 0;

/** Renders its name and the number of its mount. */
function TestScreen({ name }: { name: string }) {
  // The initialiser runs once per mount, so a mere re-render keeps the number.
  const [mount] = useState(() => ++mounts);
  return <Text>{`${name} ${mount}`}</Text>;
}

/**
 * Jest moves `jest.mock` above the imports and lets its factory refer to outer variables like
 * these because their names begin with `mock`. They are read when a screen is requested, by which
 * time they are set.
 */
const mockScreens: Record<string, ComponentType> = {};
const mockScreen = (name: string) => () => <TestScreen name={name} />;

const services = { casino: { url: '/casino' }, livedealers: { url: '/live-casino' }, sport: { url: '/sport' } };

function start(path: string) {
  mounts = 0;
  const store = configureStore({ reducer: rootReducer });
  store.dispatch(setInitDataAction({ LANGS: ['en', 'de'], LANG: 'en', services }, true));
  history.push(path);
  render(
    <Provider store={store}>
      <AppRouter>
        <Routes />
      </AppRouter>
    </Provider>,
  );
  return {
    dispatch: (action: Parameters<typeof store.dispatch>[0]) => act(async () => void store.dispatch(action)),
    go: (to: string) => act(async () => history.push(to)),
    // `getByText` throws unless exactly one text matches, so this also checks that the previous
    // screen is gone.
    shown: () => screen.getByText(/./).props.children,
  };
}

const lastSection = () => sessionStorageManager.getValue(ESessionStorageKeys.LAST_ENTERED_SECTION);

test('a screen is remounted when the player changes, but not for a new path or equal services', async () => {
  const { dispatch, go, shown } = start('/casino/slots');
  expect(shown()).toBe('FiltersPage 1');
  await go('/casino/top');
  // The clone has new objects with equal values, which give the same remount key because that is a
  // JSON string.
  await dispatch(setInitDataAction({ LANGS: ['en', 'de'], LANG: 'en', services: structuredClone(services) }, true));
  expect(shown()).toBe('FiltersPage 1');
  await dispatch(setUserLogged({ _id: 'ace' }));
  expect(shown()).toBe('FiltersPage 2');
});

test('a game stays mounted during a sign-in and a sign-out', async () => {
  const { dispatch, shown } = start('/game-iframe/42?gId0=42');
  await dispatch(setUserLogged({ _id: 'ace' }));
  await dispatch(setUserLogout());
  expect(shown()).toBe('PlayGamePage 1');
});

test.each([
  // Leaving these two cancels the sign-in.
  ['/login', 'LoginPage 1'],
  ['/registration', 'RegistrationPage 1'],
  // A payment may be in progress.
  ['/account/cashier/deposit', 'ProfilePage 1'],
])('%s stays mounted when the language changes', async (path, screenName) => {
  const { dispatch, shown } = start(path);
  // Alters the remount key, so a screen that doesn't stay mounted would now show 2.
  await dispatch(setInitDataAction({ LANG: 'de' }));
  expect(shown()).toBe(screenName);
});

test('"Back" skips pages that would lead a signed-in player on, but not the steps of a form', async () => {
  const { dispatch, go } = start('/casino');
  await dispatch(setUserLogged({ _id: 'ace' }));
  for (const path of ['/login', '/fill-required-fields', '/fill-required-fields?phone=1']) await go(path);
  const goBack = async () => {
    await act(async () => void pressBack());
    return history.createHref(history.location);
  };
  // The step with `phone=1` is on the form too, so the form isn't skipped. From the search page,
  // the filled form and `/login` both are, which leads to `/casino`.
  expect(await goBack()).toBe('/fill-required-fields');
  await go('/search/casino');
  expect(await goBack()).toBe('/casino');
});

test('stores the last section, until a page outside it is opened', async () => {
  const { go } = start('/sport');
  expect(JSON.parse(String(await lastSection()))).toEqual({ section: 'sport', url: '/sport' });
  await go('/language');
  expect(await lastSection()).toBeTruthy();
  await go('/promo');
  expect(await lastSection()).toBeUndefined();
});
