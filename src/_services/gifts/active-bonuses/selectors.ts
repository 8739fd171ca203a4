import { createSelector } from 'reselect';
import type { RootState } from '@/app/state';
import { parseServerDate } from '@/core/date/serverDate';

export const getActiveBonusesSelector = (state: RootState) => state.promoActiveBonuses.data;
export const getActiveBonusesRequestStatusSelector = (state: RootState) => state.promoActiveBonuses.requestStatus;

export const getActiveBonusByIdSelector = (id: string) => (state: RootState) =>
  getActiveBonusesSelector(state).find(({ bonustransaction }) => bonustransaction === id);

export const getRemovalStatusSelector = (id: string) => (state: RootState) => state.promoActiveBonuses.removals[id];

/** The bonus that is being wagered: the oldest active one. */
export const getActiveBonusCurrentSelector = createSelector(getActiveBonusesSelector, (bonuses) =>
  [...bonuses]
    .sort((one, other) => parseServerDate(one.date).valueOf() - parseServerDate(other.date).valueOf() || 0)
    .find(({ active }) => active),
);
