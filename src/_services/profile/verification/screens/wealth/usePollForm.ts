import { useEffect, useState } from 'react';
import { type FieldErrors, useForm } from 'react-hook-form';
import { useDispatch, useSelector } from 'react-redux';
import { useUserField } from '@/_services/user/hooks';
import type { FieldError } from '@/core/http/serverTexts';
import { unescapeHtml } from '@/core/media/unescapeHtml';
import { useSilentFetch } from '@/core/queries/useFetch';
import { useDispatchAndWait } from '@/core/saga/useDispatchAndWait';
import { useEffectOn } from '@/core/useEffectOn';
import { useServerErrors } from '@/system/notifications/useServerErrors';
import { useFieldRows } from '@/ui/form';
import { getVerificationSourceOfWealth, saveVerificationSourceOfWealth } from '../../actions';
import { EStatusWealthDeclaration, type WealthDeclarationAnswers } from '../../records';
import { getVerificationWealthDeclaration } from '../../selectors';

/** `income` and `source` are null until an answer is chosen. */
type Answers = Omit<WealthDeclarationAnswers, 'income' | 'source'> & Record<'income' | 'source', number | null>;

/** Ordered as on the page, so that the first error is the topmost one. */
const validatedFields = ['income', 'source', 'occupation', 'birth_place', 'nationality'] as const;

export function usePollForm(userCountry: string) {
  const dispatch = useDispatch();
  const dispatchAndWait = useDispatchAndWait();
  const declarationStatus = useUserField('wealth_declaration');
  const stored = useSelector(getVerificationWealthDeclaration);
  const isDisabledForm = declarationStatus === EStatusWealthDeclaration.SUBMITTED;
  const [serverErrors, setServerErrors] = useState<FieldError[]>([]);

  const form = useForm<Answers>({ mode: 'all', shouldFocusError: false });
  const { getValues, reset, setValue } = form;
  const { createScrollTarget, showField } = useFieldRows(form);
  useServerErrors(form, serverErrors, { scrollToElement: showField });

  // Also loads the answers when the declaration is submitted on another phone.
  useSilentFetch(isDisabledForm ? getVerificationSourceOfWealth() : undefined);
  // Fails for players who have never submitted one, so it isn't repeated.
  useEffectOn(() => void (isDisabledForm || dispatch(getVerificationSourceOfWealth())), isDisabledForm);

  const resetForm = () => {
    // The effect below shows the submitted answers.
    if (isDisabledForm && stored) return;
    // While submitted answers load, the form is empty: unsent ones would look submitted.
    const countries = { birth_place: userCountry, nationality: userCountry };
    reset({ income: null, source: null, occupation: '', confirm: false, ...countries });
  };
  useEffectOn(resetForm, declarationStatus, userCountry);

  useEffect(() => {
    if (!stored) return;
    const occupation = unescapeHtml(stored.occupation);
    if (isDisabledForm) {
      reset({ ...stored, occupation, confirm: true });
      return;
    }
    // A new declaration starts with the occupation of the last one.
    if (occupation && !getValues('occupation')) setValue('occupation', occupation);
  }, [stored, isDisabledForm, reset, getValues, setValue]);

  const showFirstError = (errors: FieldErrors<Answers>) => showField(validatedFields.find((name) => errors[name]));
  const submit = form.handleSubmit((answers) => {
    const save = saveVerificationSourceOfWealth(answers as WealthDeclarationAnswers, (error) =>
      setServerErrors(error?.getFields() ?? []),
    );
    return dispatchAndWait(save);
  }, showFirstError);
  return { form, submit, createScrollTarget, isDisabledForm };
}
