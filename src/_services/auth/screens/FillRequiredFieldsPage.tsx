import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { useUser } from '@/_services/user/hooks';
import { setSearchProps } from '@/core/http/searchProps';
import { getInitDataDisabledRegistrationSelector } from '@/core/init-data/selectors';
import { getNextPath } from '@/core/routing/getNextPath';
import { go, history } from '@/core/routing/history';
import { userAuthLogout } from '@/core/session/actions';
import { isModalExist } from '@/system/modals/selectors';
import { getShouldConfirmEmailWithCode } from '../email-confirmation/selectors';
import { EAuthModalNames } from '../modals';
import { setShouldConfirmEmail } from '../required-fields/actions';
import { usePhoneToConfirm } from '../required-fields/hooks';
import { getMissingFields } from '../required-fields/missingFields';
import { FillRequiredFieldsDefault } from '../required-fields/screens/FillRequiredFieldsDefault';
import { FillRequiredFieldsTrustlyPage } from '../required-fields/screens/FillRequiredFieldsTrustlyPage';
import { getShouldConfirmEmail } from '../required-fields/selectors';

/** Asks for missing account details. Players are redirected here until the account is complete. */
export function FillRequiredFieldsPage() {
  const player = useUser();
  const isDisabled = useSelector(getInitDataDisabledRegistrationSelector);
  const phoneToConfirm = usePhoneToConfirm();
  const isTrustly = player && player.registration_form === 'trustly' && !phoneToConfirm;
  const isComplete = Boolean(player) && !isTrustly && !phoneToConfirm && !getMissingFields(player).length;
  // Visitors arrive by a link. A player who is signed out while the page is open still has something to confirm.
  const [isVisitor] = useState(!player);
  useRequiredEmailConfirmation();
  useLeaveWhenComplete(isComplete || isVisitor);
  useSignOutWhenAbandoned(!player);

  // Existing players need the form even in countries where registration is disabled.
  if (isComplete || (isDisabled && !player)) return null;
  return (
    <View style={stylesBase.page}>{isTrustly ? <FillRequiredFieldsTrustlyPage /> : <FillRequiredFieldsDefault />}</View>
  );
}

/**
 * The server has ended the session until the new address is confirmed by link: opens that confirmation through the
 * query.
 */
function useRequiredEmailConfirmation() {
  const dispatch = useDispatch();
  const email = useSelector(getShouldConfirmEmail);
  useEffect(() => {
    if (!email) return;
    const confirmation = { should_confirm_email: 'True', confirm_by_code: 'False', user_email: email };
    history.push({ search: `${setSearchProps(confirmation, history.location.search)}` });
    dispatch(setShouldConfirmEmail(false));
  }, [email, dispatch]);
}

/** Leaves the page once there is nothing to fill in. */
function useLeaveWhenComplete(isComplete: boolean) {
  useEffect(() => {
    if (isComplete) go(getNextPath() ?? '/', { replace: true });
  }, [isComplete]);
}

/**
 * The server has ended the session until a code is entered. Closing the code window without it completes the sign-out.
 */
function useSignOutWhenAbandoned(isSignedOut: boolean) {
  const dispatch = useDispatch();
  const isCodeRequired = Boolean(useSelector(getShouldConfirmEmailWithCode));
  const isCodeWindowShown = useSelector(isCodeWindowOpen);
  const isAbandoned = isSignedOut && isCodeRequired && !isCodeWindowShown;
  useEffect(() => {
    if (isAbandoned) dispatch(userAuthLogout());
  }, [isAbandoned, dispatch]);
}

const isCodeWindowOpen = isModalExist(EAuthModalNames.confirmEmailByCodeModal);

const stylesBase = StyleSheet.create({
  page: { width: '100%', maxWidth: 480, alignSelf: 'center', paddingHorizontal: 8, paddingVertical: 24 },
});
