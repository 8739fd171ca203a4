import { type FieldError, joinTexts } from './serverTexts';

/**
 * The server says no, in words for the player or in none. Only the `text` of an exception is ever shown (`playerText`):
 * what an error says beside that is meant for the log.
 */
export class RefusalException extends Error {
  constructor(
    readonly text = '',
    message = text,
  ) {
    super(message);
  }
}

/** Errors for the fields of a form, which shows each at the field of its name. */
export class FieldsValidationException extends RefusalException {
  private readonly fields: FieldError[];

  constructor(fields: { field: string; error?: string }[]) {
    super(joinTexts(fields.map(({ error }) => error || [])), 'Field validation error');
    this.fields = fields.map(({ field, error }) => ({ field, error: error || 'Unhandled server error' }));
  }

  getFields() {
    return this.fields;
  }
}

/**
 * The server may have done what was asked, or not: its answer got lost, can't be read, or says neither yes nor no. The
 * text is only for whoever has done more than look (`takeEach`, `settle`).
 */
export class NoAnswerException extends Error {
  /** Whoever only asks leaves the server as it was. */
  isQuestion = false;

  constructor(
    message: string,
    readonly text = '',
  ) {
    super(message);
  }
}

/**
 * The player has something to do before the server goes on, such as to confirm an address. Whatever was asked, it tells
 * of that alone, so whoever has asked hands it on to the player.
 */
export class DemandException extends Error {}

/** The server refuses without a word of its own. */
export class StatusException extends Error {
  constructor(
    request: string,
    readonly status: number,
  ) {
    super(`${request} was answered with ${status}`);
  }
}

/** Such as "GENERAL_ERROR", "not_allowed" or "forbidden". */
const isCode = (text: string) => /^([a-z\d]+|[A-Z\d]+|\w*_\w*)$/.test(text);

/** What a player may read of an error: the server's own words, or else a plain sentence of ours. Not yet translated. */
export function playerText(error: unknown, otherwise = 'Server error') {
  const hasText = error instanceof RefusalException || error instanceof NoAnswerException;
  const text = hasText ? error.text.trim() : '';
  return text && !isCode(text) ? text : otherwise;
}
