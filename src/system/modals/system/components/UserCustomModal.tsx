import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';
import { getInitDataMediaUrlSelector } from '@/core/init-data/selectors';
import { logFailure } from '@/core/log';
import { unescapeHtml } from '@/core/media/unescapeHtml';
import { go, history } from '@/core/routing/history';
import { openUrl } from '@/platform/openUrl';
import { Button } from '@/ui/button';
import { ImageLazyLoader } from '@/ui/image';
import { Modal, ModalContent, ModalFooter, ModalHeader } from '@/ui/modal';
import type { ModalProps } from '../../types';
import { type PopupRecord, useSystemModalClose } from '../modals';
import { Paragraph } from './Paragraph';

/** Shows a message from the operator, received as a realtime event. */
export function UserCustomModal({ id, settings: { data } }: ModalProps<{ data: PopupRecord }>) {
  const mediaUrl = useSelector(getInitDataMediaUrlSelector);
  const close = useSystemModalClose(id);
  const { title, text, image_id, button, is_external_link } = data;

  // A message that arrives during a game is never shown, since it would cover the game.
  const [isInGame] = useState(() => /\/game(-iframe)?\//.test(history.location.pathname));
  const closeAtOnce = useEffectEvent(close);
  useEffect(() => {
    if (isInGame) closeAtOnce();
  }, [isInGame]);
  if (isInGame) return null;

  const openTarget = () => {
    if (button?.url) {
      if (is_external_link) openUrl(button.url).catch(logFailure);
      else go(button.url);
    }
    close();
  };

  return (
    <Modal onClose={close}>
      <ModalHeader onClose={close}>{unescapeHtml(title)}</ModalHeader>
      <ModalContent>
        {image_id && (
          <ImageLazyLoader
            src={{ uri: `${mediaUrl}/media/m_thumbs/unsafe/fit-in/480x360/smart/${image_id}` }}
            fullSize
            fit="contain"
            style={stylesBase.picture}
          />
        )}
        {text && <Paragraph>{unescapeHtml(text)}</Paragraph>}
      </ModalContent>
      {button?.text && (
        <ModalFooter>
          <Button text={unescapeHtml(button.text)} onPress={openTarget} />
        </ModalFooter>
      )}
    </Modal>
  );
}

const stylesBase = StyleSheet.create({
  picture: { width: 240, height: 180, alignSelf: 'center', marginTop: 4, marginBottom: 8 },
});
