import type { ViewStyle } from 'react-native';
import type { Gradient } from '@/ui/theme';
import { toCssGradient } from './cssGradient';

export const getGradientStyle = (gradient: Gradient) => ({ backgroundImage: toCssGradient(gradient) }) as ViewStyle;
