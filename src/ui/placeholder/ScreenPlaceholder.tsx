import { View } from 'react-native';
import { Typography } from '@/ui/typography';

/** What a screen shows whose feature is still to come. */
export function ScreenPlaceholder({ title }: { title: string }) {
  return (
    <View>
      <Typography>{title}</Typography>
    </View>
  );
}
