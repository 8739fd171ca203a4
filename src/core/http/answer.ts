import { FieldsValidationException, NoAnswerException, RefusalException } from './exceptions';
import { flag, optional } from './readers';
import { joinTexts, parseFieldErrors } from './serverTexts';

/** The form of most answers. What is wrong stands in `data` or beside it. */
export interface Answer<Data = unknown> {
  data?: (Data & Partial<Refusal>) | null;
  errors?: unknown;
  /** Who may not use the site at all is told so here. */
  meta?: { not_allowed?: unknown };
}

/** How the server says no. */
export interface Refusal {
  success?: boolean;
  /** Texts, by the field that they are about or, in a list, by their place. */
  errors: Record<string, unknown>;
  error?: string | null;
  error_code?: string;
}

export interface Judgement {
  /**
   * What makes the answer a yes: that it brings `data`, as all do that are asked for something; that it says
   * `success`; or only that it is one and names no error.
   */
  due?: 'data' | 'success' | 'nothing';
  /** Whether the request changes nothing at the server, so that nothing is open if the answer gets lost. */
  isQuestion?: boolean;
  /** The area's own exceptions, by the server's `error` or `error_code`, or chosen from all that it says. */
  refusals?: Record<string, new () => Error> | ((refusal: Refusal & Record<string, unknown>) => Error | undefined);
}

/** Gives the answer's `data` as it was sent, or throws what keeps it from being a yes. */
export function judge<Data extends object>(
  answer: Answer<Data> | undefined,
  { due = 'data', refusals }: Judgement = {},
): Data {
  if (!answer) throw new NoAnswerException('There is no answer');
  const { data } = answer;
  if (isRefused(answer)) throw createRefusal(answer, refusals);
  if (!data && due !== 'nothing') throw new NoAnswerException('The answer brings no data');
  if (due === 'success' && !flag()(data?.success)) throw new NoAnswerException('The answer claims no success');
  return data ?? ({} as Data);
}

/** Some answers carry empty `errors` beside what was asked for. Standing alone, they are a no without a reason. */
export function isRefused<Any extends Answer>(answer: Any | undefined): answer is Any {
  const { success, error, error_code, errors, ...rest }: Partial<Refusal> = Object(answer?.data);
  const isYes = optional(flag())(success);
  if (isYes) return false;
  const isAlone = isPresent(errors) && !Object.values(rest).some(isPresent);
  const isLockedOut = flag()(answer?.meta?.not_allowed);
  return (
    isLockedOut ||
    isYes === false ||
    says(error) ||
    (Boolean(error_code) && says(error_code)) ||
    isAlone ||
    hasContent(errors ?? answer?.errors)
  );
}

/** Whether an error status comes with an answer all the same: a reason, or what was asked for. */
export const isAnswered = (answer: Answer | undefined) =>
  (typeof answer?.data === 'object' && hasContent(answer.data)) || isRefused(answer);

const isPresent = (value: unknown) => value !== undefined && value !== null;

/** An error without a text is one all the same; null is one only where the area says so. */
const says = (error: unknown) => ![undefined, null, false, 0, '0'].includes(error as never);

const hasContent = (errors: unknown) =>
  typeof errors === 'object' && errors ? Object.keys(errors).length > 0 : Boolean(errors);

function createRefusal(answer: Answer, refusals: Judgement['refusals']) {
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
