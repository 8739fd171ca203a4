import { StyleSheet, View } from 'react-native';
import { useUser } from '@/_services/user/hooks';
import { useTranslation } from '@/core/language/useTranslation';
import { Typography } from '@/ui/typography';
import { usePrivacyPageTranslationMessages } from '../../profileTranslationMessages';
import type { EmailSwitches } from '../types';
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

/** Returns a function that checks whether a switch is disabled. Service e-mails can't be switched off. */
function usePrivacyShortIsDisabled() {
  const user = useUser();
  return (name: keyof EmailSwitches) => {
    if (!user || name === 'service') return true;
    // `unsubscribed` is neither 0 nor 1 if the player can't change the subscription.
    const canChange = user.unsubscribed === 0 || user.unsubscribed === 1;
    const isPromoBlocked = user.email_filters?.promo_disabled || user.casino_limits.self_excluded_promo;
    return !canChange || (name === 'promo' && Boolean(isPromoBlocked));
  };
}

const stylesBase = StyleSheet.create({ block: { gap: 16 } });
