import { useEffect, useEffectEvent, useState } from 'react';
import { useFormContext, useFormState, useWatch } from 'react-hook-form';
import { useEffectOn } from '@/core/useEffectOn';
import { hasOnlyPhoneCharacters, isPhoneStart } from './isPhoneStart';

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
  /** The phone input adds a missing "+", so the text doesn't show whether the player typed it. */
  const [hasTypedPlus, setHasTypedPlus] = useState(false);

  // The phone input stays while its calling code is being corrected, so that the caret doesn't jump.
  const isPhoneNumber = loginType === 'phone' ? Boolean(login) && hasOnlyPhoneCharacters(login) : isPhoneStart(login);

  useEffect(() => {
    // Copied phone numbers often contain invisible characters, such as marks for the text's direction.
    const text = login.replace(/[\s\p{Cf}]/gu, '');
    if (text !== login) return setValue('login', text, { shouldDirty: true, shouldValidate: true });

    const suitableType = isPhoneNumber ? 'phone' : 'email';
    if (suitableType === loginType) return;
    setValue('loginType', suitableType);
    setHasTypedPlus(login.startsWith('+'));
  }, [login, isPhoneNumber, loginType, setValue]);

  const revalidate = useEffectEvent(() => {
    if (isDirty || Object.keys(errors).length) trigger('login');
  });
  // The timeout ensures that the rules of the new input apply.
  useEffectOn(() => {
    const timer = setTimeout(revalidate);
    return () => clearTimeout(timer);
  }, loginType);

  return {
    isInvalid: Boolean(dirtyFields.login && errors.login),
    // `isPhoneNumber` alone would show the phone input before `hasTypedPlus` is set.
    // `loginType` alone would hide it only after it has removed a typed letter.
    showsPhoneInput: loginType === 'phone' && isPhoneNumber,
    /** An input that replaces the other one keeps the focus. */
    keepsFocus: loginType !== undefined,
    hasTypedPlus,
    /** The typed text isn't a phone number, so the effect above switches to the e-mail input. */
    switchToEmail: (typed: string) => setValue('login', typed, { shouldDirty: true, shouldValidate: true }),
  };
}
