import type { Action } from '@reduxjs/toolkit';
import { useEffectEvent } from 'react';
import { useDispatch } from 'react-redux';
import { ERequestStatus } from '@/core/redux/requestStatus';
import { useOnChange } from '@/core/useOnChange';
import { isFresh, keepTrue } from './questions';

/**
 * Asks for what a screen shows, while it is missing: for texts, lists of games and all else that hardly changes. Another
 * action is another question; without one there is nothing to wait for. What it returns is for `Loaded`.
 */
export const useAsk = (status: ERequestStatus, question?: Action) =>
  useQuestion(status, question, status !== ERequestStatus.FULFILLED);

/**
 * As `useAsk`, for what changes: asks at every visit, after every gap in which the app may have missed a change, and when
 * one of `of`, on which the answer depends, holds something else. Parts of a page that appear together share one request.
 */
export const useAskAnew = (status: ERequestStatus, question?: Action, ...of: unknown[]) =>
  useQuestion(status, question, true, of);

function useQuestion(status: ERequestStatus, question: Action | undefined, isDoubtful: boolean, of: unknown[] = []) {
  const dispatch = useDispatch();
  const isDoubtfulNow = useEffectEvent(() => isDoubtful);

  useOnChange(
    () => {
      if (!question) return;
      const asks = isDoubtful && !isFresh(question);
      const leave = keepTrue({ question, isDoubtful: () => isDoubtfulNow(), freshUntil: asks ? Infinity : 0 });
      if (asks) dispatch(question);
      return leave;
    },
    question && JSON.stringify([question, of]),
  );

  return {
    status: question ? status : ERequestStatus.FULFILLED,
    retry: () => void (question && dispatch(question)),
  };
}
