import { useEffect, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { useCompetitions } from '@/_services/promotions/hooks';
import type { Id } from '@/core/http/readers';
import { EInitDataServices } from '@/core/init-data/enums';
import { getTournamentsList, wsTournamentSubscription, wsTournamentUnsubscription } from './actions';
import { getTournamentsOrderedListSelector, getTournamentsSlugListRequestStatusSelector } from './selectors';

/** Fetches the tournaments and groups them by state. */
export function useAllPromoTournamentsGetData() {
  const { active, upcoming, finished, size, isLoaded, request } = useCompetitions({
    service: EInitDataServices.TOURNAMENTS,
    status: useSelector(getTournamentsSlugListRequestStatusSelector),
    list: useSelector(getTournamentsOrderedListSelector),
    load: getTournamentsList,
  });
  return {
    tournamentsActive: active,
    tournamentsUpcoming: upcoming,
    tournamentsFinished: finished,
    tournamentsActiveIds: active.map(({ _id }) => _id),
    tournamentsSize: size,
    isTournamentsLoaded: isLoaded,
    request,
  };
}

/** Subscribes to the prize funds of rounds. With `full`, also to their leaderboards and the player's progress. */
export function useTournamentsSubscribe(ids: Id[] = [], full = false) {
  const dispatch = useDispatch();
  const [roundIds, setRoundIds] = useState(() => [...new Set(ids)]);
  // Keeps the subscription while `ids` is empty, which may happen during a refetch.
  if (ids.length && !isSameSet(new Set(ids), roundIds)) setRoundIds([...new Set(ids)]);

  useEffect(() => {
    if (!roundIds.length) return;
    const types = full ? (['leaderboard', 'prize_fund', 'user_progress'] as const) : (['prize_fund'] as const);
    dispatch(wsTournamentSubscription({ round_ids: roundIds, events: types.map((type) => ({ type })) }));
    return () => {
      dispatch(wsTournamentUnsubscription(roundIds));
    };
  }, [roundIds, full, dispatch]);
}

const isSameSet = (a: Set<Id>, b: Id[]) => a.size === b.length && b.every((id) => a.has(id));
