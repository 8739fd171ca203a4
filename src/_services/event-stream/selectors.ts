/*
 * Reads the strip's items from the state and tells whether the strip has anything to show.
 */
import { createSelector } from '@reduxjs/toolkit';
import type { RootState } from '@/app/state';

export const getEventStream = (state: RootState) => state.eventStream.items;
/** @public Not used yet. */
export const getEventStreamReverse = createSelector(getEventStream, (items) => [...items].reverse());
/**
 * Stays false until the service is on and at least one event is stored.
 */
export const getIsEventStreamEnabledSelector = (state: RootState) =>
  Boolean(state.initData.services?.event_stream && getEventStream(state).length);
