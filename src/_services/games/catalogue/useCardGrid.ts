import { useWindowDimensions } from 'react-native';
import { useCardRatio } from '@/_services/games/cards/useCardRatio';
import { useCasinoCardWidth } from '@/_services/games/cards/useCasinoCardWidth';
import { EGameSections } from '@/_services/games/types';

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
  const width = useCasinoCardWidth({ isLd });
  const height = width / useCardRatio({ isLd });
  const columns = Math.round((useWindowDimensions().width - 2 * CARD_MARGIN) / (width + 2 * CARD_MARGIN));
  return { columns, width, height };
}
