import { createReducer, isAnyOf } from '@reduxjs/toolkit';
import { G } from '@/core/global/G';
import { keepState } from '@/core/redux/reset';
import {
  setInitDataAction,
  setInitDataAllowedAge,
  setInitDataFeatures,
  setInitDataGamesSections,
  setInitDataIsMobileAction,
  setInitDataOccupationList,
  setInitDataProviders,
  setInitDataRegulation,
  setInitMetaAction,
} from './actions';
import { features } from './features';
import { parseInitData, parseInitMeta } from './parsers';
import type { InitDataState } from './types';

keepState('initData', 'onAnySessionChange');

/** Values until the server's first response, from those built into the app (`G`). */
const getInitialState = () =>
  ({
    meta: { notAllowed: false },
    ...parseInitData({ data: G, init: true }),
    features,
  }) as InitDataState;

/** Actions whose payload has the same field names as the state. */
const isFieldUpdate = isAnyOf(
  setInitDataIsMobileAction,
  setInitDataProviders,
  setInitDataOccupationList,
  setInitDataAllowedAge,
  setInitDataRegulation,
);

export const initDataReducer = createReducer(getInitialState, (builder) =>
  builder
    .addCase(setInitMetaAction, (state, { meta }) => {
      state.meta = parseInitMeta(meta);
    })
    .addCase(setInitDataAction, (state, { data, init }) => {
      Object.assign(state, parseInitData({ data, init }));
    })
    .addCase(setInitDataFeatures, (state, { service, name, isEnabled }) => {
      Object.assign(state.features[service], { [name]: isEnabled });
    })
    .addCase(setInitDataGamesSections, ({ services }, { casino, livedealers }) => {
      if (!services?.casino || !services.livedealers) return;
      services.casino.categories = casino;
      services.livedealers.categories = livedealers;
    })
    .addMatcher(isFieldUpdate, (state, { type, ...fields }) => {
      Object.assign(state, fields);
    }),
);
