import { createHmac, randomBytes } from 'node:crypto';
import { encode } from 'jpeg-js';
import { create } from 'qrcode';

/** Validity of a code in seconds. */
const PERIOD = 30;

const LETTERS = 'ABCDEFGHIJKLMNOPQRSTUVWXYZ234567';

/** Creates a secret for authenticator apps: 160 bits in Base32. */
export const createKey = () => [...randomBytes(32)].map((byte) => LETTERS[byte % 32]).join('');

const readKey = (key: string) => {
  const bits = [...key].map((letter) => LETTERS.indexOf(letter).toString(2).padStart(5, '0')).join('');
  return Buffer.from((bits.match(/.{8}/g) ?? []).map((byte) => Number.parseInt(byte, 2)));
};

/** Returns the current code for a secret: a time-based one-time password (RFC 6238). */
export function codeOf(key: string, periodsAgo = 0) {
  const counter = Buffer.alloc(8);
  counter.writeBigUInt64BE(BigInt(Math.floor(Date.now() / 1000 / PERIOD) - periodsAgo));
  const hash = createHmac('sha1', readKey(key)).update(counter).digest();
  const number = hash.readUInt32BE((hash.at(-1) ?? 0) & 15) & 0x7fffffff;
  return String(number % 1_000_000).padStart(6, '0');
}

/** Also accepts the previous and the next code, because clocks may differ. */
export const accepts = (key: string, code: unknown) => [0, 1, -1].some((ago) => codeOf(key, ago) === code);

/** Returns the QR code of a secret as a JPEG in Base64. */
export function drawKey(key: string, login: string) {
  const address = `otpauth://totp/Velmora:${encodeURIComponent(login)}?secret=${key}&issuer=Velmora`;
  const { modules } = create(address, { errorCorrectionLevel: 'M' });
  const margin = 4;
  const scale = 6;
  const size = (modules.size + 2 * margin) * scale;
  const data = Buffer.alloc(size * size * 4, 255);
  for (let place = 0; place < size * size; place += 1) {
    const column = Math.floor((place % size) / scale) - margin;
    const row = Math.floor(place / size / scale) - margin;
    const isInside = [row, column].every((index) => index >= 0 && index < modules.size);
    if (isInside && modules.get(row, column)) data.fill(0, place * 4, place * 4 + 3);
  }
  return encode({ data, width: size, height: size }, 90).data.toString('base64');
}
