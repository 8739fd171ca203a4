import type { Id } from '@/core/http/readers';
import type { InitDataService } from '@/core/init-data/records';
import { toScriptValue } from '@/platform/scriptValue';

enum ESupportServiceType {
  LIVEAGENT = 'liveagent',
  ZENDESK = 'zendesk',
}

interface ChatPlayer {
  userId?: Id;
  firstName?: string;
  lastName?: string;
  vipUser?: boolean;
}

interface ChatOptions {
  projectName?: string;
  userData?: ChatPlayer;
}

interface LiveAgentPage extends ChatOptions {
  supportChatUrl: string;
  supportChatId?: string;
}

interface ZendeskPage extends ChatOptions {
  supportChatUrl: string;
  supportChatId: string;
  supportChatLocale: string;
}

/**
 * The vendors recognise a visitor by what they store in the site, so they would continue one player's chat with the next.
 * This script removes it if the last chat was another player's. Visitors keep their chat when they sign in.
 */
const forgetOtherPlayer = ({ userData }: ChatOptions) => `
      try {
        const player = ${toScriptValue(String(userData?.userId ?? ''))};
        const lastPlayer = localStorage.getItem('support_chat_player');
        localStorage.setItem('support_chat_player', player);
        // Empty after a visitor's chat.
        if (lastPlayer !== '' && lastPlayer !== player) {
          // The prefixes of LiveAgent and Zendesk. All other names belong to the server, the app or affiliates.
          const isVendors = (name) => /^(la_|La[A-Z]|ZD-|__zlc)/.test(name);
          for (const storage of [localStorage, sessionStorage]) {
            for (const name of Object.keys(storage).filter(isVendors)) storage.removeItem(name);
          }
          for (const name of document.cookie.split('; ').map((cookie) => cookie.split('=')[0]).filter(isVendors)) {
            const expired = name + '=; path=/; max-age=0';
            document.cookie = expired;
            // The cookie may have been set for a parent domain.
            for (let host = location.hostname; host; host = host.replace(/^[^.]*\\.?/, '')) {
              document.cookie = expired + '; domain=' + host;
            }
          }
        }
      } catch {
        // The browser refuses storage.
      }`;

/** Returns a page that runs `script`, which can use `load`, `notifyApp` ("reached" or "failed") and `notifyPage`. */
const buildPage = (lang: string, options: ChatOptions, script: string) => `<!doctype html>
<html lang="${lang.replace(/[^\w-]/g, '')}">
  <head>
    <meta charset="utf-8">
    <meta name="viewport" content="width=device-width, initial-scale=1, maximum-scale=1, user-scalable=no">
    <title>Support</title>
  </head>
  <body>
    <script>
      function load(id, src, whenLoaded) {
        const last = document.scripts[document.scripts.length - 1];
        const script = document.createElement('script');
        script.id = id;
        script.async = true;
        script.src = src;
        script.onload = () => whenLoaded(script);
        script.onerror = () => notifyApp('failed');
        last.after(script);
      }
      const notifyApp = (status) => window.ReactNativeWebView?.postMessage(status);
      const notifyPage = () =>
        document.dispatchEvent(new Event('casinocustomersupport', { bubbles: true, cancelable: true }));
      ${forgetOtherPlayer(options)}
      ${script}
    </script>
  </body>
</html>`;

/** Returns the details about the player that the support agents see beside the chat. */
function getTicketFields({ projectName, userData = {} }: LiveAgentPage) {
  const { userId, firstName, lastName, vipUser } = userData;
  const fields: Record<string, Id> = { project: projectName ?? '' };
  if (userId) {
    fields.user_id = userId;
    fields.status = vipUser ? 'vip' : 'not vip';
    if (firstName || lastName) fields.name_surname = `${firstName ?? ''} ${lastName ?? ''}`;
  }
  return fields;
}

/** Delay between the page's `load` event and the setup of LiveAgent, in ms. */
const SETUP_DELAY = 100;
/** Time for LiveAgent to prepare its form, in ms. */
const FORM_DELAY = 1500;

/** Page for LiveAgent: creates its chat button, hides it, and redirects to the form that the button would open. */
const buildLiveAgentPage = (input: LiveAgentPage) =>
  buildPage(
    'en',
    input,
    `
      const setUp = () => {
        // The button of an earlier setup, if there was one.
        document.querySelector('[data-live-agent]')?.remove();
        load('la_x2s6df8d', ${toScriptValue(input.supportChatUrl)}, (script) => {
          let button;
          if (window.LiveAgent) {
            button = LiveAgent.createButton(${toScriptValue(input.supportChatId ?? '')}, script);
            const element = button.div ?? button.element;
            element?.setAttribute('data-live-agent', 'true');
            if (element) element.style.display = 'none';
            // Depending on the version, LiveAgent or its button has the method addTicketField.
            const owner = LiveAgent.addTicketField ? LiveAgent : button;
            for (const [name, value] of Object.entries(${toScriptValue(getTicketFields(input))})) {
              owner.addTicketField?.(name, value);
            }
          }
          notifyPage();
          if (!button) return notifyApp('failed');
          const openForm = () => {
            // On a slow line, the form isn't ready yet.
            if (!button.form?.url) return setTimeout(openForm, ${FORM_DELAY});
            notifyApp('reached');
            // Replaces the history entry: going back to this page would only redirect again.
            location.replace(button.form.url);
          };
          setTimeout(openForm, ${FORM_DELAY});
        });
      };
      addEventListener('load', () => setTimeout(setUp, ${SETUP_DELAY}));`,
  );

/** Page for Zendesk: opens its widget, and hides the close button, since the page would be empty without the widget. */
const buildZendeskPage = ({ supportChatUrl, supportChatId, supportChatLocale, ...options }: ZendeskPage) =>
  buildPage(
    supportChatLocale,
    options,
    `
      // Adds the style again after loading, which may replace the frame's document.
      const hideCloseButton = (frame) => {
        frame.onload = () => addStyle(frame);
        addStyle(frame);
      };
      const addStyle = (frame) => {
        const style = frame.contentDocument?.createElement('style');
        if (!style) return;
        style.textContent = 'button[data-garden-id="buttons.icon_button"] { display: none; }';
        frame.contentDocument.head.append(style);
      };
      const observer = new MutationObserver((changes) => {
        for (const { addedNodes } of changes) {
          for (const node of addedNodes) if (node.id === 'webWidget') hideCloseButton(node);
        }
      });

      addEventListener('load', () =>
        load(${toScriptValue(supportChatId)}, ${toScriptValue(supportChatUrl)}, () => {
          zE('webWidget', 'setLocale', ${toScriptValue(supportChatLocale)});
          zE('webWidget', 'show');
          zE('webWidget', 'open');
          notifyApp('reached');
          zE('webWidget:on', 'close', () => zE('webWidget', 'open'));
          zE('webWidget:on', 'userEvent', ({ action }) => {
            // The widget adds its frame after this event.
            if (action === 'Web Widget Opened') observer.observe(document.body, { childList: true, subtree: true });
          });
          notifyPage();
        }));`,
  );

export function buildSupportPage({ type, params }: InitDataService, options: ChatOptions) {
  const { script_url = '', widget_id, key, locale } = params ?? {};
  if (type === ESupportServiceType.LIVEAGENT && params) {
    // With an empty URL, `load` reports a failure.
    return buildLiveAgentPage({ supportChatUrl: script_url, supportChatId: widget_id, ...options });
  }
  if (type === ESupportServiceType.ZENDESK && key && script_url) {
    const supportChatUrl = `${script_url}?key=${encodeURIComponent(key)}`;
    return buildZendeskPage({
      supportChatUrl,
      supportChatId: 'ze-snippet',
      supportChatLocale: locale || 'en',
      ...options,
    });
  }
  return '';
}
