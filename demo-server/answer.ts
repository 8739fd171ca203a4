import type { Session } from './sessions';

/** A few answers keep something beside `data`: `return whole({ data, errors })`. */
export const whole = (body: object) => new Whole(body);

class Whole {
  constructor(readonly body: object) {}
}

/** The form of every answer of the JSON interface. */
export function envelope(result: unknown, { xsrf, sid }: Session) {
  const meta = { _xsrf: xsrf, sid };
  if (!(result instanceof Whole)) return { data: result ?? {}, meta };
  const own = 'meta' in result.body ? (result.body.meta as object) : {};
  return { ...result.body, meta: { ...meta, ...own } };
}
