import type { ViewStyle } from 'react-native';
import type { Gradient } from '@/ui/theme';
import { cssGradient } from './cssGradient';

export const gradientStyle = (gradient: Gradient) => ({ backgroundImage: cssGradient(gradient) }) as ViewStyle;
