import { useEffect, useEffectEvent } from 'react';
import { StyleSheet } from 'react-native';
import { useUserIsLogged } from '@/_services/user/hooks';
import type { ModalProps } from '@/system/modals/types';
import { Button } from '@/ui/button';
import { Modal, ModalContent, ModalFooter, ModalFooterItem, ModalHeader } from '@/ui/modal';
import { useAuthModalClose } from '../../modals';
import { useSocialNetworksMessages } from '../messages';
import { useSocialNetworks, withoutCryptoWallets } from '../useSocialNetworks';
import { SocialButton } from './SocialButton';
import { NETWORKS_IN_ROW } from './SocialNetworks';

/** Lists the networks that don't fit in the row of buttons. */
export function SocialNetworksModal({ id }: ModalProps) {
  const { otherMethods, close } = useSocialNetworksMessages();
  const networks = withoutCryptoWallets(useSocialNetworks().socials).slice(NETWORKS_IN_ROW);
  const isLogged = useUserIsLogged();
  const hide = useAuthModalClose(id);

  // After a refused sign-in, the login page opens this modal even if there are no other networks.
  const isNeeded = !isLogged && networks.length > 0;
  const closeModal = useEffectEvent(hide);
  useEffect(() => {
    if (!isNeeded) closeModal();
  }, [isNeeded]);

  if (!isNeeded) return null;
  return (
    <Modal onClose={hide}>
      <ModalHeader>{otherMethods}</ModalHeader>
      <ModalContent styleContentWrap={stylesBase.networks}>
        {networks.map((network) => (
          <SocialButton key={network.name} {...network} />
        ))}
      </ModalContent>
      <ModalFooter>
        <ModalFooterItem>
          <Button text={close} onPress={hide} />
        </ModalFooterItem>
      </ModalFooter>
    </Modal>
  );
}

const stylesBase = StyleSheet.create({ networks: { gap: 8 } });
