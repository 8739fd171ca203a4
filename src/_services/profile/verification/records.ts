import { phoneEntry } from '@/_services/user/records';
import { byKey, flag, id, list, number, optional, type Read, record, text } from '@/core/http/readers';

export enum EVerificationTypes {
  PHONE = 'PHONE',
  DOCUMENT = 'DOCUMENT',
  PAYMENT = 'PAYMENT',
  ADDRESS = 'ADDRESS',
  AFFORDABILITY = 'AFFORDABILITY',
  IDENTIFICATION = 'IDENTIFICATION',
  WEALTH_DECLARATION = 'WEALTH_DECLARATION',
  ANOTHER_DOCUMENT = 'ANOTHER_DOCUMENT',
}

export enum EStatusVerification {
  ACCEPT = 'ACCEPT',
  WAIT = 'WAIT',
  CANCEL = 'CANCEL',
  EMPTY = 'EMPTY',
}

export enum EStatusVerificationHistory {
  ACCEPT = 'ACCEPT',
  WAIT = 'WAIT',
  CANCEL = 'CANCEL',
}

export enum EVerificationDocumentCategory {
  PASSPORT_DOC = 'PASSPORT_DOC',
  DRIVER_LICENSE_DOC = 'DRIVER_LICENSE_DOC',
  NATIONAL_ID = 'NATIONAL_ID',
  AADHAAR = 'AADHAAR',
  PAN = 'PAN',
  WEALTH_DECLARATION = 'WEALTH_DECLARATION',
}

export enum EStatusWealthDeclaration {
  NOT_YET = 'not_yet',
  SHOW_NOT_MANDATORY = 'show_not_mandatory',
  REQUIRED = 'required',
  SUBMITTED = 'submitted',
}

const documentRecord = record({
  status: optional(text<EStatusVerificationHistory>()),
  side: optional(text()),
  /** Date of submission. */
  data: optional(text()),
  /** Reason for a rejection, which may contain HTML entities. */
  reason: optional(text()),
  imageSrc: optional(text()),
});
export type DocumentRecord = Read<typeof documentRecord>;

const detailFields = {
  /** Names of the upload areas. */
  document_type: optional(list(id())),
  history: optional(list(documentRecord)),
  /** File names of example pictures; some may be empty. */
  images: optional(list(text())),
  user_country: optional(text()),
  /** Possible answers in the declaration of wealth. */
  income: optional(list(text())),
  source: optional(list(text())),
  /** Occupations by the heading of their group. */
  occupation_list: optional(byKey(list(text()))),
};
const verificationDetails = record(detailFields);
export type VerificationDetails = Read<typeof verificationDetails>;

const verificationCategory = record({
  ...detailFields,
  category: text(''),
  status: text<EStatusVerification>(''),
  payment_method: optional(id()),
  /** Payment accounts to verify. */
  purses: optional(list(text())),
});

export const verificationItem = record({
  ...detailFields,
  type: text<EVerificationTypes>(''),
  status: text<EStatusVerification | EStatusWealthDeclaration>(''),
  submenu: optional(list(verificationCategory)),
  phones: optional(list(phoneEntry)),
  verified_phones_limit: optional(number()),
  access_token: optional(text()),
});
export type VerificationItem = Read<typeof verificationItem>;

export const wealthDeclarationAnswers = record({
  // `income` and `source` are indexes of the chosen answers.
  income: number(0),
  source: number(0),
  occupation: text(''),
  birth_place: text(''),
  nationality: text(''),
  confirm: flag(false),
});
export type WealthDeclarationAnswers = Read<typeof wealthDeclarationAnswers>;

export const sentCode = record({
  label_type: optional(text()),
  call_allowed: optional(flag()),
  /** Seconds until another code can be requested. */
  send_delay: optional(number()),
});
export type SentCode = Read<typeof sentCode>;

export const wealthDeclarationState = record({ state: optional(text<EStatusWealthDeclaration>()) });
