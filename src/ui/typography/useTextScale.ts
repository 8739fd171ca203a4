import { useWindowDimensions } from 'react-native';

/** Returns the factor by which containers grow with the phone's text size setting. Small text doesn't shrink them. */
export const useTextScale = () => Math.max(1, useWindowDimensions().fontScale);
