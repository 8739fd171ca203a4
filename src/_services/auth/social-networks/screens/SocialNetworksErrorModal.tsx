import { StyleSheet } from 'react-native';
import { go } from '@/core/routing/history';
import type { ModalProps } from '@/system/modals/types';
import { Button } from '@/ui/button';
import { Modal, ModalContent, ModalFooter, ModalFooterItem, ModalHeader } from '@/ui/modal';
import { Typography } from '@/ui/typography';
import { useAuthModalClose } from '../../modals';
import { useSocialNetworksMessages } from '../messages';
import { SocialNetworks } from './SocialNetworks';

/** Shows why the sign-in by a social network failed, and offers a retry. */
export function SocialNetworksErrorModal({ id }: ModalProps) {
  const { dearPlayer, mustAllowDataExchange, ok } = useSocialNetworksMessages();
  const hide = useAuthModalClose(id);
  // The page behind the modal is empty, so closing the modal opens the home page.
  const goHome = () => {
    hide();
    go('/', { replace: true });
  };
  return (
    <Modal onClose={goHome}>
      <ModalHeader>
        <Typography role="heading" size="lg" strong align="center" kind="brand-color-2-500">
          {dearPlayer}
        </Typography>
      </ModalHeader>
      <ModalContent styleContentWrap={stylesBase.content}>
        <Typography align="center">{mustAllowDataExchange}</Typography>
        <SocialNetworks />
      </ModalContent>
      <ModalFooter>
        <ModalFooterItem>
          <Button text={ok} onPress={goHome} />
        </ModalFooterItem>
      </ModalFooter>
    </Modal>
  );
}

const stylesBase = StyleSheet.create({ content: { alignItems: 'center', gap: 20, paddingBottom: 16 } });
