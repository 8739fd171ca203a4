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

/** Tells how high the page is, and makes it look like a part of the app. */
export const fitInScript = `
  (function () {
    var root = document.documentElement;
    var body = document.body;
    window.ReactNativeWebView.postMessage(JSON.stringify({
      action: 'change_height',
      height: Math.min(root.scrollHeight, body.scrollHeight),
    }));
    body.style.background = root.style.getPropertyValue('--background-color');
    body.style.webkitUserSelect = 'none';
    body.style.userSelect = 'none';
    var sheet = document.createElement('style');
    sheet.textContent = '*:hover, *:focus, *:active { touch-action: ${touchAction}; box-shadow: none;' +
      ' -webkit-tap-highlight-color: transparent; -webkit-user-select: none; user-select: none; }';
    document.head.appendChild(sheet);
  })();
  true;
`;
