import { useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { getGiftCartDepositGiftAction, undoGiftCartBonusAction } from '@/_services/gifts/actions';
import {
  getGiftDataSelector,
  getGiftsChosenSelector,
  getGiftsRequestStatusSelector,
} from '@/_services/gifts/selectors';
import type { Gift, GiftCartSlot } from '@/_services/gifts/types';
import { isSameId } from '@/core/http/readers';
import { ERequestStatus } from '@/core/redux/requestStatus';
import { useEffectOn } from '@/core/useEffectOn';
import { ECashierModalNames, useCashierModalClose } from '../../modals';

/** State of the modal that selects bonuses. The server's cart only changes when the player confirms the selection. */
export function useSelectBonus() {
  const hideModal = useCashierModalClose(ECashierModalNames.cashierSelectBonus);
  const slots = { cash_bonus: useSlot('cash_bonus'), additional_bonus: useSlot('additional_bonus') };
  const isBlank = useSelector(getGiftDataSelector).length === 0;
  const isLoaded = useSelector(getGiftsRequestStatusSelector) === ERequestStatus.FULFILLED;
  return {
    /** The gifts load again after a change of language. Without them, the selection couldn't be saved. */
    isLoading: isBlank && !isLoaded,
    currentCashBonus: slots.cash_bonus.selected,
    currentAdditionBonus: slots.additional_bonus.selected,
    onSelectBonus: (slot: GiftCartSlot, gift?: Gift) => slots[slot].select(gift?.id),
    onApplySelectedBonuses: () => {
      for (const slot of Object.values(slots)) slot.save();
      hideModal();
    },
    closeModal: () => {
      hideModal();
      for (const slot of Object.values(slots)) slot.undo();
    },
  };
}

function useSlot(slot: GiftCartSlot) {
  const dispatch = useDispatch();
  const inCart = useSelector(getGiftsChosenSelector(slot));
  const [selectedId, select] = useState(inCart?.id);
  const selected = useSelector(getGiftDataSelector).find(({ id }) => isSameId(id, selectedId));
  // The onboarding, shown above this modal, selects gifts by putting them into the cart in the store.
  useEffectOn(() => inCart && select(inCart.id), inCart?.id);
  return {
    selected,
    select,
    save: () => {
      const gift = selected ?? inCart;
      if (gift) dispatch(getGiftCartDepositGiftAction(gift.id, gift.type, selected ? 'set' : 'unset'));
    },
    /** Reverts a selection in the onboarding, which has changed the cart only in the store. */
    undo: () => dispatch(undoGiftCartBonusAction(slot)),
  };
}
