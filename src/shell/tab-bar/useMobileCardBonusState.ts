import { useDispatch } from 'react-redux';
import { setMobileCardBonusAction } from '@/_services/cashier/firstBundle';

/** Shows or hides the deposit page's floating bonus card, which would cover an open submenu. */
export function useMobileCardBonusState() {
  const dispatch = useDispatch();
  return {
    setMobileCardBonus: (isOpen: boolean) => {
      dispatch(setMobileCardBonusAction(isOpen));
    },
  };
}
