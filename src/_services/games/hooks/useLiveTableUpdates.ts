import { useSilentFetch } from '@/core/queries/useFetch';
import { useWebSocketRoom } from '@/core/realtime/hooks';
import { WebsocketRooms } from '@/core/realtime/rooms';
import { getUpdateLiveDealers } from '../actions';

/** Subscribes to changes at the live tables while the component is mounted. */
export function useLiveTableUpdates() {
  useWebSocketRoom(WebsocketRooms.LIVEDEALERS_SECTIONS);
  useSilentFetch(getUpdateLiveDealers());
}
