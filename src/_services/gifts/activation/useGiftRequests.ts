import { useEffect, useRef } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { ERequestStatus } from '@/core/redux/requestStatus';
import { getGiftAcceptAction, getGiftCartDepositGiftAction } from '../actions';
import { getCartDepositGiftStatus } from '../selectors';
import type { Gift } from '../types';

/** A gift that needs a deposit is activated by it, any other one by accepting it. */
export const needsDeposit = ({ type, deposit }: Gift) => type !== 'extra_cashback' && Number(deposit) > 0;

/** What the roads to an activated gift ask the server for. A second press does nothing while the first one runs. */
export function useGiftRequests() {
  const dispatch = useDispatch();
  const accepting = useRef(new Set<string>());
  const cartStatus = useSelector(getCartDepositGiftStatus);
  const isOpen = useRef(false);
  useEffect(() => {
    isOpen.current = true;
    return () => {
      isOpen.current = false;
    };
  }, []);

  /** A window that the player has closed meanwhile leads nowhere: by now a game may be running. */
  const whileOpen = (done: () => void) => () => {
    if (isOpen.current) done();
  };

  const accept = ({ id, type }: Gift, done?: (outcome: ERequestStatus) => void) => {
    if (accepting.current.has(id)) return;
    accepting.current.add(id);
    const end = (outcome: ERequestStatus) => {
      accepting.current.delete(id);
      done?.(outcome);
    };
    dispatch(getGiftAcceptAction(id, type, end));
  };

  /** Goes on once the gift lies in the deposit cart. */
  const putIntoCart = ({ id, type, is_choosen }: Gift, done: () => void) => {
    if (is_choosen) done();
    else if (cartStatus !== ERequestStatus.PENDING) {
      dispatch(getGiftCartDepositGiftAction(id, type, 'set', whileOpen(done)));
    }
  };

  return { accept, putIntoCart, whileOpen };
}
