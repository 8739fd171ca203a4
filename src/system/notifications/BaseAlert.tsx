import { useTranslation } from 'react-i18next';
import { AlertText } from './AlertText';
import { Notification } from './Notification';
import { useSystemNotificationClose } from './system';
import type { AlertProps, NotificationMessage } from './types';

/** Shows the text of a notification that has no alert of its own. */
export function BaseAlert({
  id,
  status = 'warning',
  message,
  settings,
}: AlertProps & { message?: NotificationMessage }) {
  const { t } = useTranslation();
  const close = useSystemNotificationClose(id);
  return (
    <Notification kind={status} withIcon onIconPress={close}>
      <AlertText>{message?.(t, settings as never)}</AlertText>
    </Notification>
  );
}
