/*
 * Connects the filters menu to the store and to the page's URL. One hook loads the menu of a
 * category, another edits a private `FiltersUrlManager` that starts from the page's filters. A
 * change first alters that manager in place; `setLocalAndDraftQuery` then renders it and, after a
 * delay, requests the number of matching games. Showing the results or clearing the filters opens
 * a new URL, while cancelling only drops the draft.
 */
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
const DRAFT_LIMIT = 40;

/**
 * Created once for the module, so each render uses the same selector.
 */
const getDraft = getMobileDraftFiltersSelector();

export function useFiltersMenuItems(section: EGameSections, category: string) {
  // New selectors are needed only for another section or category; creating them on each render
  // would lose their cache.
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

/** The menu edits a copy of the page's filters. The page gets them when the player presses "Show results". */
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
  // The initial function runs only on the first render, so later changes of the page's filters
  // don't overwrite the player's choices.
  const [localUrlManager, setLocalUrlManager] = useState(
    () => new FiltersUrlManager(pageFilters.filtersUrlManager.getUrl()),
  );

  /** Call this after each change of `localUrlManager`. */
  const setLocalAndDraftQuery = () => {
    // Read before the manager is replaced, because a URL leaves out empty groups. After clearing
    // `x` with `y` set to 1, `filters` is { x: [], y: ['1'] }, while the URL is "y-is-1/".
    const filters = localUrlManager.getDataAsObjectFromMap();
    const url = localUrlManager.getUrl();
    // The handlers change the manager in place, which React can't notice. A new instance makes the
    // menu render again.
    setLocalUrlManager(new FiltersUrlManager(url));
    // Without any selected value the URL is empty, and the draft is removed instead of counting
    // the whole category.
    delayed.call(() =>
      dispatch(
        url
          ? getMobileDraftAction({ category, filters, section, limit: DRAFT_LIMIT, offset: 0, searchGroupName })
          : clearMobileDraftAction(),
      ),
    );
  };

  // The delayed call has to be cancelled too, or it could start a new draft after this one was
  // removed.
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

  // Removes the old values first, since `setValueBySlug` only adds. An empty list leaves the group
  // without values, so it disappears from the URL.
  const setGroup = (slug: string, values: (string | number)[]) => {
    localUrlManager.removeValuesBySlug(slug);
    for (const value of values) localUrlManager.setValueBySlug(slug, String(value));
    setLocalAndDraftQuery();
  };

  /** `values` are all selected levels of the volatility, or the minimum and maximum of an amount. */
  const slidersChangeHandler = (values: number[], slug: string) => {
    const selected = localUrlManager.getValuesBySlag(slug);
    // For an amount, the first choice holds the lower bound and the second the upper one. With the
    // ids "100" and "5000", the values [100, 5000] are the full range.
    const choices = filtersMenuItems.find((group) => group.slug === slug)?.values ?? [];
    const isFullRange =
      slug === 'volatility'
        ? values.length === choices.length
        : values[0] === Number(choices[0]?.id) && values.at(-1) === Number(choices[1]?.id);

    // The full range restricts nothing, so it is stored as no selection.
    const newValues = isFullRange ? [] : values;
    // The slider also reports values that haven't changed.
    const isSame =
      newValues.length === (selected?.size ?? 0) && newValues.every((value) => selected?.has(String(value)));
    // Skipping equal values avoids another render and another count request.
    if (!isSame) setGroup(slug, newValues);
  };

  return {
    localUrlManager,
    setLocalAndDraftQuery,
    slidersChangeHandler,
    // Leaves the menu open, now without selections, and opens the category's URL without filters.
    clearQuery: () => {
      cancelDraft();
      setLocalUrlManager(new FiltersUrlManager());
      openFilters('');
    },
    onCancelClick: () => {
      cancelDraft();
      closeMenu();
    },
    // Uses the local filters and not the draft, so it also works if the last change hasn't been
    // counted yet.
    onShowResultsClick: () => {
      cancelDraft();
      openFilters(localUrlManager.getUrl());
      closeMenu();
    },
    isDisableShowResult: draft?.status === ERequestStatus.PENDING,
    mobileCount: draft?.count || undefined,
  };
}

export function useFilterSettingList(filtersUrlManager: FiltersUrlManager) {
  // Changes the given manager in place and returns its new URL. With theme 1 selected, checking 2
  // gives "theme-is-1-or-2/", and choosing "0" then removes the whole group from the URL.
  const createCheckBoxQuery = (slug: string, id: string, isChecked: boolean) => {
    const isSelected = filtersUrlManager.getValuesBySlag(slug)?.has(id);
    // "0" means "all".
    if (id === '0') filtersUrlManager.removeValuesBySlug(slug);
    else if (isSelected && !isChecked) filtersUrlManager.removeValue(slug, id);
    else filtersUrlManager.setValueBySlug(slug, id);
    return filtersUrlManager.getUrl();
  };
  return { createCheckBoxQuery };
}
