import { useDispatch, useSelector } from 'react-redux';
import { ERequestStatus } from '@/core/redux/requestStatus';
import { useAskAnew } from '@/core/redux/useAsk';
import { Loaded } from '@/ui/feedback';
import { getSubscriptionSettings } from '../actions';
import { getPrivacySettingsSelector } from '../selectors';
import { PrivacyForm } from './PrivacyForm';

/** The form begins with the settings of now, so it is drawn anew with every load. */
export function PrivacyPage() {
  const dispatch = useDispatch();
  const { status } = useSelector(getPrivacySettingsSelector);
  const request = useAskAnew(status, () => dispatch(getSubscriptionSettings()));
  return (
    <Loaded {...request} isEmpty={status !== ERequestStatus.FULFILLED}>
      <PrivacyForm />
    </Loaded>
  );
}
