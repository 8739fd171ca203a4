import { useRef } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { ERequestStatus } from '@/core/redux/requestStatus';
import { getGiftAcceptAction, getGiftCartDepositGiftAction } from '../actions';
import { getCartDepositGiftStatus } from '../selectors';
import type { Gift } from '../types';
import { useWhileHere } from './useWhileHere';

/** A gift that needs a deposit is activated by it, any other one by accepting it. */
export const needsDeposit = ({ type, deposit }: Gift) => type !== 'extra_cashback' && Number(deposit) > 0;

/** Gifts that are being accepted, or have been. The list that follows holds new records, and so may be pressed again. */
const accepted = new WeakSet<Gift>();

/** What the roads to an activated gift ask the server for. A second press does nothing while the first one runs. */
export function useGiftRequests() {
  const dispatch = useDispatch();
  const cartStatus = useSelector(getCartDepositGiftStatus);
  /** Another window's request may still be on its way: it holds back nobody here. */
  const hasAsked = useRef(false);
  const whileHere = useWhileHere();

  const accept = (gift: Gift, done?: (outcome: ERequestStatus) => void) => {
    if (accepted.has(gift)) return;
    accepted.add(gift);
    const end = (outcome: ERequestStatus) => {
      if (outcome !== ERequestStatus.FULFILLED) accepted.delete(gift);
      done?.(outcome);
    };
    dispatch(getGiftAcceptAction(gift.id, gift.type, end));
  };

  /** Goes on once the gift lies in the deposit cart, if the player still waits for that. */
  const putIntoCart = ({ id, type, is_choosen }: Gift, done: () => void) => {
    if (is_choosen) done();
    else if (!hasAsked.current || cartStatus !== ERequestStatus.PENDING) {
      hasAsked.current = true;
      dispatch(getGiftCartDepositGiftAction(id, type, 'set', whileHere(done)));
    }
  };

  return { accept, putIntoCart };
}
