import type { Action, Middleware } from '@reduxjs/toolkit';
import type { Followed } from '@/core/saga/useWork';

/** Marks what the app asks for again by itself: neither a wait nor a failure shows, but what comes does. */
export const unseen = <Question extends Action>(question: Question) =>
  ({ ...question, isUnseen: () => true }) satisfies Followed;

export const isUnseen = (action: Followed) => Boolean(action.isUnseen?.());

/** Hides it from the slices, some of which take an action that asks for the beginning of a wait. */
export const hideUnseen: Middleware = () => (next) => (action) =>
  isUnseen(action as Followed) ? action : next(action);
