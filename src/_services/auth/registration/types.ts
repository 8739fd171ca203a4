import type { Id } from '@/core/http/readers';
import type { FieldError } from '@/core/http/serverTexts';
import { ERequestStatus } from '@/core/redux/requestStatus';
import type { RegistrationConstructor } from './records';

export interface RegistrationField {
  value?: unknown;
  error?: string;
}

export interface RegistrationStep {
  /** A registration type such as "email" or "phone", or "default" before one is selected. */
  type: string;
  /** Starts at 1. */
  step: number;
}

export interface PhoneConfirmation {
  phone: string;
  userId: Id;
}

export interface RegistrationState {
  trustlyTemporaryUserId: Id | null;
  registrationStatus: ERequestStatus;
  registrationErrors: FieldError[];
  shouldConfirmPhone: PhoneConfirmation | null;
  /** The `userId` of the last `shouldConfirmPhone`, stored here since the URL would turn a number into a text. */
  unconfirmedUserId?: Id;
  registrationConstructor: RegistrationConstructor | null;
  /** Country code. */
  visitorCountry?: string;
  fieldsValues: Record<string, RegistrationField>;
  registrationStep: RegistrationStep;
  /** Code of the affiliate partner. */
  registrationPartner: string | null;
}

export const registrationState: RegistrationState = {
  trustlyTemporaryUserId: null,
  registrationStatus: ERequestStatus.INIT,
  registrationErrors: [],
  shouldConfirmPhone: null,
  registrationConstructor: null,
  visitorCountry: undefined,
  fieldsValues: {
    currency: {},
    address_country_iso: {},
    terms: { value: false },
    subscribed: { value: false },
  },
  registrationStep: { type: 'default', step: 1 },
  registrationPartner: null,
};
