import { waitFor } from '@testing-library/react-native';
import dayjs from 'dayjs';
import { setActiveBonusesAction } from '@/_services/gifts/active-bonuses/actions';
import type { ActiveBonus } from '@/_services/gifts/active-bonuses/records';
import { setUserLogged } from '@/_services/user/actions';
import { setInitDataAction } from '@/core/init-data/actions';
import type { ServerInitData } from '@/core/init-data/records';
import { type LanguageChange, updateSystemLang } from '@/core/language/actions';
import { history } from '@/core/routing/history';
import { checkAndSetLocation } from '@/core/routing/lastLocation';
import { ESessionStorageKeys } from '@/core/storage/keys';
import { sessionStorageManager } from '@/core/storage/sessionStorageManager';
import { type StartedApp, startApp } from '@/testing/startApp';

const languages = ['en', 'en-int', 'de', 'es'];
const record = (lang: string, casinoUrl = '/casino') =>
  ({
    LANG: lang,
    LANGS: languages,
    langs_settings: languages.map((slug) => ({ slug, label: '', icon: '' })),
    services: { casino: { url: casinoUrl } },
  }) as Partial<ServerInitData>;

/** Returns the response to a change of language, and its delay. */
let respond: (lang: string) => { delay?: number; change?: object };
/** Languages that were sent to the server. */
const requested: string[] = [];

let app: StartedApp;
let initialRequestLanguage: string | null;
beforeAll(async () => {
  history.push('/casino/top');
  app = await startApp({
    extra: [
      ({ http }) => {
        http.addHook('preHandler', async (request, reply) => {
          if (request.url !== '/jsapi/user/change/lang') return;
          const { lang } = request.body as { lang: string };
          requested.push(lang);
          const { delay = 0, change } = respond(lang);
          await new Promise((resolve) => setTimeout(resolve, delay));
          return reply.send({ data: { init_data_change: change } });
        });
      },
    ],
  });
  initialRequestLanguage = requestLanguage();
});
afterAll(() => app.server.close());

beforeEach(() => {
  respond = (lang) => ({ change: record(lang) });
  requested.length = 0;
  app.store.dispatch(setInitDataAction({ ...record('en'), ROOT_LANG: 'en' }, true));
  sessionStorageManager.clearValue(ESessionStorageKeys.LAST_ENTERED_SECTION);
});

const change = (options: LanguageChange) => app.store.dispatch(updateSystemLang(options));
const enterCasino = () =>
  sessionStorageManager.setValue(
    ESessionStorageKeys.LAST_ENTERED_SECTION,
    JSON.stringify({ section: 'casino', url: '/casino' }),
  );
const currentUrl = () => history.location.pathname + history.location.search;
const currentLanguage = () => app.store.getState().initData.lang;
const requestLanguage = () => app.API.User.service.headers.get('X-Jsapi-Lang');

it('sends no language with the first request if the URL contains none', () => {
  expect(initialRequestLanguage).toBe('');
});

it('redirects to the section’s new URL, even if its translations load slowly', async () => {
  app.server.faults.add({ path: '/static/translations/de', delay: 6000 });
  respond = (lang) => ({ change: record(lang, '/games') });
  enterCasino();
  history.push('/casino/top?x=1');

  change({ lang: 'de' });
  await waitFor(() => expect(currentUrl()).toBe('/de/games/top?x=1'));
  expect([currentLanguage(), requestLanguage(), dayjs.locale()]).toEqual(['de', 'de', 'de']);
});

it.each<[string, LanguageChange, string]>([
  ['/casino?x=1', { lang: 'es' }, '/es/casino?x=1'],
  ['/es/casino?x=1', { lang: 'en' }, '/casino?x=1'],
  ['/language', { lang: 'es' }, '/es/last/place?y=1'],
  ['/language', { lang: 'es', sendRequest: false, notCheckSection: true }, '/es/language'],
  ['/casino', { lang: 'es', nextPathName: '/login?z=1' }, '/es/login?z=1'],
  ['/casino', { lang: 'en-int', sendRequest: false, notCheckSection: true }, '/en-int/casino'],
])('redirects from %s with %j to %s', async (from, options, to) => {
  checkAndSetLocation('/last/place?y=1', {}, languages);
  if (from.startsWith('/es/')) app.store.dispatch(setInitDataAction(record('es')));
  history.push(from);

  change(options);
  await waitFor(() => expect(currentUrl()).toBe(to));
  expect(requestLanguage()).toBe(options.lang);
  expect(requested).toEqual(options.sendRequest === false ? [] : [options.lang]);
});

it('keeps the current language if the site doesn’t offer the new one', async () => {
  history.push('/casino');
  change({ lang: 'fr', nextPathName: '/login', sendRequest: false, notCheckSection: true });
  await waitFor(() => expect(currentUrl()).toBe('/login'));
  expect(currentLanguage()).toBe('en');
});

it('adds no language to paths if the site doesn’t offer the language of init data', () => {
  app.store.dispatch(setInitDataAction({ ...record('fr'), ROOT_LANG: 'en' }, true));
  history.push('/casino');
  expect(currentUrl()).toBe('/casino');
});

it('changes the language in the app if the request fails, and retries the request', async () => {
  respond = (lang) => ({ change: record(lang, '/games') });
  const log = jest.spyOn(console, 'error').mockImplementation();
  app.server.faults.add({ path: '/jsapi/user/change/lang', status: 0, times: 1 });
  history.push('/casino');

  change({ lang: 'es' });
  await waitFor(() => expect(currentUrl()).toBe('/es/casino'));
  expect(log).toHaveBeenCalledWith('server error during change language', expect.anything());
  log.mockRestore();
  await waitFor(() => expect(app.store.getState().initData.services).toEqual({ casino: { url: '/games' } }));
});

it('returns from the language page to the same history entry, with its state', async () => {
  history.push('/casino');
  history.push('/fill-required-fields', { nextPathName: '/shop' });
  history.push('/language', { nextPathName: '/fill-required-fields' });
  change({ lang: 'es', nextPathName: '/fill-required-fields' });
  await waitFor(() => expect(currentUrl()).toBe('/es/fill-required-fields'));
  expect(history.location.state).toEqual({ nextPathName: '/shop' });
  history.goBack();
  expect(currentUrl()).toBe('/casino');
});

it('doesn’t redirect a player who has left the language page meanwhile', async () => {
  respond = (lang) => ({ delay: 200, change: record(lang) });
  enterCasino();
  history.push('/language');
  change({ lang: 'es' });
  history.push('/game-iframe/neon-ronin');
  history.replace('/game-iframe/neon-ronin?x=1');
  await waitFor(() => expect(currentUrl()).toBe('/es/game-iframe/neon-ronin?x=1'));
  history.goBack();
  expect(currentUrl()).toBe('/language');
});

it('doesn’t redirect a player who has gone back from the language page and opened a game', async () => {
  respond = (lang) => ({ delay: 200, change: record(lang) });
  enterCasino();
  history.push('/casino');
  history.push('/language');
  change({ lang: 'es' });
  history.goBack();
  history.push('/game-iframe/neon-ronin');
  await waitFor(() => expect(currentLanguage()).toBe('es'));
  await waitFor(() => expect(currentUrl()).toBe('/es/game-iframe/neon-ronin'));
});

it('doesn’t redirect a visitor who has gone back to the sign-in page', async () => {
  respond = (lang) => ({ delay: 200, change: record(lang) });
  history.push('/login');
  history.push('/');
  change({ lang: 'es', nextPathName: '/', notCheckSection: true });
  await waitFor(() => expect(requested).toEqual(['es']));
  history.goBack();
  await waitFor(() => expect(currentLanguage()).toBe('es'));
  await waitFor(() => expect(currentUrl()).toBe('/es/login'));
});

it('leaves a game open that was started after a sign-in, while the texts were loading', async () => {
  app.server.faults.add({ path: '/static/translations/it', delay: 300 });
  app.store.dispatch(setInitDataAction({ ...record('en'), langs_settings: [{ slug: 'it', label: '', icon: '' }] }));
  history.push('/casino');
  history.push('/login');
  change({ lang: 'it', nextPathName: '/casino', sendRequest: false, notCheckSection: true });
  // The sign-in page returns to the page before.
  history.replace('/casino');
  await new Promise((resolve) => setTimeout(resolve));
  history.push('/game-iframe/neon-ronin');
  await waitFor(() => expect(requestLanguage()).toBe('it'));
  await waitFor(() => expect(currentUrl()).toBe('/it/game-iframe/neon-ronin'));
});

it('doesn’t start a game again that the sign-in page has opened while the texts were loading', async () => {
  app.server.faults.add({ path: '/static/translations/fr', delay: 300 });
  app.store.dispatch(setInitDataAction({ ...record('en'), langs_settings: [{ slug: 'fr', label: '', icon: '' }] }));
  history.push('/login');
  change({ lang: 'fr', nextPathName: '/game/neon-ronin', sendRequest: false, notCheckSection: true });
  // The info page leads signed-in players on to the game.
  history.replace('/game/neon-ronin');
  history.replace('/game-iframe/neon-ronin?gId0=neon-ronin');
  await waitFor(() => expect(requestLanguage()).toBe('fr'));
  await waitFor(() => expect(currentUrl()).toBe('/fr/game-iframe/neon-ronin?gId0=neon-ronin'));
});

it('keeps the last selected language if an earlier request is slow', async () => {
  respond = (lang) => ({ delay: lang === 'es' ? 300 : 0, change: record(lang) });
  history.push('/casino');
  const urls: string[] = [];
  const stop = history.listen(() => urls.push(currentUrl()));

  change({ lang: 'es' });
  await waitFor(() => expect(requested).toEqual(['es']));
  change({ lang: 'en-int', nextPathName: '/login' });
  await waitFor(() => expect(urls).toEqual(['/en-int/login', '/en-int/login']));
  stop();
  expect([currentLanguage(), requestLanguage()]).toEqual(['en-int', 'en-int']);
});

it('redirects a player without a password to the password page', async () => {
  app.store.dispatch(setUserLogged({ _id: 'player', need_fill_password: true }));
  history.push('/casino');
  change({ lang: 'es' });
  await waitFor(() => expect(currentUrl()).toBe('/es/create-password'));
});

it('removes texts of the server in the old language, but keeps them if the language stays the same', async () => {
  const bonuses = () => app.store.getState().promoActiveBonuses.data;
  for (const [lang, count] of [
    ['de', 0],
    ['de', 1],
    ['es', 0],
  ] as const) {
    app.store.dispatch(setActiveBonusesAction([{ description: 'Weekend reload' } as ActiveBonus]));
    history.push('/casino');
    change({ lang, nextPathName: '/login' });
    await waitFor(() => expect(currentUrl()).toBe(`/${lang}/login`));
    expect(bonuses()).toHaveLength(count);
  }
});
