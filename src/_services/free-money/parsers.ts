import { parseContest, type ServerContest } from '@/_services/contests/parsers';
import { parseLottery, type ServerLottery } from '@/_services/lotteries/parsers';
import { EAllPromoType } from '@/_services/promotions/enums';
import { parsePromotionsWidget, type ServerPromotionsWidget } from '@/_services/promotions/parsers';
import { parseTournament } from '@/_services/tournaments/parsers';
import type { ServerTournament } from '@/_services/tournaments/types';
import { parseEach } from '@/core/http/parseEach';
import type { ELayoutVersion } from '@/core/system-layout/types';
import type { FreeMoneyWidget } from './types';

export type ServerFreeMoney =
  | (ServerContest & { promo_type: EAllPromoType.CONTEST })
  | (ServerLottery & { promo_type: EAllPromoType.LOTTERY })
  | (ServerTournament & { promo_type: EAllPromoType.TOURNAMENT })
  | ServerPromotionsWidget;

/** Turns each entry into the record of its kind. */
export function parseFreeMoneyWidgets(
  list: ServerFreeMoney[],
  mediaUrl: string,
  layoutVersion: ELayoutVersion,
  sportUrl?: string,
) {
  return parseEach(list, (promo): FreeMoneyWidget => {
    switch (promo.promo_type) {
      case EAllPromoType.CONTEST:
        return parseContest(promo, mediaUrl, layoutVersion, sportUrl);
      case EAllPromoType.LOTTERY:
        return parseLottery(promo, mediaUrl, layoutVersion);
      case EAllPromoType.TOURNAMENT:
        return parseTournament(promo, mediaUrl, layoutVersion, sportUrl);
      default:
        return parsePromotionsWidget(promo, mediaUrl, layoutVersion);
    }
  });
}
