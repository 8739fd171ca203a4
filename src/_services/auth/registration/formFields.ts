/**
 * Fields for which the forms have controls. The date of birth has two names: `date_of_birth` in the server's
 * description of the registration form, and `dateOfBirth` in the forms themselves and in the list of missing fields.
 */
export const formFields = [
  'email',
  'password',
  't_nick',
  'first_name',
  'last_name',
  'date_of_birth',
  'dateOfBirth',
  'phone',
  'address_country_iso',
  'address_country',
  'address_zip',
  'address_street',
  'address_city',
  'address_building',
  'currency',
  'bonus_code',
  'cpf',
  'curp',
  'terms',
  'subscribed',
  'captcha',
  'occupation',
  'pep_hio_restriction',
] as const;

export type FormField = (typeof formFields)[number];

export const isFormField = (name: string): name is FormField => formFields.includes(name as FormField);

/** Server fields that have another name in the form. */
export const formNames: Partial<Record<string, string>> = {
  day: 'dateOfBirth',
  month: 'dateOfBirth',
  year: 'dateOfBirth',
  date_of_birth: 'dateOfBirth',
  terms_accepted: 'terms',
  pep_hio_restriction_accepted: 'pep_hio_restriction',
};

/** Returns the form's name for a server field. */
export const toFormField = (serverField: string) => formNames[serverField] ?? serverField;
