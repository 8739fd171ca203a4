import { useEffect, useEffectEvent } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { type Id, isSameId } from '@/core/http/readers';
import { ERegistrationTypes } from '@/core/init-data/enums';
import { type AppHistory, history } from '@/core/routing/history';
import { useQuery } from '@/core/routing/hooks';
import { resetRegistrationStep, setRegistrationStep } from './actions';
import { getRegistrationStep, getUnconfirmedUserId } from './selectors';

/** Returns the registration's state from the page's query. */
export function useGetRegistrationSearchParams() {
  const query = useQuery();
  const userId = query.get('userId') ?? undefined;
  const unconfirmedUserId = useSelector(getUnconfirmedUserId);
  return {
    query,
    step: readStep(query),
    regType: query.get('type') ?? undefined,
    // An unencoded "+" in a link is parsed as a space.
    phone: query.get('phone')?.replace(/^ /, '+'),
    userId: isSameId(userId, unconfirmedUserId) ? unconfirmedUserId : userId,
    back: query.get('back') ?? undefined,
  };
}

const readStep = (query: URLSearchParams) => Number.parseInt(query.get('step') ?? '', 10) || 1;

interface PhoneStep {
  phone?: string;
  userId?: Id;
  /** Defaults to the current path. */
  pathname?: string;
  /** Path for the "Back" link. */
  back?: string;
}

/** Navigates between the registration steps. */
export function useRegistrationPageQueries() {
  const dispatch = useDispatch();
  const { step, regType: type, query } = useGetRegistrationSearchParams();
  const storedStep = useSelector(getRegistrationStep);

  // The type can only change on the first step. Later steps belong to the type that was selected there.
  const storeType = useEffectEvent((type: string, step: number) => {
    if (storedStep.step === 1 && storedStep.type !== type) dispatch(setRegistrationStep({ type, step }));
  });
  useEffect(() => storeType(type ?? 'default', step), [type, step]);

  /** Stores the step, and returns the query for its URL. */
  const getNewStepQuery = (step: number) => {
    const query = getCurrentQuery();
    dispatch(setRegistrationStep({ type: query.get('type') ?? 'default', step }));
    return changeQuery(query, { step: String(step), phone: undefined, userId: undefined });
  };

  const goToStep = (step: number) => {
    if (step > 0) push(getNewStepQuery(step));
    else setDefaultSearch(history);
  };

  return {
    step,
    type,
    query,
    getNewStepQuery,
    goToStep,
    // Relative to the rendered step, so that a second press before the next step is rendered doesn't skip one.
    goToNextStep: () => goToStep(step + 1),
    goToPrevStep: () => goToStep(step - 1),

    /** Opens the step for the SMS code. */
    goToSignUpByPhoneWithPhoneQuery: ({ pathname, phone, userId, back }: PhoneStep) => {
      // Stores step 1 instead of the URL's step, so that the type can still change.
      dispatch(setRegistrationStep({ type: ERegistrationTypes.PHONE, step: 1 }));
      const query = getCurrentQuery();
      const step = String(readStep(query));
      push(changeQuery(query, { step, type: ERegistrationTypes.PHONE, phone, userId, back }), pathname);
    },

    cleanStep: () => {
      dispatch(resetRegistrationStep());
      const query = getCurrentQuery();
      // Pushing an unchanged location would add a duplicate history entry.
      if (query.has('step')) push(changeQuery(query, { step: undefined }));
    },
  };
}

/** Returns to the first step and clears the rest of the query. */
export function setDefaultSearch(history: AppHistory) {
  history.push({ search: 'step=1' });
}

const getCurrentQuery = () => new URLSearchParams(history.location.search);

function changeQuery(query: URLSearchParams, changes: Record<string, Id | undefined>) {
  for (const [key, value] of Object.entries(changes)) {
    if (value) query.set(key, String(value));
    else query.delete(key);
  }
  return query;
}

/** Navigates, and keeps the location's state: it contains the page to open after the sign-in. */
function push(query: URLSearchParams, pathname?: string) {
  history.push({ pathname: pathname ?? history.location.pathname, search: `${query}` }, history.location.state);
}
