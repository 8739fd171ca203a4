import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { useUserIsLogged } from '@/_services/user/hooks';
import { useFetchOnce } from '@/core/queries/useFetch';
import { Redirect } from '@/core/routing/Redirect';
import { AsyncContent } from '@/ui/feedback';
import { getPendingConfirmation } from '../email-confirmation/actions';
import { EmailConfirmation } from '../email-confirmation/screens/EmailConfirmation';
import {
  getPendingConfirmationStatus,
  getShouldConfirmEmailWithCode,
  getUserEmailConfirmationResend,
} from '../email-confirmation/selectors';
import { useRegistrationPageQueries } from '../registration/hooks';

export function EmailConfirmationPage() {
  const isSignedIn = useUserIsLogged();
  const isCodeRequired = Boolean(useSelector(getShouldConfirmEmailWithCode));
  // The server refuses to send the e-mail again if the address is already confirmed.
  const isConfirmedByLink = useSelector(getUserEmailConfirmationResend) === false;

  const { cleanStep } = useRegistrationPageQueries();
  const resetStep = useEffectEvent(cleanStep);
  useEffect(() => () => resetStep(), []);

  // After a reload, only the server knows whether a code is required.
  const isUnknown = !isCodeRequired && !isSignedIn;
  const request = useFetchOnce(
    useSelector(getPendingConfirmationStatus),
    isUnknown ? getPendingConfirmation() : undefined,
  );

  // Not to the page that the player wanted: it could start a game before the server's redirect opens.
  if (!isCodeRequired) return <AsyncContent {...request} isBlank empty={<Redirect to="/" />} />;
  return (
    <View style={stylesBase.page}>
      {/* Rendered even while redirecting, since it shows the notice that the address is already confirmed. */}
      <EmailConfirmation />
      {isConfirmedByLink && !isSignedIn && <Redirect to="/login" />}
    </View>
  );
}

const stylesBase = StyleSheet.create({ page: { alignItems: 'center' } });
