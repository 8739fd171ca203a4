import type { Data, Demo, Player } from '../../feature';
import { memoize } from '../../memoize';
import { DAY, MINUTE, minutesAhead, utcText } from '../../time';

export type Status = 'ACCEPT' | 'WAIT' | 'CANCEL';

/** Something that a player can verify by uploading one image, or two for the front and back. */
export interface VerificationItem {
  type: string;
  category?: string;
  /** Names of the upload areas, one for each image. */
  areas: string[];
  images?: string[];
  /** Only for payment methods. */
  payment?: { group: string; purses: string[] };
}

const sides = (name: string) => [`${name}_front`, `${name}_back`];

const document = (category: string, areas: string[]): VerificationItem => ({ type: 'DOCUMENT', category, areas });

const wallet = (category: string, purses: string[] = []): VerificationItem => {
  const group = category.toLowerCase();
  return { type: 'PAYMENT', category, areas: [`${group}_account`], payment: { group, purses } };
};

export const verificationItems: VerificationItem[] = [
  { ...document('PASSPORT_DOC', ['passport']), images: ['document-passport.webp'] },
  document('DRIVER_LICENSE_DOC', sides('driver_license')),
  document('NATIONAL_ID', sides('national_id')),
  document('AADHAAR', sides('aadhaar')),
  document('PAN', sides('pan')),
  {
    type: 'PAYMENT',
    category: 'VISA_MASTERCARD',
    areas: sides('bank_card'),
    payment: { group: 'cards', purses: ['4123 45** **** 1234', '5204 10** **** 8817'] },
  },
  wallet('SKRILL', ['my.wallet@velmora.example']),
  wallet('NETELLER', ['4521 0093 7716']),
  wallet('PAYPAL'),
  ...['ALIPAY', 'BAIDUWALLET', 'CASHU', 'IDEBIT', 'INSTADEBIT'].map((category) => wallet(category)),
  { type: 'ADDRESS', areas: ['address'] },
  { type: 'AFFORDABILITY', areas: ['source_of_funds'] },
  { type: 'ANOTHER_DOCUMENT', areas: ['another_document'] },
];

export const reasons = [
  'The photo is blurred &amp; cut off',
  'This document has expired',
  'The name differs from the one of your account',
];

/** The documents that a player has uploaded, and their status. */
export class Documents {
  private sent: { area: string; status: Status; reason: string; time: number; id: string }[] = [];

  add(area: string, id: string, status: Status = 'WAIT', time = Date.now()) {
    this.sent.unshift({ area, id, status, reason: status === 'CANCEL' ? this.nextReason() : '', time });
  }

  /** Accepts or rejects all pending documents. Returns whether there were any. */
  review(status: Status, reason = '') {
    const waiting = this.sent.filter((document) => document.status === 'WAIT');
    for (const document of waiting) Object.assign(document, { status, reason });
    return waiting.length > 0;
  }

  /** Replaces everything with sample uploads in this status. Without a status, an item has no uploads. */
  setAll(statusOf: (item: VerificationItem) => Status | undefined) {
    this.sent = [];
    for (const item of verificationItems) {
      const status = statusOf(item);
      if (!status) continue;
      for (const area of [...item.areas].reverse()) this.add(area, `${area}-1`, 'CANCEL', Date.now() - 9 * DAY);
      for (const area of [...item.areas].reverse()) this.add(area, `${area}-2`, status, Date.now() - 2 * DAY);
    }
  }

  statusOf({ areas }: VerificationItem) {
    const newest = areas.map((area) => this.sent.find((document) => document.area === area)?.status);
    return (['CANCEL', 'WAIT', 'ACCEPT'] as const).find((status) => newest.includes(status)) ?? 'EMPTY';
  }

  /** Whether a proof of identity is being reviewed. */
  isIdentityPending() {
    return verificationItems.some((item) => item.type === 'DOCUMENT' && this.statusOf(item) === 'WAIT');
  }

  historyOf({ areas }: VerificationItem): Data[] {
    return this.sent
      .filter(({ area }) => areas.includes(area))
      .map(({ area, status, reason, time, id }) => ({
        status,
        reason,
        side: areas.length > 1 ? (area === areas[0] ? 'FRONT' : 'BACK') : undefined,
        // In the player's time zone.
        data: utcText(time + minutesAhead() * MINUTE),
        imageSrc: id,
      }));
  }

  private nextReason() {
    return reasons[this.sent.length % reasons.length] ?? '';
  }
}

/** Initial statuses of the first player. Other players start without uploads. */
const examples: Partial<Record<string, Status>> = {
  PASSPORT_DOC: 'CANCEL',
  DRIVER_LICENSE_DOC: 'WAIT',
  AADHAAR: 'ACCEPT',
  VISA_MASTERCARD: 'ACCEPT',
  SKRILL: 'WAIT',
  PAYPAL: 'CANCEL',
  ADDRESS: 'ACCEPT',
  ANOTHER_DOCUMENT: 'CANCEL',
};

/** The documents of each player, shared with the cashier. */
export const playerDocuments = memoize(({ players, stateOf }: Demo) =>
  stateOf((player: Player) => {
    const documents = new Documents();
    if (player === players[0]) documents.setAll(({ type, category }) => examples[category ?? type]);
    return documents;
  }),
);
