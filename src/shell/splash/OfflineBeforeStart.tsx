import { THEME } from '@themes/94';
import { StyleSheet, View } from 'react-native';
import { ThemeProvider } from '@/ui/theme';
import { OfflineScreen } from './OfflineScreen';

/** The offline screen before the app's own start: it brings its theme along and speaks English. */
export function OfflineBeforeStart({ onRefresh }: { onRefresh: () => void }) {
  return (
    <ThemeProvider value={THEME}>
      <View style={[StyleSheet.absoluteFill, { backgroundColor: THEME.colors['secondary-4'] }]}>
        <OfflineScreen onRefresh={onRefresh} />
      </View>
    </ThemeProvider>
  );
}
