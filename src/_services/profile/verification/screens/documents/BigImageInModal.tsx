import { useTranslation } from 'react-i18next';
import { Image, StyleSheet } from 'react-native';
import { useProfileModalClose } from '@/_services/profile/modals';
import type { ModalProps } from '@/system/modals/types';
import { Button } from '@/ui/button';
import { ImageLazyLoader } from '@/ui/image';
import { Modal, ModalContent, ModalFooter, ModalFooterItem } from '@/ui/modal';
import type { ExamplePicture } from '../../types';

export function BigImageInModal({
  id,
  settings: { imageSrc },
}: ModalProps<{ imageSrc: { original: ExamplePicture } }>) {
  const { t } = useTranslation();
  const close = useProfileModalClose(id);
  const { original } = imageSrc;
  return (
    <Modal size="full" onClose={close}>
      <ModalContent withHeader={false}>
        {typeof original === 'string' ? (
          <ImageLazyLoader src={{ uri: original }} fit="contain" fullSize style={stylesBase.picture} />
        ) : (
          <Image source={original} resizeMode="contain" style={stylesBase.picture} />
        )}
      </ModalContent>
      <ModalFooter>
        <ModalFooterItem>
          <Button text={t('Ok')} onPress={close} />
        </ModalFooterItem>
      </ModalFooter>
    </Modal>
  );
}

const stylesBase = StyleSheet.create({ picture: { width: '100%', height: 'auto', aspectRatio: 16 / 9 } });
