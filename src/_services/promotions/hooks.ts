import type { Action } from '@reduxjs/toolkit';
import { useMemo } from 'react';
import { useSelector } from 'react-redux';
import { getReader } from '@/_services/user/selectors';
import { EInitDataServices } from '@/core/init-data/enums';
import { getIsServiceEnabledSelector } from '@/core/init-data/selectors';
import { useLang } from '@/core/language/hooks';
import type { ActionCreator } from '@/core/redux/defineAction';
import { ERequestStatus } from '@/core/redux/requestStatus';
import { useAsk } from '@/core/redux/useAsk';
import { useOnChange } from '@/core/useOnChange';
import { getPromotionsSportQuest, getPromotionsWidgetsList } from './actions';
import { nameOf, useRequest } from './failures';
import {
  getPromotionsSlugListRequestStatusSelector,
  getPromotionsWidgetsCasino,
  getPromotionsWidgetsSport,
  getSportQuestRequestStatusSelector,
  getSportQuestsSelector,
} from './selectors';
import { useNextRound } from './useNextRound';

/** The widgets and the sport quests; who uses it first asks for them. */
export function usePromotionsWidgetsGetData() {
  const lang = useLang() ?? '';
  const promotionsWidget = useSelector(useMemo(() => getPromotionsWidgetsCasino(lang), [lang]));
  const promotionsSportWidget = useSelector(useMemo(() => getPromotionsWidgetsSport(lang), [lang]));
  const promotionsSportQuest = useSelector(getSportQuestsSelector);

  const isOn = useSelector(getIsServiceEnabledSelector(EInitDataServices.PROMOTIONS));
  const widgets = useSelector(getPromotionsSlugListRequestStatusSelector);
  const quests = useSelector(getSportQuestRequestStatusSelector);
  const widgetsRequest = useList(getPromotionsWidgetsList(), widgets, isOn);
  const questsRequest = useList(getPromotionsSportQuest(), quests, isOn);
  // As one ends, the next begins.
  const nextStateCounter = Math.min(...promotionsSportQuest.map(({ counter }) => counter));
  useNextRound({ nextStateCounter }, getPromotionsSportQuest());
  const failed = [widgetsRequest, questsRequest].filter(({ status }) => status === ERequestStatus.REJECTED);

  return {
    promotionsWidget,
    promotionsWidgetSize: promotionsWidget.length,
    promotionsSportWidget,
    promotionsSportWidgetSize: promotionsSportWidget.length + promotionsSportQuest.length,
    promotionsSportQuest,
    promotionsSportQuestSize: promotionsSportQuest.length,
    isPromotionsLoaded:
      hasArrived(widgets, promotionsWidget.length + promotionsSportWidget.length) &&
      hasArrived(quests, promotionsSportQuest.length),
    request: {
      status: failed.length ? ERequestStatus.REJECTED : ERequestStatus.PENDING,
      retry: () => {
        for (const { retry } of failed) retry();
      },
    },
  };
}

/** A list that is asked for anew stays meanwhile. */
export const hasArrived = (status: ERequestStatus, size: number) => status === ERequestStatus.FULFILLED || size > 0;

/** Asks for a list while its service is on, as `useAsk` does. */
export function useList(request: Action, status: ERequestStatus, isOn: boolean) {
  const known = useRequest(request, status);
  return useAsk(isOn ? known.status : ERequestStatus.PENDING, known.retry);
}

interface CompetitionList<Competition> {
  service: EInitDataServices;
  status: ERequestStatus;
  list: Competition[];
  load: ActionCreator<string, [], object>;
}

/** One kind of competition by state, each in the server's order. The list is asked for while its service is on. */
export function useCompetitions<Competition extends { currentState: string }>({
  service,
  status,
  list,
  load,
}: CompetitionList<Competition>) {
  const isOn = useSelector(getIsServiceEnabledSelector(service));
  const request = useList(load(), status, isOn);

  const pick = (state: string) => list.filter(({ currentState }) => currentState === state);
  return {
    active: pick('active'),
    upcoming: pick('upcoming'),
    finished: pick('finished'),
    size: list.length,
    isLoaded: hasArrived(status, list.length),
    request,
  };
}

interface Timed {
  currentState?: string;
  /** The moment of the next change of state. */
  nextStateCounter?: number;
}

/** Whether a round has begun or ended since the server told of it. */
export const isOutdated = ({ currentState, nextStateCounter }: Timed) =>
  currentState !== 'finished' && Number(nextStateCounter) < Date.now();

/**
 * Loads what lists may leave out of a competition. Its page asks once, and once more if the record is replaced by one
 * without it; an answer that lacks it too is taken as it is.
 *
 * The page also asks when a round has begun or ended, before it opens or while it is open, and for another player or
 * currency.
 */
export function useDetails(request: Action, isWhole: boolean, competition: Timed = {}) {
  const { status, retry } = useRequest(request);
  const key = nameOf(request);
  const reader = useSelector(getReader);

  const load = () => {
    if (!isWhole) retry();
  };
  useOnChange(load, key, isWhole, reader);

  const refresh = () => {
    if (isWhole && isOutdated(competition)) retry();
  };
  useOnChange(refresh, key);
  useNextRound(competition, request);

  return { status, retry };
}
