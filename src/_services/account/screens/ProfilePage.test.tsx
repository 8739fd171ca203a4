/*
 * Tests the routes of the account area with the app's real reducers and history. `open` signs a
 * player in, enables services and renders the page at a path; the tests then read the path, the
 * texts or the calls of `setBack`. The history is shared by all tests, so each one starts with its
 * own call of `open`, which pushes new entries.
 */
import { configureStore } from '@reduxjs/toolkit';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import i18n from 'i18next';
import { Provider } from 'react-redux';
import { setUserLogged, wsUserBalance } from '@/_services/user/actions';
import rootReducer from '@/app/reducers';
import { setInitDataAction } from '@/core/init-data/actions';
import { languageChanged } from '@/core/language/actions';
import { history } from '@/core/routing/history';
import { matchPath } from '@/core/routing/matchPath';
import { Context } from '@/core/routing/mobileHeader';
import { MatchedLocation, useLocation } from '@/core/routing/Router';
import { renderWithProviders } from '@/testing/renderWithProviders';
import { ProfilePage } from './ProfilePage';

/** Renders the page only at the paths of the account, like the route table. */
function AccountRoute() {
  const location = useLocation();
  // `/account/promo` matches the first pattern and `/de/account/promo` the second. At a path such
  // as `/casino` neither matches and nothing is rendered, so leaving the account unmounts the
  // page.
  const params = matchPath('/account/*', location.pathname) ?? matchPath('/:lang/account/*', location.pathname);
  return (
    params && (
      <MatchedLocation location={location} params={params}>
        <ProfilePage />
      </MatchedLocation>
    )
  );
}

function open(path: string, services: string[] = [], lang = 'en') {
  const store = configureStore({ reducer: rootReducer });
  // Services are enabled by being keys of `services`, whatever their value, so an empty list
  // disables all of them.
  const setServices = (enabled: string[]) =>
    store.dispatch(
      setInitDataAction(
        {
          LANGS: ['en', 'de'],
          LANG: lang,
          ROOT_LANG: 'en',
          isMobile: true,
          services: Object.fromEntries(enabled.map((name) => [name, {}])),
        },
        true,
      ),
    );
  setServices(services);
  store.dispatch(setUserLogged({ _id: 'ace' }));
  history.setLanguage({ lang, rootLang: 'en', langSettings: [{ slug: 'en' }, { slug: 'de' }] });
  // Gives the history an entry before the account, to which the redirect tests go back.
  history.push('/casino');
  history.push(path);
  const setBack = jest.fn();
  renderWithProviders(
    <Provider store={store}>
      <Context value={{ mobileHeader: { back: null, setBack } }}>
        <AccountRoute />
      </Context>
    </Provider>,
  );
  // Runs within `act`, so that React has applied the new services, and a redirect they cause,
  // before the test continues.
  return { store, setBack, setServices: (enabled: string[]) => act(async () => void setServices(enabled)) };
}

// No translations are loaded, so i18next returns the keys, and the tests can look for the English
// titles.
beforeAll(() => i18n.init({ lng: 'en' }));

const currentPath = () => history.location.pathname;

test.each`
  path                          | services                                      | end                            | title
  ${'/account'}                 | ${[]}                                         | ${'/account/profile/info'}     | ${'Profile'}
  ${'/account/profile/'}        | ${[]}                                         | ${'/account/profile/info'}     | ${'Profile'}
  ${'/account/profile/history'} | ${[]}                                         | ${'/account/profile/history'}  | ${'Transactions'}
  ${'/account/profile/limits'}  | ${[]}                                         | ${'/account/profile/limits'}   | ${undefined}
  ${'/account/profile/limits'}  | ${['responsible_gaming']}                     | ${'/account/profile/limits'}   | ${'Responsible gaming'}
  ${'/account/profiles'}        | ${[]}                                         | ${'/account/profiles'}         | ${undefined}
  ${'/account/promo'}           | ${['gifts', 'vip_statuses', 'shop']}          | ${'/account/promo/promotions'} | ${'Gifts'}
  ${'/account/promo/'}          | ${['refer_a_friend', 'shop', 'achievements']} | ${'/account/promo/shop'}       | ${undefined}
  ${'/account/promo'}           | ${[]}                                         | ${'/page404'}                  | ${undefined}
  ${'/account/promo/shop'}      | ${['gifts']}                                  | ${'/page404'}                  | ${undefined}
`('redirects $path to $end with the services $services', async ({ path, services, end, title }) => {
  open(path, services);
  await waitFor(() => expect(currentPath()).toBe(end));
  if (title) expect(screen.getAllByText(title)).not.toEqual([]);

  // A redirect has to replace its entry in the history. If it added one, a single step back would
  // end at the path that redirects, and the player would be sent forward again.
  act(() => history.goBack());
  expect(currentPath()).toBe('/casino');
});

test('a redirect keeps the language', async () => {
  open('/account', [], 'de');
  // The redirect's target is written without a language. The prefix appears because `de` isn't the
  // root language, `en`.
  await waitFor(() => expect(currentPath()).toBe('/de/account/profile/info'));
});

test('the promotions menu lists the enabled services in a fixed order', () => {
  open('/account/promo', ['shop', 'achievements', 'refer_a_friend', 'gifts']);
  // The services are passed in a different order than the menu's, and `gifts` alone brings the
  // first two items. The pattern also looks for "My Promotions" and "Bonus Codes", so the test
  // fails if one of these disabled items shows up.
  const titles = ['Gifts', 'Active Bonuses', 'Refer a friend', 'Shop', 'Achievements'];
  expect(
    screen
      .getAllByText(new RegExp(`^(${titles.join('|')}|My Promotions|Bonus Codes)$`))
      .map(({ props }) => props.children),
  ).toEqual(titles);
});

test('redirects to the 404 page when the service of the open page is disabled', async () => {
  const { setServices } = open('/account/promo/bonus-code', ['bonus_code']);
  expect(screen.getAllByText('Bonus Codes')).not.toEqual([]);
  // The route of the open page loses its service, which leaves only the final redirect.
  await setServices([]);
  expect(currentPath()).toBe('/page404');
});

test('a typed code is cleared when the player changes, but not when the language does', async () => {
  const { store } = open('/account/promo/bonus-code', ['bonus_code']);
  const getCode = () => screen.getByPlaceholderText('Enter your code');
  fireEvent.changeText(getCode(), 'LUCKY');
  // The pages are keyed by the player's id. It is still `ace` here, so the input stays mounted;
  // the change to `bo` below mounts a new, empty one.
  await act(async () => void store.dispatch(languageChanged()));
  expect(getCode().props.value).toBe('LUCKY');
  await act(async () => void store.dispatch(setUserLogged({ _id: 'bo' })));
  expect(getCode().props.value).toBe('');
});

test('sets the target of the header’s back button once per page, and clears it at the end', async () => {
  const { store, setBack } = open('/account/profile/history/games');
  await waitFor(() => expect(setBack).toHaveBeenLastCalledWith({ to: '/account/profile/history', title: 'Games' }));
  // Forgets the calls of the first rendering, so that the next check sees only those that the new
  // balance causes.
  setBack.mockClear();
  act(() => void store.dispatch(wsUserBalance({ currency: 'EUR', balance: 5 })));
  expect(setBack).not.toHaveBeenCalled();

  act(() => history.push('/casino'));
  // Compares all calls since `mockClear`, so a second reset or a new target would fail, too.
  expect(setBack.mock.calls).toEqual([[null]]);
});
