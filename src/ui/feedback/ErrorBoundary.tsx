import type { ReactNode } from 'react';
import { useLocation } from '@/core/routing/Router';
import { ErrorIndicator } from './ErrorIndicator';
import { Guard } from './Guard';

/** Replaces what fails to draw by the error screen, until the player is somewhere else. */
export function ErrorBoundary({ children }: { children?: ReactNode }) {
  const { key } = useLocation();
  return (
    // There may be no page to go back to, so the button tries once more.
    <Guard place={key} renderFailure={(retry) => <ErrorIndicator onClose={retry} />}>
      {children}
    </Guard>
  );
}
