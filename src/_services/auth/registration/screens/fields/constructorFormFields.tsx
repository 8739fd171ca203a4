import type { ComponentType } from 'react';
import type { RegisterOptions } from 'react-hook-form';
import type { StyleProp, ViewStyle } from 'react-native';
import type { Country } from '@/core/global/globalRecord';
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

/** Props that the form itself passes to each control. */
interface GivenByForm {
  /** Name of the field in the form. */
  name: string;
  autoFocus?: boolean;
  onFocus?: () => void;
}

interface FieldOptions {
  name: string;
  /** Label above the control. */
  label?: string;
  /** Style of the row with label and control. */
  styles?: StyleProp<ViewStyle>;
  /** Set for suggestions: the field that they belong to. They overlay the rows below it. */
  watchInputFieldName?: string;
  /** Fields whose value must differ from this one. */
  compare?: string[];
}

/** A form control with its props. */
export interface FieldEntry {
  Comp: ComponentType<GivenByForm>;
  opts: FieldOptions;
}

export interface FieldSources {
  /** True in the form for missing fields of a signed-in player. */
  isForPlayer: boolean;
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

type Settings<Props> = FieldOptions & Omit<Props, keyof FieldOptions | keyof GivenByForm>;

/** Creates an entry. Its props are type-checked against the control. */
const entry = <Props extends object>(Comp: ComponentType<Props>, opts: Settings<Props>): FieldEntry => ({
  Comp: Comp as unknown as ComponentType<GivenByForm>,
  opts,
});

type Check = (value: string) => true | string | Promise<boolean | string>;

/** Creates a validation rule with an error message. */
const check =
  (passes: (value: string) => boolean, message: () => string): Check =>
  (value) =>
    passes(value) || message();

const isNotBlank = check(isRequiredWithoutSpace, isRequiredWithoutSpace.fieldCantBeEmpty);
const atMost = (max: number) => ({ value: max, message: isMax.needLessSymbols(max) });
const plainText = (): RegisterOptions => ({ maxLength: atMost(253), validate: { required: isNotBlank } });

/** Space between the rows. */
export const ROW_GAP = 16;

const underTheField: ViewStyle = { marginTop: -ROW_GAP, zIndex: 100 };

const ONTARIO_ZIP = [/[a-z]/i, /\d/, /[a-z]/i, ' ', /\d/, /[a-z]/i, /\d/];

/** Creates the controls, by the server's field name. */
const table: Record<FormField, (sources: FieldSources) => FieldEntry[]> = {
  email: ({ texts, backendCheck, isForPlayer }) => {
    const email = entry(ValidatedInput, {
      name: 'email',
      label: texts.labelEmail,
      autoComplete: 'email',
      autoCorrect: false,
      validateOptions: {
        validate: {
          isEmail: check(isEmail, isEmail.invalidEmailAddress),
          backendCheck: backendCheck('email', texts.emailValidationError),
        },
      },
    });
    if (isForPlayer) return [email];
    const suggestion = entry(EmailSuggestion, {
      name: 'email-suggestion',
      watchInputFieldName: 'email',
      styles: underTheField,
    });
    return [email, suggestion];
  },

  password: ({ texts }) => [
    entry(ValidatedPassword, {
      name: 'password',
      label: texts.labelPassword,
      placeholder: texts.placeholderPassword,
      autoComplete: 'new-password',
      compare: ['email'],
      validateOptions: {
        required: texts.passwordValidationError,
        validate: {
          required: isNotBlank,
          isPassword: check(isPasswordRegExp, isPasswordRegExp.failedChangePassword),
          isSame: (value, { email }) => !value || value !== email || texts.passwordValidationError,
        },
      },
    }),
  ],

  t_nick: ({ texts }) => [
    entry(ValidatedInput, {
      name: 't_nick',
      label: texts.labelUsername,
      autoCorrect: false,
      showAllErrors: true,
      validateOptions: {
        validate: {
          required: isNotBlank,
          minLength: check(
            (value) => isMin(value, 4),
            () => isMin.needMoreSymbols(4),
          ),
          maxLength: check(
            (value) => isMax(value, 12),
            () => isMax.needLessSymbols(12),
          ),
          notContainsSpace: check(isNotContainSpace, isNotContainSpace.mustNotContainSpace),
          onlyAscii: check(onlyAsciiSymbols, onlyAsciiSymbols.mustBeOnlyAscii),
          invalidRegEx: check(noSpecialSymbolsAllowed, noSpecialSymbolsAllowed.mustNotContainSpecialSymbols),
        },
      },
    }),
  ],

  first_name: ({ texts }) => [personName('first_name', texts.labelFirstName, 'given-name')],
  last_name: ({ texts }) => [personName('last_name', texts.labelLastName, 'family-name')],

  date_of_birth: birthday,
  dateOfBirth: birthday,

  phone: ({ texts, backendCheck, onlyCountries }) => [
    entry(ValidatedPhoneInput, {
      name: 'phone',
      label: texts.labelPhone,
      onlyCountries,
      style: { width: '100%' },
      validateOptions: {
        required: texts.fieldCanNotBeEmpty,
        validate: {
          isPhone: check(isPhone, () => texts.phoneValidationError),
          backendCheck: backendCheck('phone', texts.phoneValidationError),
        },
      },
    }),
  ],

  address_country_iso: (sources) => [country('address_country_iso', sources)],
  address_country: (sources) => [country('address_country', sources)],

  address_zip: ({ texts, isOntario }) => {
    const common = {
      name: 'address_zip',
      label: texts.labelPostcode,
      placeholder: texts.placeholderPostcode,
      autoComplete: 'postal-code',
    } as const;
    return [
      isOntario
        ? entry(ValidatedMaskInput, {
            ...common,
            mask: ONTARIO_ZIP,
            validateOptions: { validate: { isOntarioZip: check(isOntarioZip, isOntarioZip.invalidZip) } },
          })
        : entry(ValidatedInput, { ...common, validateOptions: plainText() }),
    ];
  },

  address_street: ({ texts }) => [
    entry(ValidatedInput, {
      name: 'address_street',
      label: texts.labelStreet,
      placeholder: texts.placeholderStreet,
      autoComplete: 'street-address',
      autoCapitalize: 'words',
      validateOptions: plainText(),
    }),
  ],

  address_city: ({ texts }) => [
    entry(ValidatedInput, {
      name: 'address_city',
      label: texts.labelCity,
      placeholder: texts.placeholderCity,
      autoComplete: 'postal-address-locality',
      autoCapitalize: 'words',
      validateOptions: plainText(),
    }),
  ],

  address_building: ({ texts }) => [
    entry(ValidatedInput, {
      name: 'address_building',
      label: texts.placeholderAddressBuilding,
      placeholder: texts.placeholderAddressBuilding,
      validateOptions: { required: texts.fieldCanNotBeEmpty },
    }),
  ],

  currency: ({ texts, defaultCurrency, currencyList }) => [
    entry(ValidatedSelect, {
      name: 'currency',
      label: texts.labelCurrency,
      placeholder: defaultCurrency,
      options: currencyList.map((code) => ({ label: code, value: code })),
      stores: 'value',
    }),
  ],

  bonus_code: ({ texts }) => [
    entry(ValidatedInput, {
      name: 'bonus_code',
      label: texts.labelBonusCode,
      placeholder: texts.placeholderBonusCode,
      autoComplete: 'off',
      autoCorrect: false,
      validateOptions: { required: false, maxLength: atMost(100) },
    }),
  ],

  cpf: ({ texts }) => [
    entry(ValidatedMaskInput, {
      name: 'cpf',
      label: texts.labelCpfNumber,
      placeholder: texts.placeholderCpf,
      mask: CPF_MASK,
      validateOptions: { validate: { isCpf: check(isValidCpfSymbols, isValidCpfSymbols.isInvalid) } },
    }),
  ],

  curp: ({ texts }) => [
    entry(ValidatedInput, {
      name: 'curp',
      label: texts.labelCurpNumber,
      placeholder: texts.labelCurpNumber,
      autoCorrect: false,
      autoCapitalize: 'characters',
      validateOptions: { validate: { isCurp: check(isValidCurpSymbols, isValidCurpSymbols.isInvalid) } },
    }),
  ],

  terms: ({ texts, allowedAge }) => [
    entry(ValidatedCheckbox, {
      name: 'terms',
      validateOptions: { required: texts.termsError },
      children: <TermsText html={texts.termsLabel('termsandconditions', 'privacypolicy', String(allowedAge))} />,
    }),
  ],

  subscribed: ({ texts }) => [
    entry(ValidatedCheckbox, {
      name: 'subscribed',
      validateOptions: { required: false },
      children: <PromoText>{texts.promoLabel}</PromoText>,
    }),
  ],

  captcha: () => [entry(Captcha, { name: 'captcha' })],

  occupation: ({ texts }) => [
    entry(ValidatedSearchInput, {
      name: 'occupation',
      label: texts.occupation,
      placeholder: texts.occupation,
      endAdornmentIcon: { name: 'search', size: 32 },
      validateOptions: { required: texts.fieldCanNotBeEmpty },
    }),
  ],

  pep_hio_restriction: ({ texts }) => [
    entry(ValidatedCheckbox, {
      name: 'pep_hio_restriction',
      validateOptions: { required: texts.termsOntarioError },
      children: <OntarioText texts={texts} />,
    }),
  ],
};

function personName(name: string, label: string, autoComplete: 'given-name' | 'family-name') {
  return entry(ValidatedInput, {
    name,
    label,
    autoComplete,
    autoCapitalize: 'words',
    autoCorrect: false,
    validateOptions: {
      maxLength: atMost(50),
      validate: {
        required: isNotBlank,
        invalidRegEx: check(
          noSpecialSymbolsAndDigitAllowed,
          noSpecialSymbolsAndDigitAllowed.mustNotContainSpecialSymbolsAndDigit,
        ),
      },
    },
  });
}

function birthday({ texts }: FieldSources) {
  return [
    entry(ValidatedBirthDay, {
      name: 'dateOfBirth',
      label: texts.labelDateOfBirth,
      placeholder: texts.labelDateOfBirth,
    }),
  ];
}

function country(name: string, { texts, countries, currentCountry, translate, isForPlayer }: FieldSources) {
  const options = countries
    .map(({ name, code }) => ({ label: translate(name), value: code }))
    .sort((a, b) => a.label.localeCompare(b.label));
  return entry(ValidatedSelect, {
    name,
    label: texts.labelCountry,
    placeholder: texts.labelCountry,
    options,
    activeOption: isForPlayer ? undefined : options.find(({ value }) => value === currentCountry)?.label,
    stores: 'value',
  });
}

/** Returns the controls of a server field, or none for an unknown name. */
export const constructorFormFields = (name: string, sources: FieldSources): FieldEntry[] =>
  isFormField(name) ? table[name](sources) : [];

/** Returns the controls of each step. */
export const filterConstructorForm = (steps: { name: string }[][], sources: FieldSources): FieldEntry[][] =>
  steps.map((fields) => fields.flatMap(({ name }) => constructorFormFields(name, sources)));

/** Limits from the form's configuration. */
export function getCustomProps(plan?: RegistrationConstructor | null): Pick<FieldSources, 'onlyCountries'> {
  const codes = plan?.geo_phone_codes ?? [];
  return codes.length ? { onlyCountries: codes.map((code) => code.toLowerCase()) } : {};
}
