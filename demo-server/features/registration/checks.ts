/*
 * Validates what a new player enters. findErrors combines the single checks into messages by
 * field, translated for the call, and isFree and isPassword can also be used alone for one value.
 */
import { isValidPhoneNumber } from 'libphonenumber-js';
import { isPasswordRegExp } from '@/ui/form/formValidators';
import type { Call, Data, Demo } from '../../feature';
import { checkCaptcha } from '../account/captcha';
import { emailOf, phoneOf, phonesOf } from '../account/findPlayer';

const isEmail = (value: unknown) => /^[^\s@]+@[^\s@]+\.[a-z]{2,}$/i.test(String(value));
/**
 * Checks the number in the form that phoneOf returns, the same form that isFree compares.
 */
const isPhone = (value: unknown) => isValidPhoneNumber(phoneOf(value));

/** Whether an e-mail address or phone number is valid, and not used by another player. */
export function isFree({ players }: Demo, { player }: Call, field: string, value: unknown) {
  // Leaves out the player of the call, so keeping one's own address or number counts as free. For
  // guests, all players are compared.
  const others = players.filter((one) => one !== player);
  if (field === 'email') {
    const email = emailOf(value);
    return isEmail(value) && others.every(({ login, record }) => ![login, record.email].includes(email));
  }
  if (field === 'phone') {
    return isPhone(value) && others.every((one) => !phonesOf(one).includes(phoneOf(value)));
  }
  // Other fields needn't be unique.
  return true;
}

/**
 * Passes without a year, which findErrors reports separately. Months count from 0 in Date, hence
 * the subtraction: someone born on 15 May 2000 passes from the start of 15 May 2018, local time.
 */
export const isAdult = ({ year, month, day }: Data) =>
  !year || new Date(Number(year) + 18, Number(month) - 1, Number(day)).getTime() <= Date.now();

/** Whether the app accepts the password, too. */
export const isPassword = (value: unknown) => isPasswordRegExp(String(value ?? ''));
export const PASSWORD_RULES =
  'Must be at least 8 characters (English letters and numbers) and not identical to the username or email. Must not contain spaces';

/** Returns the errors by field, or undefined. Only the short form has no birthday. */
export function findErrors(demo: Demo, call: Call, isShort: boolean): Record<string, string[]> | undefined {
  const { body, session, t } = call;
  const errors: Record<string, string[]> = {};

  // A wrong captcha ends the check at once, before any account is looked up.
  if (body.captcha_type === 'internal' && !checkCaptcha(session, body.captcha)) {
    return { captcha: [t('The characters are wrong')] };
  }
  for (const field of ['email', 'phone']) {
    if (body[field] && !isFree(demo, call, field, body[field]))
      errors[field] = [t('There is an account with this already')];
  }
  if (!body.email && !body.phone) errors.email = [t('Please say how we can reach you')];
  if (!isPassword(body.password)) errors.password = [t(PASSWORD_RULES)];
  if (!isShort && !body.year) errors.dateOfBirth = [t('This field can not be empty')];
  // Can't overwrite the message about an empty field, because isAdult accepts a missing year. It
  // also applies to the short form if that sends a year.
  if (!isAdult(body)) errors.dateOfBirth = [t('You must be at least 18 years old')];
  return Object.keys(errors).length ? errors : undefined;
}
