/*
 * Asks the player in a modal whether to go on playing or take a break. The saga that opens it
 * passes the session data in `settings`, which goes straight to the text; the two buttons and the
 * history link share one set of answer handlers.
 */
import { Paragraph } from '@/system/modals/system/components/Paragraph';
import type { ModalProps } from '@/system/modals/types';
import { Button } from '@/ui/button';
import { Modal, ModalContent, ModalFooter, ModalFooterItem, ModalHeader } from '@/ui/modal';
import { useRealityCheckMessages } from '../messages';
import { useResponsibleGamingModalClose } from '../modals';
import type { RealityCheckData } from '../records';
import { RealityCheckText, useRealityCheckAnswers } from './RealityCheckText';

/** Reality check as a modal. The games stay paused until the player answers. */
export function GameRealityCheckModal({ id, settings }: ModalProps<{ realityCheckData?: RealityCheckData }>) {
  const { title, keepPlaying, takeBreak } = useRealityCheckMessages();
  // The handlers get the function that closes this modal, since the saga in `realityCheck.ts`
  // counts on the prompt being closed before the answer is dispatched.
  const answers = useRealityCheckAnswers(useResponsibleGamingModalClose(id));
  return (
    <Modal>
      <ModalHeader>{title}</ModalHeader>
      <ModalContent>
        <Paragraph>
          <RealityCheckText data={settings.realityCheckData} onHistoryPress={answers.seeHistory} />
        </Paragraph>
      </ModalContent>
      <ModalFooter>
        <ModalFooterItem>
          <Button once kind="link" size="s" text={takeBreak} onPress={answers.takeBreak} />
        </ModalFooterItem>
        <ModalFooterItem>
          <Button once size="s" text={keepPlaying} onPress={answers.keepPlaying} />
        </ModalFooterItem>
      </ModalFooter>
    </Modal>
  );
}
