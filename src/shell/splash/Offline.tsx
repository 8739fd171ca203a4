import { useTranslation } from 'react-i18next';
import { restartApp } from '@/platform/scriptUpdate';
import { OfflineScreen } from './OfflineScreen';

export function Offline() {
  const { t } = useTranslation();
  return <OfflineScreen t={t} onRefresh={restartApp} />;
}
