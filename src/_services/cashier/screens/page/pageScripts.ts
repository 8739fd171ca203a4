import { Platform } from 'react-native';
import { toScriptValue } from '@/platform/scriptValue';

/** The `initiator` of messages from the app itself. */
export const OWN_INITIATOR = 'rn';

/** Returns the injected script that forwards messages of the page, and of cashier frames inside it, to the app. */
export const createRelayScript = (origins: string[]) => `
  window.addEventListener('message', function (event) {
    var message = event.data;
    var isKnown = event.source === window || ${toScriptValue(origins)}.indexOf(event.origin) >= 0;
    if (!isKnown || !message || typeof message !== 'object' || message.initiator === '${OWN_INITIATOR}') return;
    window.ReactNativeWebView.postMessage(JSON.stringify(message));
  });
  true;
`;

/** On phones the app scrolls, not the page. In a browser the page has to allow vertical panning and zooming. */
const touchAction = Platform.OS === 'web' ? 'pan-y pinch-zoom' : 'none';

/** How often in a row a page may grow. Pages that are always higher than their window would otherwise grow forever. */
const MAX_GROWTHS = 10;

/** Injected script that reports the page's height whenever it changes, and adapts the page's style to the app. */
export const fitInScript = `
  (function () {
    var reportedHeight;
    var growths = 0;
    function reportHeight() {
      // Runs every 500 ms, also while a bank's page is replacing its document.
      var root = document.documentElement;
      var body = document.body;
      if (!root || !body) return;
      // Depending on the doctype, one of the two heights is never less than the window's. The other can shrink.
      var height = Math.min(root.scrollHeight, body.scrollHeight);
      if (height <= window.innerHeight + 1) growths = 0; // Both heights are rounded.
      if (height === reportedHeight || growths >= ${MAX_GROWTHS}) return;
      reportedHeight = height;
      growths += 1;
      window.ReactNativeWebView.postMessage(JSON.stringify({ action: 'change_height', height: height }));
    }
    reportHeight();
    var timer = setInterval(reportHeight, 500);
    // The cashier's own page sends its height in action_info, so it needs no timer.
    window.addEventListener('message', function (event) {
      if (event.data && event.data.action_info) clearInterval(timer);
    });
    var style = document.body.style;
    style.background = document.documentElement.style.getPropertyValue('--background-color');
    style.webkitUserSelect = 'none';
    style.userSelect = 'none';
    var sheet = document.createElement('style');
    sheet.textContent = '*:hover, *:focus, *:active { touch-action: ${touchAction}; box-shadow: none;' +
      ' -webkit-tap-highlight-color: transparent; -webkit-user-select: none; user-select: none; }';
    document.head.appendChild(sheet);
  })();
  true;
`;
