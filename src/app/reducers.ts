import { combineReducers, type Reducer } from '@reduxjs/toolkit';
import { holdNewest } from '@/core/redux/changes';
import { forOnePlayer } from '@/core/redux/lasting';
import { firstPageReducers } from './firstPage/reducers';
import { type RootState, slices } from './state';

export type FeatureReducers = { [Name in keyof typeof slices]: Reducer<RootState[Name]> };

/** Until a feature's reducer has loaded, its slice stays at its start. */
const waiting = Object.fromEntries(
  Object.entries(slices).map(([name, start]) => [name, (state = start) => state]),
) as unknown as FeatureReducers;

export const createRootReducer = (features = waiting) =>
  forOnePlayer(holdNewest(combineReducers({ ...firstPageReducers, ...features })));

export default createRootReducer();
