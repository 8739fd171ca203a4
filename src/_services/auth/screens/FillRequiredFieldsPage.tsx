import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { useUser } from '@/_services/user/hooks';
import { getNextPath } from '@/core/routing/getNextPath';
import { go, history } from '@/core/routing/history';
import { changeQuery, confirmByLink } from '../query';
import { setShouldConfirmEmail } from '../required-fields/actions';
import { usePhoneToConfirm } from '../required-fields/hooks';
import { isAccountComplete } from '../required-fields/missingFields';
import { FillRequiredFieldsDefault } from '../required-fields/screens/FillRequiredFieldsDefault';
import { FillRequiredFieldsTrustlyPage } from '../required-fields/screens/FillRequiredFieldsTrustlyPage';
import { useForgetKeptValues } from '../required-fields/screens/useKeptValues';
import { getShouldConfirmEmail, getShouldConfirmUserPhone } from '../required-fields/selectors';

/** Players are redirected to this page until their account is complete. */
export function FillRequiredFieldsPage() {
  const player = useUser();
  const phoneToConfirm = usePhoneToConfirm();
  // The default form also confirms the phone numbers of players who registered through a bank.
  const showsTrustlyForm = player && player.registration_form === 'trustly' && !phoneToConfirm;
  // Unlike `phoneToConfirm`, this doesn't depend on the URL.
  const isSmsCodeRequired = Boolean(useSelector(getShouldConfirmUserPhone));
  // The player may go back from the SMS code to correct the phone number.
  const staysToCorrectPhone = showsTrustlyForm && !player.confirmed_phones?.includes(String(player.phone));
  const isComplete =
    player && !staysToCorrectPhone && !isSmsCodeRequired && !phoneToConfirm && isAccountComplete(player);
  // Only the first render counts: a player may be signed out here later, to confirm the e-mail address or phone number.
  const [isOpenedByVisitor] = useState(!player);
  useForgetKeptValues();
  useRequiredEmailConfirmation();
  useLeaveWhenNothingToDo(isComplete || isOpenedByVisitor);

  if (isComplete) return null;
  return (
    <View style={stylesBase.page}>
      {showsTrustlyForm ? <FillRequiredFieldsTrustlyPage /> : <FillRequiredFieldsDefault />}
    </View>
  );
}

function useRequiredEmailConfirmation() {
  const dispatch = useDispatch();
  const email = useSelector(getShouldConfirmEmail);
  useEffect(() => {
    if (!email) return;
    history.push({ search: `${changeQuery(confirmByLink(email))}` });
    dispatch(setShouldConfirmEmail(false));
  }, [email, dispatch]);
}

function useLeaveWhenNothingToDo(hasNothingToDo: boolean) {
  useEffect(() => {
    // After a phone confirmation, the server's redirect may have left the page already.
    const isOpen = history.location.pathname.includes('/fill-required-fields');
    if (hasNothingToDo && isOpen) go(getNextPath() ?? '/', { replace: true });
  }, [hasNothingToDo]);
}

const stylesBase = StyleSheet.create({
  page: { width: '100%', maxWidth: 480, alignSelf: 'center', paddingHorizontal: 8, paddingVertical: 24 },
});
