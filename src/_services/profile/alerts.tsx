import { useTranslation } from '@/core/language/useTranslation';
import { AlertText } from '@/system/notifications/AlertText';
import { Notification } from '@/system/notifications/Notification';
import type { AlertProps } from '@/system/notifications/types';
import { useProfileNotificationClose } from './notifications';

export function ProfileSuccessfulWealthDeclaration({ id }: AlertProps) {
  const { t } = useTranslation();
  const close = useProfileNotificationClose(id);
  return (
    <Notification kind="success" withIcon onIconPress={close}>
      <AlertText>{t('Thank you! Your details were updated.')}</AlertText>
    </Notification>
  );
}
