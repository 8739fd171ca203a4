import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { useUserField } from '@/_services/user/hooks';
import { createBackoff } from '@/core/backoff';
import { useFetch } from '@/core/queries/useFetch';
import { ERequestStatus } from '@/core/redux/requestStatus';
import { Redirect } from '@/core/routing/Redirect';
import { Spinner } from '@/ui/feedback';
import { EProfileNotificationNames, useProfileNotification, useProfileNotificationClose } from '../../../notifications';
import { getVerification, refetchVerification } from '../../actions';
import { EStatusWealthDeclaration } from '../../records';
import { getVerificationDocumentSourceOfWealth, getVerificationStatus } from '../../selectors';
import { VerificationSourceOfWealth } from './VerificationSourceOfWealth';

/** Page for a required declaration of wealth. The player can't leave it before submitting. */
export function SourceOfWealth() {
  const isRequired = useUserField('wealth_declaration') === EStatusWealthDeclaration.REQUIRED;
  return isRequired ? <RequiredDeclaration /> : <Redirect to="/account/profile" />;
}

function RequiredDeclaration() {
  const status = useLoadQuestions();
  const isLoading = status === ERequestStatus.INIT || status === ERequestStatus.PENDING;

  const { profileWealthDeclarationRequiredToFill } = EProfileNotificationNames;
  const notify = useProfileNotification(profileWealthDeclarationRequiredToFill);
  const showNotice = useEffectEvent(() => notify({ status: 'error' }));
  const closeNotice = useEffectEvent(useProfileNotificationClose(profileWealthDeclarationRequiredToFill));
  useEffect(() => {
    if (isLoading) return;
    showNotice();
    // The notice may still be queued when the declaration is submitted.
    return () => closeNotice();
  }, [isLoading]);

  return <View style={stylesBase.page}>{isLoading ? <Spinner /> : <VerificationSourceOfWealth />}</View>;
}

const stylesBase = StyleSheet.create({ page: { minHeight: 148 } });

/** Loads the questions of the declaration, with retries, as the player can't leave the page without them. */
export function useLoadQuestions() {
  const dispatch = useDispatch();
  const { status } = useFetch(useSelector(getVerificationStatus), getVerification());
  const hasQuestions = useSelector(getVerificationDocumentSourceOfWealth) !== null;
  // The server may require the declaration before it sends the questions.
  const isMissing = status === ERequestStatus.REJECTED || (status === ERequestStatus.FULFILLED && !hasQuestions);
  useEffect(() => {
    if (!isMissing) return;
    let timer: ReturnType<typeof setTimeout>;
    // `refetchVerification` doesn't set the status to pending, so this effect doesn't restart and the delay grows.
    const nextDelay = createBackoff(2_000);
    const retryLater = () => {
      timer = setTimeout(() => {
        dispatch(refetchVerification());
        retryLater();
      }, nextDelay());
    };
    retryLater();
    return () => clearTimeout(timer);
  }, [isMissing, dispatch]);
  return status;
}
