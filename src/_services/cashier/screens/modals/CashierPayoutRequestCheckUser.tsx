/*
 * Shows a player the warnings that came with a payout request. The warning codes are turned into
 * two groups of texts: messages by code, some of which link to the verification page, and then
 * lines about documents. The codes' order sets the order of the messages. The button, the link and
 * the modal's own close control all end in the same close function.
 */
import { StyleSheet } from 'react-native';
import { useUser } from '@/_services/user/hooks';
import { useTranslation } from '@/core/language/useTranslation';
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
  // The details of unconfirmed purses are passed in because the warning codes alone don't carry
  // them.
  const warningTexts = useWarningTexts(settings.warnings_info.UNCONFIRMED_PURSES);
  const documentTexts = useDocumentTexts(settings.warnings);
  // The greeting needs the user's nick. This check has to stay below the hooks, which must run on
  // each render.
  if (!user) return null;

  return (
    <Modal onClose={close}>
      <ModalHeader>{t('Dear {{nick}}!', { nick: user.t_nick })}</ModalHeader>
      <ModalContent styleContentWrap={stylesBase.content}>
        {settings.warnings.map((code) => {
          // A code without a message is skipped here. Both groups are made from the same list of
          // codes, so such a code can still count for the document lines.
          const warning = warningTexts[code];
          if (!warning) return null;
          return warning.isLink ? (
            <Link
              key={code}
              align="center"
              underline={false}
              strong={false}
              to="/account/profile/verification"
              onPress={close}
            >
              {warning.text}
            </Link>
          ) : (
            <Typography key={code} align="center">
              {warning.text}
            </Typography>
          );
        })}
        {documentTexts.map((text) => (
          <Typography key={text} align="center">
            {text}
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
