import type { UserRecord } from '@/_services/user/records';
import type { ExchangeRates } from '@/core/exchange-rates/types';
import type { ELayoutVersion, NavigationMenu, PageConfig } from '@/core/system-layout/types';
import type { EInitDataRegulation, EInitDataServices, ERegistrationTypes } from './enums';
import type { features } from './features';
import type { sharedFields, startFields } from './fields';
import type { CashData } from './records';

/** One category of a section's games. */
export interface GameCategory {
  slug: string;
  /** In-app path of the category's own page. */
  url: string;
  title: string;
  /** Name of a built-in icon. */
  icon?: string;
  /** File name of an SVG picture. */
  iconSvg?: string;
}

export interface InitDataService {
  /** In-app path of the service's section. */
  url?: string;
  /** Marks the section that the root path shows. */
  is_main_section?: boolean;
  /** Of the casino and of live dealers. */
  categories?: GameCategory[];
  /** Of the sportsbook. */
  hideMobileClosedBetslip?: boolean;
  /** Of the support: the vendor of its chat, and what that is started with. */
  type?: string;
  params?: { script_url?: string; widget_id?: string; key?: string; locale?: string } | null;
}

/** A service is on while it has a record. The server may also send a false-like value for one that is off. */
export type InitDataServices = Partial<Record<EInitDataServices, InitDataService | null>>;

export interface LangSettings {
  slug: string;
  label: string;
  /** File name of the flag, an SVG picture. */
  icon: string;
}

export interface CurrencySettings {
  minor_units?: number;
  label?: string;
  symbol?: string;
  /** How many of the units shown make one unit of the currency, such as 1000 for thousandths of a bitcoin. */
  multiplier?: number;
  /** File name of an SVG picture. */
  icon?: string;
  /** Can be used to play. */
  in_game?: boolean;
  /** Can be a wallet. */
  in_wallet?: boolean;
}

export interface GeoRecord {
  /** Two-letter country code. */
  iso?: string;
  /** Minutes from UTC. */
  tz_offset?: number;
}

export interface LimitChoice {
  label: string;
  value: number;
}

/** Names of marketing events. */
export interface TrackerEvents {
  allow_data?: boolean;
  registration?: string;
  deposit?: string;
  first_deposit?: string;
}

export interface SocialNetwork {
  name: string;
  title: string;
  /** File name of the picture. */
  icon?: string;
  /** The server's page on which the sign-in begins. */
  href: string;
}

interface CashbackByKind<Value> {
  regular_cashback?: Value;
  bet_cashback?: Value;
}

export interface InitDataMeta {
  not_allowed?: boolean | number | string | null;
}

/** What the answers carry that change who the player is or which language they read. Any key may be missing. */
export interface InitDataChange {
  feature_flags?: Record<string, boolean>;
  footer_items?: unknown;
  LANG?: string;
  langs_settings?: LangSettings[];
  LANGS?: string[];
  logout_after_inactive_minutes?: number | string;
  main_logo?: string;
  /** Options by the name of their group. */
  occupation_list?: Record<string, string[]>;
  provider_icons?: unknown;
  regulation?: EInitDataRegulation;
  services?: InitDataServices;
  is_sports_only?: boolean;
  min_allowed_years_old?: number;
  menu_items?: unknown;
  sentry_config?: { key: string; host: string; project: string };
  currency_settings?: Record<string, CurrencySettings>;
  support_email?: string;
  pwa_url?: string;

  // What other slices keep.
  cash_data?: CashData;
  page_config?: PageConfig;
  tabbar_menu?: NavigationMenu;
  desktop_menu?: NavigationMenu;

  /** The session. */
  sid?: string;
}

/** What the server sends when the app starts. */
export interface ServerInitData extends InitDataChange {
  /** The language whose paths carry no prefix. */
  ROOT_LANG: string;
  DEFAULT_CURRENCY?: string;
  DEFAULT_LANG?: string;
  CURRENCY?: string;
  CURRENCY_LIST?: string[];
  geo_ip?: GeoRecord;
  last_geo_ip?: GeoRecord;
  remote_country_code?: string;
  project_name?: string;
  project_label?: string;
  base_currency?: string;
  registration_disabled_for_country?: boolean;
  auth_disabled_for_country?: boolean;
  /** Amounts by currency. */
  cashback_min_values?: CashbackByKind<Record<string, number>>;
  cashback_next_date?: CashbackByKind<string>;
  payment_icons?: unknown;
  SOCKETIO_URL?: string;
  SOCKETIO_PATH?: string;
  MEDIA_URL: string;
  STATIC_URL?: string;
  partners_icons?: unknown;
  apg_seal_id?: string;
  emg_seal_id?: string;
  anj_seal_id?: string;
  legal_info_html?: string;
  is_master_domain?: boolean;
  isMobile?: boolean;
  social_network_icons?: unknown;
  phone_iso_exclude?: string[];
  phone_iso_only?: string[];
  gtm_events?: TrackerEvents;
  fbq_events?: TrackerEvents;
  wallet_connect?: unknown;
  /** By language. */
  social_auth_networks?: Record<string, SocialNetwork[]>;
  gauth_client_id?: string;
  alias_name?: string;
  smartsender_url?: string;
  take_a_break_choices?: Record<string, LimitChoice[]>;
  spt_renderer_js?: string;
  auth_types?: ERegistrationTypes[];
  use_simplified_registration?: boolean;
  optional_t_nick_for_langs?: string[];
  sms_confirm_length?: number;
  sms_recovery_length?: number;
  first_last_name_not_in_registration?: boolean;
  phone_in_registration?: boolean;
  registration_freebet_amount?: number | string;
  self_exclusion_choices?: Record<string, LimitChoice[]>;
  CASINO_CLIENT_URLS?: unknown;
  should_show_apk_download_link?: boolean;
  signup_bonus_terms_html?: string;
  should_confirm_email?: boolean;
  /** Addresses that take the place of a request's usual one. */
  _jsapi?: Partial<Record<string, string>>;
  multi_currency_enabled?: boolean;
  is_malta?: boolean;

  // What other slices keep.
  EXCHANGE_RATES?: Partial<ExchangeRates>;
  layout?: ELayoutVersion;

  /** The player whom the server knows by the session. */
  user?: UserRecord;
}

type Renamed<Fields extends Record<string, keyof ServerInitData>> = {
  -readonly [Field in keyof Fields]: ServerInitData[Fields[Field]];
};

/** Fields of the start record that are made of several of the server's. */
interface BuiltFields {
  remoteCountryCode?: string;
  cashbackSettings: {
    minValues?: ServerInitData['cashback_min_values'];
    nextData?: ServerInitData['cashback_next_date'];
  };
  socketIO: { url?: string; path?: string };
  seals: { apg?: string; emg?: string; anj?: string };
  /** Country codes in lower case. */
  phoneSettings: { defaultCountryCode?: string; excludeCountries: string[]; includeCountries: string[] };
  _jsapi: NonNullable<ServerInitData['_jsapi']>;
}

export interface InitDataRecord extends Renamed<typeof sharedFields>, Renamed<typeof startFields>, BuiltFields {}

export type Features = typeof features;

export interface InitDataState extends InitDataRecord {
  /** True when the server refuses visitors from this country. */
  meta: { notAllowed: boolean };
  features: Features;
}
