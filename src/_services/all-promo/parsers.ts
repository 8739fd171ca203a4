import { parseContest, type ServerContest } from '@/_services/contests/parsers';
import type { Contest } from '@/_services/contests/types';
import { parseGameOfSection } from '@/_services/games/parsers';
import type { ServerGame } from '@/_services/games/types';
import { parseLottery, type ServerLottery } from '@/_services/lotteries/parsers';
import type { Lottery } from '@/_services/lotteries/types';
import { EAllPromoType } from '@/_services/promotions/enums';
import { parsePromotionsWidget, type ServerPromotionsWidget } from '@/_services/promotions/parsers';
import type { PromotionsWidget } from '@/_services/promotions/types';
import { parseTournament } from '@/_services/tournaments/parsers';
import type { ServerTournament, Tournament } from '@/_services/tournaments/types';
import { parseEach } from '@/core/http/parseEach';
import type { ParserValues } from '@/core/media/selectors';
import type { AllPromoRow, AllPromoRows } from './types';

type ServerPromo =
  | (ServerTournament & { promo_type: EAllPromoType.TOURNAMENT })
  | (ServerContest & { promo_type: EAllPromoType.CONTEST })
  | (ServerLottery & { promo_type: EAllPromoType.LOTTERY })
  | (ServerPromotionsWidget & { promo_type: EAllPromoType.WIDGET })
  | { promo_type: EAllPromoType.GAME_OF_MONTH; games_of_month: ServerGame[] }
  | { promo_type: EAllPromoType.SPORT_QUEST };

export interface ServerAllPromo {
  row_0: ServerPromo[];
  row_1: ServerPromo[];
}

interface Found {
  tournaments: Tournament[];
  contests: Contest[];
  widgets: PromotionsWidget[];
  lotteries: Lottery[];
}

/** The rows as references, and the records that they name for the features which own them. */
export function parseAllPromo({ row_0, row_1 }: Partial<ServerAllPromo>, ...values: ParserValues) {
  // The page is a composition of both rows: half of it doesn't replace the one that is shown.
  if (!row_0 || !row_1) throw new Error('The answer lacks a row');
  const found: Found = { tournaments: [], contests: [], widgets: [], lotteries: [] };
  const parsed: AllPromoRows = {
    row_0: parseAllPromoRow(row_0, found, values),
    row_1: parseAllPromoRow(row_1, found, values),
  };
  return { parsed, ...found };
}

/** Makes the ids of entries that have none of their own. */
let entries = 0;

function parseAllPromoRow(row: ServerPromo[], found: Found, values: ParserValues): AllPromoRow {
  const [mediaUrl, layoutVersion] = values;

  return parseEach(row, (promo) => {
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
          games_of_month: parseEach(promo.games_of_month ?? [], (game) => parseGameOfSection(game, ...values)),
        };
      default:
        return [];
    }
  }).flat();
}
