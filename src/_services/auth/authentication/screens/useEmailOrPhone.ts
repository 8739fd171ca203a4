import { useEffect, useEffectEvent, useState } from 'react';
import { useFormContext, useFormState, useWatch } from 'react-hook-form';
import { useEffectOn } from '@/core/useEffectOn';
import { toInternational } from '@/ui/phone-input';
import { isPhoneLike, isPhoneStart } from './isPhoneStart';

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
  /** How the typed phone number begins: with "+", "00" or neither. The phone input always shows "+". */
  const [typedPrefix, setTypedPrefix] = useState('');

  // The phone input stays while its calling code is being corrected, so that the caret doesn't jump.
  const isPhoneNumber = loginType === 'phone' ? Boolean(login) && isPhoneLike(login) : isPhoneStart(login);

  useEffect(() => {
    // Copied phone numbers often contain invisible characters, such as marks for the text's direction.
    const text = login.replace(/[\s\p{Cf}]/gu, '');
    // Validates again, since the spaces were part of the first validation.
    if (text !== login) return setValue('login', text, { shouldDirty: true, shouldValidate: true });

    const suitableType = isPhoneNumber ? 'phone' : 'email';
    if (suitableType === loginType) return;
    setValue('loginType', suitableType);
    setTypedPrefix(/^(\+|00)?/.exec(login)?.[0] ?? '');
    // The phone input would also add a missing "+", but to this text, and so replace the number that it has just parsed.
    if (isPhoneNumber) setValue('login', toInternational(login));
  }, [login, isPhoneNumber, loginType, setValue]);

  const revalidate = useEffectEvent(() => {
    if (isDirty || Object.keys(errors).length) trigger('login');
  });
  // Each input has its own rules. The timeout ensures that the rules of the new input apply.
  useEffectOn(() => {
    const timer = setTimeout(revalidate);
    return () => clearTimeout(timer);
  }, loginType);

  return {
    isInvalid: Boolean(dirtyFields.login && errors.login),
    loginType,
    isPhoneNumber,
    /** Digits alone can also be the start of an e-mail address. */
    isSurelyPhone: typedPrefix === '+',
    /** Whether the number may be a local one, although the phone input shows a "+". */
    mayLackCode: typedPrefix === '',
    /**
     * Sets a text that isn't a phone number, so the effect above switches to the e-mail input. Replaces the "+" of the
     * phone input with the prefix that the player typed.
     */
    switchToEmail: (typed: string) => {
      const login = typed.replace(/\s/g, '').replace(/^\+/, typedPrefix);
      setValue('login', login, { shouldDirty: true, shouldValidate: true });
    },
  };
}
