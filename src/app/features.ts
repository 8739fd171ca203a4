/*
 * Gathers what the features declare into one API object, one set of reducers, one list of sagas
 * and two maps of realtime events. All of it is built once, while this module loads, by going
 * through the same list. The application's own sagas and events come before those of the features.
 * The types are derived from that list too, so it has to keep the exact type of each entry.
 */
import './systemModals';
import '@/system/notifications/system/notificationRegistry';
import { auth } from '@/_services/auth/feature';
import { bonusCode } from '@/_services/bonus-code/feature';
import { cashier } from '@/_services/cashier/feature';
import { cms } from '@/_services/cms/feature';
import { contests } from '@/_services/contests/feature';
import { eventStream } from '@/_services/event-stream/feature';
import { freeMoney } from '@/_services/free-money/feature';
import { friendBonus } from '@/_services/friend-bonus/feature';
import { game } from '@/_services/game/feature';
import { games } from '@/_services/games/feature';
import { gifts } from '@/_services/gifts/feature';
import { jackpots } from '@/_services/jackpots/feature';
import { kestrix } from '@/_services/kestrix/feature';
import { lotteries } from '@/_services/lotteries/feature';
import { profile } from '@/_services/profile/feature';
import { promotions } from '@/_services/promotions/feature';
import { pushChat } from '@/_services/push-chat/feature';
import { rebate } from '@/_services/rebate/feature';
import { responsibleGaming } from '@/_services/responsible-gaming/feature';
import { shop } from '@/_services/shop/feature';
import { sport } from '@/_services/sport/feature';
import { support } from '@/_services/support/feature';
import { tournaments } from '@/_services/tournaments/feature';
import { user } from '@/_services/user/feature';
import { vip } from '@/_services/vip/feature';
import { exchangeRatesSaga } from '@/core/exchange-rates/sagas';
import type { Feature } from '@/core/feature';
import { getApiUrl } from '@/core/global/apiUrl';
import { countries } from '@/core/global/countries';
import type { Api } from '@/core/http/ServerApi';
import { APIService, ServiceNative } from '@/core/http/ServiceNative';
import type { EventActionMap } from '@/core/realtime/types';
import { settings } from '@/core/settings';
import { Vantor } from '@/core/vantor/api';
import { vantorSaga } from '@/core/vantor/sagas';
import { footer } from '@/shell/footer/feature';
import { routerSaga } from '@/shell/routes/sagas';
import type { firstBundleApi } from './firstBundle/api';
import { applicationEventActionMap, signedInOnlyEventMap } from './realtime/events';
import type { FeatureReducers } from './reducers';

/** Features that load after the first page. */
export const features = [
  auth,
  bonusCode,
  cashier,
  cms,
  contests,
  eventStream,
  footer,
  freeMoney,
  friendBonus,
  game,
  games,
  gifts,
  jackpots,
  kestrix,
  lotteries,
  profile,
  promotions,
  pushChat,
  rebate,
  responsibleGaming,
  shop,
  sport,
  support,
  tournaments,
  user,
  vip,
] as const;

/**
 * `keyof` on a union gives only the keys that all its members share. The conditional type handles
 * each member separately: `{ a: 1 } | { b: 1 }` gives `'a' | 'b'` instead of `never`.
 */
type KeyOfEach<Union> = Union extends unknown ? keyof Union : never;
/** All names that the features declare under `Kind`, such as the names of their reducers. */
type Declared<Kind extends keyof Feature> = KeyOfEach<Extract<(typeof features)[number], Record<Kind, object>>[Kind]>;

/**
 * The names that the first bundle already provides are left out, so the features must supply
 * exactly the rest.
 */
type LateApi = Omit<Api, keyof typeof firstBundleApi>;

/**
 * Seen as plain `Feature`, each entry may be asked for parts that it doesn't declare.
 */
const all: readonly Feature[] = features;
/**
 * Pairs of name and instance, which all share one HTTP service. A feature without `api` adds no
 * pair.
 */
const apis = all.flatMap(({ api = {} }) => Object.entries(api)).map(([name, Api]) => [name, new Api(APIService)]);

// A type error here means that a slice or an API class isn't declared by any feature.
export const reducers: FeatureReducers = Object.assign({}, ...all.map((feature) => feature.reducers)) as Pick<
  FeatureReducers,
  Declared<'reducers'>
>;
/**
 * `getApiUrl()` is read once, while this module loads. Without a `mirrorListService`, the server
 * must therefore have been chosen before the import.
 */
export const api: LateApi = {
  ...(Object.fromEntries(apis) as Pick<LateApi, Declared<'api'>>),
  // Has its own HTTP service: the mirror list can come from another server, which must not get the player's session.
  Vantor: new Vantor(Object.assign(new ServiceNative(), { URL: settings.mirrorListService || getApiUrl() })),
};
export const sagas = [exchangeRatesSaga, routerSaga, vantorSaga, ...all.flatMap(({ sagas = [] }) => sagas)];
/**
 * For an event name that occurs twice, the later map wins. Features without such events pass
 * undefined, which `Object.assign` skips.
 */
export const signedInOnlyEvents: EventActionMap = Object.assign(
  {},
  signedInOnlyEventMap,
  ...all.map((feature) => feature.signedInOnlyEvents),
);
/**
 * Includes the signed-in-only events, so they must be merged first. Coming last, they replace an
 * entry of the same name.
 */
export const eventActionMap: EventActionMap = Object.assign(
  {},
  applicationEventActionMap,
  ...all.map(({ events }) => events),
  signedInOnlyEvents,
);
// The countries are exported here to keep them out of the first bundle.
export { countries };
