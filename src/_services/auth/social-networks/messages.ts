import { useTranslation } from '@/core/language/useTranslation';

export function useSocialNetworksMessages() {
  const { t } = useTranslation();
  return {
    otherMethods: t('Other methods'),
    close: t('Close'),
    dearPlayer: t('Dear player!'),
    mustAllowDataExchange: t('To log in using a social media account you must first allow data exchange.'),
    ok: t('Ok'),
  };
}
