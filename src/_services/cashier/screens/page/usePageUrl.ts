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

/** Delay before each attempt, in ms. After the last one the URL is only fetched for another currency or theme. */
const DELAYS = [0, 2_000, 10_000, 30_000];

/** Fetches the cashier's URL again if the stored one is for another player, currency or theme. */
export function usePageUrl(mode: CashierMode) {
  const dispatch = useDispatch();
  const theme = useTheme().name;
  const currency = useUserCurrency();
  const playerId = useSelector(getUserId);
  const { chosen_currency } = useSelector(getCashierIframeUrlSelect);
  const isOwn = useSelector(getIsCashierIframeUrlOwn);
  const status = useSelector(getCashierIframeUrlStatus);
  const loadedTheme = useRef(theme);
  const target = `${playerId} ${currency} ${theme}`;
  const [attempts, setAttempts] = useState({ target: '', count: 0 });
  const count = attempts.target === target ? attempts.count : 0;
  const hasOtherCurrency = Boolean(chosen_currency) && chosen_currency !== currency;

  const fetchUrl = () => {
    loadedTheme.current = theme;
    dispatch(dorvaneMetrikaStartAction());
    dispatch(getCashierIframeAction({ mode, theme }));
  };

  const fetchIfNeeded = () => {
    if (!playerId || status === ERequestStatus.PENDING) return;
    const isOutdated = hasOtherCurrency || (chosen_currency && theme !== loadedTheme.current);
    if (isOwn && !isOutdated) return;

    const delay = DELAYS[count];
    if (delay === undefined) return;
    const timer = setTimeout(() => {
      setAttempts({ target, count: count + 1 });
      fetchUrl();
    }, delay);
    return () => clearTimeout(timer);
  };
  // The mode isn't a dependency: a change of mode needs no new URL.
  useOnChange(fetchIfNeeded, playerId, currency, theme, chosen_currency, isOwn, status);

  const isFetched = count > 1 || (count === 1 && status !== ERequestStatus.PENDING);
  return {
    fetchUrl,
    /** The URL for the player's currency is still being fetched. */
    isFetching: hasOtherCurrency && !isFetched,
    /** Currency of the page, if the URL for the player's currency couldn't be fetched. */
    outdatedCurrency: hasOtherCurrency && isFetched ? chosen_currency : undefined,
  };
}
