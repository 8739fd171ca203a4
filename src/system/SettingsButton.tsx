import { useTranslation } from '@/core/language/useTranslation';
import { openAppSettings } from '@/platform/appSettings';
import { Button } from '@/ui/button';

/** Opens the phone's settings, where the player can grant permissions. Renders nothing on platforms without them. */
export function SettingsButton() {
  const { t } = useTranslation();
  return (
    openAppSettings && (
      <Button
        kind="primary1"
        size="s"
        text={t('Open settings')}
        onPress={openAppSettings}
        style={{ alignSelf: 'center' }}
      />
    )
  );
}
