import { type ReactNode, useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { initialWindowMetrics, type Metrics, SafeAreaProvider, SafeAreaView } from 'react-native-safe-area-context';
import { loadPart } from '@/core/lazyPart';
import { type BackRecord, Context } from '@/core/routing/mobileHeader';
import { type Theme, ThemeProvider } from '@/ui/theme';

/** Provides the theme and the safe area. */
export function AppContext({ children }: { children: ReactNode }) {
  const [theme, setTheme] = useState<Theme>();
  /** Title and back button that nested pages put into the header. */
  const [back, setBack] = useState<BackRecord | null>(null);

  useEffect(() => {
    // The theme of the brand, which has the number 94.
    loadPart(() => import('@themes/94')).then(({ THEME }) => setTheme(THEME));
  }, []);

  if (!theme) return null;

  return (
    <SafeAreaProvider initialMetrics={firstMetrics} style={{ backgroundColor: theme.colors['secondary-1'] }}>
      <SafeAreaView style={stylesBase.safeArea}>
        <Context value={{ mobileHeader: { back, setBack } }}>
          <ThemeProvider value={theme}>{children}</ThemeProvider>
        </Context>
      </SafeAreaView>
    </SafeAreaProvider>
  );
}

/** Safe area for the first frame, since browsers measure it only afterwards. */
const firstMetrics: Metrics = initialWindowMetrics ?? {
  frame: { x: 0, y: 0, width: 0, height: 0 },
  insets: { top: 0, right: 0, bottom: 0, left: 0 },
};

const stylesBase = StyleSheet.create({ safeArea: { flex: 1 } });
