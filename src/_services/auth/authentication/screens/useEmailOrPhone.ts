import { useEffect, useEffectEvent, useState } from 'react';
import { useFormContext, useFormState, useWatch } from 'react-hook-form';
import { useOnChange } from '@/core/useOnChange';
import { findCountry } from './findCountry';

export type LoginType = 'email' | 'phone';

interface Login {
  login: string;
  loginType?: LoginType;
}

/** Turns the field into one for phone numbers while its text begins like one, and back. */
export function useEmailOrPhone() {
  const { control, setValue, trigger } = useFormContext<Login>();
  const [login = '', loginType] = useWatch({ control, name: ['login', 'loginType'] });
  const { errors, dirtyFields, isDirty } = useFormState({ control });
  const country = findCountry(login);
  // Digits alone may still become an address.
  const [isSurelyPhone, setSurelyPhone] = useState(false);

  useEffect(() => {
    const text = login.replace(/\s/g, '');
    // The rules have judged the text with its blanks.
    if (text !== login) return setValue('login', text, { shouldDirty: true, shouldValidate: true });

    const suited = country ? 'phone' : 'email';
    if (suited === loginType) return;
    setValue('loginType', suited);
    setSurelyPhone(login.startsWith('+'));
  }, [login, country, loginType, setValue]);

  const checkAgain = useEffectEvent(() => {
    if (isDirty || Object.keys(errors).length) trigger('login');
  });
  // The other input has other rules.
  useOnChange(() => {
    const timer = setTimeout(checkAgain);
    return () => clearTimeout(timer);
  }, loginType);

  return {
    isInvalid: Boolean(dirtyFields.login && errors.login),
    loginType,
    country,
    isSurelyPhone,
    /** Takes what was typed behind a number back as an address, without the "+" that nobody typed. */
    becomeEmail: (typed: string) => {
      const text = typed.replace(/\s/g, '');
      setValue('login', isSurelyPhone ? text : text.replace(/^\+/, ''), { shouldDirty: true, shouldValidate: true });
    },
  };
}
