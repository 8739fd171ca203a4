import { useEffect, useEffectEvent, useRef } from 'react';
import { useForm } from 'react-hook-form';
import { useDispatch, useSelector } from 'react-redux';
import type { FieldError } from '@/core/http/serverTexts';
import { getUserEmailCode, setUserEmailCodeError } from '../actions';
import { useEmailConfirmationTranslationMessages } from '../messages';
import { getUserEmailConfirmationError } from '../selectors';

/** What the server says of a wrong code, as long as it says it in English. */
const WRONG_CODE = 'The code you entered isn’t correct';

const codeNumbersAmount = 6;

export interface ConfirmationValues {
  /** What the player makes of the address. */
  email: string;
  userId?: string;
  showEmailEditor: boolean;
  code: string;
}

export function useConfirmationForm(email: string, userId?: string) {
  const dispatch = useDispatch();
  const { codeNotCorrect } = useEmailConfirmationTranslationMessages();
  const errors = useSelector(getUserEmailConfirmationError);
  /** Empties the cells of the code. */
  const cleanCallback = useRef<() => void>(null);
  const methods = useForm<ConfirmationValues>({
    mode: 'all',
    defaultValues: { email, userId, showEmailEditor: false, code: '' },
  });

  const show = useEffectEvent((refusals: FieldError[]) => {
    cleanCallback.current?.();
    methods.setValue('code', '');
    for (const { field, error } of refusals) {
      const message = error.trim() === WRONG_CODE ? codeNotCorrect : error;
      methods.setError(field as keyof ConfirmationValues, { type: 'server', message });
    }
  });
  useEffect(() => {
    if (errors?.length) show(errors);
  }, [errors]);
  useEffect(
    () => () => {
      dispatch(setUserEmailCodeError([]));
    },
    [dispatch],
  );

  const onSubmit = () => {
    dispatch(getUserEmailCode(methods.getValues('code'), email));
  };
  return {
    onSubmit,
    methods,
    cleanCallback,
    codeNumbersAmount,
    handleCodeChange: (code: string) => {
      methods.setValue('code', code);
      methods.clearErrors('code');
      if (code.length === codeNumbersAmount) onSubmit();
    },
  };
}
