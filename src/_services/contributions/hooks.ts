/*
 * Connects a page of game contributions to the store. It requests the first pages on mount,
 * debounces the search, and asks for further pages from the number of games already loaded. Lists,
 * counts and statuses come from the store, while the fold state of the sections is local to the
 * component.
 */
import { useEffect, useMemo, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { EGameSections } from '@/_services/games/types';
import { useLang } from '@/core/language/hooks';
import { ERequestStatus } from '@/core/redux/requestStatus';
import { useDelayedCall } from '@/ui/useDelayedCall';
import {
  clearContributions,
  getContributionSearch,
  getContributionsAction,
  updateContributionsAction,
} from './actions';
import { getFoldStateFromCategories, useContributionsCategories } from './categories';
import {
  getCasinoContributions,
  getCasinoSearchGames,
  getContributionRequestStatus,
  getContributionSearchWord,
  getLiveDealersContributions,
  getLivedealersSearchGames,
  getNextPageStatus,
} from './selectors';

const { CASINO, LIVEDEALERS } = EGameSections;
const SEARCH_DELAY = 500;

/** All that the page shows. Each visit and each language begins with empty lists. */
export function useContributionPage() {
  const dispatch = useDispatch();
  const lang = useLang();
  const categories = useContributionsCategories(lang);
  // The initial state is computed on the first render only, so categories that change later leave
  // the fold state as it is.
  const [foldState, setFoldState] = useState(() => getFoldStateFromCategories(categories));
  const delayed = useDelayedCall(SEARCH_DELAY);

  // Each factory is called once per mount, which lets the component keep its own selector between
  // renders.
  const { casinoGames, casinoCount } = useSelector(useMemo(getCasinoContributions, []));
  const { livedealersGames, livedealersCount } = useSelector(useMemo(getLiveDealersContributions, []));

  // biome-ignore lint/correctness/useExhaustiveDependencies: the games' texts are of one language
  useEffect(() => {
    // On a change of language React runs the old cleanup first, so the clear action is dispatched
    // before the new request and not after it.
    dispatch(getContributionsAction());
    return () => {
      dispatch(clearContributions());
    };
  }, [dispatch, lang]);

  // The section only completes the action: the saga searches both sections whatever is given here.
  const search = (value: string) => dispatch(getContributionSearch({ value, section: CASINO }));
  const nextPageStatus = useSelector(getNextPageStatus);
  // The offset is the number of games already loaded. With 70 of 200 the next request starts at
  // 70, and with 200 of 200 nothing is sent. Before the first answer both default to 0, which also
  // sends nothing. The pending check keeps repeated scroll events from requesting the same chunk
  // twice.
  const fetchNext = (section: EGameSections, offset = 0, count = 0) => {
    const isOnItsWay = nextPageStatus[section] === ERequestStatus.PENDING;
    if (offset < count && !isOnItsWay) dispatch(updateContributionsAction({ section, category: 'all', offset }));
  };

  return {
    categories,
    foldState,
    changeFoldState: (type: EGameSections) => setFoldState({ ...foldState, [type]: !foldState[type] }),
    // Each keystroke drops the search that is still waiting, so just the last text is sent.
    // Clearing the field skips the delay, and the saga answers an empty text by removing the
    // results.
    searchHandler: (text: string) => {
      delayed.cancel();
      if (text) delayed.call(() => search(text));
      else search('');
    },
    loadAgain: () => dispatch(getContributionsAction()),
    fetchNextCasinoChunk: () => fetchNext(CASINO, casinoGames.all?.length, casinoCount.all),
    fetchNextLivedealersChunk: () => fetchNext(LIVEDEALERS, livedealersGames.all?.length, livedealersCount.all),
    nextPageStatus,
    requestStatus: useSelector(getContributionRequestStatus),
    casinoGames,
    casinoCount,
    livedealersGames,
    livedealersCount,
    casinoContributionSearch: useSelector(useMemo(getCasinoSearchGames, [])),
    liveDealersContributionSearch: useSelector(useMemo(getLivedealersSearchGames, [])),
    contributionSearchWord: useSelector(useMemo(getContributionSearchWord, [])),
  };
}
