import { userRecord } from '@/_services/user/records';
import { exchangeRates } from '@/core/exchange-rates/records';
import {
  byKey,
  flag,
  list,
  number,
  optional,
  type Read,
  type Reader,
  record,
  required,
  text,
  textOrNumber,
  unchecked,
} from '@/core/http/readers';
import { navigationMenu, pageConfig } from '@/core/system-layout/records';
import type { ELayoutVersion } from '@/core/system-layout/types';
import type { EInitDataRegulation, ERegistrationTypes } from './enums';

const gameCategory = record({
  slug: text(''),
  /** In-app path. */
  url: text(''),
  title: text(''),
  /** Name of a built-in icon. */
  icon: optional(text()),
  /** File name of an SVG picture. */
  iconSvg: optional(text()),
});
export type GameCategory = Read<typeof gameCategory>;

const serviceSettings = record({
  /** Path of the service's section. */
  url: optional(text()),
  /** Whether the root path shows this section. */
  is_main_section: optional(flag()),
  categories: optional(list(gameCategory)),
  hideMobileClosedBetslip: optional(flag()),
  /** The provider of the support chat. */
  type: optional(text()),
  params: optional(
    record({
      script_url: optional(text()),
      widget_id: optional(text()),
      key: optional(text()),
      locale: optional(text()),
    }),
  ),
});
export type InitDataService = Read<typeof serviceSettings>;

/** The server sends the settings of a service, or only whether it is enabled. */
const service: Reader<InitDataService | undefined> = (value) => {
  if (typeof value === 'object') return serviceSettings(value);
  return flag()(value) ? {} : undefined;
};

const services = byKey(service);
export type InitDataServices = Read<typeof services>;

const langSettings = record({
  slug: required(text()),
  label: text(''),
  /** File name of the flag, an SVG picture. */
  icon: text(''),
});

const currencySettings = record({
  minor_units: number(0),
  label: optional(text()),
  symbol: optional(text()),
  /** The displayed units per unit of the currency, such as 1000 if amounts are shown in thousandths of a bitcoin. */
  multiplier: optional(number()),
  /** File name of an SVG picture. */
  icon: optional(text()),
  in_game: optional(flag()),
  in_wallet: optional(flag()),
});
export type CurrencySettings = Read<typeof currencySettings>;

const geoRecord = record({
  /** Two-letter country code. */
  iso: optional(text()),
  /** Offset from UTC, in minutes. */
  tz_offset: optional(number()),
});

/** Names of marketing events, and whether they may be sent. */
const trackerEvents = record({
  allow_data: optional(flag()),
  registration: optional(text()),
  deposit: optional(text()),
  first_deposit: optional(text()),
});

export const socialNetwork = record({
  name: text(''),
  title: text(''),
  /** File name of the picture. */
  icon: optional(text()),
  /** Path on the server at which the sign-in starts. */
  href: text(''),
});
export type SocialNetwork = Read<typeof socialNetwork>;

/** Periods in minutes, by regulation. */
const limitChoices = byKey(list(record({ label: text(''), value: number(0) })));

const byCashback = <Value>(read: Reader<Value>) =>
  record({ regular_cashback: optional(read), bet_cashback: optional(read) });

/** URL and parameters of the cashier's page. */
export const cashData = record({
  cash_url: optional(text()),
  /** The currency for which the URL was created. */
  chosen_currency: optional(text()),
  cash_key: optional(text()),
  cash_js_url: optional(text()),
  cash_native_js_url: optional(text()),
  cash_host: optional(text()),
  theme_name: optional(text()),
  version: optional(text()),
});
export type CashData = Read<typeof cashData>;

/** `not_allowed` is true if the server doesn't allow visitors from the player's country. */
export const initDataMeta = record({ not_allowed: flag(false) });
export type InitDataMeta = Read<typeof initDataMeta>;

/** The fields that the server sends anew after a sign-in, a sign-out or a change of language. */
const changeFields = {
  feature_flags: optional(byKey(flag())),
  footer_items: unchecked(),
  LANG: optional(text()),
  langs_settings: optional(list(langSettings)),
  LANGS: optional(list(text())),
  logout_after_inactive_minutes: optional(number()),
  main_logo: optional(text()),
  /** Options by the name of their group. */
  occupation_list: optional(byKey(list(text()))),
  provider_icons: unchecked(),
  regulation: optional(text<EInitDataRegulation>()),
  services: optional(services),
  is_sports_only: optional(flag()),
  min_allowed_years_old: optional(number()),
  menu_items: unchecked(),
  sentry_config: optional(record({ key: text(''), host: text(''), project: text('') })),
  currency_settings: optional(byKey(currencySettings)),
  support_email: optional(text()),
  pwa_url: optional(text()),

  // Stored in other slices.
  cash_data: optional(cashData),
  page_config: optional(pageConfig),
  tabbar_menu: optional(navigationMenu),
  desktop_menu: optional(navigationMenu),

  sid: optional(text()),
};
const changeRecord = record(changeFields);
export type InitDataChange = Read<typeof changeRecord>;

/** An empty object counts as absent, because storing it would clear most of the stored fields. */
export const initDataChange: Reader<InitDataChange | undefined> = (value, name) =>
  Object.keys(Object(value)).length ? optional(changeRecord)(value, name) : undefined;

/** The complete record, which `getInitDataAction` loads. */
export const serverInitData = record({
  ...changeFields,
  /** The language whose paths have no prefix. */
  ROOT_LANG: optional(text()),
  DEFAULT_CURRENCY: optional(text()),
  DEFAULT_LANG: optional(text()),
  CURRENCY: optional(text()),
  CURRENCY_LIST: optional(list(text())),
  geo_ip: optional(geoRecord),
  last_geo_ip: optional(geoRecord),
  remote_country_code: optional(text()),
  project_name: optional(text()),
  project_label: optional(text()),
  base_currency: optional(text()),
  registration_disabled_for_country: optional(flag()),
  auth_disabled_for_country: optional(flag()),
  /** Amounts by currency. */
  cashback_min_values: optional(byCashback(byKey(number()))),
  cashback_next_date: optional(byCashback(text())),
  payment_icons: unchecked(),
  SOCKETIO_URL: optional(text()),
  SOCKETIO_PATH: optional(text()),
  MEDIA_URL: optional(text()),
  STATIC_URL: optional(text()),
  partners_icons: unchecked(),
  apg_seal_id: optional(text()),
  emg_seal_id: optional(text()),
  anj_seal_id: optional(text()),
  legal_info_html: optional(text()),
  is_master_domain: optional(flag()),
  isMobile: optional(flag()),
  social_network_icons: unchecked(),
  phone_iso_exclude: optional(list(text())),
  phone_iso_only: optional(list(text())),
  gtm_events: optional(trackerEvents),
  fbq_events: optional(trackerEvents),
  wallet_connect: unchecked(),
  /** Social networks by language. */
  social_auth_networks: optional(byKey(list(socialNetwork))),
  gauth_client_id: optional(text()),
  alias_name: optional(text()),
  smartsender_url: optional(text()),
  take_a_break_choices: optional(limitChoices),
  spt_renderer_js: optional(text()),
  auth_types: optional(list(text<ERegistrationTypes>())),
  use_simplified_registration: optional(flag()),
  optional_t_nick_for_langs: optional(list(text())),
  sms_confirm_length: optional(number()),
  sms_recovery_length: optional(number()),
  first_last_name_not_in_registration: optional(flag()),
  phone_in_registration: optional(flag()),
  /** A number or a text, such as "€5". */
  registration_freebet_amount: optional(textOrNumber()),
  self_exclusion_choices: optional(limitChoices),
  CASINO_CLIENT_URLS: unchecked(),
  should_show_apk_download_link: optional(flag()),
  signup_bonus_terms_html: optional(text()),
  should_confirm_email: optional(flag()),
  /** URLs that replace the default URLs of requests. */
  _jsapi: optional(byKey(text())),
  multi_currency_enabled: optional(flag()),
  is_malta: optional(flag()),

  // Stored in other slices.
  EXCHANGE_RATES: optional(exchangeRates),
  layout: optional(text<ELayoutVersion>()),

  user: optional(userRecord),
});
export type ServerInitData = Read<typeof serverInitData>;
