/*
 * Checks which screen, section and parameters a path leads to, by calling `matchRoute` without
 * rendering. `match` supplies default conditions, which a case can override. The first table
 * covers paths of many kinds, the second the choice of the home page, and the last test a conflict
 * between a section and a content page.
 */
import type { InitDataServices } from '@/core/init-data/records';
import { matchRoute } from './matchRoute';

/**
 * An empty object still switches a service on, because the matcher tests only whether the entry is
 * truthy. A section also needs a `url` to be found by its path.
 */
const services: InitDataServices = {
  sport: { url: '/sport' },
  casino: { url: '/casino' },
  livedealers: { url: '/live-casino' },
  finance: { url: '/finance' },
  tournaments: {},
  chat_widget: {},
};

const inputs = { languages: ['en', 'de'], lang: 'en', services, mainSection: null, isLogged: false };

/**
 * A given `services` replaces the default as a whole, so `{ casino }` alone means that there is no
 * sportsbook. The second type allows a string for `mainSection`, which `inputs` has as null.
 */
const match = (path: string, change: Partial<typeof inputs> | { mainSection: string } = {}) =>
  matchRoute(path, { ...inputs, ...change });

// Rows of the route table take any first segment as the language, hence `foo` in `/foo/support`.
// The fallback takes only known ones: `/DE/casino` yields `de`, as spelled in `languages`, but
// `/xx` is a page with the default `en`. `/de/page/faq` loses `de` and then `page`, which leaves
// `faq`. `/finance-pro` belongs to finance because it begins with `/finance`.
test.each`
  path                              | screen               | section          | params
  ${'/'}                            | ${'CasinoHomePage'}  | ${'casino'}      | ${{ lang: 'en' }}
  ${'/de'}                          | ${'CasinoHomePage'}  | ${'casino'}      | ${{ lang: 'de' }}
  ${'/DE/casino'}                   | ${'CasinoHomePage'}  | ${'casino'}      | ${{ lang: 'de' }}
  ${'/xx'}                          | ${'CmsPage'}         | ${undefined}     | ${{ lang: 'en', pageName: 'xx' }}
  ${'/promo/x/y'}                   | ${'CmsPage'}         | ${undefined}     | ${{ lang: 'en', pageName: 'promo', '*': 'x/y' }}
  ${'/de/promo/x'}                  | ${'CmsPage'}         | ${undefined}     | ${{ lang: 'de', pageName: 'promo', '*': 'x' }}
  ${'/de/page/faq'}                 | ${'CmsPage'}         | ${undefined}     | ${{ lang: 'de', pageName: 'faq' }}
  ${'/en/casino/'}                  | ${'CasinoHomePage'}  | ${'casino'}      | ${{ lang: 'en' }}
  ${'/casino'}                      | ${'CasinoHomePage'}  | ${'casino'}      | ${{ lang: 'en' }}
  ${'/casino/slots/providers-is-x'} | ${'FiltersPage'}     | ${undefined}     | ${{ filter: 'slots', '*': 'providers-is-x' }}
  ${'/live-casino'}                 | ${'LiveDealersPage'} | ${'livedealers'} | ${{}}
  ${'/sport/live/football'}         | ${'SportPage'}       | ${'sport'}       | ${{ '*': 'live/football' }}
  ${'/en/finance/anything'}         | ${'KestrixPage'}     | ${'finance'}     | ${{}}
  ${'/finance-pro'}                 | ${'KestrixPage'}     | ${'finance'}     | ${{}}
  ${'/tournaments/spring/2024'}     | ${'TournamentPage'}  | ${undefined}     | ${{ slug: 'spring', date: '2024' }}
  ${'/de/tournaments/spring%20cup'} | ${'TournamentPage'}  | ${undefined}     | ${{ lang: 'de', slug: 'spring cup' }}
  ${'/tournaments/100%'}            | ${'TournamentPage'}  | ${undefined}     | ${{ slug: '100%' }}
  ${'/contests/spring'}             | ${'CmsPage'}         | ${undefined}     | ${{ pageName: 'contests', '*': 'spring' }}
  ${'/foo/support'}                 | ${'SupportPage'}     | ${undefined}     | ${{ lang: 'foo' }}
  ${'/foo/account/x'}               | ${'ProfilePage'}     | ${undefined}     | ${{ lang: 'foo' }}
  ${'/login/blocked'}               | ${'LoginPage'}       | ${undefined}     | ${{ status: 'blocked' }}
  ${'/casino/__proto__'}            | ${'Page404'}         | ${undefined}     | ${{}}
  ${'/de/constructor'}              | ${'Page404'}         | ${undefined}     | ${{}}
  ${'/registration/x'}              | ${'CmsPage'}         | ${undefined}     | ${{ pageName: 'registration' }}
`('$path shows $screen', ({ path, screen, section, params }) => {
  const route = match(path);
  // Ignores further parameters: `/sport/live/football` also has `pageName` set to `sport`.
  expect(route).toMatchObject({ screen, params });
  // Compared separately, so that a section where none is expected fails too.
  expect(route.section?.name).toBe(section);
});

// Only sport and live dealers can replace the casino, so `finance` leaves it in place, as does
// sport without its service. `supermain` comes before them, but only for visitors. With no
// services, even the casino is missing and the content page remains.
test.each`
  home                                                               | screen
  ${{ mainSection: 'sport' }}                                        | ${'SportPage'}
  ${{ mainSection: 'livedealers' }}                                  | ${'LiveDealersPage'}
  ${{ mainSection: 'finance' }}                                      | ${'CasinoHomePage'}
  ${{ mainSection: 'sport', services: { casino: services.casino } }} | ${'CasinoHomePage'}
  ${{ services: { ...services, supermain: {} } }}                    | ${'SuperMainPage'}
  ${{ services: { ...services, supermain: {} }, isLogged: true }}    | ${'CasinoHomePage'}
  ${{ services: {} }}                                                | ${'CmsPage'}
`('the home page is $screen for $home', ({ home, screen }) => {
  expect(match('/', home).screen).toBe(screen);
});

test('a section with a custom URL takes precedence over content pages', () => {
  // `/promo/x` is a content page in the table above. Here it lies under the sportsbook's URL, and
  // sections are tried first.
  expect(match('/promo/x', { services: { sport: { url: '/promo' } } }).screen).toBe('SportPage');
});
