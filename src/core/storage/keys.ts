export enum ELocalStorageKeys {
  ONBOARDING_REGISTRATION_CHECK_DATE = 'onboarding-registration-check-date',
  ONBOARDING_GIFT_CHECK_DATE = 'onboarding-gift-check-date',
  ONBOARDING_GIFTS_IDS = 'onboarding-gifts-ids',
  ONBOARDING_CASHIER_CHECK_DATE = 'onboarding-cashier-check-date',
  CONFIRM_EMAIL_DATE = 'ConfirmEmailNotificationDate',
  COOKIES_AGREEMENTS = 'cookiesAgreements',
  PUSH_CHAT_LAST_OPEN_STATE = 'push_chat_last_open_state',
  SETTINGS_THEME = 'settings_theme',
  TELEGRAM_BOT_APP = 'telegram_bot_app',
  VANTOR_LAST_CHECK = 'vantor_last_check',
  VANTOR_LAST_CHECK_STARTED = 'vantor_last_check_started',
  BIOMETRIC_AUTH_TYPE = 'biometric_auth_type',
  /** Time at which the app opened the browser for a sign-in, in ms. */
  BROWSER_SIGN_IN = 'browser_sign_in',
  DOCUMENT_PICKING = 'document_picking',
  /** Set until the server has confirmed a sign-out. Don't rename the key: phones may have stored it. */
  PENDING_SIGN_OUT = 'unheard_sign_out',
  CHAT_ACTIVE_TAB = 'activeTab',
  /** Time of the last navigation in any browser tab, in ms. */
  LAST_NAVIGATION = 'last_navigation',
  USER_BLOCKED = 'user_blocked',
  CONNECTED_WALLETS = 'connected_wallets',
  IS_PWA = 'is_pwa',
  SHOWN_PUSH_SUBSCRIPTION_MODAL = 'shown_push_subscription_modal',
  SHOW_ANDROID_APP_DOWNLOAD = 'show_android_app_download',
}

/** The app's own cookies, as opposed to the server's. */
export enum ECookiesNames {
  /** Set when somebody signs in on this phone. */
  TUTOR_PASSED = 'tutor_passed',
  ANDROID_CLIENT_DOWNLOADED = 'androidClientDownloaded',
  SPORT_NOT_SHOW_BANNERS = 'doNotShowMobileSPTBanners',
  LOGOUT = 'logout',
  SOCIAL_REG = 'social_reg',
  SOCIAL_AUTH = 'social_auth',
  SETTINGS_THEME = 'settings_theme',
  SETTINGS_SKIN = 'settings_skin',
  SHOWN_PWA_MODAL = 'shown_pwa_modal',
}

export enum ESessionStorageKeys {
  PUSH_CHAT_LAST_WINDOW_POSITION = 'push_chat_last_window_position',
  SPT_SESSION = 'spt_session',
  LAST_ENTERED_SECTION = 'last_entered_section',
  LOGIN_NEXT_PATHNAME = 'login_next_pathname',
  REGISTRATION_USER_ID = 'registration_user_id',
}
