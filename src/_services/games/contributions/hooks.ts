import { useMemo, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { useLang } from '@/core/language/hooks';
import { ERequestStatus } from '@/core/redux/requestStatus';
import { useOnChange } from '@/core/useOnChange';
import { useDelayedCall } from '@/ui/useDelayedCall';
import { useSearchText } from '../hooks/useSearchText';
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
const SEARCH_DELAY = 500;

/** State of the page. The lists are cleared when the page is left or the language changes. */
export function useContributionPage() {
  const dispatch = useDispatch();
  const lang = useLang();
  const categories = useContributionsCategories();
  const [foldState, setFoldState] = useState(() => getFoldStateFromCategories(categories));
  const delayed = useDelayedCall(SEARCH_DELAY);

  const { casinoGames, casinoCount } = useSelector(useMemo(getCasinoContributions, []));
  const { livedealersGames, livedealersCount } = useSelector(useMemo(getLiveDealersContributions, []));

  // Records contain texts in one language.
  useOnChange(() => {
    dispatch(getContributionsAction());
    return () => {
      dispatch(clearContributions());
    };
  }, lang);

  const { text, setText } = useSearchText();
  // A change of language removes the results.
  useOnChange(() => {
    if (text) search(text);
  }, lang);

  const search = (value: string) => dispatch(getContributionSearch({ value, section: CASINO }));
  const nextPageStatus = useSelector(getNextPageStatus);
  const fetchNext = (section: EGameSections, offset = 0, count = 0) => {
    const isPending = nextPageStatus[section] === ERequestStatus.PENDING;
    if (offset >= count || isPending) return;
    dispatch(
      searchWord
        ? updateContributionSearch(section, offset)
        : updateContributionsAction({ section, category: 'all', offset }),
    );
  };
  const searchWord = useSelector(useMemo(getContributionSearchWord, []));
  const searchCount = useSelector(getContributionSearchCount);
  const found = {
    casino: useSelector(useMemo(getCasinoSearchGames, [])),
    livedealers: useSelector(useMemo(getLivedealersSearchGames, [])),
  };

  return {
    categories,
    foldState,
    changeFoldState: (type: EGameSections) => setFoldState({ ...foldState, [type]: !foldState[type] }),
    text,
    searchHandler: (value: string) => {
      setText(value);
      delayed.cancel();
      if (value) delayed.call(() => search(value));
      else search('');
    },
    searchStatus: useSelector(getContributionSearchStatus),
    retrySearch: () => search(text),
    searchCount,
    retryLoad: () => dispatch(getContributionsAction()),
    fetchNextCasinoChunk: () =>
      searchWord
        ? fetchNext(CASINO, found.casino.all?.length, searchCount.casino)
        : fetchNext(CASINO, casinoGames.all?.length, casinoCount.all),
    fetchNextLivedealersChunk: () =>
      searchWord
        ? fetchNext(LIVEDEALERS, found.livedealers.all?.length, searchCount.livedealers)
        : fetchNext(LIVEDEALERS, livedealersGames.all?.length, livedealersCount.all),
    nextPageStatus,
    requestStatus: useSelector(getContributionRequestStatus),
    casinoGames,
    casinoCount,
    livedealersGames,
    livedealersCount,
    casinoContributionSearch: found.casino,
    liveDealersContributionSearch: found.livedealers,
    contributionSearchWord: searchWord,
  };
}
