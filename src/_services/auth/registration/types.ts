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
  /** Set during a registration through a bank. */
  trustlyTemporaryUserId: Id | null;
  registrationStatus: ERequestStatus;
  registrationErrors: FieldError[];
  /** Set when the server requires an SMS code. */
  shouldConfirmPhone: PhoneConfirmation | null;
  /** The `userId` of the last `shouldConfirmPhone`. It may be a number, and the URL only keeps a text. */
  unconfirmedUserId?: Id;
  registrationConstructor: RegistrationConstructor | null;
  /** Code of the country where the visitor is. The form preselects it. */
  visitorCountry?: string;
  /** Values of all steps, by field name. */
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
