import { put, select } from 'typed-redux-saga';
import { sleep } from '@/core/saga/sleep';
import { isNotificationExist } from '@/system/notifications/selectors';
import { getGiftProposalSelector } from '../giftProposal';
import { ECashierNotificationNames, sagaCashierNotification, sagaCashierNotificationClose } from '../notifications';
import { getCashierIframeDepositAmount } from '../selectors';

const NOTICE = ECashierNotificationNames.cashierShowDepositRequiredAmount;
const isNoticeShown = isNotificationExist(NOTICE);

/** The player may still be typing. */
const PAUSE = 1_500;

/** Tells how much more to deposit for the bonuses in the cart, once the amount rests. */
export function* cashierAmountChange() {
  const { cashBonus, additionalBonus, depositAmount } = yield* select(getGiftProposalSelector);
  if (!depositAmount || !(cashBonus || additionalBonus)) {
    yield* hideDepositNotice();
    return;
  }
  // The notice follows the amount by itself.
  if (yield* select(isNoticeShown)) return;
  yield* sleep(PAUSE);
  if (!(yield* select(getCashierIframeDepositAmount))) return;
  yield* put(sagaCashierNotification(NOTICE, { status: 'warning', delay: Number.POSITIVE_INFINITY }));
}

export function* hideDepositNotice() {
  if (yield* select(isNoticeShown)) yield* put(sagaCashierNotificationClose(NOTICE));
}
