import type { RefObject } from 'react';
import type { View } from 'react-native';

/** A phone has no keyboard focus to lose. */
export const useLostFocus = (_part: RefObject<View | null>) => {};
export const useReturnedFocus = (_part: RefObject<View | null>) => {};
