/*
 * Builds the instructions that tell the player which documents to send. The texts are kept as
 * message keys and looked up only when they are shown, so the constant lists hold no translated
 * words. `menuToText` picks the lines for a verification type, `TypeInstructions` feeds it the
 * language and device from the store, and `InstructionLine` draws each line by its shape.
 * `categoryToText` is a separate path: it gives one description for a single category and doesn't
 * use the lines.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { getInitDataLanguageSelector, getIsMobileSelector } from '@/core/init-data/selectors';
import { useTranslated } from '@/core/language/useTranslation';
import { ListItem } from '@/ui/list';
import { Typography } from '@/ui/typography';
import { verificationUploadMessages } from '../../profileTranslationMessages';
import { EVerificationTypes } from '../records';
import type { UploadMessage } from '../uploadMessages';

const categoryDescriptions: Partial<Record<string, UploadMessage>> = {
  DRIVER_LICENSE_DOC: 'driverLicenseDescription',
  PASSPORT_DOC: 'passportDescription',
  NATIONAL_ID: 'nationalIdDescription',
  AADHAAR: 'aadhaarCard',
  PAN: 'panCard',
  PAYPAL: 'paypalDescription',
  SKRILL: 'skrillDescription',
  NETELLER: 'netellerDescription',
  VISA_MASTERCARD: 'visaMasterCardDescription',
};

/**
 * The property names tell the variants apart: `InstructionLine` tests for `paragraph`, `heading`
 * and `item`, and takes what is left as a title with a text. A new variant needs its own test
 * there.
 */
type Line =
  | { paragraph: UploadMessage }
  | { heading: UploadMessage }
  | { item: UploadMessage }
  | { title: UploadMessage; text: UploadMessage };

const panCard: Line = { title: 'panCardTitle', text: 'panCardDescription' };
const aadhaarCard: Line = { title: 'aadhaarCardTitle', text: 'aadhaarCardDescription' };
const passport: Line = { title: 'passportTitle', text: 'passportDescriptionText' };
const drivingLicence: Line = { title: 'drivingLicenceTitle', text: 'drivingLicenceDescriptionText' };
const nationalId: Line = { title: 'nationalIdTitle', text: 'nationalIdDescriptionText' };

/**
 * Keys must equal the language code exactly. `en-in` gets the PAN and Aadhaar cards, whereas `en`
 * has no entry and falls back to the default list in `menuToText`.
 */
const documentsByLang: Partial<Record<string, Line[]>> = {
  ru: [passport, nationalId],
  uk: [passport, nationalId],
  'en-in': [panCard, aadhaarCard, passport],
  hi: [panCard, aadhaarCard, passport],
};

const addressText: Line[] = [
  { heading: 'proofOfAddress' },
  { title: 'bankStatement', text: 'addressBankStatementText' },
  { title: 'governmentDocumentation', text: 'governmentDocumentationText' },
  { title: 'utilityCompany', text: 'utilityCompanyText' },
];

const affordabilityText: Line[] = [
  { heading: 'affordabilityIntroText' },
  { item: 'payslipText' },
  { item: 'salaryText' },
  { item: 'bankStatementText' },
  { heading: 'documentationText' },
  { item: 'savingsText' },
  { item: 'investmentsText' },
];

const payments: Line[] = [
  { paragraph: 'approveFollowingDocuments' },
  { title: 'bankCardsTitle', text: 'bankCardsDescriptionText' },
  { title: 'skrillTitle', text: 'skrillDescriptionText' },
  { title: 'netellerTitle', text: 'netellerDescriptionText' },
];

const otherDocumentText: Line[] = [{ paragraph: 'otherDocumentDescription' }];

const linesByType: Partial<Record<EVerificationTypes, Line[]>> = {
  ADDRESS: addressText,
  AFFORDABILITY: affordabilityText,
  PAYMENT: payments,
  ANOTHER_DOCUMENT: otherDocumentText,
};

/** Returns the instructions for a type. */
export function menuToText(type: EVerificationTypes, lang: string, isMobile: boolean): Line[] {
  // Types without an entry, and without a list of documents by language, get an empty list, for
  // which `TypeInstructions` shows nothing.
  if (type !== EVerificationTypes.DOCUMENT) return linesByType[type] ?? [];
  // For `hi` on a desktop this gives six lines: the introduction, the heading, three documents and
  // the desktop message. On mobile the last one is left out.
  return [
    { paragraph: 'introduction' },
    { heading: 'identification' },
    ...(documentsByLang[lang] ?? [passport, drivingLicence, nationalId]),
    ...(isMobile ? [] : [{ paragraph: 'desktopSelectMessage' } as const]),
  ];
}

export function TypeInstructions({ type }: { type: EVerificationTypes }) {
  const lang = useSelector(getInitDataLanguageSelector);
  const isMobile = useSelector(getIsMobileSelector);
  // Without a language, the empty string matches no entry, so the default documents are listed.
  const lines = menuToText(type, lang ?? '', isMobile);
  if (!lines.length) return null;
  // The key is the first message key of the line, which is the title if there is a title and a
  // text. No message may therefore start two lines of the same list.
  return (
    <View style={stylesBase.block}>
      {lines.map((line) => (
        <InstructionLine key={Object.values(line)[0]} line={line} />
      ))}
    </View>
  );
}

/**
 * Returns undefined for a category without a description, and the caller then shows the category
 * itself. It isn't a hook, so a component has to wrap it in `useTranslated`.
 */
export function categoryToText(category: string) {
  const name = categoryDescriptions[category];
  return name && verificationUploadMessages()[name];
}

function InstructionLine({ line }: { line: Line }) {
  const texts = useTranslated(verificationUploadMessages);
  if ('paragraph' in line) return <Typography>{texts[line.paragraph]}</Typography>;
  if ('heading' in line) {
    // The colon is added here and after titles, so the messages must not end with one.
    return (
      <Typography role="heading" strong>
        {texts[line.heading]}:
      </Typography>
    );
  }
  if ('item' in line) return <Item>{texts[line.item]}</Item>;
  return (
    <Item>
      <View style={stylesBase.text}>
        <Typography strong>{texts[line.title]}:</Typography>
        <Typography>{texts[line.text]}</Typography>
      </View>
    </Item>
  );
}

const Item = ({ children }: { children: ReactNode }) => (
  <ListItem withMarker wrapperStyles={stylesBase.text}>
    {children}
  </ListItem>
);

const stylesBase = StyleSheet.create({ block: { gap: 12 }, text: { flexShrink: 1 } });
