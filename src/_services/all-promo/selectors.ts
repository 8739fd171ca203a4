/*
 * Joins the stored rows of references with the promotions from the other slices, so that updates
 * there show up without touching the rows. `createRowsSelector` does the join for one lobby and
 * language, and the selectors of tournament ids build on its result. The two helpers at the end
 * work on rows that are already joined.
 */
import { createSelector } from '@reduxjs/toolkit';
import { getContests } from '@/_services/contests/selectors';
import { getLotteries } from '@/_services/lotteries/selectors';
import { EAllPromoType } from '@/_services/promotions/enums';
import { getPromotionsWidgets } from '@/_services/promotions/selectors';
import { getNextRoundChange } from '@/_services/promotions/useRefetchOnRoundChange';
import { getTournaments } from '@/_services/tournaments/selectors';
import type { RootState } from '@/app/state';
import type { AllPromoRow, AllPromoRows, JoinedPromo, JoinedPromoRows } from './types';

// Functions that take `lang` create a new selector on each call, so call them in `useMemo`.

export const getCasinoAllPromoSelector = (lang: string) =>
  createRowsSelector((state) => state.allPromo.casinoAllPromo, lang);
/**
 * `createRowsSelector` is a constant defined further down. This works because it is only called
 * once the module has loaded.
 */
export const getLiveDealersAllPromoSelector = (lang: string) =>
  createRowsSelector((state) => state.allPromo.liveDealersAllPromo, lang);

/**
 * Returns the statuses of both lobbies in one object, so its users also render again when the
 * other lobby's status changes.
 */
export const getAllPromoStatus = (state: RootState) => state.allPromo.status;

export const getTournamentsIdsFromCasinoAllPromoSelector = (lang: string) =>
  createSelector([getCasinoAllPromoSelector(lang)], pickTournamentIds);
export const getTournamentsIdsFromLiveDealersAllPromoSelector = (lang: string) =>
  createSelector([getLiveDealersAllPromoSelector(lang)], pickTournamentIds);

/** Creates a selector for a lobby's rows with the promotions themselves instead of references. */
const createRowsSelector = (getRows: (state: RootState) => AllPromoRows, lang: string) =>
  createSelector(
    [getRows, getTournaments, getContests, getPromotionsWidgets, getLotteries],
    ({ row_0, row_1 }, tournaments, contests, widgets, lotteries): JoinedPromoRows => {
      const collectFullData = (row: AllPromoRow) =>
        row.flatMap((entry): JoinedPromo | [] => {
          switch (entry.promo_type) {
            case EAllPromoType.TOURNAMENT:
              // A reference without a stored promotion is dropped, so the joined row can be
              // shorter than the stored one.
              return tournaments[entry.slug] ?? [];
            case EAllPromoType.CONTEST:
              return contests[entry.slug] ?? [];
            case EAllPromoType.LOTTERY:
              return lotteries[entry.slug] ?? [];
            case EAllPromoType.WIDGET: {
              const widget = widgets[entry.slug];
              // A widget is shown only in languages it is enabled for: `{ de: true }` keeps it for
              // `de` and drops it for `en`.
              return widget?.enabled?.[lang] ? widget : [];
            }
            case EAllPromoType.GAME_OF_MONTH:
              return entry;
            default:
              return [];
          }
        });
      // A row that hasn't come stays undefined, so that it can be told from an empty row.
      return { row_0: row_0 && collectFullData(row_0), row_1: row_1 && collectFullData(row_1) };
    },
  );

/** Returns when the next round in a lobby starts or ends, in ms since the epoch. */
export const getNextLobbyRoundChange = ({ row_0 = [], row_1 = [] }: JoinedPromoRows) =>
  getNextRoundChange([...row_0, ...row_1].filter((promo) => 'nextStateCounter' in promo));

/**
 * Treats missing rows as empty. A tournament in both rows has its id listed twice.
 */
function pickTournamentIds({ row_0 = [], row_1 = [] }: JoinedPromoRows) {
  return [...row_0, ...row_1].flatMap((promo) => (promo.promo_type === EAllPromoType.TOURNAMENT ? promo._id : []));
}
