import { Suspense } from 'react';
import { lazyPart } from '@/core/lazyPart';
import type { ServerHtmlProps } from './ServerHtml';

const Drawing = lazyPart<ServerHtmlProps>(async () => (await import('./ServerHtml')).ServerHtml);

/** Draws HTML that the server sends. The parser loads with the first text, not with the app. */
export function ServerHtml(props: ServerHtmlProps) {
  return (
    <Suspense>
      <Drawing {...props} />
    </Suspense>
  );
}
