import { configureStore } from '@reduxjs/toolkit';
import { render, waitFor } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { cookieManager } from '@/core/storage/cookieManager';
import { ECookiesNames } from '@/core/storage/keys';
import { history } from './history';
import { getRedirectNotLoggedUserParams, RedirectNotLoggedUser } from './RedirectNotLoggedUser';
import { AppRouter } from './Router';

const langSettings = [{ slug: 'en' }, { slug: 'ru' }];

it('sends a guest to register, or to sign in once this phone has seen a player', async () => {
  const store = configureStore({ reducer: () => ({ initData: { lang: 'ru', rootLang: 'en', langSettings } }) });
  render(
    <Provider store={store}>
      <AppRouter>
        <RedirectNotLoggedUser />
      </AppRouter>
    </Provider>,
  );
  await waitFor(() => expect(history.location.pathname).toBe('/ru/registration'));
  expect(history.location.state).toEqual({ nextPathName: '/' });

  await cookieManager.setValue(ECookiesNames.TUTOR_PASSED, 'true', 1);
  const location = { pathname: '/ru/casino', search: '?x=1' };
  expect(await getRedirectNotLoggedUserParams('ru', 'en', langSettings, location)).toEqual({
    pathname: '/ru/login',
    nextPathName: '/casino?x=1',
    isTutorPassed: true,
  });
});
