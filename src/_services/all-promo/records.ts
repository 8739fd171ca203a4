/*
 * Describes a lobby's response: two rows, each a list whose items are read by the record that
 * belongs to their promotion type. The server types used by the parser are derived from these
 * readers, so changing a reader changes what the parser may access.
 */
import { serverContest } from '@/_services/contests/records';
import { serverGame } from '@/_services/games/records';
import { serverLottery } from '@/_services/lotteries/records';
import { EAllPromoType } from '@/_services/promotions/enums';
import { byPromoType, serverWidget } from '@/_services/promotions/records';
import { serverTournament } from '@/_services/tournaments/records';
import { list, type Read, record, required } from '@/core/http/readers';

/**
 * Games of the month contain their games directly, so they need no record from another service.
 */
const row = list(
  byPromoType({
    [EAllPromoType.TOURNAMENT]: serverTournament,
    [EAllPromoType.CONTEST]: serverContest,
    [EAllPromoType.LOTTERY]: serverLottery,
    [EAllPromoType.WIDGET]: serverWidget,
    [EAllPromoType.GAME_OF_MONTH]: record({ games_of_month: list(serverGame) }),
  }),
);
export type ServerPromoRow = Read<typeof row>;

/** Both rows are required, so that an incomplete response doesn't replace the stored ones. */
export const allPromo = record({ row_0: required(row), row_1: required(row) });
export type ServerAllPromo = Read<typeof allPromo>;
