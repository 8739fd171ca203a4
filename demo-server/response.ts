import type { Session } from './sessions';

/** For routes whose response has fields besides `data`: `return fullResponse({ data, errors })`. */
export const fullResponse = (body: object) => new FullResponse(body);

class FullResponse {
  constructor(readonly body: object) {}
}

/** Wraps a route's result into the response format of the JSON API. */
export function envelope(result: unknown, { xsrf, sid }: Session) {
  const meta = { _xsrf: xsrf, sid };
  if (!(result instanceof FullResponse)) return { data: result ?? {}, meta };
  const extraMeta = 'meta' in result.body ? (result.body.meta as object) : {};
  return { ...result.body, meta: { ...meta, ...extraMeta } };
}
