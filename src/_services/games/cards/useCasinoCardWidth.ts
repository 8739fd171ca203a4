import { useWindowDimensions } from 'react-native';
import { useSelector } from 'react-redux';
import { getLayoutVersionSelector } from '@/core/system-layout/selectors';
import { ELayoutVersion } from '@/core/system-layout/types';

const nominalWidths: Record<ELayoutVersion, { casino: number; live: number }> = {
  [ELayoutVersion.B2B1]: { casino: 168, live: 260 },
  [ELayoutVersion.B2B2]: { casino: 148, live: 148 },
  [ELayoutVersion.B2C1]: { casino: 168, live: 148 },
};

interface CardWidthOptions {
  /** Of a live table's card. */
  isLd?: boolean;
  /** Takes the place of the usual width. */
  componentWidth?: number;
  /** The gap beside each card. */
  margin?: number;
}

/** The width at which a grid of cards fills the window. */
export function useCasinoCardWidth({ isLd = false, componentWidth, margin = 8 }: CardWidthOptions = {}) {
  const { width } = useWindowDimensions();
  const nominal = nominalWidths[useSelector(getLayoutVersionSelector)][isLd ? 'live' : 'casino'];

  const room = width - 8;
  const columns = Math.floor(room / ((componentWidth || nominal) + margin)) || 1;
  return room / columns - margin;
}
