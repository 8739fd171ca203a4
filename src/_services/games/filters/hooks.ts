import { useMemo, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { useFetchOnce } from '@/core/queries/useFetch';
import { ERequestStatus } from '@/core/redux/requestStatus';
import { go, history } from '@/core/routing/history';
import { useDelayedCall } from '@/ui/useDelayedCall';
import { EGameSections } from '../types';
import { clearMobileDraftAction, getFiltersMenuItems, getMobileDraftAction } from './actions';
import { FiltersUrlManager } from './FiltersUrlManager';
import { EFilterModalNames, type FiltersMenuSettings, useFilterModalClose } from './modals';
import type { FilterMenuItem } from './records';
import { getFiltersMenuStatus, getGamesFiltersBySection, getMobileDraftFiltersSelector } from './selectors';

/** Delay between a change of the filters and the request that counts the matching games, in ms. */
const DRAFT_DELAY = 500;
/** Number of games to load with the count. */
const DRAFT_LIMIT = 40;

const getDraft = getMobileDraftFiltersSelector();

/** Loads and returns the filter groups of a category. */
export function useFiltersMenuItems(section: EGameSections, category: string) {
  const [getItems, getStatus] = useMemo(
    () => [getGamesFiltersBySection({ section, category }), getFiltersMenuStatus({ section, category })],
    [section, category],
  );
  const filtersMenuItems = useSelector(getItems);
  const status = useSelector(getStatus);
  // An empty menu is loaded again each time it opens.
  const neededStatus = filtersMenuItems?.length ? status : ERequestStatus.INIT;
  const { retry } = useFetchOnce(neededStatus, getFiltersMenuItems({ section, category }));
  return { filtersMenuItems, request: { status, retry } };
}

/**
 * State of the menu. It works on a copy of the page's filters: `localUrlManager`. After each change (debounced) the
 * server counts the matching games. The page gets the filters when the player presses "Show results". "Clear" removes
 * them from the page at once.
 */
export function useFiltersMenu({
  FiltersUrlManagerContext: pageFilters,
  filtersMenuItems = [],
  filter: category,
}: FiltersMenuSettings & { filtersMenuItems?: FilterMenuItem[] }) {
  const { SECTION: section, SEARCH_GROUP_NAME: searchGroupName } = pageFilters;
  const dispatch = useDispatch();
  const closeMenu = useFilterModalClose(EFilterModalNames.FILTERS_MENU);
  const draft = useSelector(getDraft);
  const delayed = useDelayedCall(DRAFT_DELAY);
  const [localUrlManager, setLocalUrlManager] = useState(
    () => new FiltersUrlManager(pageFilters.filtersUrlManager.getUrl()),
  );

  /** Call this after each change of `localUrlManager`. Renders the change, and counts the matching games. */
  const setLocalAndDraftQuery = () => {
    const filters = localUrlManager.getDataAsObjectFromMap();
    const url = localUrlManager.getUrl();
    setLocalUrlManager(new FiltersUrlManager(url));
    delayed.call(() =>
      dispatch(
        url
          ? getMobileDraftAction({ category, filters, section, limit: DRAFT_LIMIT, offset: 0, searchGroupName })
          : clearMobileDraftAction(),
      ),
    );
  };

  const cancelDraft = () => {
    delayed.cancel();
    if (draft) dispatch(clearMobileDraftAction());
  };

  const openFilters = (url: string) => {
    const root = section === EGameSections.LIVEDEALERS ? '/live-casino' : '/casino';
    const to = history.createHref(`${root}/${category}/${url}`);
    // Avoids duplicate entries in the history.
    if (to !== history.location.pathname) go(to);
  };

  const setGroup = (slug: string, values: (string | number)[]) => {
    localUrlManager.removeValuesBySlug(slug);
    for (const value of values) localUrlManager.setValueBySlug(slug, String(value));
    setLocalAndDraftQuery();
  };

  /**
   * Handles a slider. `values` contains all selected levels of the volatility, or the minimum and maximum of an amount.
   * The full range removes the filter.
   */
  const slidersChangeHandler = (values: number[], slug: string) => {
    const selected = localUrlManager.getValuesBySlag(slug);
    const choices = filtersMenuItems.find((group) => group.slug === slug)?.values ?? [];
    // An amount has two choices: its minimum and its maximum.
    const isFullRange =
      slug === 'volatility'
        ? values.length === choices.length
        : values[0] === Number(choices[0]?.id) && values.at(-1) === Number(choices[1]?.id);

    const newValues = isFullRange ? [] : values;
    // The slider also reports values that haven't changed.
    const isSame =
      newValues.length === (selected?.size ?? 0) && newValues.every((value) => selected?.has(String(value)));
    if (!isSame) setGroup(slug, newValues);
  };

  return {
    localUrlManager,
    setLocalAndDraftQuery,
    slidersChangeHandler,
    clearQuery: () => {
      cancelDraft();
      setLocalUrlManager(new FiltersUrlManager());
      openFilters('');
    },
    onCancelClick: () => {
      cancelDraft();
      closeMenu();
    },
    onShowResultsClick: () => {
      cancelDraft();
      openFilters(localUrlManager.getUrl());
      closeMenu();
    },
    isDisableShowResult: draft?.status === ERequestStatus.PENDING,
    mobileCount: draft?.count || undefined,
  };
}

/** Returns a function that handles a checkbox: it updates the filter group and returns the new URL. */
export function useFilterSettingList(filtersUrlManager: FiltersUrlManager) {
  const createCheckBoxQuery = (slug: string, id: string, isChecked: boolean) => {
    const isSelected = filtersUrlManager.getValuesBySlag(slug)?.has(id);
    // "0" means "all". A value that isn't selected yet is added, whatever `isChecked` is.
    if (id === '0') filtersUrlManager.removeValuesBySlug(slug);
    else if (isSelected && !isChecked) filtersUrlManager.removeValue(slug, id);
    else filtersUrlManager.setValueBySlug(slug, id);
    return filtersUrlManager.getUrl();
  };
  return { createCheckBoxQuery };
}
