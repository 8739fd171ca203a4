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

/** The section that the player entered last, with the address that it had then. */
interface RememberedSection {
  section: EInitDataServices;
  url?: string;
}

const LOADING_LIMIT = 5000;
const FIRST_PAUSE = 2000;
const LONGEST_PAUSE = 60_000;

/** Which languages there are is not known yet, so a page such as "/casino" is told from "/de" by its form. */
const LANGUAGE_PREFIX = /^\/([a-z]{2}(?:-[a-z]{2,3})?)(?:\/|$)/i;

/** Where changes overlap, the older ones go on with the language of the newest. */
let newest = updateSystemLang({ lang: '' });

export function* userSystemSetLangCustomSaga() {
  // A link to "/de/casino" opens the app in German: init data comes in the language that the service names.
  const { instance: history } = yield* context('history');
  APIService.lang = LANGUAGE_PREFIX.exec(history.location.pathname)?.[1]?.toLowerCase() ?? '';

  yield* takeEach(updateSystemLang, changeLanguage);
  yield* takeEach(setInitDataAction, followInitData);
}

/** A sign-in can bring another language, in which the screens ask at once for their texts. */
function* followInitData({ data }: ReturnType<typeof setInitDataAction>) {
  if (data.LANG) yield* speak(data.LANG);
}

/** From now on requests and paths are in this language. */
function* speak(lang: string) {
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
  if (change.sendRequest) yield* tellServer(change);

  const { lang } = newest;
  yield* speak(lang);
  const before = yield* select(getGamesLanguage);
  yield* put(setSystemLang(lang));
  if (before && before !== lang) yield* put(languageChanged());
  const needsPassword = yield* select(getUserField('need_fill_password'));
  if (change.updateExternalData && !needsPassword) yield* put(getGiftsAction());

  const { pathname, search } = history.location;
  // Who didn't wait for the server may be in a game by now. The login page leads back by itself.
  if (history.index > placeBefore) history.replace({ pathname, search });
  else history.push(yield* call(chooseNextPath, change, section, pathname, search));
  if (needsPassword) history.push('/create-password');
}

async function switchTexts(lang: string) {
  const language = LocaleManager.getCorrectLocale(lang);
  await Promise.allSettled([switchDateLocale(language), switchTranslations(language)]);
}

/**
 * The server answers with init data in the new language, and after a sign-out with a visitor's. Until it does, it is told
 * again: the menus would stay those of whoever has left.
 */
function* tellServer(change: LanguageChange, pause = FIRST_PAUSE): Generator {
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
      if (newest === change) yield* tellServer(change, Math.min(pause * 2, LONGEST_PAUSE));
    });
  }
}

async function getRememberedSection() {
  const text = await sessionStorageManager.getValue(ESessionStorageKeys.LAST_ENTERED_SECTION);
  return readJson(text) as RememberedSection | undefined;
}

/** The same place under the new language, or the address that the player's section has now. */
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

  // A choice on the language page leads back from there. At the start the page may be what a link asks for.
  const goesBack = sendRequest && pathname.includes('/language');
  return goesBack ? yield* call(getLocationHistoryUrl) : pathname + search;
}

/** What follows the old address of the section follows the new one too. */
function moveToSection(pathname: string, oldUrl: string, newUrl: string) {
  return oldUrl !== '/' && pathname.startsWith(oldUrl) ? newUrl + pathname.slice(oldUrl.length) : newUrl;
}
