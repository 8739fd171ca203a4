import type { ReactNode } from 'react';
import { useLocation } from '@/core/routing/Router';
import { ErrorIndicator } from './ErrorIndicator';
import { Guard } from './Guard';

/** Shows the error screen if a component below throws, until the player navigates to another page. */
export function ErrorBoundary({ children }: { children?: ReactNode }) {
  const { key } = useLocation();
  return (
    // "Go Back" also renders the page again, since there may be no page to go back to.
    <Guard resetKey={key} renderFailure={(retry) => <ErrorIndicator onClose={retry} />}>
      {children}
    </Guard>
  );
}
