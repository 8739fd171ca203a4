/*
 * Gathers the cashier's nine sagas from their modules into the one list `cashierSaga`; the list
 * holds the functions themselves, uncalled, so whoever takes it has to run them.
 */
import { getTransitionHistorySaga } from './history';
import { getAvailableScratchCardsSaga, getCashierIframeDataSaga, getCashierMetamaskSaga } from './page';
import { getCashierPayoutHintSaga, getCashierPayoutsSaga, missedCommissionRequestsSaga } from './payouts';
import { getCashierIframeWsSaga } from './realtime';
import { cashierIframePostMessagesReceiver } from './receiver';

export const cashierSaga = [
  getCashierIframeDataSaga,
  cashierIframePostMessagesReceiver,
  getCashierIframeWsSaga,
  getCashierPayoutsSaga,
  getTransitionHistorySaga,
  getCashierPayoutHintSaga,
  getAvailableScratchCardsSaga,
  getCashierMetamaskSaga,
  missedCommissionRequestsSaga,
];
