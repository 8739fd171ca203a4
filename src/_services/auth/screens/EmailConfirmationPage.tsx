import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { go } from '@/core/routing/history';
import { EmailConfirmation } from '../email-confirmation/screens/EmailConfirmation';
import { getShouldConfirmEmailWithCode } from '../email-confirmation/selectors';
import { useRegistrationPageQueries } from '../registration/hooks';

export function EmailConfirmationPage() {
  const isAsked = Boolean(useSelector(getShouldConfirmEmailWithCode));

  const leave = useEffectEvent(() => go('/', { replace: true }));
  useEffect(() => {
    if (!isAsked) leave();
  }, [isAsked]);

  const cleanStep = useEffectEvent(useRegistrationPageQueries().cleanStep);
  useEffect(() => () => cleanStep(), []);

  if (!isAsked) return null;
  return (
    <View style={stylesBase.page}>
      <EmailConfirmation />
    </View>
  );
}

const stylesBase = StyleSheet.create({ page: { alignItems: 'center' } });
