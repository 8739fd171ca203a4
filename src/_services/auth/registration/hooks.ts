import { useEffect, useEffectEvent } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { ERegistrationTypes } from '@/core/init-data/enums';
import { type AppHistory, history } from '@/core/routing/history';
import { useQuery } from '@/core/routing/hooks';
import { resetRegistrationStep, setRegistrationStep } from './actions';
import { getRegistrationStep } from './selectors';

/** Where the visitor is in the registration, as the page's address says it. */
export function useGetRegistrationSearchParams() {
  const query = useQuery();
  return {
    query,
    step: readStep(query),
    regType: query.get('type') ?? undefined,
    // In a link written by hand the "+" of a number reads as a blank.
    phone: query.get('phone')?.replace(/^ /, '+'),
    userId: query.get('userId') ?? undefined,
    back: query.get('back') ?? undefined,
  };
}

const readStep = (query: URLSearchParams) => Number.parseInt(query.get('step') ?? '', 10) || 1;

interface PhoneStep {
  phone?: string;
  userId?: string;
  /** The current path when it is not given. */
  pathname?: string;
  /** The path of the screen that sends the visitor there. */
  back?: string;
}

/** Moves the visitor through the registration. Each move starts from the address of its own moment. */
export function useRegistrationPageQueries() {
  const dispatch = useDispatch();
  const { step, regType: type, query } = useGetRegistrationSearchParams();
  const stored = useSelector(getRegistrationStep);

  const follow = useEffectEvent((type: string, step: number) => {
    if (stored.step === 1 && stored.type !== type) dispatch(setRegistrationStep({ type, step }));
  });
  useEffect(() => follow(type ?? 'default', step), [type, step]);

  const getNewStepQuery = (step: number) => {
    const query = currentQuery();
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
    goToNextStep: () => goToStep(readStep(currentQuery()) + 1),
    goToPrevStep: () => goToStep(readStep(currentQuery()) - 1),

    /** Opens the step that takes the code of an SMS. */
    goToSignUpByPhoneWithPhoneQuery: ({ pathname, phone, userId, back }: PhoneStep) => {
      dispatch(setRegistrationStep({ type: ERegistrationTypes.PHONE, step: 1 }));
      const query = currentQuery();
      const step = String(readStep(query));
      push(changeQuery(query, { step, type: ERegistrationTypes.PHONE, phone, userId, back }), pathname);
    },

    cleanStep: () => {
      dispatch(resetRegistrationStep());
      const query = currentQuery();
      // A place that stays the same would take two presses to go back from.
      if (query.has('step')) push(changeQuery(query, { step: undefined }));
    },
  };
}

/** Back to the first step, with nothing else in the query. */
export function setDefaultSearch(history: AppHistory) {
  history.push({ search: 'step=1' });
}

const currentQuery = () => new URLSearchParams(history.location.search);

function changeQuery(query: URLSearchParams, changes: Record<string, string | undefined>) {
  for (const [key, value] of Object.entries(changes)) {
    if (value) query.set(key, value);
    else query.delete(key);
  }
  return query;
}

/** Where the visitor wants to go once signed in stays with the place. */
function push(query: URLSearchParams, pathname?: string) {
  history.push({ pathname: pathname ?? history.location.pathname, search: `${query}` }, history.location.state);
}
