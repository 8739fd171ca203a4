import type { ComponentType } from 'react';
import type { RegisterOptions } from 'react-hook-form';
import { Platform, type StyleProp, type ViewStyle } from 'react-native';
import type { Country } from '@/core/global/G';
import {
  CPF_MASK,
  isEmail,
  isMax,
  isMin,
  isNotContainSpace,
  isPasswordRegExp,
  isPhone,
  isRequiredWithoutSpace,
  isValidCpfSymbols,
  isValidCurpSymbols,
  noSpecialSymbolsAllowed,
  noSpecialSymbolsAndDigitAllowed,
  onlyAsciiSymbols,
  ValidatedCheckbox,
  ValidatedInput,
  ValidatedMaskInput,
  ValidatedPassword,
  ValidatedSearchInput,
  ValidatedSelect,
} from '@/ui/form';
import { ValidatedPhoneInput } from '@/ui/phone-input';
import { Captcha } from '../../../captcha/screens';
import { type FormField, isFormField } from '../../formFields';
import type { RegistrationTranslations } from '../../messages';
import type { RegistrationConstructor } from '../../records';
import { OntarioText, PromoText, TermsText } from './consents';
import { EmailSuggestion } from './EmailSuggestion';
import { isOntarioZip } from './isOntarioZip';
import type { BackendCheck } from './useBackendCheck';
import { ValidatedBirthDay } from './ValidatedBirthDay';

interface PropsFromForm {
  name: string;
  accessibilityLabel?: string;
  autoFocus?: boolean;
  onFocus?: () => void;
}

interface FieldOptions {
  name: string;
  label?: string;
  styles?: StyleProp<ViewStyle>;
  /** For suggestions: the name of the field that they belong to. */
  watchInputFieldName?: string;
  /** Names of fields whose changes validate this field again. */
  compare?: string[];
}

export interface FieldEntry {
  Comp: ComponentType<PropsFromForm>;
  opts: FieldOptions;
}

/** Texts, countries and so on, from which the controls are created. */
export interface FieldSources {
  isSignedIn: boolean;
  texts: RegistrationTranslations;
  backendCheck: BackendCheck;
  countries: Country[];
  currentCountry?: string;
  defaultCurrency?: string;
  currencyList: string[];
  allowedAge: number;
  isOntario: boolean;
  /** Countries whose phone numbers are allowed. Undefined: all. */
  onlyCountries?: string[];
  translate: (text: string) => string;
}

type Settings<Props> = FieldOptions & Omit<Props, keyof FieldOptions | keyof PropsFromForm>;

/** Type-checks the options against the control's props. */
const createEntry = <Props extends object>(Comp: ComponentType<Props>, opts: Settings<Props>): FieldEntry => ({
  Comp: Comp as unknown as ComponentType<PropsFromForm>,
  opts,
});

type Rule = (value: string) => true | string | Promise<boolean | string>;

const createRule =
  (passes: (value: string) => boolean, message: () => string): Rule =>
  (value) =>
    passes(value) || message();

const validateNotBlank = createRule(isRequiredWithoutSpace, isRequiredWithoutSpace.fieldCantBeEmpty);
const atMost = (max: number) => ({ value: max, message: isMax.needLessSymbols(max) });
const createPlainTextRules = (): RegisterOptions => ({
  maxLength: atMost(253),
  validate: { required: validateNotBlank },
});

export const ROW_GAP = 16;

const belowTheField: ViewStyle = { marginTop: -ROW_GAP, zIndex: 100 };

const ONTARIO_ZIP_MASK = [/[a-z]/i, /\d/, /[a-z]/i, ' ', /\d/, /[a-z]/i, /\d/];

const controls: Record<FormField, (sources: FieldSources) => FieldEntry[]> = {
  email: ({ texts, backendCheck, isSignedIn }) => {
    const email = createEntry(ValidatedInput, {
      name: 'email',
      label: texts.labelEmail,
      autoComplete: 'email',
      autoCorrect: false,
      validateOptions: {
        validate: {
          isEmail: createRule(isEmail, isEmail.invalidEmailAddress),
          backendCheck: backendCheck('email', texts.emailValidationError),
        },
      },
    });
    if (isSignedIn) return [email];
    const suggestion = createEntry(EmailSuggestion, {
      name: 'email-suggestion',
      watchInputFieldName: 'email',
      styles: belowTheField,
    });
    return [email, suggestion];
  },

  password: ({ texts }) => [
    createEntry(ValidatedPassword, {
      name: 'password',
      label: texts.labelPassword,
      placeholder: texts.placeholderPassword,
      autoComplete: 'new-password',
      compare: ['email'],
      validateOptions: {
        required: texts.passwordValidationError,
        validate: {
          required: validateNotBlank,
          isPassword: createRule(isPasswordRegExp, isPasswordRegExp.failedChangePassword),
          differsFromEmail: (value, { email }) => !value || value !== email || texts.passwordValidationError,
        },
      },
    }),
  ],

  t_nick: ({ texts }) => [
    createEntry(ValidatedInput, {
      name: 't_nick',
      label: texts.labelUsername,
      autoCorrect: false,
      showAllErrors: true,
      validateOptions: {
        // Checked in this order, so a blank name counts as missing, not as too short.
        validate: {
          required: validateNotBlank,
          minLength: createRule(
            (value) => isMin(value, 4),
            () => isMin.needMoreSymbols(4),
          ),
          maxLength: createRule(
            (value) => isMax(value, 12),
            () => isMax.needLessSymbols(12),
          ),
          notContainsSpace: createRule(isNotContainSpace, isNotContainSpace.mustNotContainSpace),
          onlyAscii: createRule(onlyAsciiSymbols, onlyAsciiSymbols.mustBeOnlyAscii),
          invalidRegEx: createRule(noSpecialSymbolsAllowed, noSpecialSymbolsAllowed.mustNotContainSpecialSymbols),
        },
      },
    }),
  ],

  first_name: ({ texts }) => [createNameEntry('first_name', texts.labelFirstName, 'given-name')],
  last_name: ({ texts }) => [createNameEntry('last_name', texts.labelLastName, 'family-name')],

  date_of_birth: (sources) => [createBirthdayEntry(sources)],
  dateOfBirth: (sources) => [createBirthdayEntry(sources)],

  phone: ({ texts, backendCheck, onlyCountries }) => [
    createEntry(ValidatedPhoneInput, {
      name: 'phone',
      label: texts.labelPhone,
      onlyCountries,
      style: { width: '100%' },
      validateOptions: {
        required: texts.fieldCanNotBeEmpty,
        validate: {
          isPhone: createRule(isPhone, () => texts.phoneValidationError),
          backendCheck: backendCheck('phone', texts.phoneValidationError),
        },
      },
    }),
  ],

  address_country_iso: (sources) => [createCountryEntry('address_country_iso', sources)],
  address_country: (sources) => [createCountryEntry('address_country', sources)],

  address_zip: ({ texts, isOntario }) => {
    const common = {
      name: 'address_zip',
      label: texts.labelPostcode,
      placeholder: texts.placeholderPostcode,
      autoComplete: 'postal-code',
    } as const;
    return [
      isOntario
        ? createEntry(ValidatedMaskInput, {
            ...common,
            mask: ONTARIO_ZIP_MASK,
            validateOptions: { validate: { isOntarioZip: createRule(isOntarioZip, isOntarioZip.invalidZip) } },
          })
        : createEntry(ValidatedInput, { ...common, validateOptions: createPlainTextRules() }),
    ];
  },

  address_street: ({ texts }) => [
    createEntry(ValidatedInput, {
      name: 'address_street',
      label: texts.labelStreet,
      placeholder: texts.placeholderStreet,
      autoComplete: 'street-address',
      validateOptions: createPlainTextRules(),
    }),
  ],

  address_city: ({ texts }) => [
    createEntry(ValidatedInput, {
      name: 'address_city',
      label: texts.labelCity,
      placeholder: texts.placeholderCity,
      // Browsers have another name for the city.
      autoComplete: Platform.OS === 'web' ? ('address-level2' as 'postal-address-locality') : 'postal-address-locality',
      validateOptions: createPlainTextRules(),
    }),
  ],

  address_building: ({ texts }) => [
    createEntry(ValidatedInput, {
      name: 'address_building',
      label: texts.placeholderAddressBuilding,
      placeholder: texts.placeholderAddressBuilding,
      validateOptions: { required: texts.fieldCanNotBeEmpty },
    }),
  ],

  currency: ({ texts, defaultCurrency, currencyList }) => [
    createEntry(ValidatedSelect, {
      name: 'currency',
      label: texts.labelCurrency,
      placeholder: defaultCurrency,
      options: currencyList.map((code) => ({ label: code, value: code })),
      stores: 'value',
    }),
  ],

  bonus_code: ({ texts }) => [
    createEntry(ValidatedInput, {
      name: 'bonus_code',
      label: texts.labelBonusCode,
      placeholder: texts.placeholderBonusCode,
      autoComplete: 'off',
      autoCorrect: false,
      validateOptions: { required: false, maxLength: atMost(100) },
    }),
  ],

  cpf: ({ texts }) => [
    createEntry(ValidatedMaskInput, {
      name: 'cpf',
      label: texts.labelCpfNumber,
      placeholder: texts.placeholderCpf,
      mask: CPF_MASK,
      validateOptions: { validate: { isCpf: createRule(isValidCpfSymbols, isValidCpfSymbols.isInvalid) } },
    }),
  ],

  curp: ({ texts }) => [
    createEntry(ValidatedInput, {
      name: 'curp',
      label: texts.labelCurpNumber,
      placeholder: texts.labelCurpNumber,
      autoCorrect: false,
      validateOptions: { validate: { isCurp: createRule(isValidCurpSymbols, isValidCurpSymbols.isInvalid) } },
    }),
  ],

  terms: ({ texts, allowedAge }) => [
    createEntry(ValidatedCheckbox, {
      name: 'terms',
      validateOptions: { required: texts.termsError },
      children: <TermsText html={texts.termsLabel('termsandconditions', 'privacypolicy', String(allowedAge))} />,
    }),
  ],

  subscribed: ({ texts }) => [
    createEntry(ValidatedCheckbox, {
      name: 'subscribed',
      validateOptions: { required: false },
      children: <PromoText>{texts.promoLabel}</PromoText>,
    }),
  ],

  captcha: () => [createEntry(Captcha, { name: 'captcha' })],

  occupation: ({ texts }) => [
    createEntry(ValidatedSearchInput, {
      name: 'occupation',
      label: texts.occupation,
      placeholder: texts.occupation,
      endAdornmentIcon: { name: 'search', size: 32 },
      validateOptions: { required: texts.fieldCanNotBeEmpty },
    }),
  ],

  pep_hio_restriction: ({ texts }) => [
    createEntry(ValidatedCheckbox, {
      name: 'pep_hio_restriction',
      validateOptions: { required: texts.termsOntarioError },
      children: <OntarioText texts={texts} />,
    }),
  ],
};

function createNameEntry(name: string, label: string, autoComplete: 'given-name' | 'family-name') {
  return createEntry(ValidatedInput, {
    name,
    label,
    autoComplete,
    autoCorrect: false,
    validateOptions: {
      maxLength: atMost(50),
      validate: {
        required: validateNotBlank,
        invalidRegEx: createRule(
          noSpecialSymbolsAndDigitAllowed,
          noSpecialSymbolsAndDigitAllowed.mustNotContainSpecialSymbolsAndDigit,
        ),
      },
    },
  });
}

function createBirthdayEntry({ texts }: FieldSources) {
  return createEntry(ValidatedBirthDay, {
    name: 'dateOfBirth',
    label: texts.labelDateOfBirth,
    placeholder: texts.labelDateOfBirth,
  });
}

function createCountryEntry(name: string, { texts, countries, currentCountry, translate, isSignedIn }: FieldSources) {
  const options = countries
    .map(({ name, code }) => ({ label: translate(name), value: code }))
    .sort((a, b) => a.label.localeCompare(b.label));
  return createEntry(ValidatedSelect, {
    name,
    label: texts.labelCountry,
    placeholder: texts.labelCountry,
    options,
    // The form for signed-in players has its own initial values.
    activeOption: isSignedIn ? undefined : options.find(({ value }) => value === currentCountry)?.label,
    stores: 'value',
  });
}

export const constructorFormFields = (name: string, sources: FieldSources): FieldEntry[] =>
  isFormField(name) ? controls[name](sources) : [];

export const filterConstructorForm = (steps: { name: string }[][], sources: FieldSources): FieldEntry[][] =>
  steps.map((fields) => fields.flatMap(({ name }) => constructorFormFields(name, sources)));

/** Returns the countries to which the form's configuration limits phone numbers. */
export function getCustomProps(config?: RegistrationConstructor | null): Pick<FieldSources, 'onlyCountries'> {
  const codes = config?.geo_phone_codes ?? [];
  return codes.length ? { onlyCountries: codes.map((code) => code.toLowerCase()) } : {};
}
