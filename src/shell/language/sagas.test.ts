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

/** The response to a change of language, and its delay. */
let answer: (lang: string) => { delay?: number; change?: object };
const asked: string[] = [];

let app: StartedApp;
let languageAtStart: string | null;
beforeAll(async () => {
  history.push('/casino/top');
  app = await startApp({
    extra: [
      ({ http }) => {
        http.addHook('preHandler', async (request, reply) => {
          if (request.url !== '/jsapi/user/change/lang') return;
          const { lang } = request.body as { lang: string };
          asked.push(lang);
          const { delay = 0, change } = answer(lang);
          await new Promise((resolve) => setTimeout(resolve, delay));
          return reply.send({ data: { init_data_change: change } });
        });
      },
    ],
  });
  languageAtStart = requestLanguage();
});
afterAll(() => app.server.close());

beforeEach(() => {
  answer = (lang) => ({ change: record(lang) });
  asked.length = 0;
  app.store.dispatch(setInitDataAction({ ...record('en'), ROOT_LANG: 'en' }, true));
  sessionStorageManager.clearValue(ESessionStorageKeys.LAST_ENTERED_SECTION);
});

const change = (options: LanguageChange) => app.store.dispatch(updateSystemLang(options));
const enterCasino = () =>
  sessionStorageManager.setValue(
    ESessionStorageKeys.LAST_ENTERED_SECTION,
    JSON.stringify({ section: 'casino', url: '/casino' }),
  );
const place = () => history.location.pathname + history.location.search;
const shownLanguage = () => app.store.getState().initData.lang;
const requestLanguage = () => app.API.User.service.headers.get('X-Jsapi-Lang');

it('asks for no language when the first page names none', () => {
  expect(languageAtStart).toBe('');
});

it('follows the section to its new address, even when the texts keep the player waiting', async () => {
  app.server.faults.add({ path: '/static/translations/de', delay: 6000 });
  answer = (lang) => ({ change: record(lang, '/games') });
  enterCasino();
  history.push('/casino/top?x=1');

  change({ lang: 'de' });
  await waitFor(() => expect(place()).toBe('/de/games/top?x=1'));
  expect([shownLanguage(), requestLanguage(), dayjs.locale()]).toEqual(['de', 'de', 'de']);
});

it.each<[string, LanguageChange, string]>([
  ['/casino?x=1', { lang: 'es' }, '/es/casino?x=1'],
  ['/es/casino?x=1', { lang: 'en' }, '/casino?x=1'],
  ['/language', { lang: 'es' }, '/es/last/place?y=1'],
  ['/language', { lang: 'es', sendRequest: false, notCheckSection: true }, '/es/language'],
  ['/casino', { lang: 'es', nextPathName: '/login?z=1' }, '/es/login?z=1'],
  ['/casino', { lang: 'en-int', sendRequest: false, notCheckSection: true }, '/en-int/casino'],
])('leads from %s with %j to %s', async (from, options, to) => {
  checkAndSetLocation('/last/place?y=1', {}, languages);
  if (from.startsWith('/es/')) app.store.dispatch(setInitDataAction(record('es')));
  history.push(from);

  change(options);
  await waitFor(() => expect(place()).toBe(to));
  expect(requestLanguage()).toBe(options.lang);
  expect(asked).toEqual(options.sendRequest === false ? [] : [options.lang]);
});

it('changes the language on the phone when the server fails, and tells the server once it is back', async () => {
  answer = (lang) => ({ change: record(lang, '/games') });
  const log = jest.spyOn(console, 'error').mockImplementation();
  app.server.faults.add({ path: '/jsapi/user/change/lang', status: 0, times: 1 });
  history.push('/casino');

  change({ lang: 'es' });
  await waitFor(() => expect(place()).toBe('/es/casino'));
  expect(log).toHaveBeenCalledWith('server error during change language', expect.anything());
  log.mockRestore();
  await waitFor(() => expect(app.store.getState().initData.services).toEqual({ casino: { url: '/games' } }));
});

it('leaves players where they have gone since they chose on the language page', async () => {
  answer = (lang) => ({ delay: 200, change: record(lang) });
  enterCasino();
  history.push('/language');
  change({ lang: 'es' });
  history.push('/game-iframe/neon-ronin');
  history.replace('/game-iframe/neon-ronin?x=1');
  await waitFor(() => expect(place()).toBe('/es/game-iframe/neon-ronin?x=1'));
  history.goBack();
  expect(place()).toBe('/language');
});

it('keeps the newest language when an older change ends late', async () => {
  answer = (lang) => ({ delay: lang === 'es' ? 300 : 0, change: record(lang) });
  history.push('/casino');
  const places: string[] = [];
  const stop = history.listen(() => places.push(place()));

  change({ lang: 'es' });
  await waitFor(() => expect(asked).toEqual(['es']));
  change({ lang: 'en-int', nextPathName: '/login' });
  await waitFor(() => expect(places).toEqual(['/en-int/login', '/en-int/login']));
  stop();
  expect([shownLanguage(), requestLanguage()]).toEqual(['en-int', 'en-int']);
});

it('asks a player without a password for one', async () => {
  app.store.dispatch(setUserLogged({ _id: 'player', need_fill_password: true }));
  history.push('/casino');
  change({ lang: 'es' });
  await waitFor(() => expect(place()).toBe('/es/create-password'));
});

it('forgets what the server has written in the former language, not what it has in this one', async () => {
  const bonuses = () => app.store.getState().promoActiveBonuses.data;
  for (const [lang, kept] of [
    ['de', 0],
    ['de', 1],
    ['es', 0],
  ] as const) {
    app.store.dispatch(setActiveBonusesAction([{ description: 'Weekend reload' } as ActiveBonus]));
    history.push('/casino');
    change({ lang, nextPathName: '/login' });
    await waitFor(() => expect(place()).toBe(`/${lang}/login`));
    expect(bonuses()).toHaveLength(kept);
  }
});
