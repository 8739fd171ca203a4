import { useEffect, useEffectEvent, useState } from 'react';
import { useFormContext, useFormState, useWatch } from 'react-hook-form';
import { useEffectOn } from '@/core/useEffectOn';
import { findCountry } from './findCountry';

export type LoginType = 'email' | 'phone';

interface Login {
  login: string;
  loginType?: LoginType;
}

/** Switches between the e-mail and the phone input, depending on the text. */
export function useEmailOrPhone() {
  const { control, setValue, trigger } = useFormContext<Login>();
  const [login = '', loginType] = useWatch({ control, name: ['login', 'loginType'] });
  const { errors, dirtyFields, isDirty } = useFormState({ control });
  const country = findCountry(login);
  // Digits alone can also be the start of an e-mail address.
  const [isSurelyPhone, setSurelyPhone] = useState(false);

  useEffect(() => {
    const text = login.replace(/\s/g, '');
    // Validates again, since the spaces were part of the first validation.
    if (text !== login) return setValue('login', text, { shouldDirty: true, shouldValidate: true });

    const suitableType = country ? 'phone' : 'email';
    if (suitableType === loginType) return;
    setValue('loginType', suitableType);
    setSurelyPhone(login.startsWith('+'));
  }, [login, country, loginType, setValue]);

  const revalidate = useEffectEvent(() => {
    if (isDirty || Object.keys(errors).length) trigger('login');
  });
  // Each input has its own validation.
  useEffectOn(() => {
    const timer = setTimeout(revalidate);
    return () => clearTimeout(timer);
  }, loginType);

  return {
    isInvalid: Boolean(dirtyFields.login && errors.login),
    loginType,
    country,
    isSurelyPhone,
    /** Switches back to the e-mail input, without the "+" that the phone input has added. */
    switchToEmail: (typed: string) => {
      const text = typed.replace(/\s/g, '');
      setValue('login', isSurelyPhone ? text : text.replace(/^\+/, ''), { shouldDirty: true, shouldValidate: true });
    },
  };
}
