import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { go } from '@/core/routing/history';
import { EmailConfirmation } from '../email-confirmation/screens/EmailConfirmation';
import { getShouldConfirmEmailWithCode } from '../email-confirmation/selectors';
import { useRegistrationPageQueries } from '../registration/hooks';

/** Page for the e-mailed code. Redirects home once no code is required. */
export function EmailConfirmationPage() {
  const isCodeRequired = Boolean(useSelector(getShouldConfirmEmailWithCode));

  const redirectHome = useEffectEvent(() => go('/', { replace: true }));
  useEffect(() => {
    if (!isCodeRequired) redirectHome();
  }, [isCodeRequired]);

  // The next registration starts at the first step again.
  const cleanStep = useEffectEvent(useRegistrationPageQueries().cleanStep);
  useEffect(() => () => cleanStep(), []);

  if (!isCodeRequired) return null;
  return (
    <View style={stylesBase.page}>
      <EmailConfirmation />
    </View>
  );
}

const stylesBase = StyleSheet.create({ page: { alignItems: 'center' } });
