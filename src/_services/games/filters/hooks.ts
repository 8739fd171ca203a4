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

const DRAFT_DELAY = 500;
const DRAFT_LIMIT = 40;

const getDraft = getMobileDraftFiltersSelector();

/** The filter groups of a section's category, and how their request goes. */
export function useFiltersMenuItems(section: EGameSections, category: string) {
  const [getItems, getStatus] = useMemo(
    () => [getGamesFiltersBySection({ section, category }), getFiltersMenuStatus({ section, category })],
    [section, category],
  );
  const request = useFetchOnce(useSelector(getStatus), getFiltersMenuItems({ section, category }));
  return { filtersMenuItems: useSelector(getItems), request };
}

/**
 * The menu's own copy of the filters. After each pause the server counts what the choice would find; the page learns of
 * the choice only when the player wants to see the results.
 */
export function useFiltersMenu({
  FiltersUrlManagerContext: page,
  filtersMenuItems = [],
  filter,
}: FiltersMenuSettings & { filtersMenuItems?: FilterMenuItem[] }) {
  const { SECTION: section, SEARCH_GROUP_NAME: searchGroupName } = page;
  const dispatch = useDispatch();
  const closeMenu = useFilterModalClose(EFilterModalNames.FILTERS_MENU);
  const draft = useSelector(getDraft);
  const delayed = useDelayedCall(DRAFT_DELAY);
  const [localUrlManager, setLocalUrlManager] = useState(() => new FiltersUrlManager(page.filtersUrlManager.getUrl()));

  /** To be called after every change of the copy. */
  const setLocalAndDraftQuery = () => {
    const filters = localUrlManager.getDataAsObjectFromMap();
    const url = localUrlManager.getUrl();
    setLocalUrlManager(new FiltersUrlManager(url));
    delayed.call(() =>
      dispatch(
        url
          ? getMobileDraftAction({ category: filter, filters, section, limit: DRAFT_LIMIT, offset: 0, searchGroupName })
          : clearMobileDraftAction(),
      ),
    );
  };

  const dropDraft = () => {
    delayed.cancel();
    if (draft) dispatch(clearMobileDraftAction());
  };

  const showPage = (url: string) => {
    const root = section === EGameSections.LIVEDEALERS ? '/live-casino' : '/casino';
    const to = history.createHref(`${root}/${filter}/${url}`);
    // The way back leads through each choice once.
    if (to !== history.location.pathname) go(to);
  };

  const setGroup = (slug: string, values: (string | number)[]) => {
    localUrlManager.removeValuesBySlug(slug);
    for (const value of values) localUrlManager.setValueBySlug(slug, String(value));
    setLocalAndDraftQuery();
  };

  /** A range reports its levels or its two ends; all of them together are no filter. */
  const slidersChangeHandler = (values: number[], slug: string) => {
    const held = localUrlManager.getValuesBySlag(slug);
    const choices = filtersMenuItems.find((group) => group.slug === slug)?.values ?? [];
    const isWhole =
      slug === 'volatility'
        ? values.length === choices.length
        : values[0] === Number(choices[0]?.id) && values.at(-1) === Number(choices[1]?.id);

    if (isWhole) {
      if (held?.size) setGroup(slug, []);
    } else if (held?.size !== values.length || values.some((value) => !held.has(String(value)))) {
      setGroup(slug, values);
    }
  };

  return {
    localUrlManager,
    setLocalAndDraftQuery,
    slidersChangeHandler,
    clearQuery: () => {
      dropDraft();
      setLocalUrlManager(new FiltersUrlManager());
      showPage('');
    },
    onCancelClick: () => {
      dropDraft();
      closeMenu();
    },
    onShowResultsClick: () => {
      dropDraft();
      showPage(localUrlManager.getUrl());
      closeMenu();
    },
    isDisableShowResult: draft?.status === ERequestStatus.PENDING,
    mobileCount: draft?.count || undefined,
  };
}

/** Ticks and unticks the values of a list; the value "0" stands for all. */
export function useFilterSettingList(filtersUrlManager: FiltersUrlManager) {
  const createCheckBoxQuery = (slug: string, id: string, isChecked: boolean) => {
    if (id === '0') filtersUrlManager.removeValuesBySlug(slug);
    else if (isChecked || !filtersUrlManager.getValuesBySlag(slug)?.has(id)) filtersUrlManager.setValueBySlug(slug, id);
    else filtersUrlManager.removeValue(slug, id);
    return filtersUrlManager.getUrl();
  };
  return { createCheckBoxQuery };
}
