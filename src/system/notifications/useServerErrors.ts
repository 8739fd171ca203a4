import { useEffect, useEffectEvent } from 'react';
import type { FieldPath, FieldValues, UseFormReturn } from 'react-hook-form';
import { useDispatch } from 'react-redux';
import { ServerErrorException } from '@/core/http/exceptions';
import { type FieldError, joinTexts } from '@/core/http/serverTexts';
import { useTranslation } from '@/core/language/useTranslation';
import { isFieldRendered, REPEATED_ERROR, SERVER_ERROR } from '@/ui/form';
import { errorNotice } from './system';

interface ServerErrorsOptions<Name extends string> {
  /** Maps the server's field names to the form's, if they differ. */
  fieldNames?: Partial<Record<string, Name | Name[]>>;
  /** Scrolls to the first field with an error. */
  scrollToElement?: (name: Name) => void;
}

/**
 * Shows the server's validation errors at the form's fields, or in a notification if the field isn't rendered.
 *
 *     useServerErrors(form, useSelector(getRecoveryErrors), { fieldNames: { email: 'login' } });
 */
export function useServerErrors<Values extends FieldValues, Context, Output>(
  form: UseFormReturn<Values, Context, Output>,
  errors: FieldError[] | false | undefined,
  { fieldNames = {}, scrollToElement }: ServerErrorsOptions<FieldPath<Values>> = {},
) {
  const dispatch = useDispatch();
  const { t } = useTranslation();

  const show = useEffectEvent((errors: FieldError[]) => {
    const otherErrors: string[] = [];
    let firstName: FieldPath<Values> | undefined;
    for (const { field, error } of errors) {
      // Some of the server's English texts have a translation.
      const message = t(error.trim());
      const mappedNames = Object.hasOwn(fieldNames, field) ? fieldNames[field] : undefined;
      const names = ([mappedNames ?? field].flat() as FieldPath<Values>[]).filter((name) =>
        isFieldRendered(form, name),
      );
      if (!names.length && message) otherErrors.push(message);
      for (const name of names) {
        // All these fields show the text, but screen readers announce only the first one's.
        const types = name === names[0] ? undefined : { [REPEATED_ERROR]: message };
        form.setError(name, { type: SERVER_ERROR, message, types }, { shouldFocus: !firstName && !scrollToElement });
        firstName ??= name;
      }
    }
    if (firstName) scrollToElement?.(firstName);
    // `errorNotice` replaces a mere error code by a text.
    if (otherErrors.length) dispatch(errorNotice(new ServerErrorException(joinTexts(otherErrors, '\n'))));
  });
  useEffect(() => {
    if (errors) show(errors);
  }, [errors]);
}
