import { createHash } from 'sha1-uint8array';

export interface SignedText {
  /** PEM; line breaks may have been replaced by spaces. */
  certificate: string;
  text: string;
  /** SHA1withRSA signature in Base64. */
  signature: string;
}

// The names of the algorithms in a certificate and in a signature, in hexadecimal.
const RSA_ALGORITHM = '2a864886f70d0101010500';
const SHA1_ALGORITHM = '3021300906052b0e03021a05000414';

/** Browsers have functions for this, but they reject the servers' key, which has only 384 bits. */
export function isSigned({ certificate, text, signature }: SignedText) {
  const { modulus, exponent } = readKey(certificate);
  const hash = `00${SHA1_ALGORITHM}${createHash().update(text).digest('hex')}`;
  // The signed number is as long as the key: the bytes 0 and 1, then 255 repeated, then 0 and the hash with its
  // algorithm. `toString` omits the zeros at the start.
  const expected = `1${hash.padStart(modulus.length - 4, 'f')}`;
  return power(toNumber(toHex(signature)), toNumber(exponent), toNumber(modulus)).toString(16) === expected;
}

function readKey(certificate: string) {
  const [, afterAlgorithm = ''] = toHex(certificate.replace(/-----[^-]+-----|\s+/g, '')).split(RSA_ALGORITHM);
  // The algorithm's name is followed by a bit string. It starts with the number of its unused bits, 00, and contains a
  // list of the modulus and the exponent.
  const bits = readField(afterAlgorithm).content.slice(2);
  const list = readField(bits).content;
  const modulus = readField(list);
  return { modulus: modulus.content.replace(/^00/, ''), exponent: readField(modulus.rest).content };
}

/** A field is its type, the length of its content in bytes (after 81 or 82 if it is 128 or more), and its content. */
function readField(fields: string) {
  const [start = '', ...length] = /^..(?:81(..)|82(....)|(..))/.exec(fields) ?? [];
  const end = start.length + 2 * Number.parseInt(length.join(''), 16);
  return { content: fields.slice(start.length, end), rest: fields.slice(end) };
}

function power(base: bigint, exponent: bigint, modulus: bigint): bigint {
  if (!exponent) return 1n;
  const half = power((base * base) % modulus, exponent / 2n, modulus);
  return exponent % 2n ? (half * base) % modulus : half;
}

const toNumber = (hex: string) => BigInt(`0x${hex}`);

const toHex = (base64: string) =>
  Array.from(atob(base64), (character) => character.charCodeAt(0).toString(16).padStart(2, '0')).join('');
