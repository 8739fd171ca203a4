import { THEME } from '@themes/94';
import { StyleSheet, View } from 'react-native';
import { ThemeProvider } from '@/ui/theme';
import { OfflineScreen } from './OfflineScreen';

/** Offline screen for the time before the app has started: with its own theme, and in English. */
export function OfflineBeforeStart({ onRefresh }: { onRefresh: () => void }) {
  return (
    <ThemeProvider value={THEME}>
      <View style={[StyleSheet.absoluteFill, { backgroundColor: THEME.colors['secondary-4'] }]}>
        <OfflineScreen onRefresh={onRefresh} />
      </View>
    </ThemeProvider>
  );
}
