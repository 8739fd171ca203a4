/*
 * Shows the description of a sport quest in a modal with a single button. The text is reduced to
 * one language, unescaped and then rendered as HTML. The modal itself, its header and the button
 * share one `close` function, which is bound to this modal's `id`.
 */
import { usePickByLang } from '@/core/language/usePickByLang';
import { useTranslation } from '@/core/language/useTranslation';
import type { ByLang } from '@/core/media/types';
import { unescapeHtml } from '@/core/media/unescapeHtml';
import type { ModalProps } from '@/system/modals/types';
import { Button } from '@/ui/button';
import { ServerHtml } from '@/ui/html';
import { Modal, ModalContent, ModalFooter, ModalFooterItem, ModalHeader } from '@/ui/modal';
import { usePromotionsModalClose } from '../modals';

/** Terms of a sport quest. The quest's card passes them in all languages, a gift only in the player's. */
export function SportQuestModal({ id, settings }: ModalProps<{ description: string | ByLang<string> }>) {
  const { t } = useTranslation();
  const pick = usePickByLang();
  const close = usePromotionsModalClose(id);
  const { description } = settings;
  // A string is already in one language and is used as it is; an object keyed by language goes
  // through `pick` first.
  const html = typeof description === 'string' ? description : pick(description);

  return (
    <Modal onClose={close}>
      <ModalHeader onClose={close}>{t('Sport Quest')}</ModalHeader>
      <ModalContent>
        <ServerHtml html={unescapeHtml(html)} />
      </ModalContent>
      <ModalFooter>
        <ModalFooterItem>
          <Button text={t('Ok')} onPress={close} />
        </ModalFooterItem>
      </ModalFooter>
    </Modal>
  );
}
