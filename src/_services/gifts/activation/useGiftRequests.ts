import { ERequestStatus } from '@/core/redux/requestStatus';
import { useIfMounted } from '@/core/saga/useIfMounted';
import { useWork } from '@/core/saga/useWork';
import { getGiftAcceptAction, getGiftCartDepositGiftAction, getGiftsAction } from '../actions';
import type { Gift } from '../types';

/** Gifts that wait for the list without them. It holds new records, which may be pressed again. */
const accepted = new WeakSet<Gift>();

/** What the roads to an activated gift ask the server for. Both give a promise, which keeps the pressed button busy. */
export function useGiftRequests() {
  const work = useWork();
  const ifMounted = useIfMounted();

  const accept = async (gift: Gift, done?: (outcome: ERequestStatus) => void) => {
    // That list has yet to come, or failed to.
    if (accepted.has(gift)) return work(getGiftsAction());
    const end = (outcome: ERequestStatus) => {
      if (outcome === ERequestStatus.FULFILLED) accepted.add(gift);
      done?.(outcome);
    };
    await work(getGiftAcceptAction(gift.id, gift.type, end));
  };

  /** Goes on once the gift lies in the deposit cart, if the player still waits for that. */
  const putIntoCart = async ({ id, type, is_choosen }: Gift, done: () => void) => {
    if (is_choosen) done();
    else await work(getGiftCartDepositGiftAction(id, type, 'set', ifMounted(done)));
  };

  return { accept, putIntoCart };
}
