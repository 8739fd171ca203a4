/*
 * Reads the active bonuses from the store, as a list, by ID, or as the one being wagered.
 */
import { createSelector } from '@reduxjs/toolkit';
import type { RootState } from '@/app/state';
import { parseServerDate } from '@/core/date/serverDate';
import { type Id, isSameId } from '@/core/http/readers';

/**
 * Returns the stored array itself, so callers must copy it before sorting.
 */
export const getActiveBonusesSelector = (state: RootState) => state.promoActiveBonuses.data;
export const getActiveBonusesRequestStatusSelector = (state: RootState) => state.promoActiveBonuses.requestStatus;

/**
 * Gives `undefined` if the bonus has ended or the list hasn't arrived.
 */
export const getActiveBonusByIdSelector = (id: Id) => (state: RootState) =>
  getActiveBonusesSelector(state).find(({ bonustransaction }) => isSameId(bonustransaction, id));

/**
 * Is `undefined` until a removal of this bonus has started.
 */
export const getRemovalStatusSelector = (id: Id) => (state: RootState) => state.promoActiveBonuses.removals[id];

/** The bonus that is being wagered: the oldest active one. */
export const getActiveBonusCurrentSelector = createSelector(getActiveBonusesSelector, (bonuses) =>
  [...bonuses]
    .sort((one, other) => parseServerDate(one.date).valueOf() - parseServerDate(other.date).valueOf() || 0)
    .find(({ active }) => active),
);
