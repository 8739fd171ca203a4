import type { ImageSourcePropType } from 'react-native';
import type { FieldError } from '@/core/http/serverTexts';
import { ERequestStatus } from '@/core/redux/requestStatus';
import type { VerificationItem, WealthDeclarationAnswers } from './records';

/** URL of a picture from the server, or a bundled one. */
export type ExamplePicture = string | Exclude<ImageSourcePropType, string>;

export interface ProfileVerificationState {
  verification: { data: VerificationItem[]; status: ERequestStatus };
  phoneIsValid: {
    /** Whether the number is valid. True until the first number is checked. */
    data: boolean;
    callAllowed: boolean;
    /** How the last code was sent: "sms" or "voice". */
    labelType: string;
    /** Seconds until another code can be requested. */
    sendDelay: number;
    /** Status of the request for a code. */
    status: ERequestStatus;
    /** Status of the number's validation. */
    statusServerValidate: ERequestStatus;
    errors: FieldError[];
    /** Whether the last failed request was for a voice call. */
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

/** @public Gender, by its number on the server. */
export enum EGender {
  UNSET,
  MALE,
  FEMALE,
}

/** @public Document categories of payment methods. */
export enum EVerificationPaymentCategory {
  VISA_MASTERCARD = 'VISA_MASTERCARD',
  SKRILL = 'SKRILL',
  NETELLER = 'NETELLER',
  PAYPAL = 'PAYPAL',
  ALIPAY = 'ALIPAY',
  BAIDUWALLET = 'BAIDUWALLET',
  CASHU = 'CASHU',
  IDEBIT = 'IDEBIT',
  INSTADEBIT = 'INSTADEBIT',
}
