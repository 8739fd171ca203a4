import { useEffect } from 'react';
import { AccessibilityInfo } from 'react-native';

/** Announces a newly opened page to screen readers. */
export function usePageTitle(title?: string) {
  useEffect(() => {
    if (title) AccessibilityInfo.announceForAccessibility(title);
  }, [title]);
}
