import { render } from '@testing-library/react-native';
import { THEME } from '@themes/94';
import type { ReactElement } from 'react';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { AppRouter } from '@/core/routing/Router';
import { Layers } from '@/ui/layers';
import { ThemeProvider } from '@/ui/theme';

const insets = { top: 0, right: 0, bottom: 0, left: 0 };

/** Renders an element with the providers that the app has: theme, location and layers. */
export function renderWithProviders(element: ReactElement) {
  return render(element, {
    wrapper: ({ children }) => (
      <SafeAreaInsetsContext value={insets}>
        <AppRouter>
          <ThemeProvider value={THEME}>
            {children}
            <Layers />
          </ThemeProvider>
        </AppRouter>
      </SafeAreaInsetsContext>
    ),
  });
}
