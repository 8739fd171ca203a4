import type { ViewStyle } from 'react-native';
import type { Gradient } from '@/ui/theme';
import { toCssGradient } from './cssGradient';

export const getGradientStyle = (gradient: Gradient): ViewStyle => ({
  experimental_backgroundImage: toCssGradient(gradient),
});
