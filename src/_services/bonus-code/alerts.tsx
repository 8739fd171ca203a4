import { useTranslation } from '@/core/i18n/useTranslation';
import { AlertButton } from '@/system/notifications/AlertButton';
import { AlertText } from '@/system/notifications/AlertText';
import { Notification } from '@/system/notifications/Notification';
import type { AlertProps } from '@/system/notifications/types';
import { type CodeRefusal, useBonusCodeNotificationClose } from './notifications';

export function BonusCodeServerError({
  id,
  status = 'error',
  settings: { message, reason_cta: way },
}: AlertProps<CodeRefusal>) {
  const { t } = useTranslation();
  const close = useBonusCodeNotificationClose(id);
  return (
    <Notification
      kind={status}
      withIcon={!way}
      onIconPress={close}
      button={way && <AlertButton text={t(way.button)} to={way.url} onPress={way.url ? close : undefined} />}
    >
      <AlertText kind="secondary-17">{t(message || 'Uh oh! Something went wrong')}</AlertText>
    </Notification>
  );
}
