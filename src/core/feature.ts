import type { Reducer } from '@reduxjs/toolkit';
import type { Saga } from 'redux-saga';
import type { RootState } from '@/app/state';
import type { Api } from '@/core/http/ServerApi';
import type { ServiceBase } from '@/core/http/ServiceBase';
import type { EventActionMap } from '@/core/realtime/types';

/** The parts that a feature adds to the app, declared in its `feature.ts`. They load after the first page. */
export interface Feature {
  /** API classes, by the names under which sagas get them (`context('API')`). */
  api?: { [Name in keyof Api]?: new (service: ServiceBase) => Api[Name] };
  /** Reducers. The initial states are in `app/state`, because the first page needs them earlier. */
  reducers?: { [Name in keyof RootState]?: Reducer<RootState[Name]> };
  sagas?: Saga[];
  /** The action creator for each realtime event. */
  events?: EventActionMap;
  /** Like `events`, but ignored while nobody is signed in. */
  signedInOnlyEvents?: EventActionMap;
}
