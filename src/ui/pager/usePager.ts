import { useState } from 'react';

/** State of a pager for a list that is divided on the client. */
export function usePager() {
  const [currentPage, handlePageChange] = useState(1);
  return { currentPage, handlePageChange };
}
