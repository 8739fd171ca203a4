/*
 * Reads what a section's lobby shows from the store: its widgets, its banner and the search word.
 * It only selects and starts no request.
 */
import { useSelector } from 'react-redux';
import { EWidgetsName } from '@/core/init-data/enums';
import { getWidgetListSelector } from '@/core/system-layout/selectors';
import { searchWordSelector } from '../selectors';
import { type EGameSections, ESearchGroupNames } from '../types';

/**
 * Built once for the module, so each render passes `useSelector` the same function.
 */
const getSearchWord = searchWordSelector(ESearchGroupNames.GAMES_SEARCH_CASINO);

/** Returns the widgets of a lobby and the current search word. */
export function useGamesPage(section: EGameSections) {
  const widgetsList = useSelector(getWidgetListSelector(section));
  // Holds the banner widget itself or `undefined`, not a boolean.
  const isBanner = widgetsList?.find(({ name }) => name === EWidgetsName.BANNER);
  const searchWord = useSelector(getSearchWord);
  return { widgetsList, isBanner, searchWord };
}
