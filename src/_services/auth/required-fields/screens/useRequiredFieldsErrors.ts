/*
 * Connects a form to the field errors in the store, translating server field names with
 * `requiredFieldNames`. A form without `scrollToElement` still shows the errors.
 */
import { useEffect } from 'react';
import type { FieldValues, UseFormReturn } from 'react-hook-form';
import { useDispatch, useSelector } from 'react-redux';
import { useServerErrors } from '@/system/notifications/useServerErrors';
import { setRequiredFieldsErrors } from '../actions';
import { requiredFieldNames } from '../missingFields';
import { getFillRequiredFieldsError } from '../selectors';

/** Shows the server's field errors, and clears them on unmount. */
export function useRequiredFieldsErrors(
  methods: UseFormReturn<FieldValues>,
  scrollToElement?: (name?: string) => void,
) {
  const dispatch = useDispatch();
  useServerErrors(methods, useSelector(getFillRequiredFieldsError), {
    fieldNames: requiredFieldNames,
    scrollToElement,
  });
  // The store outlives the form, so the next form would otherwise open with old errors.
  useEffect(() => () => void dispatch(setRequiredFieldsErrors([])), [dispatch]);
}
