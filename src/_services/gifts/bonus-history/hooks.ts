import dayjs from 'dayjs';
import { useEffect, useRef, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { inBackground } from '@/core/queries/backgroundFetch';
import { useFetch } from '@/core/queries/useFetch';
import { ERequestStatus } from '@/core/redux/requestStatus';
import { useOnChange } from '@/core/useOnChange';
import { getActiveBonusesRequestStatusSelector, getActiveBonusesSelector } from '../active-bonuses/selectors';
import { getBonusHistoryAction } from './actions';
import {
  getBonusHistoryData,
  getBonusHistoryDataStatus,
  getBonusHistoryPageCount,
  getBonusHistoryTotal,
} from './selectors';

/** The bonuses of a range of days, page by page. A bonus that ends or begins changes them. */
export function useBonusHistory() {
  const dispatch = useDispatch();
  const [pageNum, setPageNum] = useState(1);
  const [date, setDate] = useState(() => [dayjs().subtract(1, 'month'), dayjs()] as const);
  const areBonusesLoaded = useSelector(getActiveBonusesRequestStatusSelector) === ERequestStatus.FULFILLED;
  const running = useSelector(getActiveBonusesSelector)
    .map(({ bonustransaction }) => bonustransaction)
    .join();

  const [dateFrom, dateTo] = date;
  const status = useSelector(getBonusHistoryDataStatus);
  const question = getBonusHistoryAction({ pageNum, dateFrom, dateTo });
  const request = useFetch(status, question);

  // Their first list comes right after the page was asked for, and the server refuses who asks again so soon.
  const known = useRef<string>(undefined);
  const follow = () => {
    if (!areBonusesLoaded || known.current === running) return;
    if (known.current !== undefined) dispatch(inBackground(question));
    known.current = running;
  };
  useOnChange(follow, areBonusesLoaded, running);

  // Another range may have fewer pages than the one that was open.
  const pageCount = useSelector(getBonusHistoryPageCount);
  const isBeyond = status === ERequestStatus.FULFILLED && pageCount > 0 && pageNum > pageCount;
  useEffect(() => {
    if (isBeyond) setPageNum(pageCount);
  }, [isBeyond, pageCount]);

  return {
    bonuses: useSelector(getBonusHistoryData),
    total: useSelector(getBonusHistoryTotal),
    pageCount,
    request,
    pageNum,
    setPageNum,
    date,
    /** The calendar names days by a moment in them; both count as a whole. */
    onChangeDateRange: (start: Date, end: Date) => setDate([dayjs(start).startOf('day'), dayjs(end).endOf('day')]),
  };
}
