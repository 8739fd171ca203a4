import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';
import { getApiUrl, setApiUrl } from '@/core/global/apiUrl';
import { countNoun } from './countNoun';

const texts: Record<string, object> = {
  en: {
    'Hello: {{name}}. Welcome!': 'Hello: {{name}}. Welcome!',
    Empty: 'English',
    hour: '{{count}} hour',
    hour_plural: '{{count}} hours',
  },
  de: {
    'Hello: {{name}}. Welcome!': 'Hallo: {{name}}. Willkommen!',
    Empty: '',
    'Split at': { ' its full stop': 'Am Punkt getrennt' },
    hour: '{{count}} Stunde',
    hour_plural: '{{count}} Stunden',
    day: 'Tag',
    days: 'Tage',
  },
  fr: { hour: '{{count}} heure', hour_plural: '{{count}} heures', days: 'jours' },
  ru: { hour_0: '{{count}} час', hour_1: '{{count}} часа', hour_2: '{{count}} часов' },
  ja: { hour_0: '{{count}}時間' },
  'en-in': { Empty: 'Indian English' },
  es: { Empty: 'Vacío' },
  pt: { Empty: 'Vazio' },
  it: { Empty: 'Vuoto' },
};

/** Delay of the response in ms, or an error status. */
const faults: Record<string, { delay?: number; status?: number }> = {};

const server = createServer(async ({ url = '' }, response) => {
  const [, language = ''] = /^\/static\/translations\/(.+)\/messages\.json$/.exec(url) ?? [];
  const { delay = 0, status = 200 } = faults[language] ?? {};
  if (delay) await new Promise((resolve) => setTimeout(resolve, delay));
  response.writeHead(status).end(JSON.stringify(texts[language]));
});

let i18n: typeof import('./i18n');
beforeAll(async () => {
  await new Promise<void>((resolve) => server.listen(0, '127.0.0.1', resolve));
  setApiUrl(`http://127.0.0.1:${(server.address() as AddressInfo).port}`);
  i18n = await import('./i18n');
});
afterAll(() => server.close());

it('waits for the English translations, with a limit', async () => {
  await expect(i18n.waitUntilLoaded(300)).rejects.toThrow('i18n loading timeout');
  await i18n.waitUntilLoaded();
  expect(i18n.default.t('Empty')).toBe('English');
});

it('uses whole sentences as keys, and falls back to English and to the key', async () => {
  await i18n.switchTranslations('de');
  const { t } = i18n.default;
  expect(t('Hello: {{name}}. Welcome!', { name: '<b>' })).toBe('Hallo: <b>. Willkommen!');
  expect(t('Empty')).toBe('English');
  expect(t('Not: translated.')).toBe('Not: translated.');
  expect(t('Split at')).toBe('Split at');
});

it.each([
  ['en', ['0 hours', '1 hour', '2 hours', '5 hours', '21 hours']],
  ['fr', ['0 heure', '1 heure', '2 heures', '5 heures', '21 heures']],
  ['ru', ['0 часов', '1 час', '2 часа', '5 часов', '21 час']],
  ['ja', ['0時間', '1時間', '2時間', '5時間', '21時間']],
])('writes hours in "%s": %j', async (language, hours) => {
  await i18n.switchTranslations(language);
  expect([0, 1, 2, 5, 21].map((count) => i18n.default.t('hour', { count }))).toEqual(hours);
});

it.each([
  ['en', ['1 day', '2 days']],
  ['de', ['1 Tag', '2 Tage']],
  // Its translations have no singular for "day".
  ['fr', ['1 jours', '2 jours']],
])('counts nouns in "%s": %j', async (language, days) => {
  await i18n.switchTranslations(language);
  expect([1, 2].map((count) => countNoun(i18n.default.t, count, 'day', 'days'))).toEqual(days);
});

it('uses lowercase language codes', async () => {
  await i18n.switchTranslations('EN-IN');
  expect(i18n.default.t('Empty')).toBe('Indian English');
});

it('keeps the newest language, and retries translations that failed to load', async () => {
  faults.es = { status: 404 };
  await i18n.switchTranslations('es');
  expect(i18n.default.t('Empty')).toBe('English');

  faults.es = { delay: 200 };
  const overtaken = i18n.switchTranslations('es');
  await i18n.switchTranslations('en-in');
  await overtaken;
  expect(i18n.default.t('Empty')).toBe('Indian English');

  await i18n.switchTranslations('es');
  expect(i18n.default.t('Empty')).toBe('Vacío');
});

it('repeats the request soon while the server is overloaded', async () => {
  faults.it = { status: 503 };
  setTimeout(() => delete faults.it, 200);
  await i18n.switchTranslations('it');
  expect(i18n.default.t('Empty')).toBe('Vuoto');
});

it('retries failed translations by itself, and then switches to them', async () => {
  jest.useFakeTimers({ doNotFake: ['setImmediate', 'nextTick', 'queueMicrotask'] });
  faults.pt = { status: 404 };
  await i18n.switchTranslations('pt');
  faults.pt = {};
  const isSwitched = new Promise((resolve) => i18n.default.on('languageChanged', resolve));
  jest.runOnlyPendingTimers();
  await isSwitched;
  jest.useRealTimers();
  expect(i18n.default.t('Empty')).toBe('Vazio');
});

it.each([
  ['waits for English translations that arrive after another language', { delay: 300 }, 'English'],
  ['does not wait for English translations that the server does not have', { status: 404 }, undefined],
])('%s', async (_, fault, expected) => {
  faults.en = fault;
  const address = getApiUrl();
  await jest.isolateModulesAsync(async () => {
    (await import('@/core/global/apiUrl')).setApiUrl(address);
    const reloaded = await import('./i18n');
    reloaded.switchTranslations('de');
    const wait = reloaded.waitUntilLoaded();
    if (expected) await wait;
    else await expect(wait).rejects.toThrow('i18n loading timeout');
    expect(reloaded.default.getResource('en', 'messages', 'Empty')).toBe(expected);
  });
});
