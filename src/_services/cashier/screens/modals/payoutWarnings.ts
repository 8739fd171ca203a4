import { useTranslation } from '@/core/language/useTranslation';

interface Warning {
  text: string;
  /** Whether the text links to the verification page. */
  isLink?: boolean;
}

/** `info` lists the unconfirmed payment methods. */
export function useWarningTexts(info = ''): Partial<Record<string, Warning>> {
  const { t } = useTranslation();
  return {
    NO_CONFIRMED_PHONES: {
      text: t(
        'Your requested withdrawal(s) may be declined due to the absence of a confirmed phone number on your profile page. You must confirm your phone number in order to receive withdrawals. You can confirm your phone number on the Verification tab of your profile page.',
      ),
      isLink: true,
    },
    NO_DEPOSITS_FROM_PURSE: {
      text: t(
        'Your requested withdrawal(s) may be declined when your chosen payment system wallet have never previously been used for deposits.',
      ),
    },
    UNCONFIRMED_PURSES: {
      text: t(
        'Your requested withdrawal(s) may be declined as there are payment methods on your account waiting for confirmation: {{info}}. Please contact a customer service representative for more information.',
        { info },
      ),
    },
    NEED_DOCUMENTS: {
      text: t(
        'Your requested withdrawal(s) may be declined due to lack of submitted documents necessary to verify your identity. Please upload all missing document in order to complete the verification process. In order to verify your identity we require a high quality copy or digital photo of your ID (driving license or passport) and any household bill for address confirmation. You can upload all documents on the Verification tab of your profile page. As soon as you have uploaded your documents, please wait them to be checked.',
      ),
      isLink: true,
    },
  };
}

export function useDocumentTexts(warnings: string[]) {
  const { t } = useTranslation();
  const missing = [
    {
      code: 'UNAPPROVED_ID',
      text: t('Identification (some form of photographic ID – preferably a passport or driver’s licence).'),
    },
    { code: 'UNAPPROVED_ADDRESS', text: t('Proof of address (This could be a bank statement or utility bill).') },
    {
      code: 'UNAPPROVED_PAYMENT',
      text: t(
        'Your chosen payment method (we will need copies of your bank card, covering all but the first 6 and last 4 digits of the 16-digit card number as well as the CVV on the back of your card).',
      ),
    },
  ].filter(({ code }) => warnings.includes(code));
  if (!missing.length) return [];
  return [
    t('Wonderful! Your withdrawal request has been submitted successfully!'),
    `${t(
      'Before we can get cracking with processing your request, we kindly ask that you submit the following documentation for us to validate',
    )}:`,
    ...missing.map(({ text }) => text),
    t(
      'Validating your documentation really is quite an important procedure. To make your withdrawal as swift as humanly possible we graciously ask that you submit your documentation on the Verification page on your profile or send images attached to an email addressed to our Support team.',
    ),
    t('We will contact you know as soon as your request has been processed.'),
  ];
}
