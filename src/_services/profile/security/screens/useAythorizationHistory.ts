import { useEffect, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { ERequestStatus } from '@/core/redux/requestStatus';
import { useStatusReached } from '@/core/redux/useStatusReached';
import { clearAuthHistory, getAuthHistoryAction } from '../actions';
import { getAuthHistorySelector } from '../selectors';

export function useAythorizationHistory() {
  const dispatch = useDispatch();
  const history = useSelector(getAuthHistorySelector);
  const { activePage, requestStatus: status } = history;
  const [page, setPage] = useState(activePage);

  useEffect(() => {
    dispatch(getAuthHistoryAction());
    return () => void dispatch(clearAuthHistory());
  }, [dispatch]);

  // The pager goes back to the page whose rows are still there.
  useStatusReached(status, ERequestStatus.REJECTED, () => setPage(activePage));

  const handlePageChange = (asked: number) => {
    setPage(asked);
    dispatch(getAuthHistoryAction(asked));
  };
  return { history, page, handlePageChange, status, retry: () => void dispatch(getAuthHistoryAction()) };
}
