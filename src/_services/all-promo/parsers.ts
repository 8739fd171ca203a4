/*
 * Turns a response with two rows of promotions into light references for the rows and separate
 * lists of the parsed promotions. `parseAllPromo` creates the lists once and hands them to the
 * parser of both rows, which fills them as a side effect while it returns the references. Games of
 * the month go into no list and stay whole inside their row.
 */
import { parseContest } from '@/_services/contests/parsers';
import type { Contest } from '@/_services/contests/types';
import { parseGameOfSection } from '@/_services/games/parsers';
import { parseLottery } from '@/_services/lotteries/parsers';
import type { Lottery } from '@/_services/lotteries/types';
import { EAllPromoType } from '@/_services/promotions/enums';
import { parsePromotionsWidget } from '@/_services/promotions/parsers';
import type { PromotionsWidget } from '@/_services/promotions/types';
import { parseTournament } from '@/_services/tournaments/parsers';
import type { Tournament } from '@/_services/tournaments/types';
import type { ParserArguments } from '@/core/media/selectors';
import type { ServerAllPromo, ServerPromoRow } from './records';
import type { AllPromoRow, AllPromoRows } from './types';

/**
 * Shared by both rows. A promotion that occurs in both is listed twice, since nothing here removes
 * duplicates.
 */
interface PromosByType {
  tournaments: Tournament[];
  contests: Contest[];
  widgets: PromotionsWidget[];
  lotteries: Lottery[];
}

/** Splits a lobby's two rows of promotions into references (`parsed`) and the promotions, which other slices store. */
export function parseAllPromo({ row_0, row_1 }: ServerAllPromo, ...parserArguments: ParserArguments) {
  const promos: PromosByType = { tournaments: [], contests: [], widgets: [], lotteries: [] };
  // `row_0` is parsed first, so its promotions precede those of `row_1` in the shared lists.
  const parsed: AllPromoRows = {
    row_0: parseAllPromoRow(row_0, promos, parserArguments),
    row_1: parseAllPromoRow(row_1, promos, parserArguments),
  };
  return { parsed, ...promos };
}

/** Ids are generated for games of the month, since the server sends none. */
let lastId = 0;

/** Returns the row with references instead of promotions, and adds the promotions to `promos`. */
function parseAllPromoRow(row: ServerPromoRow, promos: PromosByType, parserArguments: ParserArguments): AllPromoRow {
  const [mediaUrl, layoutVersion] = parserArguments;

  // `flatMap` lets the default case drop a promotion by returning an empty array, while a returned
  // object becomes one entry.
  return row.flatMap((promo): AllPromoRow[number] | [] => {
    switch (promo.promo_type) {
      case EAllPromoType.TOURNAMENT:
        promos.tournaments.push(parseTournament(promo, ...parserArguments));
        return { slug: promo.slug, promo_type: promo.promo_type };
      case EAllPromoType.CONTEST:
        promos.contests.push(parseContest(promo, ...parserArguments));
        return { slug: promo.slug, promo_type: promo.promo_type };
      case EAllPromoType.LOTTERY:
        promos.lotteries.push(parseLottery(promo, mediaUrl, layoutVersion));
        return { slug: promo.slug, promo_type: promo.promo_type };
      case EAllPromoType.WIDGET:
        promos.widgets.push(parsePromotionsWidget(promo, mediaUrl, layoutVersion));
        // Widgets have no slug.
        return { slug: promo._id, promo_type: promo.promo_type };
      case EAllPromoType.GAME_OF_MONTH:
        // The counter never restarts while the app runs, so ids differ between rows, lobbies and
        // responses. After `allPromo_1` and `allPromo_2`, the next response starts at
        // `allPromo_3`, even for the same games.
        lastId += 1;
        return {
          ...promo,
          customId: `allPromo_${lastId}`,
          games_of_month: promo.games_of_month.map((game) => parseGameOfSection(game, ...parserArguments)),
        };
      default:
        return [];
    }
  });
}
