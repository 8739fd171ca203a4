import { Suspense } from 'react';
import { lazyPart } from '@/core/lazyPart';
import type { ServerHtmlProps } from './ServerHtml';

const LazyServerHtml = lazyPart<ServerHtmlProps>(async () => (await import('./ServerHtml')).ServerHtml);

/** Renders HTML from the server. The HTML parser is loaded on first use. */
export function ServerHtml(props: ServerHtmlProps) {
  return (
    <Suspense>
      <LazyServerHtml {...props} />
    </Suspense>
  );
}
