/*
 * Works out how many cards fit next to each other in the window, and how large each one is. The
 * size follows from the column count, so cards fill the row instead of keeping their preferred
 * width.
 */
import { useWindowDimensions } from 'react-native';
import { useCardRatio } from '../cards/useCardRatio';
import { getShareOfRow, useCasinoCardWidth } from '../cards/useCasinoCardWidth';
import { EGameSections } from '../types';

/** Margin around each card. */
export const CARD_MARGIN = 4;

export interface CardGrid {
  columns: number;
  /** Size of a card. */
  width: number;
  height: number;
}

export function useCardGrid(section: EGameSections, minColumns = 1): CardGrid {
  const isLd = section === EGameSections.LIVEDEALERS;
  const ratio = useCardRatio({ isLd });
  const available = useWindowDimensions().width - 2 * CARD_MARGIN;
  const preferred = useCasinoCardWidth({ isLd }) + 2 * CARD_MARGIN;
  // Rounds to the nearest count: 392 available and 120 preferred give 3.27, so 3 columns.
  // `minColumns` also prevents 0 columns in a very narrow window.
  const columns = Math.max(Math.round(available / preferred), minColumns);
  const width = getShareOfRow(available, columns) - 2 * CARD_MARGIN;
  return { columns, width, height: width / ratio };
}
