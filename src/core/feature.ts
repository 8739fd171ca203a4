import type { Reducer } from '@reduxjs/toolkit';
import type { Saga } from 'redux-saga';
import type { RootState } from '@/app/state';
import type { Api } from '@/core/http/ServerApi';
import type { ServiceBase } from '@/core/http/ServiceBase';
import type { EventActionMap } from '@/core/realtime/types';

/** What a feature brings into the app, as its `feature.ts` declares it. It loads after the first page. */
export interface Feature {
  /** Its areas of the server's interface, by the names under which workflows find them. */
  api?: { [Name in keyof Api]?: new (service: ServiceBase) => Api[Name] };
  /** What changes its slices. How these start stands in `app/state`, since the first page reads them too. */
  reducers?: { [Name in keyof RootState]?: Reducer<RootState[Name]> };
  workflows?: Saga[];
  /** Which action each of its realtime events becomes. */
  events?: EventActionMap;
  /** The same for what is a player's own. It would open windows before a visitor, who so hears nothing of it. */
  playersEvents?: EventActionMap;
}
