/** Decodes a part of a URL or a cookie. Returns it unchanged if it isn't valid, such as an unencoded "%". */
export function decodeValue(value: string) {
  try {
    return decodeURIComponent(value);
  } catch {
    return value;
  }
}
