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

/** Delay before each attempt to fetch the URL, in ms. After the last one the app stops trying. */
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
  /** Theme of the last requested URL. On mount, the stored URL counts as one for the current theme. */
  const loadedTheme = useRef(theme);
  /** Player, currency and theme for which a URL is needed. A change restarts the attempts. */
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

    // Once the server has answered, its URL is kept, even if it is still for the old currency. Another one would reload
    // the page and clear the player's input.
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
    /**
     * Whether the page still has another currency than the player, and the first attempt to replace it hasn't ended.
     */
    isChangingCurrency: hasOtherCurrency && !hasFirstAttemptEnded,
    /** The page's currency, if it isn't the player's and the first attempt to replace the page has failed. */
    outdatedCurrency: hasOtherCurrency && hasFirstAttemptEnded ? chosen_currency : undefined,
  };
}
