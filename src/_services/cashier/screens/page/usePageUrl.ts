import { useRef, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { useUserCurrency } from '@/_services/user/hooks';
import { getUserId } from '@/_services/user/selectors';
import { ERequestStatus } from '@/core/redux/requestStatus';
import { useEffectOn } from '@/core/useEffectOn';
import { useTheme } from '@/ui/theme';
import { dorvaneMetrikaStartAction, getCashierIframeAction } from '../../actions';
import { getCashierIframeUrlSelect, getCashierIframeUrlStatus, getIsCashierUrlForCurrentPlayer } from '../../selectors';
import type { CashierMode } from '../../types';

/** Delay before each attempt to fetch the URL, in ms. */
const ATTEMPT_DELAYS = [0, 2_000, 10_000, 30_000];

/** Refetches the cashier's URL if the stored one is for another player, currency or theme. */
export function usePageUrl(mode: CashierMode) {
  const dispatch = useDispatch();
  const theme = useTheme().name;
  const currency = useUserCurrency();
  const playerId = useSelector(getUserId);
  const { chosen_currency } = useSelector(getCashierIframeUrlSelect);
  const isForCurrentPlayer = useSelector(getIsCashierUrlForCurrentPlayer);
  const status = useSelector(getCashierIframeUrlStatus);
  /** Theme of the last requested URL. */
  const loadedTheme = useRef(theme);
  /** A change of the target restarts the attempts. */
  const target = `${playerId} ${currency} ${theme}`;
  const [attempts, setAttempts] = useState({ target: '', count: 0 });
  const attemptCount = attempts.target === target ? attempts.count : 0;
  const hasOtherCurrency = Boolean(chosen_currency) && chosen_currency !== currency;

  const fetchUrl = () => {
    loadedTheme.current = theme;
    dispatch(dorvaneMetrikaStartAction());
    dispatch(getCashierIframeAction({ mode, theme }));
  };

  const fetchIfNeeded = () => {
    if (!playerId || status === ERequestStatus.PENDING) return;
    // A URL without `chosen_currency` is valid for any currency and theme.
    const isOutdated = hasOtherCurrency || (Boolean(chosen_currency) && theme !== loadedTheme.current);
    if (isForCurrentPlayer && !isOutdated) return;

    // Once the server has answered, its URL is kept, since another one would clear the player's input.
    const isAnswered = attemptCount > 0 && status === ERequestStatus.FULFILLED;
    if (isAnswered) return;

    const delay = ATTEMPT_DELAYS[attemptCount];
    if (delay === undefined) return;
    const timer = setTimeout(() => {
      setAttempts({ target, count: attemptCount + 1 });
      fetchUrl();
    }, delay);
    return () => clearTimeout(timer);
  };
  // The mode isn't a dependency: a change of mode needs no new URL.
  useEffectOn(fetchIfNeeded, playerId, currency, theme, chosen_currency, isForCurrentPlayer, status);

  const hasFirstAttemptEnded = attemptCount > 1 || (attemptCount === 1 && status !== ERequestStatus.PENDING);
  return {
    fetchUrl,
    isChangingCurrency: hasOtherCurrency && !hasFirstAttemptEnded,
    outdatedCurrency: hasOtherCurrency && hasFirstAttemptEnded ? chosen_currency : undefined,
  };
}
