/*
 * Loads the sign-in history page by page. The requested page is local state and the loaded one is
 * in the store, so they differ during a load and after a failure.
 */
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
  const [requestedPage, setRequestedPage] = useState(activePage);

  const request = useFetch(requestStatus, getAuthHistoryAction(requestedPage));
  useEffect(() => () => void dispatch(clearAuthHistory()), [dispatch]);

  return {
    history,
    // If loading a page fails, the rows of the previous page are still shown.
    page: requestStatus === ERequestStatus.REJECTED ? activePage : requestedPage,
    // Setting the same page again would change nothing, so it retries instead. If page 3 fails
    // while page 2 is shown, pressing 3 repeats the request.
    handlePageChange: (page: number) => (page === requestedPage ? request.retry() : setRequestedPage(page)),
    ...request,
  };
}
