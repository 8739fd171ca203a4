/*
 * Gathers registration settings from the store, the translations and the names of the steps, and
 * hands them to the components below through one context. The wrapper reads the type from the URL,
 * looks up the steps configured for that type and gives each a name by its position. Values flow
 * down through the context, and `setValues` sends field changes back to the store.
 */
import { createContext, type ReactNode } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { ERegistrationTypes } from '@/core/init-data/enums';
import {
  getInitDataShowFirstLastNameInRegistrationSelector,
  getInitDataSmsConfirmLength,
} from '@/core/init-data/selectors';
import { setRegistrationField } from '../actions';
import { useGetRegistrationSearchParams } from '../hooks';
import { type RegistrationTranslations, useRegistrationPageTranslations } from '../messages';
import {
  getActiveRegistrationTypesSelector,
  getIsSimplifiedRegistrationSelector,
  getIsUsernameDisabledSelector,
  getRegistrationConstructorFormFieldsSelector,
  getShowPhoneInputInRegistrationSelector,
} from '../selectors';
import type { RegistrationField } from '../types';

/**
 * The optional settings are absent in the default value below, so consumers have to cope with
 * `undefined`.
 */
interface RegistrationPageContextValue {
  activeRegisterTypes?: string[];
  isSimplifiedRegistration?: boolean;
  isUsernameDisabled?: boolean;
  registrationCodeLength?: number;
  showFirstAndLastName?: boolean;
  showPhoneInput?: boolean;
  /** A list of names, not a function. */
  getStepNames: (string | undefined)[];
  translations: RegistrationTranslations;
  setValues: (key: string, data: RegistrationField) => void;
}

/**
 * Used by components rendered outside `RegistrationContextWrapper`: there are no step names, each
 * translation is `undefined`, and `setValues` drops the data.
 */
export const RegistrationPageContext = createContext<RegistrationPageContextValue>({
  getStepNames: [],
  translations: {} as RegistrationTranslations,
  setValues: () => {},
});

export function RegistrationContextWrapper({ children }: { children?: ReactNode }) {
  const dispatch = useDispatch();
  const translations = useRegistrationPageTranslations();
  const { regType } = useGetRegistrationSearchParams();
  const form = useSelector(getRegistrationConstructorFormFieldsSelector);

  // The steps for registration by phone are used until `RegistrationTypeTabs` has selected a type.
  const steps = form?.[regType === ERegistrationTypes.EMAIL ? ERegistrationTypes.EMAIL : ERegistrationTypes.PHONE];
  // Names go by position, whatever fields a step holds. Two steps give the account and personal
  // info names; a fourth step would get `undefined`, which the type of `getStepNames` allows.
  const stepNames = [translations.account, translations.personalInfo, translations.address];

  // The selectors are hooks called inside the object literal, so none of these entries may become
  // conditional.
  const value: RegistrationPageContextValue = {
    activeRegisterTypes: useSelector(getActiveRegistrationTypesSelector),
    isSimplifiedRegistration: useSelector(getIsSimplifiedRegistrationSelector),
    isUsernameDisabled: useSelector(getIsUsernameDisabledSelector),
    registrationCodeLength: useSelector(getInitDataSmsConfirmLength),
    showFirstAndLastName: useSelector(getInitDataShowFirstLastNameInRegistrationSelector),
    showPhoneInput: useSelector(getShowPhoneInputInRegistrationSelector),
    getStepNames: steps?.map((_, index) => stepNames[index]) ?? [],
    translations,
    setValues: (key, data) => dispatch(setRegistrationField(key, data)),
  };
  return <RegistrationPageContext value={value}>{children}</RegistrationPageContext>;
}
