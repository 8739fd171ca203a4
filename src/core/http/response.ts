import { FieldsValidationException, NoResponseException, ServerErrorException } from './exceptions';
import { flag, optional } from './readers';
import { joinTexts, parseFieldErrors } from './serverTexts';

/** The format of most responses. Errors are in `data` or beside it. */
export interface ServerResponse<Data = unknown> {
  data?: (Data & Partial<ErrorBody>) | null;
  errors?: unknown;
  /** Set if the player may not use the site at all. */
  meta?: { not_allowed?: unknown };
}

/** The fields of an error response. */
export interface ErrorBody {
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
  exceptions?: Record<string, new () => Error> | ((body: ErrorBody & Record<string, unknown>) => Error | undefined);
}

/** Returns the response's `data`, or throws if it is an error response. */
export function unwrapResponse<Data extends object>(
  answer: ServerResponse<Data> | undefined,
  { expects = 'data', exceptions }: ResponseOptions = {},
): Data {
  if (!answer) throw new NoResponseException('There is no answer');
  const { data } = answer;
  if (isErrorResponse(answer)) throw createException(answer, exceptions);
  if (!data && expects !== 'nothing') throw new NoResponseException('The answer brings no data');
  if (expects === 'success' && !flag()(data?.success)) throw new NoResponseException('The answer claims no success');
  return data ?? ({} as Data);
}

/**
 * Whether this is an error response. Some successful ones have an empty `errors` field beside their data; without data,
 * that is an error, too.
 */
export function isErrorResponse<Any extends ServerResponse>(answer: Any | undefined): answer is Any {
  const { success, error, error_code, errors, ...rest }: Partial<ErrorBody> = Object(answer?.data);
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
export const isUsableResponse = (answer: ServerResponse | undefined) =>
  (typeof answer?.data === 'object' && hasContent(answer.data)) || isErrorResponse(answer);

const isPresent = (value: unknown) => value !== undefined && value !== null;

/** An empty text counts as an error, null doesn't. */
const isError = (error: unknown) => ![undefined, null, false, 0, '0'].includes(error as never);

const hasContent = (errors: unknown) =>
  typeof errors === 'object' && errors ? Object.keys(errors).length > 0 : Boolean(errors);

function createException(answer: ServerResponse, exceptions: ResponseOptions['exceptions']) {
  const data: Partial<ErrorBody> = Object(answer.data);
  const given = data.errors ?? answer.errors;
  const said = typeof given === 'string' ? [given] : given;
  const errors: Record<string, unknown> = said && !Array.isArray(said) && typeof said === 'object' ? { ...said } : {};

  if (typeof exceptions === 'function') {
    const own = exceptions({ ...data, errors: Array.isArray(said) ? { ...said } : errors } as ErrorBody &
      Record<string, unknown>);
    if (own) return own;
  } else if (exceptions) {
    const code = [data.error, data.error_code].find((code) => code && Object.hasOwn(exceptions, code));
    if (code && exceptions[code]) return new exceptions[code]();
  }
  const fields = parseFieldErrors(errors);
  return fields.length
    ? new FieldsValidationException(fields)
    : new ServerErrorException(joinTexts(said) || data.error || undefined);
}
