import { useWindowDimensions } from 'react-native';
import { useSelector } from 'react-redux';
import { getLayoutVersionSelector } from '@/core/system-layout/selectors';
import { ELayoutVersion } from '@/core/system-layout/types';

const nominalWidths: Record<ELayoutVersion, { casino: number; live: number }> = {
  [ELayoutVersion.B2B1]: { casino: 168, live: 260 },
  [ELayoutVersion.B2B2]: { casino: 148, live: 148 },
  [ELayoutVersion.B2C1]: { casino: 168, live: 148 },
};

/** Space beside the grid, both sides together. */
const PAGE_MARGINS = 8;

interface CardWidthOptions {
  /** Whether it is a live table's card. */
  isLd?: boolean;
  componentWidth?: number;
  /** Space beside each card, both sides together. */
  margin?: number;
}

/** Slightly less than an exact share, because phones calculate less precisely and would wrap the last card. */
export const getShareOfRow = (row: number, count: number) => row / count - 0.001;

export function useCasinoCardWidth({ isLd = false, componentWidth, margin = 8 }: CardWidthOptions = {}) {
  const { width } = useWindowDimensions();
  const nominal = nominalWidths[useSelector(getLayoutVersionSelector)][isLd ? 'live' : 'casino'];

  const available = width - PAGE_MARGINS;
  const columns = Math.floor(available / ((componentWidth || nominal) + margin)) || 1;
  return getShareOfRow(available, columns) - margin;
}
