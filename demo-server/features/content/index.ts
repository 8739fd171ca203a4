import type { Feature } from '../../feature';
import { eventStream } from './eventStream';
import { pages } from './pages';

/** What stands around the games: pages to read, news of other players. */
export const content: Feature = async (demo) => {
  for (const part of [pages, eventStream]) await part(demo);
};
