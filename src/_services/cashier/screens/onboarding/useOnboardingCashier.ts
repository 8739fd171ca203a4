import { useEffect, useEffectEvent, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { setGiftCartBonusAction } from '@/_services/gifts/actions';
import { hideOnboardingCashierGifts } from '@/_services/gifts/onboarding/actions';
import { getGiftsNotActivatedSelector } from '@/_services/gifts/selectors';
import type { Gift, GiftCartSlot } from '@/_services/gifts/types';
import { ECashierModalNames, useCashierModal } from '../../modals';

/** Time until the second page opens by itself, in ms. */
const FIRST_PAGE_TIME = 3_000;

/**
 * State of the onboarding: one page about the bonus card, then one for each type of bonus. From the second page on, the
 * bonus modal is open below the onboarding and shows the gifts that are selected here.
 */
export function useOnboardingCashier() {
  const dispatch = useDispatch();
  /** Index of the current page. */
  const [activeSlide, setActiveSlide] = useState(0);
  // The last page is only for players with additional bonuses.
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

  /** Called when the player presses the bonus card on the first page. */
  const clickByBonus = () => {
    openSecondPage();
    // With only one type of bonus, players who have found the card need no further help, so the onboarding ends. Those
    // who have only waited see the second page.
    if (pageCount === 2) closeOnboarding();
  };

  /** Opens the next page. A press on the selected gift comes without `gift`, and keeps it selected. */
  const setBonus = (slot: GiftCartSlot, gift?: Gift) => {
    const next = activeSlide + 1;
    setActiveSlide(next);
    if (gift) dispatch(setGiftCartBonusAction(gift.id, slot));
    if (next === pageCount) closeOnboarding();
  };

  return { activeSlide, pageCount, clickByBonus, setBonus, closeOnboarding };
}
