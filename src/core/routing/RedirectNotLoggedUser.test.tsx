import { configureStore } from '@reduxjs/toolkit';
import { render, waitFor } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { cookieManager } from '@/core/storage/cookieManager';
import { ECookiesNames } from '@/core/storage/keys';
import { history } from './history';
import { getRedirectNotLoggedUserParams, RedirectNotLoggedUser } from './RedirectNotLoggedUser';
import { AppRouter, useLocation } from './Router';

const langSettings = [{ slug: 'en' }, { slug: 'ru' }];

const Account = () => useLocation().pathname.startsWith('/ru/account') && <RedirectNotLoggedUser />;

it('redirects visitors to the registration, or to the sign-in if a player has used this phone, and then back', async () => {
  const store = configureStore({ reducer: () => ({ initData: { lang: 'ru', rootLang: 'en', langSettings } }) });
  history.push('/ru/account/promo/gifts?x=1');
  render(
    <Provider store={store}>
      <AppRouter>
        <Account />
      </AppRouter>
    </Provider>,
  );
  await waitFor(() => expect(history.location.pathname).toBe('/ru/registration'));
  expect(history.location.state).toEqual({ nextPathName: '/account/promo/gifts?x=1' });

  await cookieManager.setValue(ECookiesNames.TUTOR_PASSED, 'true', 1);
  const location = { pathname: '/ru/casino', search: '?x=1' };
  expect(await getRedirectNotLoggedUserParams('ru', 'en', langSettings, location)).toEqual({
    pathname: '/ru/login',
    nextPathName: '/casino?x=1',
    isTutorPassed: true,
  });
});
