/*
 * Shows one example picture as large as the window allows, in a modal that closes by its button or
 * by the modal's own `onClose`. The picture comes in through the modal's settings.
 */
import { Image, StyleSheet, useWindowDimensions } from 'react-native';
import { useTranslation } from '@/core/language/useTranslation';
import type { ModalProps } from '@/system/modals/types';
import { Button } from '@/ui/button';
import { ImageLazyLoader } from '@/ui/image';
import { Modal, ModalContent, ModalFooter, ModalFooterItem } from '@/ui/modal';
import { useProfileModalClose } from '../../../modals';
import type { ExamplePicture } from '../../types';

/** Height of the modal's margins and button. */
const RESERVED_HEIGHT = 200;

export function BigImageInModal({
  id,
  settings: { imageSrc },
}: ModalProps<{ imageSrc: { original: ExamplePicture } }>) {
  const { t } = useTranslation();
  const close = useProfileModalClose(id);
  const { original } = imageSrc;
  // The limit follows the window when the device is rotated: a window 800 high leaves 600 for the
  // picture. `contain` then shows the whole picture within that box.
  const style = [stylesBase.picture, { maxHeight: useWindowDimensions().height - RESERVED_HEIGHT }];
  return (
    <Modal size="full" onClose={close}>
      <ModalContent withHeader={false}>
        {typeof original === 'string' ? (
          <ImageLazyLoader src={{ uri: original }} fit="contain" fullSize style={style} />
        ) : (
          <Image source={original} resizeMode="contain" style={style} />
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

/**
 * The height follows from the width, so 320 wide gives 180 high, unless the maximum height is
 * smaller.
 */
const stylesBase = StyleSheet.create({ picture: { width: '100%', height: 'auto', aspectRatio: 16 / 9 } });
