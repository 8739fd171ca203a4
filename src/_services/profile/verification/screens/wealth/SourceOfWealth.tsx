import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { useUserField } from '@/_services/user/hooks';
import { useFetch } from '@/core/queries/useFetch';
import { ERequestStatus } from '@/core/redux/requestStatus';
import { Redirect } from '@/core/routing/Redirect';
import { Spinner } from '@/ui/feedback';
import { EProfileNotificationNames, useProfileNotification } from '../../../notifications';
import { getVerification } from '../../actions';
import { EStatusWealthDeclaration } from '../../records';
import { getVerificationStatus } from '../../selectors';
import { VerificationSourceOfWealth } from './VerificationSourceOfWealth';

/** Page for a required declaration of wealth. The player can't leave it before submitting. */
export function SourceOfWealth() {
  const isRequired = useUserField('wealth_declaration') === EStatusWealthDeclaration.REQUIRED;
  return isRequired ? <RequiredDeclaration /> : <Redirect to="/account/profile" />;
}

function RequiredDeclaration() {
  const status = useQuestions();
  const isLoading = status === ERequestStatus.INIT || status === ERequestStatus.PENDING;

  const tell = useProfileNotification(EProfileNotificationNames.profileWealthDeclarationRequiredToFill);
  const tellNow = useEffectEvent(() => tell({ status: 'error' }));
  useEffect(() => {
    if (!isLoading) tellNow();
  }, [isLoading]);

  return <View style={stylesBase.page}>{isLoading ? <Spinner /> : <VerificationSourceOfWealth />}</View>;
}

const stylesBase = StyleSheet.create({ page: { minHeight: 148 } });

const FIRST_PAUSE = 2_000;
const LONGEST_PAUSE = 60_000;

/** Loads the questions, with retries, as the player can't leave the page without them. */
export function useQuestions() {
  const dispatch = useDispatch();
  const { status } = useFetch(useSelector(getVerificationStatus), getVerification());
  useEffect(() => {
    if (status !== ERequestStatus.REJECTED) return;
    let timer: ReturnType<typeof setTimeout>;
    const askAfter = (pause: number) => {
      timer = setTimeout(() => {
        dispatch(getVerification(true));
        askAfter(Math.min(pause * 2, LONGEST_PAUSE));
      }, pause);
    };
    askAfter(FIRST_PAUSE);
    return () => clearTimeout(timer);
  }, [status, dispatch]);
  return status;
}
