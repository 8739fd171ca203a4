/*
 * Gives components access to the player's record through the selectors, re-rendering them when the
 * selected value changes.
 */
import { shallowEqual, useSelector } from 'react-redux';
import { getLoggedUser, getLoggedUserCurrency, getUserField, getUserFields, getUserIsLogged } from './selectors';
import type { LoggedUser } from './types';

/** Returns the player's record, or false for visitors. */
export const useUser = () => useSelector(getLoggedUser);
export const useUserIsLogged = () => useSelector(getUserIsLogged);
export const useUserCurrency = () => useSelector(getLoggedUserCurrency);
export const useUserField = <Name extends keyof LoggedUser>(name: Name) => useSelector(getUserField(name));
/**
 * Compares the selected fields one by one, so a new collection with equal values causes no render.
 */
export const useUserFields = <Name extends keyof LoggedUser>(...names: Name[]) =>
  useSelector(getUserFields(names), shallowEqual);
