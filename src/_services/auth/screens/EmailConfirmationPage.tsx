import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { go } from '@/core/routing/history';
import { useEffectOn } from '@/core/useEffectOn';
import { EmailConfirmation } from '../email-confirmation/screens/EmailConfirmation';
import { getShouldConfirmEmailWithCode, getUserEmailConfirmationResend } from '../email-confirmation/selectors';
import { useRegistrationPageQueries } from '../registration/hooks';

/** Page for the e-mailed code. Redirects once no code is required. */
export function EmailConfirmationPage() {
  const isCodeRequired = Boolean(useSelector(getShouldConfirmEmailWithCode));
  // The server refuses to send the e-mail again if the address is already confirmed.
  const isConfirmedByLink = useSelector(getUserEmailConfirmationResend) === false;

  const nextPath = isConfirmedByLink ? '/login' : '/';
  const isDone = isConfirmedByLink || !isCodeRequired;
  useEffectOn(() => {
    if (isDone) go(nextPath, { replace: true });
  }, isDone);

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
