import { EGameSections } from '@/_services/games/types';
import { useWebSocketRoom } from '@/core/realtime/hooks';
import { WebsocketRooms } from '@/core/realtime/rooms';
import { FilterBlock } from './FilterBlock';

/** While the tables show, the server tells what changes at them. */
export function LiveDealersFiltersPage() {
  useWebSocketRoom(WebsocketRooms.LIVEDEALERS_SECTIONS);
  return <FilterBlock section={EGameSections.LIVEDEALERS} />;
}
