import { useEffect, useEffectEvent, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { setGiftCartBonusAction } from '@/_services/gifts/actions';
import { hideOnboardingCashierGifts } from '@/_services/gifts/onboarding/actions';
import { getGiftsNotActivatedSelector } from '@/_services/gifts/selectors';
import type { Gift, GiftCartSlot } from '@/_services/gifts/types';
import { ECashierModalNames, useCashierModal } from '../../modals';

/** Time until the second page opens by itself, in ms. */
const FIRST_PAGE_TIME = 3_000;

/** State of the onboarding: one page about the bonus card, then one for each type of bonus. */
export function useOnboardingCashier() {
  const dispatch = useDispatch();
  const [activeSlide, setActiveSlide] = useState(0);
  const pageCount = useSelector(getGiftsNotActivatedSelector('additional_bonus')).length ? 3 : 2;
  const showBonuses = useCashierModal(ECashierModalNames.cashierSelectBonus);
  const closeOnboarding = () => void dispatch(hideOnboardingCashierGifts());

  const openSecondPage = () => {
    setActiveSlide(1);
    showBonuses();
  };
  const leaveFirstPage = useEffectEvent(() => {
    if (activeSlide === 0) openSecondPage();
  });
  useEffect(() => {
    const timer = setTimeout(() => leaveFirstPage(), FIRST_PAGE_TIME);
    return () => clearTimeout(timer);
  }, []);

  const clickByBonus = () => {
    openSecondPage();
    // With only one type of bonus, players who have found the card need no further help.
    if (pageCount === 2) closeOnboarding();
  };

  /** `gift` is missing if the player presses the gift that is already selected. */
  const setBonus = (slot: GiftCartSlot, gift?: Gift) => {
    const next = activeSlide + 1;
    setActiveSlide(next);
    if (gift) dispatch(setGiftCartBonusAction(gift.id, slot));
    if (next === pageCount) closeOnboarding();
  };

  return { activeSlide, pageCount, clickByBonus, setBonus, closeOnboarding };
}
