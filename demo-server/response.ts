import type { Session } from './sessions';

/** A few answers keep something beside `data`: `return fullResponse({ data, errors })`. */
export const fullResponse = (body: object) => new FullResponse(body);

class FullResponse {
  constructor(readonly body: object) {}
}

/** The form of every answer of the JSON interface. */
export function envelope(result: unknown, { xsrf, sid }: Session) {
  const meta = { _xsrf: xsrf, sid };
  if (!(result instanceof FullResponse)) return { data: result ?? {}, meta };
  const own = 'meta' in result.body ? (result.body.meta as object) : {};
  return { ...result.body, meta: { ...meta, ...own } };
}
