import { useEffect } from 'react';
import { AccessibilityInfo } from 'react-native';

/** Has the phone's screen reader announce the page that has opened. */
export function usePageTitle(title?: string) {
  useEffect(() => {
    if (title) AccessibilityInfo.announceForAccessibility(title);
  }, [title]);
}
