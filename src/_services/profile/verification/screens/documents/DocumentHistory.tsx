import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { ICON_COLORS_BY_NAME } from '@/_services/profile/menu/AccountMenuSub';
import { useVerificationTranslationMessages } from '@/_services/profile/profileTranslationMessages';
import { parseServerDate } from '@/core/date/serverDate';
import { unescapeHtml } from '@/core/media/unescapeHtml';
import { Icon, type IconName } from '@/ui/icon';
import { Typography } from '@/ui/typography';
import { type DocumentRecord, EVerificationTypes } from '../../types';

const { DOCUMENT, PHONE, IDENTIFICATION, PAYMENT, WEALTH_DECLARATION } = EVerificationTypes;
const withoutHistory: string[] = [DOCUMENT, PHONE, IDENTIFICATION, PAYMENT, WEALTH_DECLARATION];

const icons: Partial<Record<string, IconName>> = { ACCEPT: 'checkmark-success', CANCEL: 'checkmark-error' };

interface DocumentHistoryProps {
  history: DocumentRecord[];
  /** The category, or the type where there is none. */
  type: string;
}

/** What the player has sent before, and what became of it. */
export function DocumentHistory({ history, type }: DocumentHistoryProps) {
  const { history: title } = useVerificationTranslationMessages();
  if (withoutHistory.includes(type)) return null;
  return (
    <View style={stylesBase.history}>
      <Typography role="heading" size="xl">
        {title}
      </Typography>
      {history.map((record, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: the same picture may have been sent twice
        <HistoryItem key={`${record.imageSrc}-${index}`} record={record} type={type} />
      ))}
    </View>
  );
}

function HistoryItem({ record: { side = '', status, data, reason }, type }: { record: DocumentRecord; type: string }) {
  const { t } = useTranslation();
  const name = useDocumentName(type);
  const { frontSideHistory, backSideHistory } = useVerificationTranslationMessages();
  const sides: Partial<Record<string, string>> = {
    FRONT: ` ${frontSideHistory}`,
    BACK: ` ${backSideHistory}`,
    REVERSE: ` ${backSideHistory}`,
  };
  const icon = (status && icons[status]) ?? 'pending';
  return (
    <View>
      <View style={stylesBase.row}>
        <Icon name="file" size={16} />
        <Typography style={stylesBase.name}>
          {name}
          {sides[side]}
        </Typography>
        <Typography kind="primary-1-300">{getHistoryDate(data)}</Typography>
        <Icon name={icon} size={28} color={ICON_COLORS_BY_NAME[icon]} />
      </View>
      {reason ? <Typography kind="error-500">{t(unescapeHtml(reason))}</Typography> : null}
    </View>
  );
}

/** The day, as the phone writes it; a text that is no date stays as it came. */
export function getHistoryDate(data?: string | null) {
  if (!data) return '';
  const date = parseServerDate(data);
  return date.isValid() ? date.toDate().toLocaleDateString() : data;
}

/** Differs here and there from the title in the menu. */
function useDocumentName(type: string) {
  const { t } = useTranslation();
  const names: Partial<Record<string, string>> = {
    ADDRESS: t('Address'),
    AFFORDABILITY: t('Source of funds'),
    ANOTHER_DOCUMENT: t('Other Documents'),
    PASSPORT_DOC: t('Passport'),
    NATIONAL_ID: t('National ID'),
    AADHAAR: t('Aadhaar card'),
    PAN: t('PAN card'),
    DRIVER_LICENSE_DOC: t('Driving licence'),
    VISA_MASTERCARD: t('Payment card'),
    SKRILL: t('Skrill'),
    NETELLER: t('Neteller'),
    PAYPAL: t('PayPal'),
    ALIPAY: t('Alipay'),
    BAIDUWALLET: t('BaiduWallet'),
    CASHU: t('CashU'),
    IDEBIT: t('iDebit'),
    INSTADEBIT: t('INSTADEBIT'),
  };
  return names[type] ?? type;
}

const stylesBase = StyleSheet.create({
  history: { gap: 12 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  name: { flex: 1 },
});
