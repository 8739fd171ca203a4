import { useTranslation } from '@/core/i18n/useTranslation';
import { openAppSettings } from '@/platform/appSettings';
import { Button } from '@/ui/button';

/** Leads to where the player can allow what the app was refused, wherever that can be opened. */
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
