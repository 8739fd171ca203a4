import { ERequestStatus } from '@/core/redux/requestStatus';
import { useDispatchAndWait } from '@/core/saga/useDispatchAndWait';
import { useIfMounted } from '@/core/saga/useIfMounted';
import { getGiftAcceptAction, getGiftCartDepositGiftAction, getGiftsAction } from '../actions';
import type { Gift } from '../types';

/** Gifts that were accepted, but stay in the list until it is fetched again. */
const accepted = new WeakSet<Gift>();

/** Requests that activate a gift. They return a promise, which keeps the pressed button busy. */
export function useGiftRequests() {
  const dispatchAndWait = useDispatchAndWait();
  const ifMounted = useIfMounted();

  const accept = async (gift: Gift, done?: (outcome: ERequestStatus) => void) => {
    // Only the list is out of date.
    if (accepted.has(gift)) {
      await dispatchAndWait(getGiftsAction());
      return done?.(ERequestStatus.FULFILLED);
    }
    const onEnd = (outcome: ERequestStatus) => {
      if (outcome === ERequestStatus.FULFILLED) accepted.add(gift);
      done?.(outcome);
    };
    await dispatchAndWait(getGiftAcceptAction(gift.id, gift.type, onEnd));
  };

  const addToDepositCart = async ({ id, type, is_choosen }: Gift, done: () => void) => {
    if (is_choosen) done();
    else await dispatchAndWait(getGiftCartDepositGiftAction(id, type, 'set', ifMounted(done)));
  };

  return { accept, addToDepositCart };
}
