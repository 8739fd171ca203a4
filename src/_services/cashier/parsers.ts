import { parseCasinoForSection } from '@/_services/games/parsers';
import type { ServerGame } from '@/_services/games/records';
import type { ParserArguments } from '@/core/media/selectors';

/** Merges the lists, and keeps the games for the player's type of device. */
export const parseWSPayoutDeclinedGames = (
  games: Record<string, ServerGame[]> | undefined,
  isMobile: boolean,
  ...values: ParserArguments
) =>
  Object.values(games ?? {})
    .flat()
    .filter((game) => game.is_mobile === isMobile)
    .map((game) => parseCasinoForSection(game, ...values));
