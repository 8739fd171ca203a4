import { createReducer } from '@reduxjs/toolkit';
import { getGlobalRecord } from '@/core/global/globalRecord';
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

/** What the app knows by itself, until the server's first answer. */
const getInitialState = () =>
  ({
    meta: { notAllowed: false },
    ...parseInitData({ data: getGlobalRecord() ?? {}, init: true }),
    features,
  }) as InitDataState;

export const initDataReducer = createReducer(getInitialState, (builder) =>
  builder
    .addCase(setInitMetaAction, (state, { meta }) => {
      state.meta = parseInitMeta(meta);
    })
    .addCase(setInitDataAction, (state, { data, init }) => {
      Object.assign(state, parseInitData({ data, init }));
    })
    .addCase(setInitDataIsMobileAction, (state, { isMobile }) => {
      state.isMobile = isMobile;
    })
    .addCase(setInitDataProviders, (state, { providers }) => {
      state.providers = providers;
    })
    .addCase(setInitDataOccupationList, (state, { occupationList }) => {
      state.occupationList = occupationList;
    })
    .addCase(setInitDataAllowedAge, (state, { minAllowedAge }) => {
      state.minAllowedAge = minAllowedAge;
    })
    .addCase(setInitDataRegulation, (state, { regulation }) => {
      state.regulation = regulation;
    })
    .addCase(setInitDataFeatures, (state, { service, name, isEnabled }) => {
      Object.assign(state.features[service], { [name]: isEnabled });
    })
    .addCase(setInitDataGamesSections, ({ services }, { casino, livedealers }) => {
      if (services?.casino && services.livedealers) {
        services.casino.categories = casino;
        services.livedealers.categories = livedealers;
      }
    }),
);
