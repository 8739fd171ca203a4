import type { RootState } from '@/app/state';

export const getEventStream = (state: RootState) => state.eventStream.items;
export const getIsEventStreamEnabledSelector = (state: RootState) =>
  Boolean(state.initData.services?.event_stream && getEventStream(state)?.length);
