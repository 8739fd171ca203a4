import type { ViewStyle } from 'react-native';

/** Style of horizontal scroll views: in a browser, a swipe beyond their start would open the previous page. */
export const noSwipeBack = { overscrollBehaviorX: 'contain' } as ViewStyle;
