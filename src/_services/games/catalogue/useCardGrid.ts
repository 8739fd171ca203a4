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
export function useCardGrid(section: EGameSections, fewestColumns = 1): CardGrid {
  const isLd = section === EGameSections.LIVEDEALERS;
  const ratio = useCardRatio({ isLd });
  const room = useWindowDimensions().width - 2 * CARD_MARGIN;
  const wanted = useCasinoCardWidth({ isLd }) + 2 * CARD_MARGIN;
  const columns = Math.max(Math.round(room / wanted), fewestColumns);
  const width = room / columns - 2 * CARD_MARGIN;
  return { columns, width, height: width / ratio };
}
