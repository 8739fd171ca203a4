/**
 * Tag for the address of a request: encodes every value for its place, so that no value can reach another path.
 *
 *     address`/jsapi/page/${lang}/${page}`
 */
export function address(parts: TemplateStringsArray, ...values: (string | number)[]) {
  return parts.reduce((result, part, index) => result + encodeValue(values[index - 1]) + part);
}

/** For a value that is a path itself, such as the slug of a round, "midnight-race/2026-05-01". */
export const encodePath = (path: string) => path.split('/').map(encodeValue).join('/');

function encodeValue(value: string | number | undefined) {
  if (value === '.' || value === '..') {
    throw new Error('Not a path segment');
  }
  return encodeURIComponent(value ?? '');
}
