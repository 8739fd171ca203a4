/*
 * Holds the translated instructions for documents that a player uploads: what to photograph, what
 * must be readable and how old a document may be. The English sentence is itself the key that
 * i18next looks up, so editing even one comma asks for a different key, and by default i18next
 * then shows the English text in every language that has no translation for it. A change of
 * wording therefore has to be made in the translations too. The names of the entries double as the
 * `UploadMessage` type, which lets other code refer to a text without containing it.
 */
import i18n from 'i18next';

/**
 * A function instead of a constant, because `i18n.t` translates at the moment of the call: an
 * object built on import would keep the language of that moment. Call it while rendering, and
 * don't store the result across a change of language. Each call builds a new object, so it is no
 * stable hook dependency. Entries with the same English text share one translation: the four long
 * Skrill and Neteller descriptions are a single key. Similar ones, such as the two about the
 * driving licence, differ in a few words and are separate keys, so merging them changes what
 * players read.
 */
export const verificationUploadMessages = () => ({
  // Shown after the player has selected a category
  driverLicenseDescription: i18n.t(
    'We will need the front and back of your driving licence. Make sure all the information on the pictures you provide us is clearly displayed.',
  ),
  passportDescription: i18n.t(
    'Please take a picture of your passport clearly showing all information on the page displaying your photograph (yes, even the letters and numbers at the bottom).',
  ),
  nationalIdDescription: i18n.t(
    'We will need the front and back of your photo ID. Make sure all the information on the pictures you provide us is clearly displayed.',
  ),
  aadhaarCard: i18n.t(
    'Please take a picture of the front and back of your Aadhaar card. Make sure all the information on the pictures you provide us is displayed clearly.',
  ),
  panCard: i18n.t(
    'Please take a picture of the front and back of your PAN card. Make sure all the information on the pictures you provide us is displayed clearly.',
  ),
  paypalDescription: i18n.t(
    'Please provide us with a screenshot of your account page(s). Please ensure your name, address and email address are displayed on the page.',
  ),
  skrillDescription: i18n.t(
    'Please provide us with a screenshot of your account page(s). Please ensure your name and account number are displayed on the page.',
  ),
  netellerDescription: i18n.t(
    'Please provide us with a screenshot of your account page(s). Please ensure your name and account number are displayed on the page.',
  ),
  // Not mistakes: the operator's text contains the asterisks, and a card number without the covered digits.
  visaMasterCardDescription: i18n.t(
    'We need the front and back of all cards you have used to deposit. For security reasons we must ask you to cover the 7th to 12th digit of your card number (e.g. 4123 45 1234) and also the CVC code (3 digits) on the back of the card. Please note that the back of the card must be signed** for it to be valid.',
  ),

  // Identity documents
  introduction: i18n.t('To verify your account, please submit the following documents'),
  identification: i18n.t('Identification (one of the following)'),
  panCardTitle: i18n.t('PAN card'),
  panCardDescription: i18n.t(
    'We will need the front and back of your PAN card. Make sure all the information on the pictures you provide us is clearly displayed.',
  ),
  aadhaarCardTitle: i18n.t('Aadhaar card'),
  // Not a mistake: the operator's text for this card is about the passport.
  aadhaarCardDescription: i18n.t(
    'You need to take a picture of your passport clearly showing all information on the page displaying your photograph (yes, even the letters and numbers at the bottom).',
  ),
  passportTitle: i18n.t('National passport'),
  passportDescriptionText: i18n.t(
    'Please take a picture of your passport clearly showing all information on the page displaying your photograph (yes, even the letters and numbers at the bottom).',
  ),
  drivingLicenceTitle: i18n.t('Driving licence'),
  drivingLicenceDescriptionText: i18n.t(
    'Please take a picture of the front and back of your driving licence. Make sure all the information on the pictures you provide is displayed clearly.',
  ),
  nationalIdTitle: i18n.t('National identity card'),
  nationalIdDescriptionText: i18n.t(
    'Please take a picture of the front and back of your photo ID. Make sure all the information on the pictures you provide us is displayed clearly.',
  ),
  desktopSelectMessage: i18n.t('To get started, please select one of the document upload options from the side menu'),

  // Proof of address
  proofOfAddress: i18n.t('Proof of Address (one of the following)'),
  bankStatement: i18n.t('Bank statement'),
  addressBankStatementText: i18n.t(
    'This document must be dated within the last three months and not printed from the internet.',
  ),
  governmentDocumentation: i18n.t('Any government-issued documentation'),
  governmentDocumentationText: i18n.t(
    'This document must be dated within the last three months and not printed from the internet.',
  ),
  utilityCompany: i18n.t('Letter/bill from utility company'),
  utilityCompanyText: i18n.t(
    'This document must be dated within the last three months and not printed from the internet. Unfortunately we do not accept mobile phone bills.',
  ),

  // Source of funds
  affordabilityIntroText: i18n.t(
    'In order to verify your Source of Funds we need to ask you to submit one of the following',
  ),
  payslipText: i18n.t('A copy of your payslip (or bonus payment)'),
  salaryText: i18n.t(
    'A letter from your employer confirming salary and/or bonuses (please ensure this is dated within the last 3 months)',
  ),
  bankStatementText: i18n.t('A company bank statement (displaying your salary)'),
  documentationText: i18n.t(
    'We also accept the following documentation, which can be submitted to support the documentation above',
  ),
  savingsText: i18n.t('A savings account clearly displaying the account'),
  investmentsText: i18n.t(
    'Proof of investments (a bank statement clearly displaying receipt of funds, as well as the investment company name)',
  ),

  // Payment methods
  approveFollowingDocuments: i18n.t(
    'Before we can approve any withdrawals, we need to approve the following documents',
  ),
  bankCardsTitle: i18n.t('Bank card(s)'),
  bankCardsDescriptionText: i18n.t(
    'Please take a picture of the front and back of all cards you use to deposit. For security reasons we must ask you to cover the 7th to 12th digit of your card number (e.g. 4123 45 1234) and also the CVC code (3 digits) on the back of the card. Please note that the back of the card must be signed for it to be valid.',
  ),
  skrillTitle: i18n.t('Skrill'),
  skrillDescriptionText: i18n.t(
    'Please provide us with a screenshot of your account page(s). Please ensure your name and account number are displayed on the page.',
  ),
  netellerTitle: i18n.t('Neteller'),
  netellerDescriptionText: i18n.t(
    'Please provide us with a screenshot of your account page(s). Please ensure your name and account number are displayed on the page.',
  ),

  // Other documents
  otherDocumentDescription: i18n.t(
    'Please upload a document to help you get verified and/or was additionally requested by the project administration. Make sure all information is clearly visible in the photos.',
  ),
});

/**
 * Follows the object above: a new entry extends the union, and after a removal or renaming the
 * compiler reports places that still use the old name. It contains names, not texts, so
 * `skrillTitle` fits and `Skrill` doesn't. Such a name is independent of the language and may be
 * kept in a constant, with the text looked up when it is shown. The function has no declared
 * return type for this reason: with `Record<string, string>`, any string would be accepted here,
 * including misspelled names. Only the type is used, so nothing is translated by this line.
 */
export type UploadMessage = keyof ReturnType<typeof verificationUploadMessages>;
