import { Platform } from 'react-native';
import { scriptValue } from '@/platform/scriptValue';

/** "rn" marks what the app posts itself. */
export const OWN_INITIATOR = 'rn';

/** Hands on what the page posts to its own window, and what frames of the cashier in it post there. */
export const relayScript = (origins: string[]) => `
  window.addEventListener('message', function (event) {
    var message = event.data;
    var isKnown = event.source === window || ${scriptValue(origins)}.indexOf(event.origin) >= 0;
    if (!isKnown || !message || typeof message !== 'object' || message.initiator === '${OWN_INITIATOR}') return;
    window.ReactNativeWebView.postMessage(JSON.stringify(message));
  });
  true;
`;

/** On the phone the app scrolls, in a browser the page hands the touch on. */
const touchAction = Platform.OS === 'web' ? 'pan-y' : 'none';

/** A page that is higher than any window that it gets would grow for ever. */
const GROWTHS = 10;

/** Tells how high the page is and becomes, and makes it look like a part of the app. */
export const fitInScript = `
  (function () {
    var told;
    var growths = 0;
    function tellHeight() {
      // A bank's page may write itself anew.
      var root = document.documentElement;
      var body = document.body;
      if (!root || !body) return;
      var height = Math.min(root.scrollHeight, body.scrollHeight);
      if (height <= window.innerHeight + 1) growths = 0;
      if (height === told || growths >= ${GROWTHS}) return;
      told = height;
      growths += 1;
      window.ReactNativeWebView.postMessage(JSON.stringify({ action: 'change_height', height: height }));
    }
    tellHeight();
    var watch = setInterval(tellHeight, 500);
    // The cashier's own page says by itself how high it wants to be.
    window.addEventListener('message', function (event) {
      if (event.data && event.data.action_info) clearInterval(watch);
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
