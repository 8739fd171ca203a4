import dayjs, { type Dayjs } from 'dayjs';
import { useEffect, useRef, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { useToday } from '@/core/date/useToday';
import { inBackground } from '@/core/queries/backgroundFetch';
import { useFetch } from '@/core/queries/useFetch';
import { ERequestStatus } from '@/core/redux/requestStatus';
import { useEffectOn } from '@/core/useEffectOn';
import { getActiveBonusesRequestStatusSelector, getActiveBonusesSelector } from '../active-bonuses/selectors';
import { getBonusHistoryAction } from './actions';
import {
  getBonusHistoryData,
  getBonusHistoryDataStatus,
  getBonusHistoryPageCount,
  getBonusHistoryTotal,
} from './selectors';

export function useBonusHistory() {
  const dispatch = useDispatch();
  const [pageNum, setPageNum] = useState(1);
  const today = useToday();
  const [selectedRange, setSelectedRange] = useState<readonly [Dayjs, Dayjs]>();
  // The default range ends with the day, so that it includes bonuses that start while the page is open.
  const dateRange = selectedRange ?? [dayjs(today).subtract(1, 'month'), dayjs(today).endOf('day')];
  const areActiveBonusesLoaded = useSelector(getActiveBonusesRequestStatusSelector) === ERequestStatus.FULFILLED;
  const activeIds = useSelector(getActiveBonusesSelector)
    .map(({ bonustransaction }) => bonustransaction)
    .join();

  const [dateFrom, dateTo] = dateRange;
  const status = useSelector(getBonusHistoryDataStatus);
  const action = getBonusHistoryAction({ pageNum, dateFrom, dateTo });
  const request = useFetch(status, action);

  // The first list of active bonuses causes no refetch, since the server would reject a second request so soon.
  const lastActiveIds = useRef<string>(undefined);
  const refetchOnChange = () => {
    if (!areActiveBonusesLoaded || lastActiveIds.current === activeIds) return;
    if (lastActiveIds.current !== undefined) dispatch(inBackground(action));
    lastActiveIds.current = activeIds;
  };
  useEffectOn(refetchOnChange, areActiveBonusesLoaded, activeIds);

  const pageCount = useSelector(getBonusHistoryPageCount);
  const isPageMissing = status === ERequestStatus.FULFILLED && pageCount > 0 && pageNum > pageCount;
  useEffect(() => {
    if (isPageMissing) setPageNum(pageCount);
  }, [isPageMissing, pageCount]);

  return {
    bonuses: useSelector(getBonusHistoryData),
    total: useSelector(getBonusHistoryTotal),
    pageCount,
    request,
    pageNum,
    setPageNum,
    dateRange,
    onChangeDateRange: (start: Date, end: Date) =>
      setSelectedRange([dayjs(start).startOf('day'), dayjs(end).endOf('day')]),
  };
}
