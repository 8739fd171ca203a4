import { useMemo } from 'react';
import { useSelector } from 'react-redux';
import { useRequest } from '@/_services/promotions/failures';
import { hasArrived } from '@/_services/promotions/hooks';
import { EInitDataServices } from '@/core/init-data/enums';
import { getIsServiceEnabledSelector } from '@/core/init-data/selectors';
import { useLang } from '@/core/language/hooks';
import { getFreeMoneyWidgets } from './actions';
import { getFreeMoneyRequestStatusSelector, getFreeMoneyWidgetsSelector } from './selectors';

/** What is given away; who uses it asks for it. */
export function useFreeMoneyGetData() {
  const lang = useLang() ?? '';
  const freeMoneyWidgets = useSelector(useMemo(() => getFreeMoneyWidgetsSelector(lang), [lang]));
  const status = useSelector(getFreeMoneyRequestStatusSelector);
  const isOn = useSelector(getIsServiceEnabledSelector(EInitDataServices.FREE_MONEY));
  const request = useRequest(isOn ? getFreeMoneyWidgets() : undefined, status);
  return {
    freeMoneyWidgets,
    freeMoneyWidgetsSize: freeMoneyWidgets.length,
    isFreeMoneyLoaded: hasArrived(status, freeMoneyWidgets.length),
    request,
  };
}
