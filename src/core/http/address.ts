/**
 * Template tag for request URLs. Encodes each value, so that none can change the path.
 *
 *     address`/jsapi/page/${lang}/${page}`
 */
export function address(parts: TemplateStringsArray, ...values: (string | number)[]) {
  return parts.reduce((result, part, index) => result + encodeValue(values[index - 1]) + part);
}

/** Encodes a value that contains slashes, such as the slug "midnight-race/2026-05-01". */
export const encodePath = (path: string) => path.split('/').map(encodeValue).join('/');

function encodeValue(value: string | number | undefined) {
  if (value === '.' || value === '..') {
    throw new Error('Not a path segment');
  }
  return encodeURIComponent(value ?? '');
}
