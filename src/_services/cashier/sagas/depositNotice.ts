import { put, select } from 'typed-redux-saga';
import { sleep } from '@/core/saga/sleep';
import { isNotificationExist } from '@/system/notifications/selectors';
import { getGiftProposalSelector } from '../giftProposal';
import { ECashierNotificationNames, sagaCashierNotification, sagaCashierNotificationClose } from '../notifications';
import { getCashierIframeDepositAmount } from '../selectors';

const NOTICE = ECashierNotificationNames.cashierShowDepositRequiredAmount;
const getIsNoticeShown = isNotificationExist(NOTICE);

/** Delay before the notice shows, in ms. Each change of the amount restarts it, because the player is still typing. */
const TYPING_PAUSE = 1_500;

/** Shows how much more to deposit for the bonuses in the cart, once the player has stopped typing. */
export function* cashierAmountChange() {
  const { cashBonus, additionalBonus, depositAmount } = yield* select(getGiftProposalSelector);
  if (!depositAmount || !(cashBonus || additionalBonus)) {
    yield* hideRequiredAmountNotice();
    return;
  }
  // If the notice is already open, it updates itself.
  if (yield* select(getIsNoticeShown)) return;
  yield* sleep(TYPING_PAUSE);
  // The cashier may have been closed meanwhile.
  if (!(yield* select(getCashierIframeDepositAmount))) return;
  const untilClosed = Number.POSITIVE_INFINITY;
  yield* put(sagaCashierNotification(NOTICE, { status: 'warning', delay: untilClosed }));
}

export function* hideRequiredAmountNotice() {
  if (yield* select(getIsNoticeShown)) yield* put(sagaCashierNotificationClose(NOTICE));
}
