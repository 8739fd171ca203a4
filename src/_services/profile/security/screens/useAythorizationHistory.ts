import { useEffect, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { useFetch } from '@/core/queries/useFetch';
import { ERequestStatus } from '@/core/redux/requestStatus';
import { clearAuthHistory, getAuthHistoryAction } from '../actions';
import { getAuthHistorySelector } from '../selectors';

export function useAythorizationHistory() {
  const dispatch = useDispatch();
  const history = useSelector(getAuthHistorySelector);
  const { activePage, requestStatus } = history;
  const [wanted, setWanted] = useState(activePage);

  const request = useFetch(requestStatus, getAuthHistoryAction(wanted));
  useEffect(() => () => void dispatch(clearAuthHistory()), [dispatch]);

  return {
    history,
    // The rows of the former page are still there when another one fails to come.
    page: requestStatus === ERequestStatus.REJECTED ? activePage : wanted,
    handlePageChange: (page: number) => (page === wanted ? request.retry() : setWanted(page)),
    ...request,
  };
}
