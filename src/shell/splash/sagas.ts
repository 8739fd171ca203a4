import { all, call, put, select } from 'typed-redux-saga';
import { setCashierIframeAction } from '@/_services/cashier/actions';
import { checkGeoPosition } from '@/_services/geo-position/actions';
import { setUserLogged } from '@/_services/user/actions';
import { getUserId } from '@/_services/user/selectors';
import { setExchangeRatesAction } from '@/core/exchange-rates/actions';
import { getInitDataAction, setInitDataAction, setInitMetaAction } from '@/core/init-data/actions';
import { EInitDataRegulation } from '@/core/init-data/enums';
import { context } from '@/core/saga/context';
import { takeEach, takeNewest } from '@/core/saga/watchers';
import {
  setSystemLayoutAction,
  setSystemLayoutVersionAction,
  setSystemSideMenuAction,
  setSystemTabbarAction,
} from '@/core/system-layout/actions';
import { parseNavigationConfigs } from '@/core/system-layout/parsers';

export function* initDataSaga() {
  yield* takeNewest(getInitDataAction, getInitDataSaga, { acrossPlayers: true });
  yield* takeEach(setInitDataAction, setInitDataSaga);
}

function* getInitDataSaga({ props }: ReturnType<typeof getInitDataAction>) {
  const API = yield* context('API');
  const asker = yield* select(getUserId);
  const { meta, initData } = yield* call([API.InitData, 'getInitDataResponse'], props);

  if (meta?.not_allowed) {
    yield* put(setInitMetaAction(meta));
    return;
  }
  if (!initData) throw new Error('The answer holds no init data');

  // The session and its player are those of the asker, who may have signed in or out meanwhile.
  const sameSession = asker === (yield* select(getUserId));
  const record = sameSession ? initData : { ...initData, sid: undefined, user: undefined };

  // Screens wait for the record itself, so it comes last.
  yield* all([
    put(setCashierIframeAction(record.cash_data)),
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

function* setInitDataSaga({ data }: ReturnType<typeof setInitDataAction>) {
  const API = yield* context('API');
  if (data.sid) API.InitData.service.sid = data.sid;
}
