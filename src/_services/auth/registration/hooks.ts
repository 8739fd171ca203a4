import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { type Id, isSameId } from '@/core/http/readers';
import { ERegistrationTypes } from '@/core/init-data/enums';
import { type AppHistory, history } from '@/core/routing/history';
import { useQuery } from '@/core/routing/hooks';
import { changeQuery } from '../query';
import { resetRegistrationStep, setRegistrationStep } from './actions';
import { getUnconfirmedUserId } from './selectors';

export function useGetRegistrationSearchParams() {
  const query = useQuery();
  const userId = query.get('userId') ?? undefined;
  const unconfirmedUserId = useSelector(getUnconfirmedUserId);
  return {
    query,
    step: Number.parseInt(query.get('step') ?? '', 10) || 1,
    regType: query.get('type') ?? undefined,
    // An unencoded "+" in a link is parsed as a space.
    phone: query.get('phone')?.replace(/^ /, '+'),
    // The id as the server sent it, which may be a number. In the URL it is always a text.
    userId: isSameId(userId, unconfirmedUserId) ? unconfirmedUserId : userId,
    back: query.get('back') ?? undefined,
  };
}

interface PhoneStep {
  phone?: string;
  userId?: Id;
  pathname?: string;
  /** Path for the "Back" link. */
  back?: string;
}

/** The steps are in the URL, so "Back" on the phone returns to the previous one. */
export function useRegistrationPageQueries() {
  const dispatch = useDispatch();
  const { step, regType: type, query } = useGetRegistrationSearchParams();

  // The URL decides. The store has a copy for selectors.
  useEffect(() => void dispatch(setRegistrationStep({ type: type ?? 'default', step })), [dispatch, type, step]);

  const goToStep = (step: number) => (step > 0 ? push(getNewStepQuery(step)) : setDefaultSearch(history));
  return {
    step,
    type,
    query,
    getNewStepQuery,
    goToStep,
    // Relative to the rendered step, so that a second press before the next step is rendered doesn't skip one.
    goToNextStep: () => goToStep(step + 1),
    goToPrevStep: () => goToStep(step - 1),

    goToSignUpByPhoneWithPhoneQuery: ({ pathname, phone, userId, back }: PhoneStep) =>
      push(changeQuery({ step, type: ERegistrationTypes.PHONE, phone, userId, back }), pathname),

    cleanStep: () => {
      dispatch(resetRegistrationStep());
      // Pushing an unchanged location would add a duplicate history entry.
      if (new URLSearchParams(history.location.search).has('step')) push(changeQuery({ step: undefined }));
    },
  };
}

const getNewStepQuery = (step: number) => changeQuery({ step, phone: undefined, userId: undefined });

export function setDefaultSearch(history: AppHistory) {
  history.push({ search: 'step=1' });
}

function push(query: URLSearchParams, pathname = history.location.pathname) {
  // The location's state contains the page to open after the sign-in.
  history.push({ pathname, search: `${query}` }, history.location.state);
}
