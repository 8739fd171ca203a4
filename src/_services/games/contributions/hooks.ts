/*
 * Holds the state of the contribution page and the handlers for its input, sections and lists. It
 * loads the first pages, searches once typing pauses, and requests further pages from the number
 * of games already loaded. Two words are kept apart: `text` is what the input contains, while
 * `searchWord` belongs to the results in the store and decides which lists and counts apply.
 */
import { useMemo, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { ERequestStatus } from '@/core/redux/requestStatus';
import { useEffectOn } from '@/core/useEffectOn';
import { useDelayedCall } from '@/ui/useDelayedCall';
import { useSearchText } from '../hooks/useSearchText';
import { getDataLanguage } from '../selectors';
import { EGameSections } from '../types';
import {
  clearContributions,
  getContributionSearch,
  getContributionsAction,
  updateContributionSearch,
  updateContributionsAction,
} from './actions';
import { getFoldStateFromCategories, useContributionsCategories } from './categories';
import {
  getCasinoContributions,
  getCasinoSearchGames,
  getContributionRequestStatus,
  getContributionSearchCount,
  getContributionSearchStatus,
  getContributionSearchWord,
  getLiveDealersContributions,
  getLivedealersSearchGames,
  getNextPageStatus,
} from './selectors';

const { CASINO, LIVEDEALERS } = EGameSections;
/** Delay between the last key press and the search, in ms. */
const SEARCH_DELAY = 500;

/** State of the page that shows how much each game contributes to wagering and rebate. */
export function useContributionPage() {
  const dispatch = useDispatch();
  const lang = useSelector(getDataLanguage);
  const categories = useContributionsCategories();
  /** True for each open section. */
  const [foldState, setFoldState] = useState(() => getFoldStateFromCategories(categories));
  const delayed = useDelayedCall(SEARCH_DELAY);

  // `getCasinoContributions` creates a selector, and `useMemo` keeps it, so that `useSelector`
  // gets the same function on each render.
  const { casinoGames, casinoCount } = useSelector(useMemo(getCasinoContributions, []));
  const { livedealersGames, livedealersCount } = useSelector(useMemo(getLiveDealersContributions, []));

  useEffectOn(() => {
    dispatch(getContributionsAction());
    // The cleanup also cancels loads that are still running, so none of them can store games
    // afterwards.
    return () => {
      dispatch(clearContributions());
    };
  }, lang);

  // Searches both sections: `section` has no effect.
  const search = (value: string) => dispatch(getContributionSearch({ value, section: CASINO }));
  const { text, setText } = useSearchText();
  // `useSearchText` restores the text when the player returns to the page.
  useEffectOn(() => {
    // Clearing the contributions removes the results as well, so a text that is still in the input
    // has to be searched again. This happens without the typing delay.
    if (text) search(text);
  }, lang);

  /** Search word of the loaded results. */
  const searchWord = useSelector(getContributionSearchWord());
  const searchCount = useSelector(getContributionSearchCount);
  const searchResults = {
    casino: useSelector(useMemo(getCasinoSearchGames, [])),
    livedealers: useSelector(useMemo(getLivedealersSearchGames, [])),
  };

  const nextPageStatus = useSelector(getNextPageStatus);
  // Chosen by the word of the results, not by `text`: while the player types a new word, the lists
  // on screen and their counts still belong together.
  const lists = searchWord ? searchResults : { casino: casinoGames, livedealers: livedealersGames };
  const counts = searchWord ? searchCount : { casino: casinoCount.all, livedealers: livedealersCount.all };
  const fetchNext = (section: EGameSections) => {
    const offset = lists[section].all?.length ?? 0;
    // With 60 games loaded of 130, the next page starts at 60; with 130 loaded, nothing is
    // requested. An unknown count is taken as 0 and also stops here. The status check matters
    // because a list can report several times that its end is near. A rejected page doesn't block
    // another attempt.
    if (offset >= (counts[section] ?? 0) || nextPageStatus[section] === ERequestStatus.PENDING) return;
    if (searchWord) dispatch(updateContributionSearch(section, offset));
    else dispatch(updateContributionsAction({ section, category: 'all', offset }));
  };

  return {
    categories,
    foldState,
    changeFoldState: (type: EGameSections) => setFoldState({ ...foldState, [type]: !foldState[type] }),
    text,
    searchHandler: (value: string) => {
      setText(value);
      // Each change restarts the delay, so typing "dra" and "drag" quickly causes one search.
      // Cancelling matters for an empty input too: otherwise the delayed search would bring
      // results back after the input was cleared.
      delayed.cancel();
      if (value) delayed.call(() => search(value));
      else search('');
    },
    searchStatus: useSelector(getContributionSearchStatus),
    // Uses the text of the input, because a failed search doesn't store its word.
    retrySearch: () => search(text),
    searchCount,
    retryLoad: () => dispatch(getContributionsAction()),
    fetchNextCasinoChunk: () => fetchNext(CASINO),
    fetchNextLivedealersChunk: () => fetchNext(LIVEDEALERS),
    nextPageStatus,
    requestStatus: useSelector(getContributionRequestStatus),
    casinoGames,
    casinoCount,
    livedealersGames,
    livedealersCount,
    casinoContributionSearch: searchResults.casino,
    liveDealersContributionSearch: searchResults.livedealers,
    contributionSearchWord: searchWord,
  };
}
