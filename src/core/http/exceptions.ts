import { type FieldError, joinTexts } from './serverTexts';

/** Players see only `text`; `message` is for the log. */
export class ServerErrorException extends Error {
  constructor(
    readonly text = '',
    message = text,
  ) {
    super(message);
  }
}

export class FieldsValidationException extends ServerErrorException {
  private readonly fields: FieldError[];

  constructor(fields: { field: string; error?: string }[]) {
    super(joinTexts(fields.map(({ error }) => error).filter(Boolean)), 'Field validation error');
    this.fields = fields.map(({ field, error }) => ({ field, error: error || 'Unhandled server error' }));
  }

  getFields() {
    return this.fields;
  }
}

/** The response was lost or can't be used, so the server may have carried out the request. */
export class UnusableResponseException extends Error {
  /** Set by `ServerApi` if the request only reads data. */
  isReadOnly = false;

  constructor(
    message: string,
    readonly text = '',
  ) {
    super(message);
  }
}

/** The player has to do something first, such as confirm an e-mail address or sign in. */
export class ActionRequiredException extends Error {}

/** The response has a status from 400 to 499, but contains neither data nor an error. */
export class StatusException extends Error {
  constructor(
    request: string,
    readonly status: number,
  ) {
    super(`${request} was answered with ${status}`);
  }
}

/** Matches error codes such as "GENERAL_ERROR", "not_allowed" or "forbidden". */
const isCode = (text: string) => /^([a-z\d]+|[A-Z\d]+|\w*_\w*)$/.test(text);

export function getErrorText(error: unknown, fallback = 'Server error') {
  const hasText = error instanceof ServerErrorException || error instanceof UnusableResponseException;
  const text = hasText ? error.text.trim() : '';
  return text && !isCode(text) ? text : fallback;
}
