/*
 * Picks a card's ratio by the layout version in the Redux store, so components that call the hook
 * render again when that version changes.
 */
import { useSelector } from 'react-redux';
import { getLayoutVersionSelector } from '@/core/system-layout/selectors';
import { ELayoutVersion } from '@/core/system-layout/types';

/**
 * A full `Record`, so a layout version without both numbers does not compile.
 */
const ratios: Record<ELayoutVersion, { casino: number; live: number }> = {
  [ELayoutVersion.B2B1]: { casino: 0.86, live: 1.14 },
  [ELayoutVersion.B2B2]: { casino: 1, live: 1 },
  [ELayoutVersion.B2C1]: { casino: 0.86, live: 1 },
};

/** Returns a card's aspect ratio. `isLd` is for live tables. */
export function useCardRatio({ isLd = false } = {}) {
  return ratios[useSelector(getLayoutVersionSelector)][isLd ? 'live' : 'casino'];
}
