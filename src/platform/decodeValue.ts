/** Decodes a part of an address or a cookie. One that nobody has encoded may hold a "%" of its own: it stays as it is. */
export function decodeValue(value: string) {
  try {
    return decodeURIComponent(value);
  } catch {
    return value;
  }
}
