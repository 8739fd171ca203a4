import { readJson } from '@/core/readJson';
import { toScriptValue } from '@/platform/scriptValue';
import type { SportData } from './records';

interface SportPageValues {
  sportData?: SportData;
  sportScriptUrl: string;
  /** Stored session of the provider's script, as JSON. */
  sessionData: string | null;
  hideMobileBetslip?: boolean;
  serviceSportUrl?: string;
}

/** The HTML page that runs the provider's sportsbook. */
export function sportPageTemplate({
  sportData,
  sportScriptUrl,
  sessionData,
  hideMobileBetslip,
  serviceSportUrl,
}: SportPageValues) {
  if (!sportData) return '';
  const { lang, game_url, brand_id, theme_name, game_session } = sportData;
  const options = {
    lang,
    frameUrl: game_url,
    brand_id,
    themeName: theme_name,
    basename: serviceSportUrl,
    token: game_session || null,
    stickyTop: false,
    betSlipOffsetBottom: 0,
    betslipZIndex: 1020,
    hideMobileClosedBetslip: hideMobileBetslip,
  };
  const escapeAttribute = (value: string) => value.replaceAll('&', '&amp;').replaceAll('"', '&quot;');

  return `<!doctype html>
<html lang="${escapeAttribute(lang)}">
  <head>
    <meta charset="utf-8">
    <meta name="viewport" content="width=device-width, initial-scale=1, maximum-scale=1, user-scalable=no">
    <title>Sport</title>
    <style>html, body { margin: 0; } body { -webkit-user-select: none; user-select: none; }</style>
    <script src="${escapeAttribute(sportScriptUrl)}"></script>
  </head>
  <body>
    <div id="target"></div>
    <script>
      const SESSION = 'spt_session';
      const session = ${toScriptValue(readJson(sessionData) ?? null)};
      // The app expects the bet slip to be closed at first.
      if (session?.['bet-slip']?.isOpened) session['bet-slip'].isOpened = false;
      sessionStorage.clear();
      if (session !== null) sessionStorage.setItem(SESSION, JSON.stringify(session));

      const readSession = () => JSON.parse(sessionStorage.getItem(SESSION) || 'null');
      const postToApp = (message) => window.ReactNativeWebView?.postMessage(JSON.stringify(message));

      // Wraps the provider's renderer.
      class BT {
        constructor() {
          this.isInitialized = false;
          if (typeof BTRenderer === 'undefined') console.error('BTRenderer is not defined');
          else this.renderer = new BTRenderer();
        }
        init(options) {
          if (!this.renderer) return;
          this.renderer.initialize(options);
          this.isInitialized = true;
        }
        goToPage(url) {
          if (this.isInitialized) this.renderer.updateOptions({ url });
        }
        changeBetslipBottomOffset(betSlipOffsetBottom) {
          if (this.isInitialized) this.renderer.updateOptions({ betSlipOffsetBottom });
        }
        toggleBetSlip() {
          if (this.isInitialized) this.renderer.action('toggleBetSlip');
        }
        // Stops the renderer before the app opens another page: late events of the bet slip would lead back here.
        async kill() {
          if (!this.isInitialized) return;
          try {
            this.renderer.kill();
            // Events that are already queued still run, and must find the bet slip closed.
            const session = readSession() ?? {};
            session['bet-slip'] = { ...session['bet-slip'], isOpened: false };
            sessionStorage.setItem(SESSION, JSON.stringify(session));
            await new Promise((resolve) => setTimeout(resolve));
          } catch (error) {
            console.error('BTRenderer Provider has kill problems', error);
          }
        }
      }

      const bt = new BT();
      const createNavigation = (route) => async () => {
        await bt.kill();
        postToApp({ action: 'navigate', route });
      };

      addEventListener('message', ({ source, data }) => {
        // On phones the page is its own parent, and the app's messages come from it.
        if (source !== parent || typeof data !== 'object' || data?.initiator !== 'rn') return;
        if (data.event === 'toggleBetSlip') bt.toggleBetSlip();
        if (data.event === 'btLink') bt.goToPage(data.data.url);
        if (data.event === 'changeBetslipBottomOffset') bt.changeBetslipBottomOffset(data.data.offset);
      });

      bt.init({
        ...${toScriptValue(options)},
        target: document.getElementById('target'),
        onTokenExpired: () => postToApp({ action: 'refresh' }),
        onAppInitialized: () => postToApp({ action: 'init' }),
        onRecharge: createNavigation('/account/cashier/deposit'),
        onLogin: createNavigation('/login'),
        onRegister: createNavigation('/registration'),
        onBetSlipStateChange: ({ isOpen }) => postToApp({ action: 'betslip_opened', isOpen }),
        onBetslipChanged: ({ betsTotal }) => postToApp({ action: 'bets_count', betsTotal, sessionData: readSession() }),
        // The event can be a message for the app, such as "navigate".
        onBannerClick: (event) => postToApp(event),
        onRouteChange: () => {
          if (readSession()?.['bet-slip']?.isOpened) bt.toggleBetSlip();
        },
      });
    </script>
  </body>
</html>`;
}
