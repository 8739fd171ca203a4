import { combineReducers, type Reducer } from '@reduxjs/toolkit';
import { reapplyChanges } from '@/core/redux/changeLog';
import { forOnePlayer } from '@/core/redux/preserve';
import { firstPageReducers } from './firstPage/reducers';
import { type RootState, slices } from './state';

export type FeatureReducers = { [Name in keyof typeof slices]: Reducer<RootState[Name]> };

/** Until a feature's reducer has loaded, its slice stays at its start. */
const waiting = Object.fromEntries(
  Object.entries(slices).map(([name, start]) => [name, (state = start) => state]),
) as unknown as FeatureReducers;

export const createRootReducer = (features = waiting) =>
  forOnePlayer(reapplyChanges(combineReducers({ ...firstPageReducers, ...features })));

export default createRootReducer();
