import type { ReactNode } from 'react';
import { useLocation } from '@/core/routing/Router';
import { ErrorCatcher } from './ErrorCatcher';
import { ErrorIndicator } from './ErrorIndicator';

/** Shows the error screen if a component below throws, until the player navigates to another page. */
export function ErrorBoundary({ children }: { children?: ReactNode }) {
  const { key } = useLocation();
  return (
    // "Go Back" also renders the page again, since there may be no page to go back to.
    <ErrorCatcher resetKey={key} renderFailure={(retry) => <ErrorIndicator onClose={retry} />}>
      {children}
    </ErrorCatcher>
  );
}
