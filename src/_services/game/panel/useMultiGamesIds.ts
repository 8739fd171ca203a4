import { useMemo } from 'react';
import { GAME_KEYS } from '@/_services/games/play';
import { useQuery } from '@/core/routing/hooks';

/** Returns the slugs of the current games, from the URL. `activeGames` is memoized. */
export function useMultiGamesIds() {
  const query = useQuery();
  const [gid0, gid1, gid2, gid3] = GAME_KEYS.map((key) => query.get(key));
  const activeGames = useMemo(() => [gid0, gid1, gid2, gid3].flatMap((gid) => gid || []), [gid0, gid1, gid2, gid3]);
  return { activeGames, gid0, gid1, gid2, gid3 };
}
