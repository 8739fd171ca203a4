import { useEffect, useEffectEvent } from 'react';
import type { FieldPath, FieldValues, UseFormReturn } from 'react-hook-form';
import { useDispatch } from 'react-redux';
import { RefusalException } from '@/core/http/exceptions';
import { type FieldError, joinTexts } from '@/core/http/serverTexts';
import { useTranslation } from '@/core/i18n/useTranslation';
import { isFieldRendered, REPEATED_ERROR, SERVER_ERROR } from '@/ui/form';
import { errorNotice } from './system';

interface ServerErrorsOptions<Name extends string> {
  /** The form's fields whose names differ from the server's. The first of several takes the focus. */
  places?: Partial<Record<string, Name | Name[]>>;
  /** Brings the first wrong field into view, where the focus alone won't do. */
  scrollToElement?: (name: Name) => void;
}

/**
 * Puts what the server says of a form's fields onto them, as often as it says so. What is about no field on the screen
 * becomes a notice, so nothing goes unread.
 *
 *     useServerErrors(form, useSelector(getRecoveryErrors), { places: { email: 'login' } });
 */
export function useServerErrors<Values extends FieldValues, Context, Output>(
  form: UseFormReturn<Values, Context, Output>,
  errors: FieldError[] | false | undefined,
  { places = {}, scrollToElement }: ServerErrorsOptions<FieldPath<Values>> = {},
) {
  const dispatch = useDispatch();
  const { t } = useTranslation();

  const show = useEffectEvent((errors: FieldError[]) => {
    const homeless: string[] = [];
    let first: FieldPath<Values> | undefined;
    for (const { field, error } of errors) {
      // Some of what the server says in English has a translation.
      const message = t(error.trim());
      const place = Object.hasOwn(places, field) ? places[field] : undefined;
      const names = ([place ?? field].flat() as FieldPath<Values>[]).filter((name) => isFieldRendered(form, name));
      if (!names.length && message) homeless.push(message);
      for (const name of names) {
        const types = name === names[0] ? undefined : { [REPEATED_ERROR]: message };
        form.setError(name, { type: SERVER_ERROR, message, types }, { shouldFocus: !first && !scrollToElement });
        first ??= name;
      }
    }
    if (first) scrollToElement?.(first);
    if (homeless.length) dispatch(errorNotice(new RefusalException(joinTexts(homeless, '\n'))));
  });
  useEffect(() => {
    if (errors) show(errors);
  }, [errors]);
}
