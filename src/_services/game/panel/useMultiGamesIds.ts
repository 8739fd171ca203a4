import { useMemo } from 'react';
import { useQuery } from '@/core/routing/hooks';

export const GAME_KEYS = ['gId0', 'gId1', 'gId2', 'gId3'];

/** The games on screen. The list stays the same until one of them changes. */
export function useMultiGamesIds() {
  const query = useQuery();
  const [gid0, gid1, gid2, gid3] = GAME_KEYS.map((key) => query.get(key));
  const activeGames = useMemo(() => [gid0, gid1, gid2, gid3].flatMap((gid) => gid || []), [gid0, gid1, gid2, gid3]);
  return { activeGames, gid0, gid1, gid2, gid3 };
}
