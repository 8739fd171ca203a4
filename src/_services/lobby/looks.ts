import { EGameSections } from '@/_services/games/types';
import { ELayoutVersion } from '@/core/system-layout/types';

interface RowLook {
  /** The title stands beside the games and is read from bottom to top; else it stands above them. */
  hasSideTitle: boolean;
  cards: Record<EGameSections, { width: number; height: number }>;
}

const { CASINO, LIVEDEALERS } = EGameSections;
const square = { width: 192, height: 192 };
const upright = { width: 184, height: 216 };

/** The lobbies' rows of games by layout version. */
export const rowLooks: Record<ELayoutVersion, RowLook> = {
  [ELayoutVersion.B2B1]: {
    hasSideTitle: true,
    cards: { [CASINO]: upright, [LIVEDEALERS]: { width: 292, height: 256 } },
  },
  [ELayoutVersion.B2B2]: { hasSideTitle: false, cards: { [CASINO]: square, [LIVEDEALERS]: square } },
  [ELayoutVersion.B2C1]: { hasSideTitle: true, cards: { [CASINO]: upright, [LIVEDEALERS]: square } },
};

/** A row of promotions, with the dots below it. */
export const PROMO_HEIGHT = 288;

/** Between two cards, and between a side title and the first card. */
export const GAP = 8;
export const SIDE_WIDTH = 36;
