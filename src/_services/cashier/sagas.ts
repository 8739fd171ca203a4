/**
 * Lists eight sagas in `cashierSaga`. Their generator bodies are empty, so each one finishes as
 * soon as it is run, without waiting for an action or changing the state.
 */
function* getCashierIframeDataSaga() {}

function* cashierIframePostMessagesReceiver() {}

function* getCashierIframeWsSaga() {}

function* getCashierPayoutsSaga() {}

function* getTransitionHistorySaga() {}

function* getCashierPayoutHintSaga() {}

function* getAvailableScratchCardsSaga() {}

function* getCashierMetamaskSaga() {}

export const cashierSaga = [
  getCashierIframeDataSaga,
  cashierIframePostMessagesReceiver,
  getCashierIframeWsSaga,
  getCashierPayoutsSaga,
  getTransitionHistorySaga,
  getCashierPayoutHintSaga,
  getAvailableScratchCardsSaga,
  getCashierMetamaskSaga,
];
