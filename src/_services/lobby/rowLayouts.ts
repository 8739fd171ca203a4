import { EGameSections } from '@/_services/games/types';
import { ELayoutVersion } from '@/core/system-layout/types';

interface RowLayout {
  /** Whether the title is beside the games, rotated, instead of above them. */
  hasSideTitle: boolean;
  cards: Record<EGameSections, { width: number; height: number }>;
}

const { CASINO, LIVEDEALERS } = EGameSections;
const squareCard = { width: 192, height: 192 };
const portraitCard = { width: 184, height: 216 };

export const rowLayouts: Record<ELayoutVersion, RowLayout> = {
  [ELayoutVersion.B2B1]: {
    hasSideTitle: true,
    cards: { [CASINO]: portraitCard, [LIVEDEALERS]: { width: 292, height: 256 } },
  },
  [ELayoutVersion.B2B2]: { hasSideTitle: false, cards: { [CASINO]: squareCard, [LIVEDEALERS]: squareCard } },
  [ELayoutVersion.B2C1]: { hasSideTitle: true, cards: { [CASINO]: portraitCard, [LIVEDEALERS]: squareCard } },
};

/** Height of the promotions carousel, including its pagination. */
export const PROMO_HEIGHT = 288;

export const GAP = 8;
/** Width of the column for a side title. */
export const SIDE_WIDTH = 36;
