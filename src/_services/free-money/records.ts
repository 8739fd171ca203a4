import { serverContest } from '@/_services/contests/records';
import { serverLottery } from '@/_services/lotteries/records';
import { EAllPromoType } from '@/_services/promotions/enums';
import { serverWidget } from '@/_services/promotions/records';
import { serverTournament } from '@/_services/tournaments/records';
import { type Read, type Reader, record, text } from '@/core/http/readers';

const competitions = {
  [EAllPromoType.CONTEST]: serverContest,
  [EAllPromoType.LOTTERY]: serverLottery,
  [EAllPromoType.TOURNAMENT]: serverTournament,
};

type Competitions = typeof competitions;
type ServerCompetition = {
  [Kind in keyof Competitions]: Read<Competitions[Kind]> & { promo_type: Kind };
}[keyof Competitions];
export type ServerPromo = ServerCompetition | Read<typeof serverWidget>;

const kind = record({ promo_type: text<keyof Competitions>() });

/** Any kind of promotion, read by its own description. */
export const serverPromo: Reader<ServerPromo> = (value, name) => {
  const read: Reader<unknown> = competitions[kind(value, name).promo_type] ?? serverWidget;
  return read(value, name) as ServerPromo;
};
