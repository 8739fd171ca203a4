/*
 * Gives components the free-money promotions for the current language, together with their count,
 * loading state and request.
 */
import { useMemo } from 'react';
import { useSelector } from 'react-redux';
import { usePromotionsFetch } from '@/_services/promotions/failures';
import { useListLoaded } from '@/_services/promotions/hooks';
import { EInitDataServices } from '@/core/init-data/enums';
import { getIsServiceEnabledSelector } from '@/core/init-data/selectors';
import { useLang } from '@/core/language/hooks';
import { getFreeMoneyWidgets } from './actions';
import { getFreeMoneyRequestStatusSelector, getFreeMoneyWidgetsSelector } from './selectors';

/** Fetches and returns the free-money promotions. */
export function useFreeMoneyGetData() {
  const lang = useLang() ?? '';
  // Each factory call makes a selector with its own cache. Without `useMemo`, every render would
  // start with an empty cache and build a new array.
  const freeMoneyWidgets = useSelector(useMemo(() => getFreeMoneyWidgetsSelector(lang), [lang]));
  const status = useSelector(getFreeMoneyRequestStatusSelector);
  const isEnabled = useSelector(getIsServiceEnabledSelector(EInitDataServices.FREE_MONEY));
  // While the service is disabled, no action is passed, so there is nothing to dispatch.
  const request = usePromotionsFetch(isEnabled ? getFreeMoneyWidgets() : undefined, status);
  return {
    freeMoneyWidgets,
    freeMoneyWidgetsSize: freeMoneyWidgets.length,
    isFreeMoneyLoaded: useListLoaded(status, freeMoneyWidgets.length),
    request,
  };
}
