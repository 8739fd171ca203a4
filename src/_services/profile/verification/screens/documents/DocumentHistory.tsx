/*
 * Lists the documents that the player has already sent, with side, day, state and the reason for a
 * refusal. `DocumentHistory` decides whether the type has a history at all and renders a
 * `HistoryItem` for each record. The exported helpers turn raw server values into an icon, a side,
 * a date and a title. Each of them has a fallback for values it doesn't know, so an unexpected
 * record still gets a row.
 */
import i18n from 'i18next';
import { StyleSheet, View } from 'react-native';
import { parseServerDate } from '@/core/date/serverDate';
import { useTranslated, useTranslation } from '@/core/language/useTranslation';
import { unescapeHtml } from '@/core/media/unescapeHtml';
import { Icon, type IconName } from '@/ui/icon';
import { LongList } from '@/ui/scroll/LongList';
import { Typography } from '@/ui/typography';
import { ICON_COLORS_BY_NAME, useIconMeaning } from '../../../menu/AccountMenuSub';
import { useVerificationTranslationMessages } from '../../../profileTranslationMessages';
import { type DocumentRecord, EStatusVerificationHistory, EVerificationTypes } from '../../records';

const { DOCUMENT, PHONE, IDENTIFICATION, PAYMENT, WEALTH_DECLARATION } = EVerificationTypes;
/** `DOCUMENT` and `PAYMENT` have categories, whose own pages show the history. */
const typesWithoutHistory: string[] = [DOCUMENT, PHONE, IDENTIFICATION, PAYMENT, WEALTH_DECLARATION];

interface DocumentHistoryProps {
  history: DocumentRecord[];
  /** The document's category or, if it has none, its type. */
  type: string;
}

/**
 * An empty history still shows the title, above an empty list. Only the types in
 * `typesWithoutHistory` render nothing.
 */
export function DocumentHistory({ history, type }: DocumentHistoryProps) {
  const { history: title } = useVerificationTranslationMessages();
  if (typesWithoutHistory.includes(type)) return null;
  return (
    <View style={stylesBase.history}>
      <Typography role="heading" size="xl">
        {title}
      </Typography>
      <LongList>
        {history.map((record, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: the same picture may have been sent twice
          <HistoryItem key={`${record.imageSrc}-${index}`} record={record} type={type} />
        ))}
      </LongList>
    </View>
  );
}

function HistoryItem({ record: { side, status, data, reason }, type }: { record: DocumentRecord; type: string }) {
  const { t } = useTranslation();
  const texts = useVerificationTranslationMessages();
  // `historyMapping` calls `i18n.t` directly and isn't a hook, so `useTranslated` wraps it here.
  const name = useTranslated(() => historyMapping(type));
  const icon = getIconByStatus(status);
  return (
    <View>
      <View style={stylesBase.row}>
        <Icon name="file" size={16} />
        <Typography style={stylesBase.name}>
          {name}
          {getDocumentSideText(side, texts)}
        </Typography>
        <Typography kind="primary-1-300">{getHistoryDate(data)}</Typography>
        <Icon name={icon} size={28} color={ICON_COLORS_BY_NAME[icon]} aria-label={useIconMeaning(icon)} />
      </View>
      {reason ? <Typography kind="error-500">{t(unescapeHtml(reason))}</Typography> : null}
    </View>
  );
}

/**
 * Anything other than accepted or cancelled counts as pending, including a missing status.
 */
export function getIconByStatus(status?: string): IconName {
  if (status === EStatusVerificationHistory.ACCEPT) return 'checkmark-success';
  return status === EStatusVerificationHistory.CANCEL ? 'checkmark-error' : 'pending';
}

type SideTexts = Record<'frontSideHistory' | 'backSideHistory', string>;

/**
 * The text starts with a space because it is appended directly to the document's name. `BACK` and
 * `REVERSE` mean the same side, and a missing or unknown side adds nothing.
 */
export function getDocumentSideText(side: string | undefined, { frontSideHistory, backSideHistory }: SideTexts) {
  if (side === 'FRONT') return ` ${frontSideHistory}`;
  return side === 'BACK' || side === 'REVERSE' ? ` ${backSideHistory}` : '';
}

/** Formats the day of a server date (in UTC) for the phone's locale. */
export function getHistoryDate(data?: string | null) {
  if (!data) return '';
  const date = parseServerDate(data);
  // Without `timeZone`, midnight UTC on the 5th would appear as the 4th on a phone that is behind
  // UTC. A text that can't be parsed is shown as it came.
  return date.isValid() ? date.toDate().toLocaleDateString(undefined, { timeZone: 'UTC' }) : data;
}

/** Returns the title in the history, which may differ from the one in the menu. */
export function historyMapping(type: string) {
  // The names are built on each call because `i18n.t` translates at once. A constant of the module
  // would keep the language that was active when the module loaded.
  const names: Partial<Record<string, string>> = {
    ADDRESS: i18n.t('Address'),
    AFFORDABILITY: i18n.t('Source of funds'),
    ANOTHER_DOCUMENT: i18n.t('Other Documents'),
    PASSPORT_DOC: i18n.t('Passport'),
    NATIONAL_ID: i18n.t('National ID'),
    AADHAAR: i18n.t('Aadhaar card'),
    PAN: i18n.t('PAN card'),
    DRIVER_LICENSE_DOC: i18n.t('Driving licence'),
    VISA_MASTERCARD: i18n.t('Payment card'),
    SKRILL: i18n.t('Skrill'),
    NETELLER: i18n.t('Neteller'),
    PAYPAL: i18n.t('PayPal'),
    ALIPAY: i18n.t('Alipay'),
    BAIDUWALLET: i18n.t('BaiduWallet'),
    CASHU: i18n.t('CashU'),
    IDEBIT: i18n.t('iDebit'),
    INSTADEBIT: i18n.t('INSTADEBIT'),
  };
  // A type without a title is shown by its raw name.
  return names[type] ?? type;
}

const stylesBase = StyleSheet.create({
  history: { gap: 12 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  name: { flex: 1 },
});
