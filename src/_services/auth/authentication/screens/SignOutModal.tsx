import { StyleSheet } from 'react-native';
import { useTranslation } from '@/core/language/useTranslation';
import { Preloader } from '@/ui/feedback';
import { Modal, ModalContent } from '@/ui/modal';
import { Typography } from '@/ui/typography';

/** Shown until the server has ended the session. */
export function SignOutModal() {
  const { t } = useTranslation();
  return (
    <Modal>
      <ModalContent withHeader={false} styleContentWrap={stylesBase.content}>
        <Typography align="center">{t('Log out')}</Typography>
        <Preloader style={stylesBase.waiting} />
      </ModalContent>
    </Modal>
  );
}

const stylesBase = StyleSheet.create({
  content: { alignItems: 'center', paddingTop: 24 },
  waiting: { backgroundColor: 'transparent' },
});
