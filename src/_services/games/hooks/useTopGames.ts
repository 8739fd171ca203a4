import { useEffect, useMemo } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { getCasinoTopGames, getLiveDealersTopGames } from '@/_services/games/actions';
import { getTopGamesSelector } from '@/_services/games/selectors';
import { EGameSections } from '@/_services/games/types';

/** What is played most in a section; each visit asks anew. */
export function useTopGames(section: EGameSections) {
  const dispatch = useDispatch();
  const topGames = useSelector(useMemo(() => getTopGamesSelector(section), [section]));

  useEffect(() => {
    dispatch(section === EGameSections.CASINO ? getCasinoTopGames() : getLiveDealersTopGames());
  }, [section, dispatch]);

  return { topGames };
}
