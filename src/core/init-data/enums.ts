/**
 * Defines the fixed strings by which code refers to parts of the init data, such as services,
 * regulations and feature flags, and two checks of the build. The values matter more than the
 * member names, because they are compared with what the server sends: the service `SUPPORT` is
 * found under the key `chat_widget`, and `FRIEND_BONUS` stands for `refer_a_friend`. Renaming a
 * member is therefore harmless at run time, while changing a value breaks the lookup.
 */
export enum EInitDataServices {
  AMBASSADORS = 'ambassadors',
  SPORT = 'sport',
  LIVEDEALERS = 'livedealers',
  CASINO = 'casino',
  FINANCE = 'finance',
  TOURNAMENTS = 'tournaments',
  CONTESTS = 'contests',
  CASHIER = 'cashier',
  GIFTS = 'gifts',
  /** The landing page of visitors who are not signed in. */
  SUPERMAIN = 'supermain',
  PROFILE = 'profile',
  RESPONSIBLE_GAMING = 'responsible_gaming',
  PROMOTIONS = 'promotions',
  AUTH = 'auth',
  DOWNLOAD_NATIVE_APP = 'download_native_app',
  CONTRIBUTION = 'contribution',
  SHOP = 'shop',
  BONUS_CODE = 'bonus_code',
  ACHIEVEMENTS = 'achievements',
  VIP = 'vip_statuses',
  EVENT_STREAM = 'event_stream',
  CMS = 'cms',
  PUSH_CHAT = 'push_chat',
  SEO = 'seo',
  JACKPOTS = 'jackpots',
  BANNERS = 'banners',
  LOTTERIES = 'lotteries',
  REBATE = 'rebate',
  FRIEND_BONUS = 'refer_a_friend',
  SUPPORT = 'chat_widget',
  INTERACTIVE_MAP = 'interactive_map',
  NEW_YEAR_RESULTS = 'new_year_results',
  DEMO = 'demo',
  FREE_MONEY = 'free_money',
}

/**
 * Typed values of the record's `regulation`. `getIsWL` depends on them: it is true for `mga` and
 * `ontario`, and false for `curacao`.
 */
export enum EInitDataRegulation {
  MGA = 'mga',
  ONTARIO = 'ontario',
  CURACAO = 'curacao',
}

export enum EFeatureFlags {
  ACT_6774_RECAPTCHA_V3 = 'ACT_6774_recaptcha_v3',
  ACT_10688_THRESHOLD_CHECK = 'ACT_10688_threshold_check',
  /**
   * This value and the next have a hyphen after `ACT`, where the member names and the other `ACT`
   * flags have an underscore. A key can't be derived from its member name, so use the enum.
   */
  ACT_11353_CPF_VALIDATION = 'ACT-11353_CPF_validation',
  ACT_11353_CURP_VALIDATION = 'ACT-11353_CURP_validation',
  ACT_10988_PWA = 'ACT_10988_PWA',
  T554_SEO_PAGE_DEMO_GAMES = 'T554_seo_page_demo_games',
  T2049_PAYOUT_REQUEST = 'T2049_payout_request',
  T2382_CHECK_PROFILE_IN_PAYOUT = 'T2382_check_profile_in_payout',
  T2408_HOLD_BALANCE = 'T2408_hold_balance',
  /**
   * The spelling with a single `s` is part of the key, so it has to stay the same on both sides.
   */
  T3030_DEPOSIT_COMMISION = 'T3030_deposit_commision',
  T4189_PURSE_CONFIRMATION = 'T4189_purse_confirmation',
  T4543_PAYOUT_HINTS = 'T4543_payout_hints',
  T5067_ENABLE_TWO_FACTOR_VERIFICATION = 'T5067_enable_two_factor_verification',
  T6413_GAME_MULTISCREEN = 'T6413_game_multiscreen',
  T6647_MY_TOP_WINS = 'T6647_my_top_wins',
  T8665_ONBOARDING_CASHIER = 'T8665_onboarding_cashier',
  T9121_ONLY_PROFILE_COUNTRY_PHONE = 'T9121_only_profile_country_phone',
  UK_T355_FREEGAMES_CHECK = 'UK_T355_freegames_check',
  UK_T431_GAMSTOP = 'UK_T431_gamstop',
  ACT_11821_DOWNLOAD_ANDROID_APP = 'ACT_11821_download_android_app',
  ACT_10188_SPORT_WAGERING_SPT = 'ACT_10188_sport_wagering_spt',
}

/**
 * The element type of the server's `auth_types` list.
 */
export enum ERegistrationTypes {
  EMAIL = 'email',
  PHONE = 'phone',
  PAY_N_PLAY = 'pay-n-play',
}

/** Appearance of a tab bar item. */
export enum ETabBarType {
  ROUND = 'round',
  ANIMATE = 'animate',
}

export enum EWidgetsName {
  BANNER = 'banner',
  MENU = 'menu',
  GAMES = 'games',
  PROMO = 'promo',
  JACKPOTS = 'jackpots',
  LIVEDEALERS_PROMO = 'livedealers_promo',
}

/** Special behaviour of a tab bar item. */
export enum ENavigationSpec {
  /**
   * `cashier`, `finance` and `sport` are also values of `EInitDataServices`, but TypeScript
   * doesn't accept a member of one enum where the other is expected, even if the strings are
   * equal.
   */
  CASHIER = 'cashier',
  FINANCE = 'finance',
  GIFT = 'gift',
  GIFT_LIGHT = 'giftLight',
  LANG = 'lang',
  LANG_FULL = 'langFull',
  LOGOUT = 'logout',
  REGISTRATION = 'registration',
  SEARCH = 'search',
  SPORT = 'sport',
  SUPPORT = 'support',
  USER = 'user',
}

/** @public Not used yet. */
export enum EGamesMenuSpec {
  SEARCH = 'search',
}

/** @public Always true, because there are no test builds. */
export const isProduction = () => true;

/** @public Whether this is a build of the variant "Tessaro". */
export const isTessaro = () => process.env.EXPO_PUBLIC_TESSARO === 'true';
