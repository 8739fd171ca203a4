import type { FieldError } from '@/core/http/serverTexts';
import { ERequestStatus } from '@/core/redux/requestStatus';

export interface RegistrationField {
  value?: unknown;
  error?: string;
}

/** A type of the constructor's form, such as "email" or "phone", or "default" before one is chosen. */
export interface RegistrationStep {
  type: string;
  /** From 1. */
  step: number;
}

/** The server's plan of the form: for each registration type its steps, for each step its fields. */
export interface RegistrationConstructor {
  form?: Record<string, { name: string }[][]>;
  /** The type that the page opens with. */
  form_priority?: string;
  currency_preset?: string;
  CURRENCY_LIST?: string[];
  /** The countries whose phones may register; all of them when empty. */
  geo_phone_codes?: string[];
  suggested_email_domains?: string[];

  is_social_reg?: boolean;
  social_auth_networks?: unknown;

  // The banner above the form.
  /** File name of the picture. */
  banner?: string;
  banner_title?: string;
  description?: { title?: string; subtitle?: string }[];
  /** Name of a gradient of the theme. */
  banner_background?: string;
}

export interface PhoneDemand {
  phone: string;
  userId: string;
}

export interface RegistrationState {
  trustlyTemporaryUserId: string | null;
  registrationStatus: ERequestStatus;
  registrationErrors: FieldError[];
  /** Set while the phone waits for its SMS code. */
  shouldConfirmPhone: PhoneDemand | null;
  registrationConstructor: RegistrationConstructor | null;
  /** The country that a new form begins with. */
  visitorCountry?: string;
  fieldsValues: Record<string, RegistrationField>;
  registrationStep: RegistrationStep;
  /** The affiliate partner's code. */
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
    address_country_iso: { value: undefined },
    terms: { value: false },
    subscribed: { value: false },
  },
  registrationStep: { type: 'default', step: 1 },
  registrationPartner: null,
};
