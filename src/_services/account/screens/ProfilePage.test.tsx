import { configureStore } from '@reduxjs/toolkit';
import { act, screen, waitFor } from '@testing-library/react-native';
import i18n from 'i18next';
import { Provider } from 'react-redux';
import { setUserLogged, wsUserBalance } from '@/_services/user/actions';
import rootReducer from '@/app/reducers';
import { setInitDataAction } from '@/core/init-data/actions';
import { history } from '@/core/routing/history';
import { matchPath } from '@/core/routing/matchPath';
import { Context } from '@/core/routing/mobileHeader';
import { MatchedLocation, useLocation } from '@/core/routing/Router';
import { renderWithProviders } from '@/testing/renderWithProviders';
import { ProfilePage } from './ProfilePage';

/** As the route table does: outside of the account it shows another screen. */
function AppAtPlace() {
  const location = useLocation();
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
  const change = (on: string[]) =>
    store.dispatch(
      setInitDataAction(
        {
          LANGS: ['en', 'de'],
          LANG: lang,
          ROOT_LANG: 'en',
          isMobile: true,
          services: Object.fromEntries(on.map((name) => [name, {}])),
        },
        true,
      ),
    );
  change(services);
  store.dispatch(setUserLogged({ _id: 'ace' }));
  history.setLanguage({ lang, rootLang: 'en', langSettings: [{ slug: 'en' }, { slug: 'de' }] });
  history.push('/casino');
  history.push(path);
  const setBack = jest.fn();
  renderWithProviders(
    <Provider store={store}>
      <Context value={{ mobileHeader: { back: null, setBack } }}>
        <AppAtPlace />
      </Context>
    </Provider>,
  );
  return { store, setBack, change: (on: string[]) => act(async () => void change(on)) };
}

beforeAll(() => i18n.init({ lng: 'en' }));

const place = () => history.location.pathname;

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
`('$path with $services on ends on $end', async ({ path, services, end, title }) => {
  open(path, services);
  await waitFor(() => expect(place()).toBe(end));
  if (title) expect(screen.getAllByText(title)).not.toEqual([]);

  act(() => history.goBack());
  expect(place()).toBe('/casino');
});

test('a redirect keeps the language', async () => {
  open('/account', [], 'de');
  await waitFor(() => expect(place()).toBe('/de/account/profile/info'));
});

test('the promotions have a menu of what is on, in an order of its own', () => {
  open('/account/promo', ['shop', 'achievements', 'refer_a_friend', 'gifts']);
  const titles = ['Gifts', 'Active Bonuses', 'Refer a friend', 'Shop', 'Achievements'];
  expect(
    screen
      .getAllByText(new RegExp(`^(${titles.join('|')}|My Promotions|Bonus Codes)$`))
      .map(({ props }) => props.children),
  ).toEqual(titles);
});

test('a page whose service goes off while it is open leads to the page that says so', async () => {
  const { change } = open('/account/promo/bonus-code', ['bonus_code']);
  expect(screen.getAllByText('Bonus Codes')).not.toEqual([]);
  await change([]);
  expect(place()).toBe('/page404');
});

test('the way back to the page above is said once for each place, and taken back in the end', async () => {
  const { store, setBack } = open('/account/profile/history/games');
  await waitFor(() => expect(setBack).toHaveBeenLastCalledWith({ to: '/account/profile/history', title: 'Games' }));
  setBack.mockClear();
  act(() => void store.dispatch(wsUserBalance({ currency: 'EUR', balance: 5 })));
  expect(setBack).not.toHaveBeenCalled();

  act(() => history.push('/casino'));
  expect(setBack.mock.calls).toEqual([[null]]);
});
