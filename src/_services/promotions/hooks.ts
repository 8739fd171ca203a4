/*
 * Supplies promotion screens with lists, loading flags and a combined way to retry. Data comes
 * from the store through selectors, while `usePromotionsFetch` requests it and reports failures.
 * `useRefetchOnRoundChange` requests it again when a round or quest is due to change.
 * `useListLoaded` then tells a list that is empty from one that hasn't arrived yet.
 */
import type { Action } from '@reduxjs/toolkit';
import { useMemo, useState } from 'react';
import { useSelector } from 'react-redux';
import { EInitDataServices } from '@/core/init-data/enums';
import { getInitDataServicesSelector, getIsServiceEnabledSelector } from '@/core/init-data/selectors';
import { useLang } from '@/core/language/hooks';
import type { ActionCreator } from '@/core/redux/defineAction';
import { ERequestStatus } from '@/core/redux/requestStatus';
import { getPromotionsSportQuest, getPromotionsWidgetsList } from './actions';
import { usePromotionsFetch } from './failures';
import {
  getPromotionsSlugListRequestStatusSelector,
  getPromotionsWidgetsCasino,
  getPromotionsWidgetsSport,
  getSportQuestRequestStatusSelector,
  getSportQuestsSelector,
} from './selectors';
import { getNextRoundChange, type RoundTiming, useRefetchOnRoundChange } from './useRefetchOnRoundChange';

export function usePromotionsWidgetsGetData() {
  const lang = useLang() ?? '';
  // The selector is created for one language and kept until the language changes, instead of being
  // created anew on each render.
  const promotionsWidget = useSelector(useMemo(() => getPromotionsWidgetsCasino(lang), [lang]));
  const promotionsSportWidget = useSelector(useMemo(() => getPromotionsWidgetsSport(lang), [lang]));
  const promotionsSportQuest = useSelector(getSportQuestsSelector);

  const isEnabled = useSelector(getIsServiceEnabledSelector(EInitDataServices.PROMOTIONS));
  const widgetsStatus = useSelector(getPromotionsSlugListRequestStatusSelector);
  const questsStatus = useSelector(getSportQuestRequestStatusSelector);
  // While the service is disabled there is no action, and so no request to look up as failed.
  const widgetsRequest = usePromotionsFetch(isEnabled ? getPromotionsWidgetsList() : undefined, widgetsStatus);
  const questsRequest = usePromotionsFetch(isEnabled ? getPromotionsSportQuest() : undefined, questsStatus);
  // The next quest may start when the first one ends.
  const nextStateCounter = Math.min(...promotionsSportQuest.map(({ counter }) => counter));
  // Counters of 9000 and 4000 give 4000. With no quests, `Math.min()` gives Infinity, so there is
  // no finite time to wait for.
  useRefetchOnRoundChange({ nextStateCounter }, getPromotionsSportQuest());
  // One request brings both lists, so a widget in either shows that it has been answered.
  const areWidgetsLoaded = useListLoaded(widgetsStatus, promotionsWidget.length + promotionsSportWidget.length);
  const areQuestsLoaded = useListLoaded(questsStatus, promotionsSportQuest.length);
  // Keeps the `retry` of failed requests alone, so a retry doesn't repeat the one that succeeded.
  const failedRequests = [widgetsRequest, questsRequest].filter(({ status }) => status === ERequestStatus.REJECTED);

  return {
    promotionsWidget,
    promotionsWidgetSize: promotionsWidget.length,
    promotionsSportWidget,
    /** Includes the sport quests, since one list shows both. */
    promotionsSportWidgetSize: promotionsSportWidget.length + promotionsSportQuest.length,
    promotionsSportQuest,
    promotionsSportQuestSize: promotionsSportQuest.length,
    isPromotionsLoaded: areWidgetsLoaded && areQuestsLoaded,
    request: {
      status: failedRequests.length ? ERequestStatus.REJECTED : ERequestStatus.PENDING,
      retry: () => {
        for (const { retry } of failedRequests) retry();
      },
    },
  };
}

/** An empty list stays loaded during a refetch. */
export function useListLoaded(status: ERequestStatus, size: number) {
  const [wasLoaded, setWasLoaded] = useState(false);
  // PENDING is a refetch only if the previous result was loaded. INIT clears that memory, so the
  // next PENDING counts as a first load.
  const isRefetching = wasLoaded && status === ERequestStatus.PENDING;
  const isLoaded = status === ERequestStatus.FULFILLED || size > 0 || isRefetching;
  // Setting state during render makes React render again at once. The comparison prevents a loop,
  // since the second pass gives the same result.
  if (isLoaded !== wasLoaded) setWasLoaded(isLoaded);
  return isLoaded;
}

interface CompetitionsOptions<Competition> {
  service: EInitDataServices;
  status: ERequestStatus;
  list: Competition[];
  /**
   * Takes no arguments, because it is called on each render to describe the request for the whole
   * list.
   */
  load: ActionCreator<string, [], object>;
}

/** Fetches the competitions of one kind, and groups them by state. */
export function useCompetitions<Competition extends Required<RoundTiming>>({
  service,
  status,
  list,
  load,
}: CompetitionsOptions<Competition>) {
  const isEnabled = useSelector(getIsServiceEnabledSelector(service));
  const request = usePromotionsFetch(isEnabled ? load() : undefined, status);
  // The whole list is loaded again at the time that `getNextRoundChange` derives from its
  // competitions.
  useRefetchOnRoundChange({ nextStateCounter: getNextRoundChange(list) }, load());

  // A competition in any other state is in none of the three groups, but still counts in `size`.
  const filterByState = (state: string) => list.filter(({ currentState }) => currentState === state);
  return {
    active: filterByState('active'),
    upcoming: filterByState('upcoming'),
    finished: filterByState('finished'),
    size: list.length,
    isLoaded: useListLoaded(status, list.length),
    request,
  };
}

/** Competitions in a list may have no games. Their empty array is replaced when the details load. */
export function useAreGamesLoaded(games?: unknown[]) {
  // Keeps the array from the first render for comparison by reference.
  const [initialGames] = useState(games);
  // The same `[]` as on mount gives false, and a new `[]` gives true, since the details have then
  // arrived without games. A filled array counts at once.
  return Boolean(games && (games.length || games !== initialGames));
}

/** The returned status is "rejected" after a failure and otherwise "pending", even once the data is loaded. */
export function useCompetitionFetch(action: Action, competition?: RoundTiming) {
  // `competition` may be undefined, but the hook is called regardless, since React needs the same
  // order of hooks on each render.
  useRefetchOnRoundChange(competition, action);
  return usePromotionsFetch(action);
}

/** @public Returns which sections of the player's promotions are enabled. */
export function usePromoEnabledServices() {
  const services = useSelector(getInitDataServicesSelector);
  // A missing list of services, or a service missing from it, counts as disabled.
  const isEnabled = (service: EInitDataServices) => Boolean(services?.[service]);
  return {
    isGifts: isEnabled(EInitDataServices.GIFTS),
    isShop: isEnabled(EInitDataServices.SHOP),
    isBonusCode: isEnabled(EInitDataServices.BONUS_CODE),
    isAchievements: isEnabled(EInitDataServices.ACHIEVEMENTS),
    isVipStatuses: isEnabled(EInitDataServices.VIP),
    isFriendBonus: isEnabled(EInitDataServices.FRIEND_BONUS),
  };
}
