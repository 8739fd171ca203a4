/*
 * Loads the registration's configuration for the current partner and shows the form with its title
 * and, in the first step, a banner. The outer component only provides the context, because the
 * inner one reads its translations from there and has to be rendered inside the wrapper. The store
 * decides when to leave: signed-in players go on to their next page, and players who have to
 * confirm an e-mail address go to the success page. As long as there is such a path, nothing is
 * rendered.
 */
import { useContext, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { useUserIsLogged } from '@/_services/user/hooks';
import { address } from '@/core/http/address';
import { setSearchProps } from '@/core/http/searchProps';
import { getInitDataDisabledRegistrationSelector } from '@/core/init-data/selectors';
import { useFetch } from '@/core/queries/useFetch';
import { ERequestStatus } from '@/core/redux/requestStatus';
import { getNextPath } from '@/core/routing/getNextPath';
import { go } from '@/core/routing/history';
import { Typography } from '@/ui/typography';
import { resetAuthErrors } from '../authentication/actions';
import { getShouldConfirmEmail } from '../authentication/selectors';
import { confirmByLink } from '../query';
import { getRegistrationConstructorAction } from '../registration/actions';
import { getRegistrationPartner } from '../registration/firstBundle';
import { useGetRegistrationSearchParams } from '../registration/hooks';
import { RegistrationBanner } from '../registration/screens/banner/RegistrationBanner';
import { RegistrationContextWrapper, RegistrationPageContext } from '../registration/screens/RegistrationContext';
import { RegistrationPageConstructor } from '../registration/screens/RegistrationPageConstructor';
import {
  getRegistrationConstructorFormSelector,
  getRegistrationFieldsValues,
  getRegistrationRequestStatusSelector,
} from '../registration/selectors';
import { useCancelSignInOnUnmount } from '../useCancelSignInOnUnmount';
import { useTitleCase } from './PageHeading';

export function RegistrationPage() {
  return (
    <RegistrationContextWrapper>
      <Registration />
    </RegistrationContextWrapper>
  );
}

function Registration() {
  const { registrationForm, isBannerReady, showRegistrationBanner, translations } = useRegistration();
  // Set while the player confirms this number by code.
  const { phone } = useGetRegistrationSearchParams();
  const isDisabled = useSelector(getInitDataDisabledRegistrationSelector);
  const redirectPath = useRedirect();
  const titleCase = useTitleCase();

  // This check has to stay below the hooks, which React needs in the same order on each render.
  // The configuration is therefore requested even if registration is disabled.
  if (redirectPath || isDisabled) return null;
  return (
    <View style={stylesBase.page}>
      {showRegistrationBanner && (
        <View style={stylesBase.banner}>
          {isBannerReady && (
            <RegistrationBanner
              constructorBanner={registrationForm?.banner}
              constructorTitleTranslation={registrationForm?.banner_title}
              constructorTranslations={registrationForm?.description}
              constructorBannerGradient={registrationForm?.banner_background}
            />
          )}
        </View>
      )}
      {!phone && (
        <Typography size="2xl" kind="brand-color-2-500" align="center" transforms={titleCase} style={stylesBase.title}>
          {translations.signUp}
        </Typography>
      )}
      <RegistrationPageConstructor />
    </View>
  );
}

function useRegistration() {
  const dispatch = useDispatch();
  const partner = useSelector(getRegistrationPartner);
  const { step } = useGetRegistrationSearchParams();

  // The errors are kept in the store, so they would otherwise outlast this page.
  useEffect(() => () => void dispatch(resetAuthErrors()), [dispatch]);
  useCancelSignInOnUnmount();

  const registrationForm = useSelector(getRegistrationConstructorFormSelector);
  const { status } = useFetch(
    useSelector(getRegistrationRequestStatusSelector),
    getRegistrationConstructorAction(partner),
  );
  // After a failure without an earlier configuration, the banner is rendered with undefined props
  // only, instead of leaving the reserved space waiting.
  return {
    registrationForm,
    // The status is "fulfilled" even after a failure.
    isBannerReady: Boolean(registrationForm) || status === ERequestStatus.FULFILLED,
    showRegistrationBanner: step === 1,
    translations: useContext(RegistrationPageContext).translations,
  };
}

/**
 * Returns the path that the player is being sent to, or undefined while they stay on the page.
 */
function useRedirect() {
  const isUserLogged = useUserIsLogged();
  // After a sign-in with a social network, which happens in another tab, this page opens again with a signed-in player.
  const [signedInPath] = useState(() => (isUserLogged && getNextPath()) || '/');
  const emailToConfirm = useSelector(getShouldConfirmEmail);
  const typedEmail = useSelector(getRegistrationFieldsValues).email?.value;

  // If the response contained no address, `emailToConfirm` is true.
  const email = typeof emailToConfirm === 'string' ? emailToConfirm : String(typedEmail ?? '');
  const successPath = emailToConfirm ? address`/registration/success?email=${email}` : undefined;
  // Being signed in takes precedence over an address to confirm. `signedInPath` is fixed by the
  // first render: a visitor who gets signed in while this page is open goes to "/", even if the
  // URL names a next page.
  const path = isUserLogged ? signedInPath : successPath;
  useEffect(() => {
    // `replace` takes the registration page out of the history, so going back doesn't open it and
    // redirect again.
    if (!path) return;
    // `successPath` is a CMS page. If it doesn't exist, `otherwise` opens the home page with a modal about the e-mail.
    go(path, { replace: true, state: { otherwise: `/?${setSearchProps(confirmByLink(email))}` } });
  }, [path, email]);
  return path;
}

const stylesBase = StyleSheet.create({
  page: { paddingHorizontal: 8, paddingTop: 16, paddingBottom: 32 },
  // Reserves space until the configuration is loaded.
  banner: { minHeight: 148 },
  title: { marginBottom: 16 },
});
