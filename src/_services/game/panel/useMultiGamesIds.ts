import { useMemo } from 'react';
import { GAME_KEYS } from '@/_services/games/play';
import { useQuery } from '@/core/routing/hooks';

/** The games on screen. The list stays the same until one of them changes. */
export function useMultiGamesIds() {
  const query = useQuery();
  const [gid0, gid1, gid2, gid3] = GAME_KEYS.map((key) => query.get(key));
  const activeGames = useMemo(() => [gid0, gid1, gid2, gid3].flatMap((gid) => gid || []), [gid0, gid1, gid2, gid3]);
  return { activeGames, gid0, gid1, gid2, gid3 };
}
