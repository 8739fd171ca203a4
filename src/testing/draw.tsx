import { render } from '@testing-library/react-native';
import { THEME } from '@themes/94';
import type { ReactElement } from 'react';
import { AppRouter } from '@/core/routing/Router';
import { ThemeProvider } from '@/ui/theme';

/** Draws an element as the app does: with the theme, at the place of the shared history. */
export function draw(element: ReactElement) {
  return render(element, {
    wrapper: ({ children }) => (
      <AppRouter>
        <ThemeProvider value={THEME}>{children}</ThemeProvider>
      </AppRouter>
    ),
  });
}
