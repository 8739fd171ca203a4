import { StyleSheet, View } from 'react-native';
import { useUser } from '@/_services/user/hooks';
import { useTranslation } from '@/core/i18n/useTranslation';
import { Typography } from '@/ui/typography';
import { usePrivacyPageTranslationMessages } from '../../profileTranslationMessages';
import type { EmailFilters } from '../types';
import { ValidatedToggler } from './ValidatedToggler';

/** E-mail settings with only three switches. */
export function EmailSubscriptionShort() {
  const { t } = useTranslation();
  const { emailSubscriptionTitle } = usePrivacyPageTranslationMessages();
  const isDisabled = usePrivacyShortIsDisabled();
  return (
    <View style={stylesBase.block}>
      <Typography role="heading" strong>
        {emailSubscriptionTitle}
      </Typography>
      <ValidatedToggler name="service" label={t('service')} disabled={isDisabled('service')} />
      <ValidatedToggler name="transactional" label={t('transactional')} disabled={isDisabled('transactional')} />
      <ValidatedToggler name="promo" label={t('promo')} disabled={isDisabled('promo')} />
    </View>
  );
}

function usePrivacyShortIsDisabled() {
  const user = useUser();
  return (name: keyof EmailFilters) => {
    if (!user || name === 'service') return true;
    // Only with these two values can the player change the subscription.
    const isFixed = user.unsubscribed !== 0 && user.unsubscribed !== 1;
    const isWithoutPromo = user.email_filters?.promo_disabled || user.casino_limits.self_excluded_promo;
    return isFixed || (name === 'promo' && Boolean(isWithoutPromo));
  };
}

const stylesBase = StyleSheet.create({ block: { gap: 16 } });
