import { FieldsValidationException, ServerErrorException, UnusableResponseException } from './exceptions';
import { flag, optional } from './readers';
import { joinTexts, parseFieldErrors } from './serverTexts';

/** The format of most responses. */
export interface ServerResponse<Data = unknown> {
  data?: (Data & Partial<ErrorBody>) | null;
  errors?: unknown;
  /** `not_allowed` is set if the server doesn't allow visitors from the player's country. */
  meta?: { not_allowed?: unknown };
}

export interface ErrorBody {
  success?: boolean;
  /** Error texts by form field, or by number if the server sends a list. */
  errors: Record<string, unknown>;
  error?: string | null;
  error_code?: string;
}

export interface ResponseOptions {
  /** The condition for success: `data` is present (default), `success` is true, or just no error. */
  expects?: 'data' | 'success' | 'noError';
  isReadOnly?: boolean;
  /** Exceptions by the server's `error` or `error_code`, or a function that creates one from the response. */
  exceptions?: Record<string, new () => Error> | ((body: ErrorBody & Record<string, unknown>) => Error | undefined);
}

const isTrue = flag();

/** Returns the response's `data`, or throws if it is an error response. */
export function unwrapResponse<Data extends object>(
  response: ServerResponse<Data> | undefined,
  { expects = 'data', exceptions }: ResponseOptions = {},
): Data {
  if (!response) throw new UnusableResponseException('No response');
  const { data } = response;
  if (isErrorResponse(response)) throw createException(response, exceptions);
  if (!data && expects !== 'noError') throw new UnusableResponseException('The response contains no data');
  if (expects === 'success' && !isTrue(data?.success))
    throw new UnusableResponseException('The response has no `success: true`');
  return data ?? ({} as Data);
}

export function isErrorResponse(response: ServerResponse | undefined) {
  const { success, error, error_code, errors, ...otherData }: Partial<ErrorBody> = Object(response?.data);
  const isSuccess = optional(flag())(success);
  if (isSuccess !== undefined) return !isSuccess;
  if (isTrue(response?.meta?.not_allowed)) return true;
  // An empty `error` is an error without a text, but an empty `error_code` isn't an error.
  if (error === '' || [error, error_code].some((code) => code && code !== '0')) return true;
  if (hasContent(errors ?? response?.errors)) return true;
  // An empty `errors` field is an error only without other data.
  return isPresent(errors) && !Object.values(otherData).some(isPresent);
}

export const isUsableResponse = (response: ServerResponse | undefined) =>
  (typeof response?.data === 'object' && hasContent(response.data)) || isErrorResponse(response);

const isPresent = (value: unknown) => value !== undefined && value !== null;

const hasContent = (value: unknown) =>
  typeof value === 'object' && value ? Object.keys(value).length > 0 : Boolean(value);

/** Removes fields without an error: some servers list all fields of the form. */
export const omitEmptyErrors = (errors: object) =>
  Object.fromEntries(Object.entries(errors).filter(([, texts]) => hasContent(texts)));

function createException(response: ServerResponse, exceptions: ResponseOptions['exceptions']) {
  const data: Partial<ErrorBody> = Object(response.data);
  // The server sends a text, a list of texts, or texts by form field.
  const errors = data.errors ?? response.errors;
  const texts = typeof errors === 'string' ? [errors] : errors;

  if (typeof exceptions === 'function') {
    // The function expects `errors` to be an object, so a list becomes one with numbers as keys.
    const exception = exceptions({ ...data, errors: { ...Object(texts) } });
    if (exception) return exception;
  } else if (exceptions) {
    const code = [data.error, data.error_code].find((code) => code && Object.hasOwn(exceptions, code));
    if (code && exceptions[code]) return new exceptions[code]();
  }
  const fieldErrors = Array.isArray(texts) ? [] : parseFieldErrors(omitEmptyErrors(Object(texts)));
  return fieldErrors.length
    ? new FieldsValidationException(fieldErrors)
    : new ServerErrorException(joinTexts(texts) || data.error || undefined);
}
