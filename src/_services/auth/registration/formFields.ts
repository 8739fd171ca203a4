/**
 * The server's description of the registration form calls the date of birth `date_of_birth`. The forms call it
 * `dateOfBirth`.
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

/**
 * The cast is needed because `includes` accepts only members of the list as its argument. The
 * check itself works for other texts too.
 */
export const isFormField = (name: string): name is FormField => formFields.includes(name as FormField);

/**
 * Server names that differ from the form's. The three parts of the date share one input, so an
 * error of `year` belongs to `dateOfBirth`.
 */
export const formNames: Partial<Record<string, string>> = {
  day: 'dateOfBirth',
  month: 'dateOfBirth',
  year: 'dateOfBirth',
  date_of_birth: 'dateOfBirth',
  terms_accepted: 'terms',
  pep_hio_restriction_accepted: 'pep_hio_restriction',
};

/**
 * Names without an entry stay as they are.
 */
export const toFormField = (serverField: string) => formNames[serverField] ?? serverField;
