/*
 * Describes the free-money response, a list of mixed promotions under one key.
 */
import { serverContest } from '@/_services/contests/records';
import { serverLottery } from '@/_services/lotteries/records';
import { EAllPromoType } from '@/_services/promotions/enums';
import { byPromoType, serverWidget } from '@/_services/promotions/records';
import { serverTournament } from '@/_services/tournaments/records';
import { list, type Read, record } from '@/core/http/readers';

/**
 * Each entry is read by the record registered for its `promo_type`, so its fields match what the
 * parser for that type expects.
 */
const promos = list(
  byPromoType({
    [EAllPromoType.CONTEST]: serverContest,
    [EAllPromoType.LOTTERY]: serverLottery,
    [EAllPromoType.TOURNAMENT]: serverTournament,
    [EAllPromoType.WIDGET]: serverWidget,
  }),
);
export type ServerFreeMoney = Read<typeof promos>;

export const freeMoneyList = record({ free_money: promos });
