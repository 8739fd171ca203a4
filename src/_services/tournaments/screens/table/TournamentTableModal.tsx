import { useState } from 'react';
import { View } from 'react-native';
import type { ModalProps } from '@/system/modals/types';
import { Modal, ModalContent, ModalHeader } from '@/ui/modal';
import { useTournamentsModalClose } from '../../modals';
import { TournamentTableSlider } from './TournamentTableSlider';

/** Modal with the leaderboards of a tournament round. */
export function TournamentTableModal({
  id,
  settings: { slug, leaderboardTypes },
}: ModalProps<{ slug: string; leaderboardTypes?: string[] }>) {
  const close = useTournamentsModalClose(id);
  // Width of the content. 1 until it is measured, because the slider divides by it.
  const [width, setWidth] = useState(1);
  return (
    <Modal size="m" onClose={close}>
      <ModalHeader onClose={close} />
      <ModalContent fullWidth>
        <View onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}>
          <TournamentTableSlider slug={slug} leaderboardTypes={leaderboardTypes} width={width} />
        </View>
      </ModalContent>
    </Modal>
  );
}
