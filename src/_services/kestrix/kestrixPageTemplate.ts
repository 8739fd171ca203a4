import { settings } from '@/core/settings';
import { toScriptValue } from '@/platform/scriptValue';
import type { KestrixData } from './records';

const { host, version, integrity } = settings.terminalLibraries;

/** Script tags. The integrity hash blocks modified scripts, which could read the player's session token. */
const libraries = Object.entries(integrity).map(
  ([name, hash]) =>
    `<script crossorigin="anonymous" integrity="${hash}" src="${host}/${name}/${version}/umd/${name}.production.min.js"></script>`,
);

/** Returns the HTML page that runs the provider's trading terminal, or null without data. */
export function kestrixPageTemplate(data?: KestrixData) {
  if (!data) return null;
  // Missing values are passed as null, as the server sends them. JSON would leave out undefined ones.
  const options = {
    frameUrl: data.frame_url ?? null,
    token: data.game_session ?? null,
    language: data.lang ?? null,
    bglogo: 'logo-white.png',
    projectID: data.project_id ?? null,
  };
  return `<!doctype html>
<html lang="en">
  <head>
    <meta charset="utf-8">
    <meta name="viewport" content="width=device-width, initial-scale=1">
    <style>html, body, #kestrix { height: 100%; margin: 0; }</style>
    ${libraries.join('\n    ')}
  </head>
  <body>
    <div class="kestrix" id="kestrix"></div>
    <script type="module">
      import KxTerm from ${toScriptValue(data.game_js)};

      const postToApp = (message) => window.ReactNativeWebView.postMessage(JSON.stringify(message));

      const kxterm = new KxTerm();
      kxterm.init({
        ...${toScriptValue(options)},
        rootElement: document.getElementById('kestrix'),
        onLogin: () => postToApp({ navigate: { route: '/login' } }),
      });

      const actions = {
        openAssets: () => kxterm.openAssetSearchMenu(),
        closeAssets: () => kxterm.closeAssetSearchMenu(),
      };
      addEventListener('message', ({ source, data }) => {
        // On phones the page is its own parent, and the app's messages come from it.
        if (source !== parent) return;
        let message;
        try { message = JSON.parse(data); } catch { return; }
        if (Object.hasOwn(actions, message?.action)) actions[message.action]();
      });
      postToApp({ started: true });
    </script>
  </body>
</html>`;
}
