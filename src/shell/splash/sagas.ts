import { all, call, delay, put, race, select, take } from 'typed-redux-saga';
import { checkGeoPosition } from '@/_services/auth/geo-position/actions';
import { setCashierIframeAction } from '@/_services/cashier/firstPage';
import { setUserLogged } from '@/_services/user/actions';
import { getUserId } from '@/_services/user/selectors';
import { setExchangeRatesAction } from '@/core/exchange-rates/actions';
import { getInitDataAction, setInitDataAction, setInitMetaAction } from '@/core/init-data/actions';
import { EInitDataRegulation } from '@/core/init-data/enums';
import { logFailure } from '@/core/log';
import { context } from '@/core/saga/context';
import { takeEach, takeNewest } from '@/core/saga/watchers';
import { playerOfOtherTab, setUserLogout, userLoginSuccess } from '@/core/session/actions';
import { pendingSignOut } from '@/core/session/pendingSignOut';
import {
  setSystemLayoutAction,
  setSystemLayoutVersionAction,
  setSystemSideMenuAction,
  setSystemTabbarAction,
} from '@/core/system-layout/actions';
import { parseNavigationConfigs } from '@/core/system-layout/parsers';

export function* initDataSaga() {
  yield* takeNewest(getInitDataAction, getInitDataSaga, {
    survivesPlayerChange: true,
    survivesCurrencyChange: true,
    onError: handleFailure,
  });
  yield* takeEach(setInitDataAction, setInitDataSaga);
}

function* getInitDataSaga({ props }: ReturnType<typeof getInitDataAction>) {
  const { meta, initData: record } = yield* requestInitData(props);

  if (meta?.not_allowed) {
    yield* put(setInitMetaAction(meta));
    return;
  }
  if (!record) throw new Error('The answer holds no init data');

  const former = yield* select(getUserId);
  if (former && record.user && record.user._id !== former) {
    // The session now belongs to another player.
    yield* put(playerOfOtherTab(record.user._id));
    return;
  }

  // Stored last, since screens wait for init data.
  yield* all([
    put(setCashierIframeAction(record.cash_data, record.user?._id)),
    put(setSystemLayoutAction(record.page_config)),
    put(setExchangeRatesAction(record.EXCHANGE_RATES)),
    put(setSystemTabbarAction(parseNavigationConfigs(record.tabbar_menu))),
    put(setSystemSideMenuAction(parseNavigationConfigs(record.desktop_menu))),
    put(setSystemLayoutVersionAction(record.layout)),
    put(setInitDataAction(record, true)),
  ]);

  if (record.user) {
    if (record.regulation === EInitDataRegulation.ONTARIO) yield* put(checkGeoPosition(true));
    yield* put(setUserLogged(record.user));
  }
}

function handleFailure(error: unknown, { onFailure }: ReturnType<typeof getInitDataAction>) {
  logFailure(error);
  onFailure?.();
  return undefined;
}

/** Timeout after which another request is sent, in ms. The first one stays valid. */
export const RESPONSE_TIMEOUT = 10_000;

/** Requests init data. A change of init data or of the player makes pending requests stale, so a new one is sent. */
function* requestInitData(props: ReturnType<typeof getInitDataAction>['props']) {
  const { InitData } = yield* context('API');
  let requests: ReturnType<typeof InitData.getInitDataResponse>[] = [];
  while (true) {
    requests.push(InitData.getInitDataResponse(props));
    const { answer, overtaken } = yield* race({
      answer: call(() => Promise.race(requests)),
      overtaken: take([setInitDataAction, userLoginSuccess, setUserLogout]),
      late: delay(RESPONSE_TIMEOUT),
    });
    if (answer) return answer;
    if (overtaken) requests = [];
  }
}

function* setInitDataSaga({ data }: ReturnType<typeof setInitDataAction>) {
  const { InitData } = yield* context('API');
  // A response from before a sign-out still contains the old session.
  if (data.sid && data.sid !== pendingSignOut.sid) InitData.service.sid = data.sid;
}
