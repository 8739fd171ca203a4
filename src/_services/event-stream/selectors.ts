import type { RootState } from '@/app/reducers';

export const getEventStream = (state: RootState) => state.eventStream.items;
