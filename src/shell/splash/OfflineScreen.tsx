import { Text, View } from 'react-native';

interface OfflineScreenProps {
  /** Without it the texts stay in English: before the start no translation is there. */
  t?: (text: string) => string;
  onRefresh: () => void;
}

export function OfflineScreen({ t = (text) => text, onRefresh }: OfflineScreenProps) {
  return (
    <View>
      <Text onPress={onRefresh}>{t('Offline')}</Text>
    </View>
  );
}
