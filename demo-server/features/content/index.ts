/*
 * Registers the texts of this area, then sets up its seven parts in order. Each is awaited before
 * the next begins, so one that fails keeps the later ones from starting.
 */
import type { Feature } from '../../feature';
import { agent } from './agent';
import { eventStream } from './eventStream';
import { pages } from './pages';
import { seo } from './seo';
import { sportsbook } from './sportsbook';
import { support } from './support';
import { texts } from './texts';
import { trading } from './trading';

/** Content pages, the public event stream, sportsbook, trading and support. */
export const content: Feature = async (demo) => {
  demo.translate(texts);
  for (const part of [pages, eventStream, seo, sportsbook, trading, support, agent]) await part(demo);
};
