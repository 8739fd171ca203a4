import { useMemo } from 'react';
import { useSelector } from 'react-redux';
import { hasArrived, useList } from '@/_services/promotions/hooks';
import { EInitDataServices } from '@/core/init-data/enums';
import { getIsServiceEnabledSelector } from '@/core/init-data/selectors';
import { useLang } from '@/core/language/hooks';
import { getFreeMoneyWidgets } from './actions';
import { getFreeMoneyRequestStatusSelector, getFreeMoneyWidgetsSelector } from './selectors';

/** What is given away; who uses it first asks for it. */
export function useFreeMoneyGetData() {
  const lang = useLang() ?? '';
  const freeMoneyWidgets = useSelector(useMemo(() => getFreeMoneyWidgetsSelector(lang), [lang]));
  const status = useSelector(getFreeMoneyRequestStatusSelector);
  const isOn = useSelector(getIsServiceEnabledSelector(EInitDataServices.FREE_MONEY));
  const request = useList(getFreeMoneyWidgets(), status, isOn);
  return {
    freeMoneyWidgets,
    freeMoneyWidgetsSize: freeMoneyWidgets.length,
    isFreeMoneyLoaded: hasArrived(status, freeMoneyWidgets.length),
    request,
  };
}
