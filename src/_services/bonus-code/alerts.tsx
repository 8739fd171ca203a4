import { useTranslation } from '@/core/language/useTranslation';
import { AlertButton } from '@/system/notifications/AlertButton';
import { AlertText } from '@/system/notifications/AlertText';
import { Notification } from '@/system/notifications/Notification';
import type { AlertProps } from '@/system/notifications/types';
import { type CodeError, useBonusCodeNotificationClose } from './notifications';

/** Error message with the button that the server sends, or else with a close icon. */
export function BonusCodeServerError({
  id,
  status = 'error',
  settings: { message, reason_cta: link },
}: AlertProps<CodeError>) {
  const { t } = useTranslation();
  const close = useBonusCodeNotificationClose(id);
  return (
    <Notification
      kind={status}
      withIcon={!link}
      onIconPress={close}
      // A button without a URL does nothing. The notice then closes after its usual time.
      button={link && <AlertButton text={t(link.button)} to={link.url} onPress={link.url ? close : undefined} />}
    >
      <AlertText kind="secondary-17">{t(message || 'Uh oh! Something went wrong')}</AlertText>
    </Notification>
  );
}
