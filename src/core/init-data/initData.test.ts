/*
 * Tests the path of the init data from the server's record through `setInitDataAction` and the
 * reducer to the selectors. No store is needed: the reducer is called directly, and its result is
 * wrapped in an object that serves as the root state. The first group covers how records are
 * stored and updated, the second what selectors make of them, including defaults for absent
 * values.
 */
import type { RootState } from '@/app/state';
import { setInitDataAction, setInitDataAllowedAge, setInitDataFeatures, setInitDataGamesSections } from './actions';
import { EInitDataRegulation, EInitDataServices } from './enums';
import type { ServerInitData } from './records';
import { initDataReducer } from './reducer';
import {
  getInitDataAllowedAgeSelector,
  getInitDataMainSectionSelector,
  getInitDataSectionDefaultSelector,
  getIsServiceEnabledSelector,
  getIsWL,
} from './selectors';

const { CASINO, LIVEDEALERS, SPORT, SUPPORT } = EInitDataServices;

/**
 * Passing `undefined` as the state makes the reducer begin with its initial state, and `true`
 * marks the data as complete, so that more than the shared fields are read.
 */
const start = (data: Partial<ServerInitData> = {}) => initDataReducer(undefined, setInitDataAction(data, true));
/**
 * The cast is needed because the object has only the `initData` slice. A selector that reads
 * another slice would fail here.
 */
const stateWith = (data?: Partial<ServerInitData>) => ({ initData: start(data) }) as RootState;

describe('The record', () => {
  it('combines fields that the server sends in several keys', () => {
    // The two country codes differ on purpose: `remoteCountryCode` prefers `GB` from `geo_ip`,
    // while the phone settings take `UA` and write it in lower case. `phoneIsoExclude` keeps the
    // server's capitals.
    expect(
      start({
        geo_ip: { iso: 'GB' },
        remote_country_code: 'UA',
        phone_iso_exclude: ['GB', 'US'],
        auth_disabled_for_country: true,
        SOCKETIO_URL: 'https://stream.example',
      }),
    ).toMatchObject({
      remoteCountryCode: 'GB',
      phoneSettings: { defaultCountryCode: 'ua', excludeCountries: ['gb', 'us'], includeCountries: [] },
      phoneIsoExclude: ['GB', 'US'],
      disabledLogin: true,
      authDisabledForCountry: true,
      socketIO: { url: 'https://stream.example' },
    });
  });

  it('replaces only the shared fields in an update, and clears absent ones', () => {
    // `services` is set here so that its absence from the update below can be seen to clear it.
    const before = start({ LANG: 'en', services: { casino: { url: '/casino' } }, CURRENCY: 'EUR', ROOT_LANG: 'en' });
    const change = { LANG: 'de', CURRENCY: 'USD', ROOT_LANG: 'de', SOCKETIO_URL: 'https://stream.example' };
    // `LANG` is a shared field, so `lang` becomes `de`. `CURRENCY`, `ROOT_LANG` and `SOCKETIO_URL`
    // are ignored without `init`, so their fields keep the values of `before`.
    expect(initDataReducer(before, setInitDataAction(change))).toEqual({ ...before, lang: 'de', services: undefined });
  });

  it('changes a single field, and a feature switch', () => {
    const before = start();
    expect(initDataReducer(before, setInitDataAllowedAge({ minAllowedAge: 21 }))).toEqual({
      ...before,
      minAllowedAge: 21,
    });
    const { features } = initDataReducer(before, setInitDataFeatures('auth', 'enableFingerPrint', true));
    // The other services and the other switches of `auth` have to survive the change of one
    // switch.
    expect(features).toEqual({ ...before.features, auth: { ...before.features.auth, enableFingerPrint: true } });
  });

  it('replaces the game categories only if both sections are enabled', () => {
    const slots = { slug: 'slots', url: '/casino/slots', title: 'Slots' };
    const roulette = { slug: 'roulette', url: '/live/roulette', title: 'Roulette' };
    const change = setInitDataGamesSections({ casino: [slots], livedealers: [roulette] });

    const alone = start({ services: { casino: {} } });
    // `toBe` requires the same object, not just an equal one: without `livedealers`, the reducer
    // returns its state untouched.
    expect(initDataReducer(alone, change)).toBe(alone);
    expect(initDataReducer(start({ services: { casino: {}, livedealers: {} } }), change).services).toEqual({
      casino: { categories: [slots] },
      livedealers: { categories: [roulette] },
    });
  });
});

describe('The selectors', () => {
  it('have no enabled services before the first response', () => {
    // A record without `services` gives the same result as no service being enabled.
    const state = stateWith();
    expect(getIsServiceEnabledSelector(CASINO)(state)).toBe(false);
    expect(getInitDataMainSectionSelector(state)).toBeNull();
    expect(getInitDataSectionDefaultSelector(state)).toBe('/');
  });

  it('find a service by the server’s key', () => {
    // An empty object counts as enabled, since a service may have no settings.
    expect(getIsServiceEnabledSelector(SUPPORT)(stateWith({ services: { chat_widget: {} } }))).toBe(true);
  });

  // In the first row two sections claim the root path and `sport` wins, although `casino` is
  // listed first. `casino` has no flag in either row.
  it.each([
    [SPORT, { casino: {}, sport: { is_main_section: true }, livedealers: { is_main_section: true } }],
    [LIVEDEALERS, { casino: {}, livedealers: { is_main_section: true } }],
  ])('show "%s" at the root path for %j', (section, services) => {
    expect(getInitDataMainSectionSelector(stateWith({ services }))).toBe(section);
  });

  // Zero is treated like an absent age, so both give 18.
  it.each([
    [21, 21],
    [0, 18],
    [undefined, 18],
  ])('read a minimum age of %s as %s', (min_allowed_years_old, age) => {
    expect(getInitDataAllowedAgeSelector(stateWith({ min_allowed_years_old }))).toBe(age);
  });

  it.each([
    [EInitDataRegulation.MGA, true],
    [EInitDataRegulation.ONTARIO, true],
    [EInitDataRegulation.CURACAO, false],
  ])('tell whether "%s" is a white-label regulation: %s', (regulation, isWL) => {
    expect(getIsWL(stateWith({ regulation }))).toBe(isWL);
  });
});
