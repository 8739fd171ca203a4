import { put, select } from 'typed-redux-saga';
import { untilGiftsLoaded } from '@/_services/gifts/sagas/gifts';
import type { RootState } from '@/app/state';
import { sleep } from '@/core/saga/sleep';
import { isNotificationExist } from '@/system/notifications/selectors';
import { getGiftProposalSelector } from '../giftProposal';
import { ECashierNotificationNames, sagaCashierNotification, sagaCashierNotificationClose } from '../notifications';
import { getCashierIframeDepositAmount, getCashierIframeSelectMenu } from '../selectors';

const NOTICE = ECashierNotificationNames.cashierShowDepositRequiredAmount;
const getIsNoticeShown = isNotificationExist(NOTICE);
const hasProposal = (state: RootState) => {
  const { cashBonus, additionalBonus } = getGiftProposalSelector(state);
  return Boolean(cashBonus || additionalBonus);
};

/** Delay before the notice shows, in ms. */
const TYPING_PAUSE = 1_500;

/** Once typing has stopped, shows how much more to deposit for a larger cash bonus or for the additional gift. */
export function* cashierAmountChange() {
  if (!(yield* select(hasProposal))) {
    yield* hideRequiredAmountNotice();
    yield* untilGiftsLoaded();
    if (!(yield* select(hasProposal))) return;
  }
  if (yield* select(getIsNoticeShown)) return;
  yield* sleep(TYPING_PAUSE);
  // Meanwhile the player may have closed the cashier or opened its payout menu.
  if (!(yield* select(getCashierIframeDepositAmount))) return;
  if ((yield* select(getCashierIframeSelectMenu)) === 'payout') return;
  const untilClosed = Number.POSITIVE_INFINITY;
  yield* put(sagaCashierNotification(NOTICE, { status: 'warning', delay: untilClosed }));
}

export function* hideRequiredAmountNotice() {
  if (yield* select(getIsNoticeShown)) yield* put(sagaCashierNotificationClose(NOTICE));
}
