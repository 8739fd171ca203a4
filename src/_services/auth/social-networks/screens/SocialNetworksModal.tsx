import { StyleSheet } from 'react-native';
import { useUserIsLogged } from '@/_services/user/hooks';
import { useEffectOn } from '@/core/useEffectOn';
import type { ModalProps } from '@/system/modals/types';
import { Button } from '@/ui/button';
import { Modal, ModalContent, ModalFooter, ModalFooterItem, ModalHeader } from '@/ui/modal';
import { useAuthModalClose } from '../../modals';
import { useSocialNetworksMessages } from '../messages';
import { useOtherNetworks } from '../useSocialNetworks';
import { SocialButton } from './SocialButton';

/** Lists the networks that don't fit in the row of buttons. */
export function SocialNetworksModal({ id }: ModalProps) {
  const { otherMethods, close } = useSocialNetworksMessages();
  const networks = useOtherNetworks();
  const isLogged = useUserIsLogged();
  const hide = useAuthModalClose(id);
  useEffectOn(() => isLogged && hide(), isLogged);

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
