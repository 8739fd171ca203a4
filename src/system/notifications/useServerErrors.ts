import { useEffect, useEffectEvent } from 'react';
import type { FieldPath, FieldValues, UseFormReturn } from 'react-hook-form';
import { useDispatch } from 'react-redux';
import { RefusalException } from '@/core/http/exceptions';
import { type FieldError, joinTexts } from '@/core/http/serverTexts';
import { isFieldDrawn } from '@/ui/form';
import { tellError } from './system';

interface ServerErrorsOptions<Name extends string> {
  /**
   * Where an error goes whose field has another name in the form, or is drawn there by the screen itself. The first of
   * several takes the focus.
   */
  places?: Partial<Record<string, Name | Name[]>>;
  /** Brings the first of the fields into view, where the focus alone won't do. */
  reveal?: (name: Name) => void;
}

/**
 * Puts what the server says of a form's fields onto them, as often as it says so. What fits no field on the screen
 * becomes a notice, so nothing goes unread.
 *
 *     useServerErrors(form, useSelector(getRecoveryErrors), { places: { email: 'login' } });
 */
export function useServerErrors<Values extends FieldValues, Context, Output>(
  form: UseFormReturn<Values, Context, Output>,
  errors: FieldError[] | false | undefined,
  { places = {}, reveal }: ServerErrorsOptions<FieldPath<Values>> = {},
) {
  const dispatch = useDispatch();

  const show = useEffectEvent((errors: FieldError[]) => {
    const placesOf = (field: string): FieldPath<Values>[] => {
      const place = Object.hasOwn(places, field) && places[field];
      if (place) return Array.isArray(place) ? place : [place];
      return isFieldDrawn(form, field) ? [field as FieldPath<Values>] : [];
    };
    const placed = errors.flatMap(({ field, error }) => placesOf(field).map((name) => ({ name, message: error })));
    placed.forEach(({ name, message }, index) => {
      form.setError(name, { type: SERVER_ERROR, message }, { shouldFocus: index === 0 && !reveal });
    });
    if (placed[0]) reveal?.(placed[0].name);

    const others = errors.filter(({ field }) => !placesOf(field).length).map(({ error }) => error);
    if (others.length) dispatch(tellError(new RefusalException(joinTexts(others))));
  });
  useEffect(() => {
    if (errors) show(errors);
  }, [errors]);
}

/** The type of these errors in the form. */
export const SERVER_ERROR = 'server';
