import { useRef, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { useUserCurrency } from '@/_services/user/hooks';
import { getUserId } from '@/_services/user/selectors';
import { ERequestStatus } from '@/core/redux/requestStatus';
import { useOnChange } from '@/core/useOnChange';
import { useTheme } from '@/ui/theme';
import { dorvaneMetrikaStartAction, getCashierIframeAction } from '../../actions';
import { getCashierIframeUrlSelect, getCashierIframeUrlStatus, getIsCashierIframeUrlOwn } from '../../selectors';
import type { CashierMode } from '../../types';

/** How long to wait before each try, in milliseconds. After the last one only another currency or theme helps. */
const PAUSES = [0, 2_000, 10_000, 30_000];

/** Asks for another address when the one at hand is another player's, or made for another currency or theme. */
export function usePageAddress(mode: CashierMode) {
  const dispatch = useDispatch();
  const theme = useTheme().name;
  const currency = useUserCurrency();
  const playerId = useSelector(getUserId);
  const { chosen_currency } = useSelector(getCashierIframeUrlSelect);
  const isOwn = useSelector(getIsCashierIframeUrlOwn);
  const status = useSelector(getCashierIframeUrlStatus);
  const shownTheme = useRef(theme);
  const wanted = `${playerId} ${currency} ${theme}`;
  const [tries, setTries] = useState({ of: '', count: 0 });
  const count = tries.of === wanted ? tries.count : 0;
  const isForeign = Boolean(chosen_currency) && chosen_currency !== currency;

  const ask = () => {
    shownTheme.current = theme;
    dispatch(dorvaneMetrikaStartAction());
    dispatch(getCashierIframeAction({ mode, theme }));
  };

  const askIfNeeded = () => {
    if (!playerId || status === ERequestStatus.PENDING) return;
    const isOutdated = isForeign || (chosen_currency && theme !== shownTheme.current);
    if (isOwn && !isOutdated) return;

    const pause = PAUSES[count];
    if (pause === undefined) return;
    const timer = setTimeout(() => {
      setTries({ of: wanted, count: count + 1 });
      ask();
    }, pause);
    return () => clearTimeout(timer);
  };
  // Another mode needs no other address.
  useOnChange(askIfNeeded, playerId, currency, theme, chosen_currency, isOwn, status);

  const isAnswered = count > 1 || (count === 1 && status !== ERequestStatus.PENDING);
  return {
    askForAddress: ask,
    /** The page of the player's own currency may still come. */
    isAwaited: isForeign && !isAnswered,
    /** In which the page stays, since the player's own has brought no other page. */
    formerCurrency: isForeign && isAnswered ? chosen_currency : undefined,
  };
}
