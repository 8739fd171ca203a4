import { call, delay, fork, put, race, select } from 'typed-redux-saga';
import { setCashierIframeAction } from '@/_services/cashier/firstBundle';
import { getGamesLanguage } from '@/_services/games/selectors';
import { getGiftsAction } from '@/_services/gifts/firstBundle';
import { getUserField } from '@/_services/user/selectors';
import { createBackoff } from '@/core/backoff';
import { APIService } from '@/core/http/ServiceNative';
import { setInitDataAction } from '@/core/init-data/actions';
import type { EInitDataServices } from '@/core/init-data/enums';
import {
  getInitDataLangSettingsSelector,
  getInitDataLanguageSelector,
  getInitDataRootLanguageSelector,
  getInitDataServicesSelector,
} from '@/core/init-data/selectors';
import { languageChanged, setSystemLang, updateSystemLang } from '@/core/language/actions';
import { switchDateLocale } from '@/core/language/dateLocale';
import { switchTranslations } from '@/core/language/i18n';
import { LocaleManager } from '@/core/language/LocaleManager';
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

/** The section that the player entered last, such as the casino, with its URL at that time. */
interface RememberedSection {
  section: EInitDataServices;
  url?: string;
}

/** Longest time that a change of language waits for the texts, in ms. */
const LOADING_TIMEOUT = 5_000;

/** Matches language prefixes such as "/de" by their form, since the list of languages isn't loaded yet. */
const LANGUAGE_PREFIX = /^\/([a-z]{2}(?:-[a-z]{2,3})?)(?:\/|$)/i;

/** Older changes of language that are still running switch to this one, too. */
let latestChange = updateSystemLang({ lang: '' });

export function* userSystemSetLangCustomSaga() {
  // For a link such as "/de/casino", requests init data in German.
  const { instance: history } = yield* context('history');
  APIService.lang = LANGUAGE_PREFIX.exec(history.location.pathname)?.[1]?.toLowerCase() ?? '';

  yield* takeEach(updateSystemLang, changeLanguage);
  yield* takeEach(setInitDataAction, applyInitDataLanguage);
}

/** Init data can set another language, for example after a sign-in. */
function* applyInitDataLanguage({ data }: ReturnType<typeof setInitDataAction>) {
  if (data.LANG) yield* applyLanguage(data.LANG);
}

/** Sets the language of requests and paths. */
function* applyLanguage(lang: string) {
  APIService.lang = lang;
  const { instance: history } = yield* context('history');
  const rootLang = yield* select(getInitDataRootLanguageSelector);
  const langSettings = yield* select(getInitDataLangSettingsSelector);
  // In a path, a language that the site doesn't offer would be read as the name of a page.
  const isOffered = langSettings?.some(({ slug }) => slug === lang);
  history.setLanguage({ lang: isOffered ? lang : rootLang, rootLang, langSettings });
}

function* changeLanguage(requested: LanguageChange) {
  const change = { ...requested, lang: yield* getOfferedLanguage(requested.lang) };
  latestChange = change;
  const { instance: history } = yield* context('history');
  const { pathname: startPathname } = history.location;
  const section = yield* call(getRememberedSection);
  // Read only now: after a sign-in, the sign-in page may just have gone back to the page before.
  const { index: previousIndex } = history;

  yield* race([call(switchTexts, change.lang), delay(LOADING_TIMEOUT)]);
  if (change.sendRequest) yield* sendLanguage(change);

  const { lang } = latestChange;
  yield* applyLanguage(lang);
  // Unlike init data, the games slice keeps the old language until `setSystemLang`.
  const previousLang = yield* select(getGamesLanguage);
  yield* put(setSystemLang(lang));
  // After a sign-in, players without a password have to create one first.
  const needsPassword = yield* select(getUserField('need_fill_password'));
  if (previousLang && previousLang !== lang) {
    yield* put(languageChanged());
    if (change.updateExternalData && !needsPassword) yield* put(getGiftsAction());
  }

  const { pathname, search } = history.location;
  // After "Back", the index is lower. Without `sendRequest`, the sign-in page itself may have opened the next page.
  const hasLeft =
    history.index > previousIndex ||
    (change.sendRequest && pathname !== startPathname) ||
    // If the next page is a game that is already open, it would start again.
    (pathname.includes('/game-iframe/') && change.nextPathName?.includes('/game'));
  // Stays on a page that was opened meanwhile. `replace` puts the new language into its path.
  if (hasLeft) {
    history.replace({ search });
  } else {
    const nextPath = yield* call(chooseNextPath, change, section, pathname, search);
    // The language page returns to the history entry that has opened it, and so to that entry's state.
    const isReturning = change.sendRequest && pathname.includes('/language');
    history[isReturning ? 'replace' : 'push'](nextPath);
  }
  if (needsPassword) history.push('/create-password');
}

function* getOfferedLanguage(lang: string) {
  const offered = yield* select(getInitDataLangSettingsSelector);
  const isOffered = !offered?.length || offered.some(({ slug }) => slug === lang);
  return isOffered ? lang : ((yield* select(getInitDataLanguageSelector)) ?? lang);
}

async function switchTexts(lang: string) {
  await Promise.allSettled([
    switchDateLocale(LocaleManager.getIntlLocale(lang).toLowerCase()),
    switchTranslations(LocaleManager.getCorrectLocale(lang)),
  ]);
}

/** Sends the language to the server until it works, since the menus would otherwise stay in the old language. */
function* sendLanguage(change: LanguageChange, nextDelay = createBackoff(2_000)): Generator {
  try {
    const { User } = yield* context('API');
    const userId = yield* call(sessionStorageManager.getValue, ESessionStorageKeys.REGISTRATION_USER_ID);
    const response = yield* call(() => User.changeLanguage(latestChange.lang, userId));

    const initData = response?.init_data_change;
    if (!initData || latestChange !== change) return;
    yield* put(setCashierIframeAction(initData.cash_data));
    yield* put(setInitDataAction(initData));
    yield* put(setSystemLayoutAction(initData.page_config));
    yield* put(setSystemTabbarAction(parseNavigationConfigs(initData.tabbar_menu)));
  } catch (error) {
    logError('server error during change language', error);
    // The app continues in the new language meanwhile.
    yield* fork(function* () {
      yield* delay(nextDelay());
      if (latestChange === change) yield* sendLanguage(change, nextDelay);
    });
  }
}

async function getRememberedSection() {
  const text = await sessionStorageManager.getValue(ESessionStorageKeys.LAST_ENTERED_SECTION);
  return readJson(String(text ?? '')) as RememberedSection | undefined;
}

function* chooseNextPath(
  { nextPathName, notCheckSection, sendRequest }: LanguageChange,
  remembered: RememberedSection | undefined,
  pathname: string,
  search: string,
) {
  const services = yield* select(getInitDataServicesSelector);
  // A section can have another URL in the new language.
  const sectionUrl = remembered && !notCheckSection && services?.[remembered.section]?.url;
  if (sectionUrl) return moveToSection(pathname, remembered.url ?? '/', sectionUrl) + search;
  if (nextPathName) return nextPathName;

  // At the start (without `sendRequest`), the language page has no previous page to return to.
  const isLanguagePage = sendRequest && pathname.includes('/language');
  return isLanguagePage ? yield* call(getLocationHistoryUrl) : pathname + search;
}

/** Replaces the section's old URL in the path by the new one. */
function moveToSection(pathname: string, oldUrl: string, newUrl: string) {
  return oldUrl !== '/' && pathname.startsWith(oldUrl) ? newUrl + pathname.slice(oldUrl.length) : newUrl;
}
