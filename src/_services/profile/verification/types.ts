import type { ImageSourcePropType } from 'react-native';
import type { PhoneEntry } from '@/_services/user/records';
import type { FieldError } from '@/core/http/serverTexts';
import { ERequestStatus } from '@/core/redux/requestStatus';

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

/** A document that the player has sent. */
export interface DocumentRecord {
  status?: EStatusVerificationHistory;
  side?: string;
  /** When it was sent. */
  data?: string;
  /** Why it was refused; may hold character references. */
  reason?: string;
  imageSrc?: string;
}

/** The address of a server's picture, or one of the app's own. */
export type ExamplePicture = string | Exclude<ImageSourcePropType, string>;

/** What an upload area and the declaration of wealth need to know, in an item or in one of its categories. */
export interface VerificationDetails {
  /** The names of the upload areas. */
  document_type?: string[];
  history?: DocumentRecord[];
  /** File names of example pictures; some may be empty. */
  images?: string[];
  user_country?: string;
  income?: string[];
  source?: string[];
  /** Occupations by the heading of their group. */
  occupation_list?: Record<string, string[]>;
}

export interface VerificationCategory extends VerificationDetails {
  category: string;
  status: EStatusVerification;
  payment_method?: string;
  /** The payment accounts to verify. */
  purses?: string[];
}

/** One line of the verification menu, as the server sends it. */
export interface VerificationItem extends VerificationDetails {
  type: EVerificationTypes;
  status: EStatusVerification | EStatusWealthDeclaration;
  submenu?: VerificationCategory[];
  phones?: PhoneEntry[];
  /** How many confirmed numbers the player may keep. */
  verified_phones_limit?: number;
  access_token?: string;
}

export interface WealthDeclarationAnswers {
  /** Position of the chosen answer, from 0. */
  income: number;
  source: number;
  occupation: string;
  birth_place: string;
  nationality: string;
  confirm: boolean;
}

export interface ProfileVerificationState {
  verification: { data: VerificationItem[]; status: ERequestStatus };
  phoneIsValid: {
    data: boolean;
    callAllowed: boolean;
    /** How the last code came: "sms" or "voice". */
    labelType: string;
    /** Seconds until another code may be asked for. */
    sendDelay: number;
    status: ERequestStatus;
    statusServerValidate: ERequestStatus;
    errors: FieldError[];
    /** Whether the last request that failed asked for a voice call. */
    lastOtpCall?: boolean;
  };
  verificationSms: { status: ERequestStatus; errors: FieldError[]; maxAttempts: boolean };
  wealthDeclaration: WealthDeclarationAnswers | null;
}

export const profileVerificationState: ProfileVerificationState = {
  verification: { data: [], status: ERequestStatus.INIT },
  phoneIsValid: {
    data: true,
    callAllowed: false,
    labelType: 'sms',
    sendDelay: 0,
    status: ERequestStatus.INIT,
    statusServerValidate: ERequestStatus.INIT,
    errors: [],
    lastOtpCall: undefined,
  },
  verificationSms: { status: ERequestStatus.INIT, errors: [], maxAttempts: false },
  wealthDeclaration: null,
};
