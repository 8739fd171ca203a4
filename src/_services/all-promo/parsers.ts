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
import type { ParserValues } from '@/core/media/selectors';
import type { ServerAllPromo, ServerPromoRow } from './records';
import type { AllPromoRow, AllPromoRows } from './types';

interface Found {
  tournaments: Tournament[];
  contests: Contest[];
  widgets: PromotionsWidget[];
  lotteries: Lottery[];
}

/** The rows as references, and the records that they name for the features which own them. */
export function parseAllPromo({ row_0, row_1 }: ServerAllPromo, ...values: ParserValues) {
  const found: Found = { tournaments: [], contests: [], widgets: [], lotteries: [] };
  const parsed: AllPromoRows = {
    row_0: parseAllPromoRow(row_0, found, values),
    row_1: parseAllPromoRow(row_1, found, values),
  };
  return { parsed, ...found };
}

/** Makes the ids of entries that have none of their own. */
let entries = 0;

function parseAllPromoRow(row: ServerPromoRow, found: Found, values: ParserValues): AllPromoRow {
  const [mediaUrl, layoutVersion] = values;

  return row.flatMap((promo): AllPromoRow[number] | [] => {
    switch (promo.promo_type) {
      case EAllPromoType.TOURNAMENT:
        found.tournaments.push(parseTournament(promo, ...values));
        return { slug: promo.slug, promo_type: promo.promo_type };
      case EAllPromoType.CONTEST:
        found.contests.push(parseContest(promo, ...values));
        return { slug: promo.slug, promo_type: promo.promo_type };
      case EAllPromoType.LOTTERY:
        found.lotteries.push(parseLottery(promo, mediaUrl, layoutVersion));
        return { slug: promo.slug, promo_type: promo.promo_type };
      case EAllPromoType.WIDGET:
        found.widgets.push(parsePromotionsWidget(promo, mediaUrl, layoutVersion));
        return { slug: promo._id, promo_type: promo.promo_type };
      case EAllPromoType.GAME_OF_MONTH:
        entries += 1;
        return {
          ...promo,
          customId: `allPromo_${entries}`,
          games_of_month: promo.games_of_month.map((game) => parseGameOfSection(game, ...values)),
        };
      default:
        return [];
    }
  });
}
