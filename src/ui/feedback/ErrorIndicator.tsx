import { View } from 'react-native';

export function ErrorIndicator(_: { onClose?: () => void }) {
  return <View />;
}
