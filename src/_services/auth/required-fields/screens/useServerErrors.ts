/*
 * Copies the field errors from the store into the form, each under its form name and with a
 * translated message. It then passes the first of them to `showField`, and empties the stored list
 * on unmount.
 */
import { useEffect, useEffectEvent } from 'react';
import type { FieldValues, UseFormReturn } from 'react-hook-form';
import { useTranslation } from 'react-i18next';
import { useDispatch, useSelector } from 'react-redux';
import { toFormField } from '@/_services/auth/registration/formFields';
import { SERVER_ERROR } from '@/_services/auth/registration/screens/fields/useFieldRules';
import type { FieldError } from '@/core/http/serverTexts';
import { setRequiredFieldsErrors } from '../actions';
import { getFillRequiredFieldsError } from '../selectors';

/** Shows what the server says of the fields, until the form is left. */
export function useServerErrors(methods: UseFormReturn<FieldValues>, showField?: (name?: string) => void) {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const errors = useSelector(getFillRequiredFieldsError);

  // As an effect event, this uses the current translation and `showField` without making the
  // effect run again when they change.
  const show = useEffectEvent((errors: FieldError[]) => {
    for (const { field, error } of errors) {
      methods.setError(toFormField(field), { type: SERVER_ERROR, message: t(error) });
    }
    // With an empty list, `showField` is called with `undefined`.
    showField?.(errors[0] && toFormField(errors[0].field));
  });
  useEffect(() => show(errors), [errors]);

  useEffect(
    () => () => {
      dispatch(setRequiredFieldsErrors([]));
    },
    [dispatch],
  );
}
