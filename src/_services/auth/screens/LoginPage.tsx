import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { useUserIsLogged } from '@/_services/user/hooks';
import { EInitDataRegulation } from '@/core/init-data/enums';
import { getInitDataDisabledLoginSelector, getInitDataRegulationSelector } from '@/core/init-data/selectors';
import { useLang } from '@/core/language/hooks';
import { useSilentFetch } from '@/core/queries/useFetch';
import { getNextPath } from '@/core/routing/getNextPath';
import { go } from '@/core/routing/history';
import { getLocationHistoryUrl } from '@/core/routing/lastLocation';
import { useRouteParams } from '@/core/routing/params';
import { useEffectOn } from '@/core/useEffectOn';
import { Preloader } from '@/ui/feedback';
import { LoginContextWrapper } from '../authentication/screens/LoginContext';
import { LoginForm } from '../authentication/screens/LoginForm';
import { useBiometric } from '../authentication/screens/useBiometric';
import { EAuthModalNames, useAuthModal } from '../modals';
import { getRegistrationConstructorAction } from '../registration/actions';
import { useOtherNetworks } from '../social-networks/useSocialNetworks';

/** Status in the page's URL after the player has refused the data exchange with a social network. */
const SOCIAL_REFUSED = 'socnetworks-error';

export function LoginPage() {
  const isLogged = useUserIsLogged();
  const isDisabled = useSelector(getInitDataDisabledLoginSelector);
  const { status } = useRouteParams();
  useBiometricSignIn(isLogged);
  useRedirectAfterSignIn(isLogged);
  useLoadSocialNetworks(isLogged);
  useSocialModals(status === SOCIAL_REFUSED && !isLogged);

  if (isLogged) return <Preloader style={stylesBase.redirecting} />;
  if (status === SOCIAL_REFUSED || isDisabled) return null;
  return (
    <LoginContextWrapper>
      <View style={stylesBase.page}>
        <LoginForm />
      </View>
    </LoginContextWrapper>
  );
}

function useBiometricSignIn(isLogged: boolean) {
  const { invokeBiometricAuth } = useBiometric();
  const startBiometricSignIn = useEffectEvent(() => {
    if (!isLogged) invokeBiometricAuth();
  });
  useEffect(() => startBiometricSignIn(), []);
}

/** The registration's configuration lists the social networks. */
function useLoadSocialNetworks(isLogged: boolean) {
  useSilentFetch(isLogged ? undefined : getRegistrationConstructorAction(null));
}

function useRedirectAfterSignIn(isLogged: boolean) {
  // In Ontario every session starts on the home page.
  const isOntario = useSelector(getInitDataRegulationSelector) === EInitDataRegulation.ONTARIO;
  const openNextPage = useEffectEvent(async () => {
    go(isOntario ? '/' : (getNextPath() ?? (await getLocationHistoryUrl())), { replace: true });
  });
  useEffect(() => {
    if (isLogged) void openNextPage();
  }, [isLogged]);
}

/** Only one modal is visible at a time, so the list of other networks appears once the error is closed. */
function useSocialModals(isRefused: boolean) {
  const lang = useLang();
  const showError = useAuthModal(EAuthModalNames.socialNetworksErrorModal);
  const showOtherNetworks = useAuthModal(EAuthModalNames.socialNetworksModal);
  const hasOthers = useOtherNetworks().length > 0;
  // A change of language opens them again if they were closed.
  useEffectOn(() => isRefused && showError(), isRefused, lang);
  useEffectOn(() => isRefused && hasOthers && showOtherNetworks(), isRefused, lang, hasOthers);
}

const stylesBase = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  // About the height of the form, to avoid a layout shift while the next page loads.
  redirecting: { minHeight: 500, backgroundColor: 'transparent' },
});
