import type { RefObject } from 'react';
import type { View } from 'react-native';

/** Do nothing: phones have no keyboard focus. */
export const useFocusRecovery = () => {};
export const useReturnFocus = (_part: RefObject<View | null>) => {};
