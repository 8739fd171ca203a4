import { useTranslation } from '@/core/language/useTranslation';
import { restartFromOfflineScreen } from '@/platform/scriptUpdate';
import { OfflineScreen } from './OfflineScreen';

export function Offline() {
  const { t } = useTranslation();
  return <OfflineScreen t={t} onRefresh={restartFromOfflineScreen} />;
}
