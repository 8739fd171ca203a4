import { all, call, delay, put, race, select, take } from 'typed-redux-saga';
import { checkGeoPosition } from '@/_services/auth/geo-position/actions';
import { setCashierIframeAction } from '@/_services/cashier/firstBundle';
import { setUserLogged } from '@/_services/user/actions';
import { getUserId } from '@/_services/user/selectors';
import { setExchangeRatesAction } from '@/core/exchange-rates/actions';
import { isSameId } from '@/core/http/readers';
import { getInitDataAction, setInitDataAction, setInitMetaAction } from '@/core/init-data/actions';
import { ELanguage } from '@/core/init-data/codes';
import { EInitDataRegulation } from '@/core/init-data/enums';
import { logFailure } from '@/core/log';
import { context } from '@/core/saga/context';
import { takeEach, takeNewest } from '@/core/saga/watchers';
import { playerChangedElsewhere, setUserLogout, userLoginSuccess } from '@/core/session/actions';
import { pendingSignOut } from '@/core/session/pendingSignOut';
import {
  setSystemLayoutAction,
  setSystemLayoutVersionAction,
  setSystemSideMenuAction,
  setSystemTabbarAction,
} from '@/core/system-layout/actions';
import { parseNavigationConfigs } from '@/core/system-layout/parsers';
import { notifyOtherTabs } from '@/platform/otherTabs';

export function* initDataSaga() {
  yield* takeNewest(getInitDataAction, getInitDataSaga, {
    survivesPlayerChange: true,
    survivesCurrencyChange: true,
    onError: handleFailure,
  });
  yield* takeEach(setInitDataAction, setInitDataSaga);
}

function* getInitDataSaga({ props }: ReturnType<typeof getInitDataAction>) {
  const { meta, initData } = yield* requestInitData(props);

  if (meta?.not_allowed) {
    yield* put(setInitMetaAction(meta));
    return;
  }
  if (!initData) throw new Error('The response contains no init data');

  const currentUserId = yield* select(getUserId);
  if (currentUserId && initData.user && !isSameId(initData.user._id, currentUserId)) {
    yield* put(playerChangedElsewhere(initData.user._id));
    return;
  }

  // Without a language, the splash would never end.
  const LANG = initData.LANG || initData.DEFAULT_LANG || ELanguage.EN;
  const isComplete = true;
  // Init data comes last, since screens wait for it.
  yield* all([
    put(setCashierIframeAction(initData.cash_data, initData.user?._id)),
    put(setSystemLayoutAction(initData.page_config)),
    put(setExchangeRatesAction(initData.EXCHANGE_RATES)),
    put(setSystemTabbarAction(parseNavigationConfigs(initData.tabbar_menu))),
    put(setSystemSideMenuAction(parseNavigationConfigs(initData.desktop_menu))),
    put(setSystemLayoutVersionAction(initData.layout)),
    put(setInitDataAction({ ...initData, LANG }, isComplete)),
  ]);

  if (initData.user) {
    const isFirstCheck = true;
    if (initData.regulation === EInitDataRegulation.ONTARIO) yield* put(checkGeoPosition(isFirstCheck));
    yield* put(setUserLogged(initData.user));
    // The server may have signed the player in by itself, for example after the sign-in page of a social network.
    if (!currentUserId) notifyOtherTabs(String(initData.user._id));
  }
}

/** Returns undefined, so that no notice appears. */
function handleFailure(error: unknown, { onFailure }: ReturnType<typeof getInitDataAction>) {
  logFailure(error);
  onFailure?.();
  return undefined;
}

/** Time without a response after which another request is sent, in ms. */
export const RESPONSE_TIMEOUT = 10_000;

let timeoutCount = 0;

/** Grows after several timeouts in a row, since the server itself then seems to hang. */
const getTimeout = () => Math.min(RESPONSE_TIMEOUT * 2 ** Math.max(timeoutCount - 2, 0), 60_000);

function* requestInitData(props: ReturnType<typeof getInitDataAction>['props']) {
  const { InitData } = yield* context('API');
  let requests: ReturnType<typeof InitData.getInitDataResponse>[] = [];
  while (true) {
    requests.push(InitData.getInitDataResponse(props));
    const { response, change, timeout } = yield* race({
      response: call(() => Promise.race(requests)),
      change: take([setInitDataAction, userLoginSuccess, setUserLogout]),
      timeout: delay(getTimeout()),
    });
    timeoutCount = timeout ? timeoutCount + 1 : 0;
    if (response) return response;
    // After a change of init data or player, the pending requests are outdated.
    if (change) requests = [];
  }
}

/** Uses the session id from init data for further requests. */
function* setInitDataSaga({ data }: ReturnType<typeof setInitDataAction>) {
  const { InitData } = yield* context('API');
  // A response to a request from before the sign-out may still contain the ended session.
  if (data.sid && data.sid !== pendingSignOut.sid) InitData.service.sid = data.sid;
}
