import { existsSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import files from '@fastify/static';
import type { FastifyInstance, FastifyRequest } from 'fastify';
import { mayUseConsole } from './console';
import { forwardTo } from './forward';

/** Redirects wide screens to the console, which opens the same URL inside its phone frame. */
const consoleRedirect = `<script>if(top===self&&innerWidth>=900)location.replace('/console/#'+location.pathname+location.search)</script>`;
/** Inserts the redirect after the viewport tag: without that, phones report a width of 980 px. */
const withConsoleRedirect = (html: string, request: FastifyRequest) =>
  mayUseConsole(request) ? html.replace('</head>', `${consoleRedirect}</head>`) : html;

const notBuiltPage = '<!doctype html><head></head><p>The app is not built yet: run <code>npm start</code>.';

/** Paths that never return the app's page. */
const nonPagePaths = /^\/(jsapi|media|svg|static|console|_expo|assets)\//;

/**
 * Serves the app's browser build: its files, and its page for every path without another route. `build` is the folder
 * of a finished build, or the URL of a running bundler.
 */
export async function serveApp(http: FastifyInstance, build: string) {
  if (build.startsWith('http')) return forwardTo(http, build, withConsoleRedirect);

  const page = join(build, 'index.html');
  if (existsSync(page)) {
    await http.register(files, {
      root: build,
      decorateReply: false,
      index: false,
      // Folders fall through to the app's page. Otherwise the plugin would respond with an error.
      allowedPath: (path) => !path.endsWith('/'),
      preCompressed: true,
      cacheControl: false,
      // File names contain a content hash.
      setHeaders: (reply) => void reply.setHeader('Cache-Control', 'public, max-age=31536000, immutable'),
    });
  }

  http.setNotFoundHandler(async (request, reply) => {
    const path = request.url.split('?')[0] ?? '/';
    if (request.method !== 'GET' || nonPagePaths.test(path)) {
      return reply.code(404).send({ error: `Nothing answers ${request.method} ${path}` });
    }
    const html = existsSync(page) ? readFileSync(page, 'utf8') : notBuiltPage;
    return reply.type('text/html').header('Cache-Control', 'no-cache').send(withConsoleRedirect(html, request));
  });
}
