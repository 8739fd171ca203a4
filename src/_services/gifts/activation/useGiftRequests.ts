import { ERequestStatus } from '@/core/redux/requestStatus';
import { useWork } from '@/core/saga/useWork';
import { getGiftAcceptAction, getGiftCartDepositGiftAction } from '../actions';
import type { Gift } from '../types';
import { useWhileHere } from './useWhileHere';

/** A gift that needs a deposit is activated by it, any other one by accepting it. */
export const needsDeposit = ({ type, deposit }: Gift) => type !== 'extra_cashback' && Number(deposit) > 0;

/** Gifts that are being accepted, or have been. The list that follows holds new records, and so may be pressed again. */
const accepted = new WeakSet<Gift>();

/** What the roads to an activated gift ask the server for. Both give a promise, which keeps the pressed button busy. */
export function useGiftRequests() {
  const work = useWork();
  const whileHere = useWhileHere();

  const accept = async (gift: Gift, done?: (outcome: ERequestStatus) => void) => {
    if (accepted.has(gift)) return;
    accepted.add(gift);
    const end = (outcome: ERequestStatus) => {
      if (outcome !== ERequestStatus.FULFILLED) accepted.delete(gift);
      done?.(outcome);
    };
    await work(getGiftAcceptAction(gift.id, gift.type, end));
  };

  /** Goes on once the gift lies in the deposit cart, if the player still waits for that. */
  const putIntoCart = async ({ id, type, is_choosen }: Gift, done: () => void) => {
    if (is_choosen) done();
    else await work(getGiftCartDepositGiftAction(id, type, 'set', whileHere(done)));
  };

  return { accept, putIntoCart };
}
