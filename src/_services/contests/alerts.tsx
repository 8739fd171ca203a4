/*
 * Tells the player that they have qualified for a contest. The icon and the button both close this
 * notification, which is found by its `id`, and the button also leads to the contest's page. The
 * name is unescaped first, because React would show HTML entities literally.
 */
import { useTranslation } from '@/core/language/useTranslation';
import { unescapeHtml } from '@/core/media/unescapeHtml';
import { AlertButton } from '@/system/notifications/AlertButton';
import { AlertText } from '@/system/notifications/AlertText';
import { Notification } from '@/system/notifications/Notification';
import type { AlertProps } from '@/system/notifications/types';
import { useContestsNotificationClose } from './notifications';

export function UserContestQualifiedAlert({
  id,
  settings: { name, slug },
}: AlertProps<{ name: string; slug: string }>) {
  const { t } = useTranslation();
  const close = useContestsNotificationClose(id);
  return (
    <Notification
      kind="info"
      withIcon
      onIconPress={close}
      button={<AlertButton text={t('Go')} onPress={close} to={`/contests/${slug}`} />}
    >
      <AlertText>{t('You have qualified for the following contest {{name}}!', { name: unescapeHtml(name) })}</AlertText>
    </Notification>
  );
}
