/*
 * Shows a modal with one translated HTML list and a single button that closes it. The component
 * takes its texts from the hook at the end and its close handler from `useAuthModalClose`, which
 * needs the modal's `id`. Nothing is sent or stored when the player presses the button.
 */
import { useTranslation } from '@/core/language/useTranslation';
import type { ModalProps } from '@/system/modals/types';
import { Button } from '@/ui/button';
import { ServerHtml } from '@/ui/html';
import { Modal, ModalContent, ModalFooter, ModalFooterItem } from '@/ui/modal';
import { useAuthModalClose } from '../../modals';

/** Lists the people who are not allowed to wager in Ontario. */
export function ConfirmOntarioTermsModal({ id }: ModalProps) {
  const texts = useConfirmOntarioTermsModal();
  // The handler is tied to this modal by its `id`. As the modal is shown without a header, the
  // footer button is the way to close it that this component itself provides.
  const close = useAuthModalClose(id);
  return (
    <Modal size="m">
      <ModalContent withHeader={false}>
        <ServerHtml html={texts.agreement} tagsStyles={{ li: { fontSize: 14, lineHeight: 24 } }} />
      </ModalContent>
      <ModalFooter>
        <ModalFooterItem>
          <Button text={texts.close} onPress={close} />
        </ModalFooterItem>
      </ModalFooter>
    </Modal>
  );
}

/**
 * Has to be called while rendering, since it uses a hook itself.
 */
function useConfirmOntarioTermsModal() {
  const { t } = useTranslation();
  // The whole list goes through `t` as one string, tags included. A translation therefore has to
  // keep the markup intact, and changing a single word or tag here changes the message for all
  // languages.
  return {
    /** HTML. The last item is a statement by the player, not a kind of person. */
    agreement: t(
      '<ul><li>An individual who has entered a self-exclusion program</li><li>An individual whose wagering is restricted by a court order</li><li>An individual excluded under the Gaming Control Act, 1992</li><li>An officer, member of the board of directors or partner of Halvrenn</li><li>An executive or staff member of a trade union that represents employees of Halvrenn</li><li>An employee of a registered supplier who maintains or repairs gaming equipment for Halvrenn</li><li>A member or employee of the Alcohol and Gaming Commission of Ontario</li><li>An officer, member of the board of directors or employee of the OLG or iGaming Ontario, subject to Ontario Regulation 78/12</li><li>An individual with access to non-public information about an event</li><li>An individual with enough authority to influence the outcome of an event, such as an athlete, coach, manager, owner or referee</li><li>An owner of 10 percent or more of a sport governing body or member team</li><li>An individual involved in compiling betting odds for a competition in which they are involved</li><li>I am not acting on the instructions of someone else</li></ul>',
    ),
    close: t('Close'),
  };
}
