import { View } from 'react-native';
import type { Theme } from '@/ui/theme';

export function Loader(_: { theme: Theme }) {
  return <View />;
}
