import type { Id } from '@/core/http/readers';
import { settings } from './settings';

/** Globals of advertising scripts. They exist only in web pages. */
interface TrackedPage {
  dataLayer?: object[];
  fbq?: (command: string, event: string) => void;
  twttr?: { conversion: { trackPid: (id: string, values: object) => void } };
}

const page = globalThis as TrackedPage;

export function trackGTM(event?: string, user_id?: Id, currency?: string, amount?: string) {
  if (event) page.dataLayer?.push({ event, user_id, currency, amount });
}

export function trackRegistrationByFB() {
  page.fbq?.('track', 'CompleteRegistration');
}

/** Does nothing on phones, or if the build has no tracker URL. */
export function trackRegistrationByTwitter(conversionId?: string) {
  if (typeof document === 'undefined' || !settings.twitterTracker) return;

  const script = document.createElement('script');
  script.src = settings.twitterTracker;
  script.async = true;
  script.onload = () => {
    const id = conversionId || settings.twitterConversion;
    page.twttr?.conversion.trackPid(id, { tw_sale_amount: 0, tw_order_quantity: 0 });
  };
  document.head.append(script);
}
