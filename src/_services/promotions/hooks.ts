import { useEffect, useEffectEvent, useMemo, useRef } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { getLoggedUserCurrency, getUserGameCurrencySelector } from '@/_services/user/selectors';
import { EInitDataServices } from '@/core/init-data/enums';
import { getIsServiceEnabledSelector } from '@/core/init-data/selectors';
import { useLang } from '@/core/language/hooks';
import type { ActionCreator } from '@/core/redux/defineAction';
import { ERequestStatus } from '@/core/redux/requestStatus';
import { useAsk } from '@/core/redux/useAsk';
import { getPromotionsSportQuest, getPromotionsWidgetsList } from './actions';
import {
  getPromotionsSlugListRequestStatusSelector,
  getPromotionsWidgetsCasino,
  getPromotionsWidgetsSport,
  getSportQuestRequestStatusSelector,
  getSportQuestsSelector,
} from './selectors';

/** The widgets and the sport quests; who uses it first asks for them. */
export function usePromotionsWidgetsGetData() {
  const dispatch = useDispatch();
  const lang = useLang() ?? '';
  const promotionsWidget = useSelector(useMemo(() => getPromotionsWidgetsCasino(lang), [lang]));
  const promotionsSportWidget = useSelector(useMemo(() => getPromotionsWidgetsSport(lang), [lang]));
  const promotionsSportQuest = useSelector(getSportQuestsSelector);

  const isOn = useSelector(getIsServiceEnabledSelector(EInitDataServices.PROMOTIONS));
  const widgets = useSelector(getPromotionsSlugListRequestStatusSelector);
  const quests = useSelector(getSportQuestRequestStatusSelector);
  useAsk(isOn ? widgets : ERequestStatus.PENDING, () => dispatch(getPromotionsWidgetsList()));
  useAsk(isOn ? quests : ERequestStatus.PENDING, () => dispatch(getPromotionsSportQuest()));

  return {
    promotionsWidget,
    promotionsWidgetSize: promotionsWidget.length,
    promotionsSportWidget,
    promotionsSportWidgetSize: promotionsSportWidget.length + promotionsSportQuest.length,
    promotionsSportQuest,
    promotionsSportQuestSize: promotionsSportQuest.length,
    isPromotionsLoaded: widgets === ERequestStatus.FULFILLED && quests === ERequestStatus.FULFILLED,
  };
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
  const dispatch = useDispatch();
  const isOn = useSelector(getIsServiceEnabledSelector(service));
  const request = useAsk(isOn ? status : ERequestStatus.PENDING, () => dispatch(load()));

  const pick = (state: string) => list.filter(({ currentState }) => currentState === state);
  return {
    active: pick('active'),
    upcoming: pick('upcoming'),
    finished: pick('finished'),
    size: list.length,
    isLoaded: status === ERequestStatus.FULFILLED,
    request,
  };
}

/**
 * Lists may leave out what only a competition's own page shows. The page asks for that once, and once more if the
 * record is replaced by one without it; an answer that lacks it too is taken as it is. Another currency has amounts of
 * its own.
 */
export function useDetails(key: string, isWhole: boolean, load: () => void) {
  const loadNow = useEffectEvent(load);
  // biome-ignore lint/correctness/useExhaustiveDependencies: each competition has details of its own
  useEffect(() => {
    if (!isWhole) loadNow();
  }, [key, isWhole]);

  const currencies = `${useSelector(getLoggedUserCurrency)} ${useSelector(getUserGameCurrencySelector)}`;
  const known = useRef(currencies);
  useEffect(() => {
    if (known.current !== currencies) loadNow();
    known.current = currencies;
  }, [currencies]);
}
