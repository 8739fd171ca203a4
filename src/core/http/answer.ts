import { FieldsValidationException, NoAnswerException, RefusalException } from './exceptions';
import { flag, optional } from './readers';
import { joinTexts, parseFieldErrors } from './serverTexts';

/** The format of most responses. Errors are in `data` or beside it. */
export interface Answer<Data = unknown> {
  data?: (Data & Partial<Refusal>) | null;
  errors?: unknown;
  /** Set if the player may not use the site at all. */
  meta?: { not_allowed?: unknown };
}

/** The fields of an error response. */
export interface Refusal {
  success?: boolean;
  /** Error texts by form field, or a list. */
  errors: Record<string, unknown>;
  error?: string | null;
  error_code?: string;
}

export interface ResponseOptions {
  /** The condition for success: `data` is present (default), `success` is true, or just no error. */
  expects?: 'data' | 'success' | 'nothing';
  /** Whether the request only reads data. If its response is lost, nothing can have changed. */
  isReadOnly?: boolean;
  /** Exceptions by the server's `error` or `error_code`, or a function that creates one from the response. */
  refusals?: Record<string, new () => Error> | ((refusal: Refusal & Record<string, unknown>) => Error | undefined);
}

/** Returns the response's `data`, or throws if it is an error response. */
export function unwrapResponse<Data extends object>(
  answer: Answer<Data> | undefined,
  { expects = 'data', refusals }: ResponseOptions = {},
): Data {
  if (!answer) throw new NoAnswerException('There is no answer');
  const { data } = answer;
  if (isRefused(answer)) throw createRefusal(answer, refusals);
  if (!data && expects !== 'nothing') throw new NoAnswerException('The answer brings no data');
  if (expects === 'success' && !flag()(data?.success)) throw new NoAnswerException('The answer claims no success');
  return data ?? ({} as Data);
}

/**
 * Whether this is an error response. Some successful ones have an empty `errors` field beside their data; without data,
 * that is an error, too.
 */
export function isRefused<Any extends Answer>(answer: Any | undefined): answer is Any {
  const { success, error, error_code, errors, ...rest }: Partial<Refusal> = Object(answer?.data);
  const isYes = optional(flag())(success);
  if (isYes) return false;
  const isAlone = isPresent(errors) && !Object.values(rest).some(isPresent);
  const isLockedOut = flag()(answer?.meta?.not_allowed);
  return (
    isLockedOut ||
    isYes === false ||
    isError(error) ||
    (Boolean(error_code) && isError(error_code)) ||
    isAlone ||
    hasContent(errors ?? answer?.errors)
  );
}

/** Whether a response with an error status is still usable: it has data or an error. */
export const isAnswered = (answer: Answer | undefined) =>
  (typeof answer?.data === 'object' && hasContent(answer.data)) || isRefused(answer);

const isPresent = (value: unknown) => value !== undefined && value !== null;

/** An empty text counts as an error, null doesn't. */
const isError = (error: unknown) => ![undefined, null, false, 0, '0'].includes(error as never);

const hasContent = (errors: unknown) =>
  typeof errors === 'object' && errors ? Object.keys(errors).length > 0 : Boolean(errors);

function createRefusal(answer: Answer, refusals: ResponseOptions['refusals']) {
  const data: Partial<Refusal> = Object(answer.data);
  const given = data.errors ?? answer.errors;
  const said = typeof given === 'string' ? [given] : given;
  const errors: Record<string, unknown> = said && !Array.isArray(said) && typeof said === 'object' ? { ...said } : {};

  if (typeof refusals === 'function') {
    const own = refusals({ ...data, errors: Array.isArray(said) ? { ...said } : errors } as Refusal &
      Record<string, unknown>);
    if (own) return own;
  } else if (refusals) {
    const code = [data.error, data.error_code].find((code) => code && Object.hasOwn(refusals, code));
    if (code && refusals[code]) return new refusals[code]();
  }
  const fields = parseFieldErrors(errors);
  return fields.length
    ? new FieldsValidationException(fields)
    : new RefusalException(joinTexts(said) || data.error || undefined);
}
