import { useState } from 'react';

/** The page of a list that its screen divides by itself. */
export function usePager() {
  const [currentPage, handlePageChange] = useState(1);
  return { currentPage, handlePageChange };
}
