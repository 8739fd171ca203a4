import { useEffect, useEffectEvent, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { setGiftCartBonusAction } from '@/_services/gifts/actions';
import { hideOnboardingCashierGifts } from '@/_services/gifts/onboarding/actions';
import { getGiftsNotActivatedSelector } from '@/_services/gifts/selectors';
import type { Gift, GiftCartSlot } from '@/_services/gifts/types';
import { ECashierModalNames, useCashierModal } from '../../modals';

/** How long the first page waits for a tap. */
const PATIENCE = 3_000;

/** Leads from page to page. The window with the bonuses opens beneath, and takes over what is marked here. */
export function useOnboardingCashier() {
  const dispatch = useDispatch();
  const [activeSlide, setActiveSlide] = useState(0);
  const pageCount = useSelector(getGiftsNotActivatedSelector('additional_bonus')).length ? 3 : 2;
  const showBonuses = useCashierModal(ECashierModalNames.cashierSelectBonus);
  const closeOnboarding = () => void dispatch(hideOnboardingCashierGifts());

  const goOn = useEffectEvent(() => {
    if (activeSlide > 0) return;
    setActiveSlide(1);
    showBonuses();
  });
  useEffect(() => {
    const timer = setTimeout(() => goOn(), PATIENCE);
    return () => clearTimeout(timer);
  }, []);

  const clickByBonus = () => {
    setActiveSlide(1);
    showBonuses();
    if (pageCount === 2) closeOnboarding();
  };

  const setBonus = (slot: GiftCartSlot, gift?: Gift) => {
    const next = activeSlide + 1;
    setActiveSlide(next);
    if (gift) dispatch(setGiftCartBonusAction(gift.id, slot));
    if (next === pageCount) closeOnboarding();
  };

  return { activeSlide, pageCount, clickByBonus, setBonus, closeOnboarding };
}
