import type { SignedText } from './rsaLibrary';

const ALGORITHM = { name: 'RSASSA-PKCS1-v1_5', hash: 'SHA-1' };
/** First byte of a certificate's version field. */
const VERSION_TAG = 0xa0;

/**
 * Returns the function that verifies signatures with this certificate. Web Crypto doesn't support short keys or pages
 * without HTTPS, so `rsaLibrary` is used for these. It takes the certificate from the `SignedText`.
 */
export async function loadVerifier(certificate: string) {
  const key = await importKey(certificate).catch(() => undefined);
  if (!key) return (await import('./rsaLibrary')).verifySignature;
  return async ({ text, signature }: SignedText) =>
    crypto.subtle.verify(ALGORITHM, key, decode(signature), new TextEncoder().encode(text));
}

async function importKey(certificate: string) {
  const [body] = readFields(decode(certificate.replace(/-----[^-]+-----|\s+/g, '')));
  const fields = readFields(body);
  // The key is the sixth field after the version. Certificates of version 1 have no version field.
  const key = fields[fields[0]?.[0] === VERSION_TAG ? 6 : 5] ?? new Uint8Array();
  return crypto.subtle.importKey('spki', key, ALGORITHM, false, ['verify']);
}

type Bytes = Uint8Array<ArrayBuffer>;

/** The fields of an ASN.1 sequence. */
function readFields(sequence: Bytes = new Uint8Array()) {
  const fields: Bytes[] = [];
  let rest = sequence.subarray(measure(sequence).start);
  while (rest.length) {
    const { end } = measure(rest);
    fields.push(rest.subarray(0, end));
    rest = rest.subarray(end);
  }
  return fields;
}

/**
 * Returns where a field's content starts and ends. The second byte is the content's length, if that is below 128.
 * Otherwise the second byte is 0x80 + `size`, and the next `size` bytes are the length.
 */
function measure([, length = 0, ...rest]: Bytes) {
  if (length < 0x80) return { start: 2, end: 2 + length };
  const size = length - 0x80;
  const start = 2 + size;
  return { start, end: start + rest.slice(0, size).reduce((sum, byte) => sum * 256 + byte, 0) };
}

function decode(base64: string) {
  return Uint8Array.from(atob(base64), (character) => character.charCodeAt(0));
}
