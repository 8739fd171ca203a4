/*
 * Runs `RedirectNotLoggedUser` against the real history and cookie storage, with a store reduced
 * to the language settings. The order of the tests matters: the first starts without the cookie
 * and then sets it, and the second relies on it to end at the sign-in page.
 */
import { configureStore } from '@reduxjs/toolkit';
import { render, waitFor } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { cookieManager } from '@/core/storage/cookieManager';
import { ECookiesNames } from '@/core/storage/keys';
import { history } from './history';
import { getRedirectNotLoggedUserParams, RedirectNotLoggedUser } from './RedirectNotLoggedUser';
import { AppRouter, useLocation } from './Router';

const langSettings = [{ slug: 'en' }, { slug: 'ru' }];

const renderPages = () =>
  render(
    <Provider store={configureStore({ reducer: () => ({ initData: { lang: 'ru', rootLang: 'en', langSettings } }) })}>
      <AppRouter>
        <Account />
      </AppRouter>
    </Provider>,
  );

const Account = () => useLocation().pathname.startsWith('/ru/account') && <RedirectNotLoggedUser />;

it('redirects visitors to the registration, or to the sign-in if a player has used this phone, and then back', async () => {
  history.push('/ru/account/promo/gifts?x=1');
  renderPages();
  await waitFor(() => expect(history.location.pathname).toBe('/ru/registration'));
  // The page to return to is stored without its language but with its query.
  expect(history.location.state).toEqual({ nextPathName: '/account/promo/gifts?x=1' });

  await cookieManager.setValue(ECookiesNames.TUTOR_PASSED, 'true', 1);
  // Passed explicitly, so that the result doesn't depend on where the redirect above has left the
  // history.
  const location = { pathname: '/ru/casino', search: '?x=1' };
  expect(await getRedirectNotLoggedUserParams('ru', 'en', langSettings, location)).toEqual({
    pathname: '/ru/login',
    nextPathName: '/casino?x=1',
    isTutorPassed: true,
  });
});

it('opens the sign-in page only once if visitors go back through pages of a former player', async () => {
  for (const path of ['/ru/casino', '/ru/account/info', '/ru/account/history', '/ru/account/cashier', '/ru/promo']) {
    history.push(path);
  }
  renderPages();
  // Lands on the cashier page, whose entry is replaced by the sign-in page.
  history.goBack();
  await waitFor(() => expect(history.location.pathname).toBe('/ru/login'));
  // The registration stores its step in the query.
  history.replace({ search: '?step=1' });
  // Lands on the history page, which would redirect to the sign-in page just left. So it goes back
  // once more, as does the info page, until the casino page is reached. The query added above must
  // not prevent the sign-in page from being recognised.
  history.goBack();
  await waitFor(() => expect(history.location.pathname).toBe('/ru/casino'));
});
