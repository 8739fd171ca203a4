import { useMemo } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { EInitDataServices } from '@/core/init-data/enums';
import { getIsServiceEnabledSelector } from '@/core/init-data/selectors';
import { useLang } from '@/core/language/hooks';
import { ERequestStatus } from '@/core/redux/requestStatus';
import { useAsk } from '@/core/redux/useAsk';
import { getFreeMoneyWidgets } from './actions';
import { getFreeMoneyRequestStatusSelector, getFreeMoneyWidgetsSelector } from './selectors';

/** What is given away; who uses it first asks for it. */
export function useFreeMoneyGetData() {
  const dispatch = useDispatch();
  const lang = useLang() ?? '';
  const freeMoneyWidgets = useSelector(useMemo(() => getFreeMoneyWidgetsSelector(lang), [lang]));
  const status = useSelector(getFreeMoneyRequestStatusSelector);
  const isOn = useSelector(getIsServiceEnabledSelector(EInitDataServices.FREE_MONEY));
  useAsk(isOn ? status : ERequestStatus.PENDING, () => dispatch(getFreeMoneyWidgets()));
  return {
    freeMoneyWidgets,
    freeMoneyWidgetsSize: freeMoneyWidgets.length,
    isFreeMoneyLoaded: status === ERequestStatus.FULFILLED,
  };
}
