import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { useUser } from '@/_services/user/hooks';
import { setSearchProps } from '@/core/http/searchProps';
import { getInitDataDisabledRegistrationSelector } from '@/core/init-data/selectors';
import { go, history } from '@/core/routing/history';
import { wantedPlace } from '@/core/routing/wantedPlace';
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

/** Players whose account lacks something are led here, until it is complete. */
export function FillRequiredFieldsPage() {
  const player = useUser();
  const isDisabled = useSelector(getInitDataDisabledRegistrationSelector);
  const phoneToConfirm = usePhoneToConfirm();
  const isTrustly = player && player.registration_form === 'trustly' && !phoneToConfirm;
  const isComplete = Boolean(player) && !isTrustly && !phoneToConfirm && !getMissingFields(player).length;
  // Who came signed out, by a link. Players who are signed out here still have something to confirm.
  const [isVisitor] = useState(!player);
  useConfirmEmailDemand();
  useWayOn(isComplete || isVisitor);
  useWayOut(!player);

  // A country where nobody may register any more still has players, and without the form they would be stuck here.
  if (isComplete || (isDisabled && !player)) return null;
  return (
    <View style={stylesBase.page}>{isTrustly ? <FillRequiredFieldsTrustlyPage /> : <FillRequiredFieldsDefault />}</View>
  );
}

/** The server has signed the player out, and wants the new address confirmed by the mailed link. */
function useConfirmEmailDemand() {
  const dispatch = useDispatch();
  const email = useSelector(getShouldConfirmEmail);
  useEffect(() => {
    if (!email) return;
    const demand = { should_confirm_email: 'True', confirm_by_code: 'False', user_email: email };
    history.push({ search: `${setSearchProps(demand, history.location.search)}` });
    dispatch(setShouldConfirmEmail(false));
  }, [email, dispatch]);
}

/** A page that asks for nothing keeps nobody. */
function useWayOn(isComplete: boolean) {
  useEffect(() => {
    if (isComplete) go(wantedPlace() ?? '/', { replace: true });
  }, [isComplete]);
}

/** The session has ended for the sake of a code. Who doesn't type it is a visitor, for the server's menus too. */
function useWayOut(isSignedOut: boolean) {
  const dispatch = useDispatch();
  const isCodeDemanded = Boolean(useSelector(getShouldConfirmEmailWithCode));
  const isCodeAsked = useSelector(isCodeWindowOpen);
  const isUnmounted = isSignedOut && isCodeDemanded && !isCodeAsked;
  useEffect(() => {
    if (isUnmounted) dispatch(userAuthLogout());
  }, [isUnmounted, dispatch]);
}

const isCodeWindowOpen = isModalExist(EAuthModalNames.confirmEmailByCodeModal);

const stylesBase = StyleSheet.create({
  page: { width: '100%', maxWidth: 480, alignSelf: 'center', paddingHorizontal: 8, paddingVertical: 24 },
});
