import { useSelector } from 'react-redux';
import { useAskAnew } from '@/core/questions/useAsk';
import { ERequestStatus } from '@/core/redux/requestStatus';
import { Loaded } from '@/ui/feedback';
import { getSubscriptionSettings } from '../actions';
import { getPrivacySettingsSelector } from '../selectors';
import { PrivacyForm } from './PrivacyForm';

/** The form begins with the settings of now. */
export function PrivacyPage() {
  const { status } = useSelector(getPrivacySettingsSelector);
  const request = useAskAnew(status, getSubscriptionSettings());
  return (
    <Loaded {...request} isEmpty={status !== ERequestStatus.FULFILLED}>
      <PrivacyForm />
    </Loaded>
  );
}
