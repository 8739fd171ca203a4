/*
 * Collects the chat's translated texts in one hook, so that its components share the same wording.
 * It calls `t` for all of them in each render.
 */
import { useTranslation } from '@/core/language/useTranslation';

export function usePushChatTranslationMessages() {
  const { t } = useTranslation();
  return {
    dearPlayer: t('Dear player!'),
    headerMessages: t('Messages'),
    headerNotifications: t('Notifications'),
    new: t('New'),
    newMessage: t('New message!'),
    noNewMessages: t('There are no new messages'),
    noNewNotifications: t('There are no new notifications'),
    send: t('Send'),
    sending: t('Sending …'),
    support: t('Support'),
    writeYourMessage: t('Write your message'),
    you: t('You'),
  };
}
