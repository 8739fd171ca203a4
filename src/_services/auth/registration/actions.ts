/*
 * Defines the actions of the registration: loading the form's configuration, keeping the entered
 * fields and the current step, checking single fields, and sending the result. Each `defineAction`
 * call ties a type to a function that builds the payload; those without such a function carry no
 * data. Requests and results are separate actions, so a screen that starts a registration learns
 * the outcome from the status and errors, not from the action it dispatched. If the phone must be
 * confirmed first, its number and the player's id are set here and cleared by the confirmation
 * screen.
 */
import type { Id } from '@/core/http/readers';
import type { FieldError } from '@/core/http/serverTexts';
import { defineAction } from '@/core/redux/defineAction';
import type { ERequestStatus } from '@/core/redux/requestStatus';
import type { RegistrationConstructor } from './records';
import type { PhoneConfirmation, RegistrationField, RegistrationStep } from './types';

export enum EUserRegistration {
  /**
   * These strings identify the actions in the whole store, so each has to be unique: with a shared
   * string, one action would also trigger the handlers of the other.
   */
  REGISTER_USER = '@registration/REGISTER_USER',
  REGISTER_USER_SHORT = '@registration/REGISTER_USER_SHORT',
  GET_REGISTER_CONSTRUCTOR = '@registration/GET_REGISTER_CONSTRUCTOR',
  SET_REGISTER_CONSTRUCTOR = '@registration/SET_REGISTER_CONSTRUCTOR',
  SET_REGISTER_STATUS = '@registration/SET_REGISTER_STATUS',
  SET_REGISTER_ERRORS = '@registration/SET_REGISTER_ERRORS',
  CLEAR_REGISTER_ERRORS = '@registration/CLEAR_REGISTER_ERRORS',
  CHECK_FIELD_VALIDATION = '@registration/CHECK_FIELD_VALIDATION',
  REGISTER_USER_TRUSTLY = '@registration/REGISTER_USER_TRUSTLY',
  SET_TRUSTLY_USER = '@registration/SET_TRUSTLY_USER',
  CANCEL_TRUSTLY_REGISTRATION = '@registration/CANCEL_TRUSTLY_REGISTRATION',
  CLEAR_TRUSTLY_USER = '@registration/CLEAR_TRUSTLY_USER',
  COMPLETE_TRUSTLY_REGISTRATION = '@registration/COMPLETE_TRUSTLY_REGISTRATION',
  SET_SHOULD_CONFIRM_USER_PHONE = '@registration/SET_SHOULD_CONFIRM_USER_PHONE',
  CLEAR_SHOULD_CONFIRM_USER_PHONE = '@registration/CLEAR_SHOULD_CONFIRM_USER_PHONE',
  RESET_FIELDS_VALUES = '@registration/RESET_FIELDS_VALUES',
  SET_FIELD_VALUE = '@registration/SET_FIELD_VALUE',
  SET_REGISTER_STEP = '@registration/SET_REGISTER_STEP',
  SET_REGISTER_PARTNER = '@registration/SET_REGISTER_PARTNER',
  REGISTER_USER_GOOGLE_ONE_TAP = '@registration/REGISTER_USER_GOOGLE_ONE_TAP',
  UPDATE_FILED_VALUES = '@registration/UPDATE_FILED_VALUES',
  SET_ANALYTICS_FBQ_EVENT = '@registration/SET_ANALYTICS_FBQ_EVENT',
  SHOW_BIOMETRIC_PROMPT_MODAL = '@registration/SHOW_BIOMETRIC_PROMPT_MODAL',
}

/**
 * The server configures the form, so the field names and the types of their values aren't known
 * when compiling.
 */
type RegistrationData = Record<string, unknown>;

/**
 * Carries the form's values by field name. Progress and errors come back through
 * `setRegistrationStatusAction` and `setRegistrationErrorsAction`.
 */
export const startRegistrationAction = defineAction(
  EUserRegistration.REGISTER_USER,
  (registrationData: RegistrationData) => ({ registrationData }),
);

/** Registers with the platform's short form, which the app doesn't offer yet. */
export const startRegistrationShortAction = defineAction(
  EUserRegistration.REGISTER_USER_SHORT,
  (registrationData: RegistrationData) => ({ registrationData }),
);

/** Loads the constructor: the server's configuration of the registration form. */
export const getRegistrationConstructorAction = defineAction(
  EUserRegistration.GET_REGISTER_CONSTRUCTOR,
  (partner?: string | null) => ({ partner }),
);

/**
 * Carries the configuration that `getRegistrationConstructorAction` asks for.
 */
export const setRegistrationConstructorAction = defineAction(
  EUserRegistration.SET_REGISTER_CONSTRUCTOR,
  (data: RegistrationConstructor) => ({ data }),
);

export const setRegistrationStatusAction = defineAction(
  EUserRegistration.SET_REGISTER_STATUS,
  (status: ERequestStatus) => ({ status }),
);

/**
 * Each error names its field, so a form can show it at the matching input.
 */
export const setRegistrationErrorsAction = defineAction(
  EUserRegistration.SET_REGISTER_ERRORS,
  (errors: FieldError[]) => ({ errors }),
);

/**
 * Clearing has a type of its own here, unlike the errors of the phone confirmation, which are
 * cleared by setting an empty list.
 */
export const clearRegistrationErrorsAction = defineAction(EUserRegistration.CLEAR_REGISTER_ERRORS);

/**
 * One value to check before the whole form is sent. The answer goes straight to the caller through
 * `cb`.
 */
interface FieldCheck {
  field: string;
  value: unknown;
  /** `isCertain` is false if the request failed: don't cache that result. */
  cb: (valid: boolean, isCertain: boolean) => void;
}

/**
 * The payload holds a function, so this action can't be serialized, for example to store or replay
 * it. The result reaches only the caller that passed `cb`, so two checks running at once don't mix
 * up their answers.
 */
export const checkFieldValidationAction = defineAction(
  EUserRegistration.CHECK_FIELD_VALIDATION,
  ({ field, value, cb }: FieldCheck) => ({ field, value, cb }),
);

/** @public Starts a registration through a bank, which the app doesn't offer yet. */
export const startRegistrationByTrustlyAction = defineAction(
  EUserRegistration.REGISTER_USER_TRUSTLY,
  (registrationData: RegistrationData) => ({ registrationData }),
);

/**
 * Carries only the id of the player whose registration through a bank is under way.
 */
export const setTrustlyUserIdAction = defineAction(EUserRegistration.SET_TRUSTLY_USER, (userId: Id) => ({
  userId,
}));

/** @public Not used yet. */
export const cancelRegistrationByTrustlyAction = defineAction(EUserRegistration.CANCEL_TRUSTLY_REGISTRATION);

/** Event from the server: the registration through a bank is complete. */
export const wsCompleteRegistrationByTrustlyAction = defineAction(EUserRegistration.COMPLETE_TRUSTLY_REGISTRATION);

/**
 * Takes just these two properties, so others on the passed object don't get into the payload. They
 * are the same two values that `ConfirmRegistrationPhone` needs as props.
 */
export const setShouldConfirmUserPhoneAction = defineAction(
  EUserRegistration.SET_SHOULD_CONFIRM_USER_PHONE,
  ({ phone, userId }: PhoneConfirmation) => ({ phone, userId }),
);

/**
 * `useConfirmRegistrationPhone` dispatches this in its cleanup, together with
 * `resetVerificationPhone`, so that leaving the screen also ends the request to confirm the phone.
 */
export const clearShouldConfirmUserPhoneAction = defineAction(EUserRegistration.CLEAR_SHOULD_CONFIRM_USER_PHONE);

export const resetRegistrationFields = defineAction(EUserRegistration.RESET_FIELDS_VALUES);

/**
 * Carries one field under its `key`; use `updateRegistrationFields` for several at once.
 */
export const setRegistrationField = defineAction(
  EUserRegistration.SET_FIELD_VALUE,
  (key: string, data: RegistrationField) => ({ key, data }),
);

/**
 * A step is a `type` together with a number, so the number alone doesn't tell where the player is.
 */
export const setRegistrationStep = defineAction(EUserRegistration.SET_REGISTER_STEP, (data: RegistrationStep) => ({
  data,
}));

/**
 * Has no action type of its own: it sends the first default step as an ordinary
 * `SET_REGISTER_STEP`, so reducers and sagas can't tell a reset from a move to that step.
 */
export const resetRegistrationStep = () => setRegistrationStep({ type: 'default', step: 1 });

/** @public Not used yet. */
export const registerUserByGoogleOneTapAction = defineAction(
  EUserRegistration.REGISTER_USER_GOOGLE_ONE_TAP,
  (token: string) => ({ token }),
);

/**
 * Carries several fields by key in one action, which spares the store an update for each of them.
 */
export const updateRegistrationFields = defineAction(
  EUserRegistration.UPDATE_FILED_VALUES,
  (data: Record<string, RegistrationField>) => ({ data }),
);

/** Dispatched for conversion tracking when a new account still has to confirm its e-mail address. */
export const setAnalyticsFbqEventAction = defineAction(
  EUserRegistration.SET_ANALYTICS_FBQ_EVENT,
  ({ event }: { event?: string }) => ({ event }),
);

/** @public Not used yet. */
export const showBiometricPromptModalAction = defineAction(EUserRegistration.SHOW_BIOMETRIC_PROMPT_MODAL);
