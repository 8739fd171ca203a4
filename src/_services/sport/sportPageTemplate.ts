import { readJson } from '@/core/readJson';
import { scriptValue } from '@/platform/scriptValue';
import type { SportData } from './records';

interface SportPageValues {
  sportData?: SportData;
  /** Draws the sportsbook; it belongs to the provider. */
  sportScriptUrl: string;
  /** The stored record of the renderer's session, as JSON, or null. */
  sessionData: string | null;
  hideMobileBetslip?: boolean;
  /** The section's path. */
  serviceSportUrl?: string;
}

/** The page around the provider's renderer. It starts it, keeps its session, and speaks to the app for it. */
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
    token: game_session ? String(game_session) : null,
    stickyTop: false,
    betSlipOffsetBottom: 0,
    betslipZIndex: 1020,
    hideMobileClosedBetslip: hideMobileBetslip,
  };
  const attribute = (value: string) => value.replaceAll('&', '&amp;').replaceAll('"', '&quot;');

  return `<!doctype html>
<html lang="${attribute(String(lang ?? ''))}">
  <head>
    <meta charset="utf-8">
    <meta name="viewport" content="width=device-width, initial-scale=1, maximum-scale=1, user-scalable=no">
    <title>Sport</title>
    <style>html, body { margin: 0; } body { -webkit-user-select: none; user-select: none; }</style>
    <script src="${attribute(sportScriptUrl)}"></script>
  </head>
  <body>
    <div id="target"></div>
    <script>
      const SESSION = 'spt_session';
      const session = ${scriptValue(readJson(sessionData) ?? null)};
      // The app counts on a page that begins with a closed bet slip.
      if (session?.['bet-slip']?.isOpened) session['bet-slip'].isOpened = false;
      sessionStorage.clear();
      if (session !== null) sessionStorage.setItem(SESSION, JSON.stringify(session));

      const readSession = () => JSON.parse(sessionStorage.getItem(SESSION) || 'null');
      const tellApp = (message) => window.ReactNativeWebView?.postMessage(JSON.stringify(message));

      class BT {
        constructor() {
          this.isInitialized = false;
          this.create();
          if (!this.renderer) console.error('BTRenderer is not defined');
        }
        create() {
          if (!this.renderer && typeof BTRenderer !== 'undefined') this.renderer = new BTRenderer();
        }
        init(options) {
          this.create();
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
        async kill() {
          if (!this.isInitialized) return;
          try {
            this.renderer.kill();
            const session = readSession() ?? {};
            if (session['bet-slip']?.isOpened !== false) {
              session['bet-slip'] = { ...session['bet-slip'], isOpened: false };
              sessionStorage.setItem(SESSION, JSON.stringify(session));
            }
            await new Promise((resolve) => setTimeout(resolve));
          } catch (error) {
            console.error('BTRenderer Provider has kill problems', error);
          }
        }
      }

      const bt = new BT();
      // A renderer that still runs would report a change of the bet slip, and lead the app back here.
      const leaveTo = (route) => async () => {
        await bt.kill();
        tellApp({ action: 'navigate', route });
      };

      addEventListener('message', ({ data }) => {
        if (typeof data !== 'object' || data?.initiator !== 'rn') return;
        if (data.event === 'toggleBetSlip') bt.toggleBetSlip();
        if (data.event === 'btLink') bt.goToPage(data.data.url);
        if (data.event === 'changeBetslipBottomOffset') bt.changeBetslipBottomOffset(data.data.offset);
      });

      bt.init({
        ...${scriptValue(options)},
        target: document.getElementById('target'),
        onTokenExpired: () => tellApp({ action: 'refresh' }),
        onAppInitialized: () => tellApp({ action: 'init' }),
        onRecharge: leaveTo('/account/cashier/deposit'),
        onLogin: leaveTo('/login'),
        onRegister: leaveTo('/registration'),
        onBetSlipStateChange: ({ isOpen }) => tellApp({ action: 'betslip_opened', isOpen }),
        onBetslipChanged: ({ betsTotal }) => tellApp({ action: 'bets_count', betsTotal, sessionData: readSession() }),
        onBannerClick: (event) => tellApp(event),
        onRouteChange: () => {
          if (readSession()?.['bet-slip']?.isOpened) bt.toggleBetSlip();
        },
      });
    </script>
  </body>
</html>`;
}
