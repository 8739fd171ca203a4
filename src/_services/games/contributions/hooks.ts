import { useMemo, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { useSearchText } from '@/_services/games/hooks/useSearchText';
import { useLang } from '@/core/language/hooks';
import { ERequestStatus } from '@/core/redux/requestStatus';
import { useOnChange } from '@/core/useOnChange';
import { useDelayedCall } from '@/ui/useDelayedCall';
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

/** All that the page shows. Each visit and each language begins with empty lists. */
export function useContributionPage() {
  const dispatch = useDispatch();
  const lang = useLang();
  const categories = useContributionsCategories();
  const [foldState, setFoldState] = useState(() => getFoldStateFromCategories(categories));
  const delayed = useDelayedCall(SEARCH_DELAY);

  const { casinoGames, casinoCount } = useSelector(useMemo(getCasinoContributions, []));
  const { livedealersGames, livedealersCount } = useSelector(useMemo(getLiveDealersContributions, []));

  // The games' texts are of one language.
  useOnChange(() => {
    dispatch(getContributionsAction());
    return () => {
      dispatch(clearContributions());
    };
  }, lang);

  const { text, setText } = useSearchText();
  // The results went with their language.
  useOnChange(() => {
    if (text) search(text);
  }, lang);

  const search = (value: string) => dispatch(getContributionSearch({ value, section: CASINO }));
  const nextPageStatus = useSelector(getNextPageStatus);
  const fetchNext = (section: EGameSections, offset = 0, count = 0) => {
    const isOnItsWay = nextPageStatus[section] === ERequestStatus.PENDING;
    if (offset >= count || isOnItsWay) return;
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
    searchAgain: () => search(text),
    searchCount,
    loadAgain: () => dispatch(getContributionsAction()),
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
