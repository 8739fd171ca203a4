import type { Reducer } from '@reduxjs/toolkit';
import type { Saga } from 'redux-saga';
import type { RootState } from '@/app/state';
import type { Api } from '@/core/http/ServerApi';
import type { ServiceBase } from '@/core/http/ServiceBase';
import type { EventActionMap } from '@/core/realtime/types';

/** The parts that a feature adds to the app, declared in its `feature.ts`. They load after the first page. */
export interface Feature {
  api?: { [Name in keyof Api]?: new (service: ServiceBase) => Api[Name] };
  /** The initial states are in `app/state`, because the first page needs them earlier. */
  reducers?: { [Name in keyof RootState]?: Reducer<RootState[Name]> };
  sagas?: Saga[];
  events?: EventActionMap;
  signedInOnlyEvents?: EventActionMap;
}
