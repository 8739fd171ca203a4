import type { CoverStyle } from '../../../../demo-server/features/games/shelves';
import { brass } from './brass';
import { candy } from './candy';
import { comic } from './comic';
import { deco } from './deco';
import { ember } from './ember';
import { felt } from './felt';
import { fiesta } from './fiesta';
import { frost } from './frost';
import { fruit } from './fruit';
import { gold } from './gold';
import { gothic } from './gothic';
import { jade } from './jade';
import { jungle } from './jungle';
import type { Look } from './look';
import { meadow } from './meadow';
import { neon } from './neon';
import { night } from './night';
import { ocean } from './ocean';
import { reels } from './reels';
import { saloon } from './saloon';
import { space } from './space';
import { theatre } from './theatre';

export type { Look, Palette } from './look';

/** The styles of game covers. */
export const looks = {
  neon,
  deco,
  night,
  fruit,
  gold,
  candy,
  ocean,
  ember,
  jade,
  saloon,
  frost,
  jungle,
  gothic,
  space,
  theatre,
  brass,
  meadow,
  fiesta,
  comic,
  reels,
  felt,
} satisfies Record<CoverStyle, Look>;
