/*
 * Loads the privacy settings through `useFetch` and shows the form after the first success.
 */
import { useState } from 'react';
import { useSelector } from 'react-redux';
import { useFetch } from '@/core/queries/useFetch';
import { ERequestStatus } from '@/core/redux/requestStatus';
import { useStatusReached } from '@/core/redux/useStatusReached';
import { AsyncContent } from '@/ui/feedback';
import { getSubscriptionSettings } from '../actions';
import { getPrivacySettingsSelector } from '../selectors';
import { PrivacyForm } from './PrivacyForm';

/** Shows the form once the settings are loaded, and keeps it during refetches. */
export function PrivacyPage() {
  const { status } = useSelector(getPrivacySettingsSelector);
  const request = useFetch(status, getSubscriptionSettings());
  // Never goes back to false. The form itself reloads the settings before it saves, and going
  // blank then would unmount it and lose the player's changes.
  const [isLoaded, setLoaded] = useState(false);
  useStatusReached(status, ERequestStatus.FULFILLED, () => setLoaded(true));
  return (
    <AsyncContent {...request} isBlank={!isLoaded}>
      <PrivacyForm />
    </AsyncContent>
  );
}
