import { useTranslation } from '@/core/language/useTranslation';
import { AlertText } from './AlertText';
import { CloseNotification } from './CloseNotification';
import { Notification } from './Notification';
import { useSystemNotificationClose } from './system';
import type { AlertProps, NotificationMessage } from './types';

/** Renders notifications that are only a text. Closes one without a text, since the next ones wait for its end. */
export function BaseAlert({
  id,
  status = 'warning',
  message,
  settings,
}: AlertProps<never> & { message?: NotificationMessage<never> }) {
  const { t } = useTranslation();
  const close = useSystemNotificationClose(id);
  const text = message?.(t, settings);
  if (!text) return <CloseNotification />;

  return (
    <Notification kind={status} withIcon onIconPress={close}>
      <AlertText>{text}</AlertText>
    </Notification>
  );
}
