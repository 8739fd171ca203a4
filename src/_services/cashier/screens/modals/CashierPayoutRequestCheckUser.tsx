import { StyleSheet } from 'react-native';
import { useUser } from '@/_services/user/hooks';
import { useTranslation } from '@/core/language/useTranslation';
import { unescapeHtml } from '@/core/media/unescapeHtml';
import type { ModalProps } from '@/system/modals/types';
import { Button } from '@/ui/button';
import { Modal, ModalContent, ModalFooter, ModalFooterItem, ModalHeader } from '@/ui/modal';
import { Link, Typography } from '@/ui/typography';
import { useCashierModalClose } from '../../modals';
import type { PayoutWarnings } from '../../records';
import { useDocumentTexts, useWarningTexts } from './payoutWarnings';

/** Lists why a payout may be declined, and which documents are missing. */
export function CashierPayoutRequestCheckUser({ id, settings }: ModalProps<PayoutWarnings>) {
  const { t } = useTranslation();
  const user = useUser();
  const close = useCashierModalClose(id);
  const warningTexts = useWarningTexts(settings.warnings_info.UNCONFIRMED_PURSES);
  const { documents, before, after } = useDocumentTexts();
  if (!user) return null;

  const { warnings } = settings;
  const missing = documents.filter(({ code }) => warnings.includes(code));
  return (
    <Modal onClose={close}>
      <ModalHeader>{t('Dear {{nick}}!', { nick: unescapeHtml(user.t_nick) })}</ModalHeader>
      <ModalContent styleContentWrap={stylesBase.content}>
        {warnings.map((code) => {
          const { text, isLink = false } = warningTexts[code] ?? {};
          if (!text) return null;
          return isLink ? (
            <Link
              key={code}
              align="center"
              underline={false}
              strong={false}
              to="/account/profile/verification"
              onPress={close}
            >
              {text}
            </Link>
          ) : (
            <Typography key={code} align="center">
              {text}
            </Typography>
          );
        })}
        {missing.length > 0 &&
          [...before, ...missing.map(({ text }) => text), ...after].map((line) => (
            <Typography key={line} align="center">
              {line}
            </Typography>
          ))}
      </ModalContent>
      <ModalFooter>
        <ModalFooterItem>
          <Button text={t('Ok')} onPress={close} />
        </ModalFooterItem>
      </ModalFooter>
    </Modal>
  );
}

const stylesBase = StyleSheet.create({ content: { gap: 12 } });
