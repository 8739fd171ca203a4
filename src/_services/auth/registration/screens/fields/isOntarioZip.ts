import i18n from 'i18next';

/** Matches Canadian postcodes such as "K1A 0B1". */
export const isOntarioZip = Object.assign((value?: string | null) => /[a-z]\d[a-z] \d[a-z]\d/i.test(value ?? ''), {
  invalidZip: () => i18n.t('Postcode is not valid'),
});
