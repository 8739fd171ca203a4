import { useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { getGiftCartDepositGiftAction, undoGiftCartBonusAction } from '@/_services/gifts/actions';
import { getGiftDataSelector, getGiftsChosenSelector } from '@/_services/gifts/selectors';
import type { Gift, GiftCartSlot } from '@/_services/gifts/types';
import { isSameId } from '@/core/http/readers';
import { useEffectOn } from '@/core/useEffectOn';
import { ECashierModalNames, useCashierModalClose } from '../../modals';

/** State of the modal that selects bonuses. The cart only changes when the player confirms the selection. */
export function useSelectBonus() {
  const dispatch = useDispatch();
  const hide = useCashierModalClose(ECashierModalNames.cashierSelectBonus);
  const gifts = useSelector(getGiftDataSelector);
  const cashInCart = useSelector(getGiftsChosenSelector('cash_bonus'));
  const additionalInCart = useSelector(getGiftsChosenSelector('additional_bonus'));
  const [cashId, setCashId] = useSelectedId(cashInCart);
  const [additionalId, setAdditionalId] = useSelectedId(additionalInCart);
  const currentCashBonus = gifts.find(({ id }) => isSameId(id, cashId));
  const currentAdditionBonus = gifts.find(({ id }) => isSameId(id, additionalId));

  const onSelectBonus = (slot: GiftCartSlot, gift?: Gift) => {
    if (slot === 'cash_bonus') setCashId(gift?.id);
    if (slot === 'additional_bonus') setAdditionalId(gift?.id);
  };

  /** Puts the chosen gift into the cart. If none is chosen, removes the gift that is in the cart. */
  const updateCart = (chosen?: Gift, inCart?: Gift) => {
    const gift = chosen ?? inCart;
    if (gift) dispatch(getGiftCartDepositGiftAction(gift.id, gift.type, chosen ? 'set' : 'unset'));
  };
  const onApplySelectedBonuses = () => {
    updateCart(currentCashBonus, cashInCart);
    updateCart(currentAdditionBonus, additionalInCart);
    hide();
  };

  /** Also undoes the onboarding's changes to the cart, which exist only in the store. */
  const closeModal = () => {
    hide();
    dispatch(undoGiftCartBonusAction('cash_bonus'));
    dispatch(undoGiftCartBonusAction('additional_bonus'));
  };

  return { currentCashBonus, currentAdditionBonus, onSelectBonus, onApplySelectedBonuses, closeModal };
}

/**
 * Id of the selected gift. It changes with the gift in the cart, but stays when the cart becomes empty: a refetch removes
 * gifts that were selected in the onboarding, since the server doesn't save them.
 */
function useSelectedId(inCart?: Gift) {
  const [id, setId] = useState(inCart?.id);
  useEffectOn(() => inCart && setId(inCart.id), inCart?.id);
  return [id, setId] as const;
}
