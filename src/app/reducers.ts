/*
 * Builds a root reducer that has every slice from the start, with placeholders standing in for
 * features that load later.
 */
import { combineReducers, type Reducer } from '@reduxjs/toolkit';
import { reapplyPatches } from '@/core/redux/patchLog';
import { resetOnSessionChange } from '@/core/redux/reset';
import { firstBundleReducers } from './firstBundle/reducers';
import { initialFeatureStates, type RootState } from './state';

export type FeatureReducers = { [Name in keyof typeof initialFeatureStates]: Reducer<RootState[Name]> };

/** Placeholders that return the initial state until the features' reducers have loaded. */
const placeholders = Object.fromEntries(
  Object.entries(initialFeatureStates).map(([name, initial]) => [name, (state = initial) => state]),
) as unknown as FeatureReducers;

/**
 * A complete `features` is expected, because it replaces the placeholders instead of merging with
 * them. In a name clash, `features` wins over `firstBundleReducers`.
 */
export const createRootReducer = (features = placeholders) =>
  resetOnSessionChange(reapplyPatches(combineReducers({ ...firstBundleReducers, ...features })));

export default createRootReducer();
