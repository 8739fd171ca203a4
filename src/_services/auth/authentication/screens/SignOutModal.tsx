import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { Spinner } from '@/ui/feedback';
import { Modal, ModalContent } from '@/ui/modal';
import { Typography } from '@/ui/typography';

/** Stands until the server has ended the session. */
export function SignOutModal() {
  const { t } = useTranslation();
  return (
    <Modal>
      <ModalContent withHeader={false} styleContentWrap={stylesBase.content}>
        <Spinner size="m" />
        <Typography align="center">{t('Log out')}</Typography>
      </ModalContent>
    </Modal>
  );
}

const stylesBase = StyleSheet.create({ content: { alignItems: 'center', gap: 16, paddingVertical: 24 } });
