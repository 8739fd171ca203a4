import { createReducer } from '@reduxjs/toolkit';
import { getGlobalRecord } from '@/core/global/globalRecord';
import { setInitDataAction, setInitMetaAction } from './actions';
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
    }),
);
