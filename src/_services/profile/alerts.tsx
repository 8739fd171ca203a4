import { useTranslation } from 'react-i18next';
import { Notification } from '@/system/notifications/Notification';
import type { AlertProps } from '@/system/notifications/types';
import { Typography } from '@/ui/typography';
import { useProfileNotificationClose } from './notifications';

export function ProfileSuccessfulWealthDeclaration({ id }: AlertProps) {
  const { t } = useTranslation();
  const close = useProfileNotificationClose(id);
  return (
    <Notification kind="success" withIcon onIconPress={close}>
      <Typography>{t('Thank you! Your details were updated.')}</Typography>
    </Notification>
  );
}
