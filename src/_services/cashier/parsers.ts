import { parseCasinoForSection } from '@/_services/games/parsers';
import type { ServerGame } from '@/_services/games/records';
import type { ParserValues } from '@/core/media/selectors';

/** The games of all lists in one, those of the player's kind of device. */
export const parseWSPayoutDeclinedGames = (
  games: Record<string, ServerGame[]> | undefined,
  isMobile: boolean,
  ...values: ParserValues
) =>
  Object.values(games ?? {})
    .flat()
    .filter((game) => game.is_mobile === isMobile)
    .map((game) => parseCasinoForSection(game, ...values));
