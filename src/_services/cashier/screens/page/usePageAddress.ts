import { useEffect, useRef } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { useUserCurrency } from '@/_services/user/hooks';
import { getUserId } from '@/_services/user/selectors';
import { ERequestStatus } from '@/core/redux/requestStatus';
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
  const tries = useRef({ of: '', count: 0 });

  const ask = () => {
    shownTheme.current = theme;
    dispatch(dorvaneMetrikaStartAction());
    dispatch(getCashierIframeAction({ mode, theme }));
  };

  // biome-ignore lint/correctness/useExhaustiveDependencies: another mode needs no other address
  useEffect(() => {
    if (!playerId || status === ERequestStatus.PENDING) return;
    const isOutdated = chosen_currency && (chosen_currency !== currency || theme !== shownTheme.current);
    if (isOwn && !isOutdated) return;

    const wanted = `${playerId} ${currency} ${theme}`;
    if (tries.current.of !== wanted) tries.current = { of: wanted, count: 0 };
    const pause = PAUSES[tries.current.count];
    if (pause === undefined) return;
    const timer = setTimeout(() => {
      tries.current.count += 1;
      ask();
    }, pause);
    return () => clearTimeout(timer);
  }, [playerId, currency, theme, chosen_currency, isOwn, status]);

  return ask;
}
