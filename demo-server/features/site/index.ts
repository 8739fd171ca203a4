/*
 * Contributes the brand's settings to the start record, serves that record and changes the
 * language. The settings come from several `initData` callbacks, which receive the call and so can
 * depend on the player, session and language. Menus, currencies and services are defined in the
 * neighbouring modules and only put together here. A demo situation switches the landing page on
 * and off for later records.
 */
import type { Feature } from '../../feature';
import { languageOf, languages, rootLanguage, withLanguage } from '../../languages';
import { realtimePath } from '../../realtime';
import { minutesAhead } from '../../time';
import { baseCurrency, currencies, currencySettings } from './currencies';
import { sideMenu, tabBar } from './menus';
import { featureFlags, occupationsIn, selfExclusionChoices, services, takeABreakChoices } from './services';

/** Basic settings of the brand in `init_data`. Other features add their own. */
export const site: Feature = ({ get, post, initData, buildInitData, translationsOf, situations }) => {
  for (const path of ['/jsapi/init_data', '/jsapi/native/get_init_data']) {
    get(path, (call) => ({ init_data: buildInitData(call) }));
  }

  // The order matters. The session and the player's record get the new language first, since the
  // start record includes the player's record. The record is then built with a copy of the context
  // for the new language, because the call itself began in the old one.
  post('/jsapi/user/change/lang', (call) => {
    // The result of `languageOf` is stored, not the raw value from the request.
    const lang = languageOf(call.body.lang, call.session);
    call.session.lang = lang;
    // Also for a player who still has to enter a code.
    const player = call.player ?? call.session.pendingPlayer;
    // For a visitor, only the session remembers the choice.
    if (player) player.record.lang = lang;
    return { init_data_change: buildInitData(withLanguage(call, lang, translationsOf(lang))) };
  });

  // The socket gets only the origin, without any path that the address may have, while media and
  // static files keep the full address. The address should come without a slash at its end, as
  // '/static/' brings its own.
  initData(({ lang, session, player, address }) => ({
    sid: session.sid,
    user: player?.record,
    LANG: lang,
    LANGS: languages.map(({ slug }) => slug),
    ROOT_LANG: rootLanguage,
    DEFAULT_LANG: rootLanguage,
    langs_settings: languages,
    SOCKETIO_URL: new URL(address).origin,
    SOCKETIO_PATH: realtimePath,
    MEDIA_URL: address,
    STATIC_URL: `${address}/static/`,
    isMobile: true,
  }));

  // The list and the settings come from the same array, so each listed currency has settings.
  initData(() => ({
    // The app falls back to it after a sign-out.
    CURRENCY: baseCurrency,
    DEFAULT_CURRENCY: baseCurrency,
    base_currency: baseCurrency,
    CURRENCY_LIST: currencies.map(({ code }) => code),
    currency_settings: currencySettings,
    multi_currency_enabled: true,
  }));

  // The menus need the whole call: they differ for visitors and players, and the tab bar's menu
  // also by layout. The default 'b2b_1' gives that menu its flat form.
  initData((call) => ({
    layout: call.session.layout ?? 'b2b_1',
    tabbar_menu: tabBar(call),
    desktop_menu: sideMenu(call),
    services,
    feature_flags: featureFlags,
  }));

  // The value of `regulation` is also a key in both maps of break and exclusion choices. Another
  // value needs entries there as well.
  initData((call) => ({
    project_name: 'velmora',
    project_label: 'Velmora',
    alias_name: 'velmora',
    support_email: 'support@velmora.example',
    pwa_url: '/',
    is_master_domain: true,
    regulation: 'curacao',
    is_malta: false,
    is_sports_only: false,
    geo_ip: { iso: 'DE', country: 'Germany', city: 'Berlin', tz_offset: minutesAhead() },
    remote_country_code: 'DE',
    phone_iso_exclude: ['US', 'FR'],
    min_allowed_years_old: 18,
    auth_types: ['email', 'phone'],
    use_simplified_registration: false,
    phone_in_registration: true,
    should_confirm_email: true,
    sms_confirm_length: 4,
    sms_recovery_length: 6,
    social_auth_networks: {},
    occupation_list: occupationsIn(call),
    take_a_break_choices: takeABreakChoices,
    self_exclusion_choices: selfExclusionChoices,
    cashback_min_values: {
      regular_cashback: { EUR: 100, USD: 100, GBP: 100 },
      bet_cashback: { EUR: 100, USD: 100, GBP: 100 },
    },
    gtm_events: { allow_data: false },
    fbq_events: {},
  }));

  // Shared by all sessions and kept in memory only, so it starts as false again with the server.
  let hasLandingPage = false;
  // Reads the variable each time a record is built, so the switch takes effect with the next one.
  initData(() => (hasLandingPage ? { services: { supermain: {} } } : {}));
  situations('Rules', [
    {
      title: 'Visitors begin at a landing page, or in the casino again',
      isOn: () => hasLandingPage,
      path: () => '/',
      run: () => {
        hasLandingPage = !hasLandingPage;
      },
    },
  ]);
};
