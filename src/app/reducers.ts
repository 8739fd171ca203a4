import { combineReducers } from '@reduxjs/toolkit';
import type { reducers } from './features/reducers';
import { firstPageReducers } from './firstPage/reducers';
import { forOnePlayer } from './lasting';
import { slices } from './slices';

type FeatureReducers = typeof reducers;

/** Until a feature's reducer has loaded, its slice stays at its start. */
const waiting = Object.fromEntries(
  Object.entries(slices).map(([name, start]) => [name, (state = start) => state]),
) as unknown as FeatureReducers;

export const createRootReducer = (features = waiting) =>
  forOnePlayer(combineReducers({ ...firstPageReducers, ...features }));

const rootReducer = createRootReducer();

export type RootState = ReturnType<typeof rootReducer>;

export default rootReducer;
