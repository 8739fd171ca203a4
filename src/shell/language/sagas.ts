import { call, delay, fork, put, race, select } from 'typed-redux-saga';
import { setCashierIframeAction } from '@/_services/cashier/firstPage';
import { getGamesLanguage } from '@/_services/games/selectors';
import { getGiftsAction } from '@/_services/gifts/firstPage';
import { getUserField } from '@/_services/user/selectors';
import { APIService } from '@/core/http/ServiceNative';
import { switchTranslations } from '@/core/i18n/i18n';
import { setInitDataAction } from '@/core/init-data/actions';
import type { EInitDataServices } from '@/core/init-data/enums';
import {
  getInitDataLangSettingsSelector,
  getInitDataRootLanguageSelector,
  getInitDataServicesSelector,
} from '@/core/init-data/selectors';
import { languageChanged, setSystemLang, updateSystemLang } from '@/core/language/actions';
import { switchDateLocale } from '@/core/locale/dateLocale';
import { LocaleManager } from '@/core/locale/LocaleManager';
import { logError } from '@/core/log';
import { readJson } from '@/core/readJson';
import { getLocationHistoryUrl } from '@/core/routing/lastLocation';
import { context } from '@/core/saga/context';
import { takeEach } from '@/core/saga/watchers';
import { ESessionStorageKeys } from '@/core/storage/keys';
import { sessionStorageManager } from '@/core/storage/sessionStorageManager';
import { setSystemLayoutAction, setSystemTabbarAction } from '@/core/system-layout/actions';
import { parseNavigationConfigs } from '@/core/system-layout/parsers';

type LanguageChange = ReturnType<typeof updateSystemLang>;

/** The last entered section, with its URL at that time. */
interface RememberedSection {
  section: EInitDataServices;
  url?: string;
}

const LOADING_LIMIT = 5000;
const FIRST_PAUSE = 2000;
const LONGEST_PAUSE = 60_000;

/** Matches language prefixes such as "/de" by their form, since the list of languages isn't loaded yet. */
const LANGUAGE_PREFIX = /^\/([a-z]{2}(?:-[a-z]{2,3})?)(?:\/|$)/i;

/** The latest change of language. Older ones that are still running use its language. */
let newest = updateSystemLang({ lang: '' });

export function* userSystemSetLangCustomSaga() {
  // For a link such as "/de/casino", requests init data in German.
  const { instance: history } = yield* context('history');
  APIService.lang = LANGUAGE_PREFIX.exec(history.location.pathname)?.[1]?.toLowerCase() ?? '';

  yield* takeEach(updateSystemLang, changeLanguage);
  yield* takeEach(setInitDataAction, followInitData);
}

/** A sign-in can change the language. Applies it at once, since screens refetch their texts. */
function* followInitData({ data }: ReturnType<typeof setInitDataAction>) {
  if (data.LANG) yield* applyLanguage(data.LANG);
}

/** Sets the language of requests and paths. */
function* applyLanguage(lang: string) {
  APIService.lang = lang;
  const { instance: history } = yield* context('history');
  const rootLang = yield* select(getInitDataRootLanguageSelector);
  history.setLanguage({ lang, rootLang, langSettings: yield* select(getInitDataLangSettingsSelector) });
}

function* changeLanguage(change: LanguageChange) {
  newest = change;
  const { instance: history } = yield* context('history');
  const { index: placeBefore } = history;
  const section = yield* call(getRememberedSection);

  yield* race([call(switchTexts, change.lang), delay(LOADING_LIMIT)]);
  if (change.sendRequest) yield* sendLanguage(change);

  const { lang } = newest;
  yield* applyLanguage(lang);
  const before = yield* select(getGamesLanguage);
  yield* put(setSystemLang(lang));
  if (before && before !== lang) yield* put(languageChanged());
  const needsPassword = yield* select(getUserField('need_fill_password'));
  if (change.updateExternalData && !needsPassword) yield* put(getGiftsAction());

  const { pathname, search } = history.location;
  // If the player has navigated meanwhile, stay on that page. The login page redirects by itself.
  if (history.index > placeBefore) history.replace({ pathname, search });
  else history.push(yield* call(chooseNextPath, change, section, pathname, search));
  if (needsPassword) history.push('/create-password');
}

async function switchTexts(lang: string) {
  const language = LocaleManager.getCorrectLocale(lang);
  await Promise.allSettled([switchDateLocale(language), switchTranslations(language)]);
}

/**
 * Sends the language to the server, which returns init data for it (after a sign-out, that of a visitor). Retries until
 * it works, since the menus would otherwise be outdated.
 */
function* sendLanguage(change: LanguageChange, pause = FIRST_PAUSE): Generator {
  try {
    const { User } = yield* context('API');
    const userId = yield* call(sessionStorageManager.getValue, ESessionStorageKeys.REGISTRATION_USER_ID);
    const answer = yield* call(() => User.changeLanguage(newest.lang, userId));

    const record = answer?.init_data_change;
    if (!record || newest !== change) return;
    yield* put(setCashierIframeAction(record.cash_data));
    yield* put(setInitDataAction(record));
    yield* put(setSystemLayoutAction(record.page_config));
    yield* put(setSystemTabbarAction(parseNavigationConfigs(record.tabbar_menu)));
  } catch (error) {
    logError('server error during change language', error);
    yield* fork(function* () {
      yield* delay(pause);
      if (newest === change) yield* sendLanguage(change, Math.min(pause * 2, LONGEST_PAUSE));
    });
  }
}

async function getRememberedSection() {
  const text = await sessionStorageManager.getValue(ESessionStorageKeys.LAST_ENTERED_SECTION);
  return readJson(text) as RememberedSection | undefined;
}

/** Returns the current path in the new language, or that of the remembered section. */
function* chooseNextPath(
  { nextPathName, notCheckSection, sendRequest }: LanguageChange,
  remembered: RememberedSection | undefined,
  pathname: string,
  search: string,
) {
  const services = yield* select(getInitDataServicesSelector);
  const sectionUrl = remembered && !notCheckSection && services?.[remembered.section]?.url;
  if (sectionUrl) return moveToSection(pathname, remembered.url ?? '/', sectionUrl) + search;
  if (nextPathName) return nextPathName;

  // After a choice on the language page, returns to the previous page. At the start a link may have opened that page.
  const goesBack = sendRequest && pathname.includes('/language');
  return goesBack ? yield* call(getLocationHistoryUrl) : pathname + search;
}

/** Replaces the section's old URL in the path by the new one. */
function moveToSection(pathname: string, oldUrl: string, newUrl: string) {
  return oldUrl !== '/' && pathname.startsWith(oldUrl) ? newUrl + pathname.slice(oldUrl.length) : newUrl;
}
