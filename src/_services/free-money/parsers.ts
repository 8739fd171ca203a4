/*
 * Turns the server's mixed list of promotions into the app's types by handing each entry to the
 * parser of its own service.
 */
import { parseContest } from '@/_services/contests/parsers';
import { parseLottery } from '@/_services/lotteries/parsers';
import { EAllPromoType } from '@/_services/promotions/enums';
import { parsePromotionsWidget } from '@/_services/promotions/parsers';
import { parseTournament } from '@/_services/tournaments/parsers';
import type { ELayoutVersion } from '@/core/system-layout/types';
import type { ServerFreeMoney } from './records';
import type { FreeMoneyWidget } from './types';

/** Parses each promotion by its type. */
export function parseFreeMoneyWidgets(
  list: ServerFreeMoney,
  mediaUrl: string,
  layoutVersion: ELayoutVersion,
  sportUrl?: string,
) {
  // Gives one result per entry in the same order, which the reducer later stores as the display
  // order.
  return list.map((promo): FreeMoneyWidget => {
    switch (promo.promo_type) {
      case EAllPromoType.CONTEST:
        return parseContest(promo, mediaUrl, layoutVersion, sportUrl);
      case EAllPromoType.LOTTERY:
        return parseLottery(promo, mediaUrl, layoutVersion);
      case EAllPromoType.TOURNAMENT:
        return parseTournament(promo, mediaUrl, layoutVersion, sportUrl);
      // Takes widgets and also types without a case of their own: an entry with `news` is parsed
      // as a widget.
      default:
        return parsePromotionsWidget(promo, mediaUrl, layoutVersion);
    }
  });
}
