import i18n from 'i18next';

/**
 * Validators for form fields. Each has translated messages to return from a rule:
 *
 *     validate: { isEmail: (value) => isEmail(value) || isEmail.invalidEmailAddress() }
 */

type FieldValue = string | null | undefined;

const createValidator = <Messages extends object>(passes: (value: string) => boolean, messages: Messages) =>
  Object.assign((value: FieldValue) => passes(value ?? ''), messages);

const EMAIL =
  /^[\p{L}\d!#$%&'*+/=?^_`{|}~-]+(\.[\p{L}\d!#$%&'*+/=?^_`{|}~-]+)*@([\p{L}\d]([\p{L}\d-]{0,61}[\p{L}\d])?\.)+\p{L}{2,63}$/u;

export const isEmail = createValidator(
  (value) => value.length <= 254 && value.indexOf('@') <= 64 && EMAIL.test(value),
  {
    invalidEmailAddress: () => i18n.t('Invalid email address'),
  },
);

export const isRequiredWithoutSpace = createValidator((value) => value.trim() !== '', {
  fieldCantBeEmpty: () => i18n.t('This field can not be empty'),
});

export const isMax = Object.assign((value: FieldValue, max: number) => (value ?? '').length <= max, {
  needLessSymbols: (max: number) => i18n.t('Need less than {{max_symbols}} symbols', { max_symbols: String(max + 1) }),
});

export const isMin = Object.assign((value: FieldValue, min: number) => (value ?? '').length >= min, {
  needMoreSymbols: (min: number) => i18n.t('Need more than {{min_symbols}} symbols', { min_symbols: String(min - 1) }),
});

// Latin letters, digits, some symbols, and Chinese characters with their radicals.
export const isNickName = createValidator((value) => /^[\w@!.\u2E80-\u2FD5\u3400-\u4DBF\u4E00-\u9FCC-]+$/.test(value), {
  invalidNick: () => i18n.t('Invalid nickname'),
  // Not used, since nicknames may contain digits.
  invalidMainName: () => i18n.t('No special symbols and digits allowed'),
});

// Accepts "++", since players may type a "+" before a number that already has one.
export const isPhone = createValidator(
  (value) => /^\+[1-9]\d{6,14}$/.test(value.replace('++', '+').replaceAll(' ', '')),
  {
    invalidPhone: () => i18n.t('Invalid phone format'),
  },
);

/** A date such as 05/01/1990 or 05.01.1990, anywhere in the text. */
const DATE = /([0-2]\d|3[01])[- /.]{1,3}(0\d|1[0-2])[- /.]{1,3}(19|20)\d{2}/;

export const isDate = createValidator((value) => DATE.test(value), { invalidDate: () => i18n.t('Invalid date') });

/** Unlike `isDate`, requires slashes (05/01/1990) and a day that exists. */
export const isCorrectDate = createValidator(
  (value) => {
    const date = readDate(value);
    return Boolean(date && isRealDate(date));
  },
  { invalidDate: () => i18n.t('Invalid date') },
);

export const isOlder18 = createValidator(
  (value) => {
    const date = readDate(value);
    return Boolean(date && Date.UTC(date.year + 18, date.month - 1, date.day) <= Date.now());
  },
  { mustBeOlder: () => i18n.t('User must be older than 18 years') },
);

const PASSWORD_PATTERNS = [
  // Letters together with digits or symbols.
  /^(?=.*[A-Za-z])(?=.*[^A-Za-z])[A-Za-z\d!@#$%^&*()\-_=+\\'.,/?"]{8,}$/,
  // Only letters, both small and capital ones.
  /^(?=.*[a-z])(?=.*[A-Z])[A-Za-z]{8,}$/,
];

export const isPasswordRegExp = createValidator((value) => PASSWORD_PATTERNS.some((pattern) => pattern.test(value)), {
  failedPassword: () =>
    i18n.t('Must be minimum 8 characters (letters and numbers) and not identical to the username or email'),
  failedChangePassword: () =>
    i18n.t(
      'Must be at least 8 characters (English letters and numbers) and not identical to the username or email. Must not contain spaces',
    ),
});

export const isNotContainSpace = createValidator((value) => !value.includes(' '), {
  mustNotContainSpace: () => i18n.t('No spaces allowed'),
});

export const onlyAsciiSymbols = createValidator((value) => [...value].every((character) => character < '\u0080'), {
  mustBeOnlyAscii: () => i18n.t('Use only latin letters'),
});

export const noSpecialSymbolsAllowed = createValidator((value) => !/[№=+!@#$%^&*(),?";§±~:{}[\]<>\\/|]/.test(value), {
  mustNotContainSpecialSymbols: () => i18n.t('No special symbols allowed'),
});

// The symbols differ from those above: "№", "," and "|" are allowed, but "_" isn't.
export const noSpecialSymbolsAndDigitAllowed = createValidator(
  (value) => !/[\d@#$%^&*();:"§[\]{}~_+=\\/?!><±]/.test(value),
  {
    mustNotContainSpecialSymbolsAndDigit: () => i18n.t('No special symbols and digits allowed'),
  },
);

/** Validates a Brazilian tax number (CPF). */
export const isValidCpfSymbols = createValidator(
  (value) => {
    const number = value.replace(/[~!@#$%^&*()_+=`{}[\]\-|\\:;'<>,./? ]/g, '');
    if (!/^\d{11}$/.test(number)) return false;
    // Eleven equal digits have correct check digits, but are no real number.
    if (/^(\d)\1+$/.test(number)) return false;
    const digits = [...number].map(Number);
    return [9, 10].every((index) => digits[index] === getCpfCheckDigit(digits.slice(0, index)));
  },
  { isInvalid: () => i18n.t('Please enter a valid value') },
);

/** Mexican population register number, with the date of birth and the state. */
const CURP = /^[A-Z]{4}(\d{2})(\d{2})(\d{2})[HM]([A-Z]{2})[B-DF-HJ-NP-TV-Z]{3}[A-Z\d]\d$/;
const CURP_STATES =
  'AS BC BS CC CL CM CS CH DF DG GT GR HG JC MC MN MS NT NL OC PL QT QR SP SL SR TC TS TL VZ YN ZS NE'.split(' ');

export const isValidCurpSymbols = createValidator(
  (value) => {
    const [, year, month, day, state = ''] = CURP.exec(value.toUpperCase()) ?? [];
    // The century isn't known. It only matters for 29 February, which existed in 2000 but not in 1900.
    const date = { year: 2000 + Number(year), month: Number(month), day: Number(day) };
    return CURP_STATES.includes(state) && isRealDate(date);
  },
  { isInvalid: () => i18n.t('Please enter a valid value') },
);

interface CalendarDate {
  year: number;
  month: number;
  day: number;
}

/** A text that starts with "DD/MM/YYYY". */
const DATE_WITH_SLASHES = /^ *(0[1-9]|[12]\d|3[01]) ?\/ ?(0[1-9]|1[0-2]) ?\/ ?((?:19|20)\d\d)(?!\d)/;

function readDate(value: string): CalendarDate | undefined {
  const [date, day, month, year] = DATE_WITH_SLASHES.exec(value) ?? [];
  return date ? { year: Number(year), month: Number(month), day: Number(day) } : undefined;
}

function isRealDate({ year, month, day }: CalendarDate) {
  const date = new Date(Date.UTC(year, month - 1, day));
  return date.getUTCFullYear() === year && date.getUTCMonth() === month - 1 && date.getUTCDate() === day;
}

function getCpfCheckDigit(digits: number[]) {
  const sum = digits.reduce((total, digit, index) => total + digit * (digits.length + 1 - index), 0);
  return ((sum * 10) % 11) % 10;
}
