import { useStore } from 'react-redux';
import type { RootState } from '@/app/state';
import { pressBack } from '@/platform/backHandlers';
import { getModals } from '../modals/selectors';

/** Returns a function that closes the open modal as "back" does. It would cover the page that a notice leads to. */
export function useLeaveModal() {
  const { getState } = useStore<RootState>();
  return () => {
    if (getModals(getState()).length > 0) pressBack();
  };
}
