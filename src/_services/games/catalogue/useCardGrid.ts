import { useWindowDimensions } from 'react-native';
import { useSelector } from 'react-redux';
import { useCasinoCardWidth } from '@/_services/games/cards/useCasinoCardWidth';
import { EGameSections } from '@/_services/games/types';
import { getLayoutVersionSelector } from '@/core/system-layout/selectors';
import { ELayoutVersion } from '@/core/system-layout/types';

const { B2B1, B2B2 } = ELayoutVersion;

/** Around each card. */
export const CARD_MARGIN = 4;

export interface CardGrid {
  columns: number;
  /** Of a card. */
  width: number;
  height: number;
}

/** How a section's cards stand in a page that is filled with them. */
export function useCardGrid(section: EGameSections): CardGrid {
  const isLd = section === EGameSections.LIVEDEALERS;
  const version = useSelector(getLayoutVersionSelector);
  const aspectRatio = isLd ? (version === B2B1 ? 1.14 : 1) : version === B2B2 ? 1 : 0.86;
  const width = useCasinoCardWidth({ isLd });
  const columns = Math.round((useWindowDimensions().width - 2 * CARD_MARGIN) / (width + 2 * CARD_MARGIN));
  return { columns, width, height: width / aspectRatio };
}
