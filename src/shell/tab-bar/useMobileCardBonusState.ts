import { useDispatch } from 'react-redux';
import { setMobileCardBonusAction } from '@/_services/cashier/firstPage';

/** The deposit page's floating bonus card, which would lie over an open submenu. */
export function useMobileCardBonusState() {
  const dispatch = useDispatch();
  return {
    setMobileCardBonus: (isOpen: boolean) => {
      dispatch(setMobileCardBonusAction(isOpen));
    },
  };
}
