import { useEffect, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { useAskAnew } from '@/core/questions/useAsk';
import { ERequestStatus } from '@/core/redux/requestStatus';
import { useStatusReached } from '@/core/redux/useStatusReached';
import { clearAuthHistory, getAuthHistoryAction } from '../actions';
import { getAuthHistorySelector } from '../selectors';

export function useAythorizationHistory() {
  const dispatch = useDispatch();
  const history = useSelector(getAuthHistorySelector);
  const { activePage, requestStatus } = history;
  const [page, setPage] = useState(activePage);

  const request = useAskAnew(requestStatus, getAuthHistoryAction(page));
  useEffect(() => () => void dispatch(clearAuthHistory()), [dispatch]);

  // The pager goes back to the page whose rows are still there.
  useStatusReached(requestStatus, ERequestStatus.REJECTED, () => setPage(activePage));

  return { history, page, handlePageChange: setPage, ...request };
}
