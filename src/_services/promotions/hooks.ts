import type { Action } from '@reduxjs/toolkit';
import { useMemo } from 'react';
import { useSelector } from 'react-redux';
import { EInitDataServices } from '@/core/init-data/enums';
import { getIsServiceEnabledSelector } from '@/core/init-data/selectors';
import { useLang } from '@/core/language/hooks';
import type { ActionCreator } from '@/core/redux/defineAction';
import { ERequestStatus } from '@/core/redux/requestStatus';
import { getPromotionsSportQuest, getPromotionsWidgetsList } from './actions';
import { useRequest } from './failures';
import {
  getPromotionsSlugListRequestStatusSelector,
  getPromotionsWidgetsCasino,
  getPromotionsWidgetsSport,
  getSportQuestRequestStatusSelector,
  getSportQuestsSelector,
} from './selectors';
import { type Timed, useNextRound } from './useNextRound';

/** The widgets and the sport quests; who uses it asks for them. */
export function usePromotionsWidgetsGetData() {
  const lang = useLang() ?? '';
  const promotionsWidget = useSelector(useMemo(() => getPromotionsWidgetsCasino(lang), [lang]));
  const promotionsSportWidget = useSelector(useMemo(() => getPromotionsWidgetsSport(lang), [lang]));
  const promotionsSportQuest = useSelector(getSportQuestsSelector);

  const isOn = useSelector(getIsServiceEnabledSelector(EInitDataServices.PROMOTIONS));
  const widgets = useSelector(getPromotionsSlugListRequestStatusSelector);
  const quests = useSelector(getSportQuestRequestStatusSelector);
  const widgetsRequest = useRequest(isOn ? getPromotionsWidgetsList() : undefined, widgets);
  const questsRequest = useRequest(isOn ? getPromotionsSportQuest() : undefined, quests);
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

interface CompetitionList<Competition> {
  service: EInitDataServices;
  status: ERequestStatus;
  list: Competition[];
  load: ActionCreator<string, [], object>;
}

/**
 * One kind of competition by state, each in the server's order. The list is asked for while its service is on, and again
 * when a round has begun or ended.
 */
export function useCompetitions<Competition extends Required<Timed>>({
  service,
  status,
  list,
  load,
}: CompetitionList<Competition>) {
  const isOn = useSelector(getIsServiceEnabledSelector(service));
  const request = useRequest(isOn ? load() : undefined, status);
  const running = list.filter(({ currentState }) => currentState !== 'finished');
  useNextRound({ nextStateCounter: Math.min(...running.map((round) => round.nextStateCounter)) }, load());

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

/** Asks for what the page of a competition shows, and again when a round has begun or ended. */
export function useDetails(request: Action, competition?: Timed) {
  useNextRound(competition, request);
  return useRequest(request);
}
