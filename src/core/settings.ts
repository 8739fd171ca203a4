import { localServer, pageAddress } from '@/platform/localServer';

/**
 * Build settings. The values come from `EXPO_PUBLIC_…` variables, which the compiler inserts, so each has to be written
 * in full. Defaults are for the local server.
 */
export const settings = {
  /**
   * The server's addresses (mirrors), in the order in which they are tried. In a browser, the page's own comes first:
   * it can't use the others, and would wait 15 s for each one that a country blocks.
   */
  mirrors: process.env.EXPO_PUBLIC_MIRRORS?.split(',')
    .map((mirror: string) => mirror.trim().replace(/\/$/, ''))
    .sort((a: string, b: string) => Number(b === pageAddress) - Number(a === pageAddress)) ?? [
    localServer,
    `${localServer}/mirror-2`,
    `${localServer}/mirror-3`,
    `${localServer}/mirror-4`,
    `${localServer}/mirror-5`,
  ],
  /**
   * The X.509 certificate (PEM) that proves that a mirror is genuine: each mirror has to sign a text. For the local
   * server, the build script sets it.
   */
  mirrorCertificate: process.env.EXPO_PUBLIC_MIRROR_CERTIFICATE ?? '',
  /**
   * The service that lists the mirrors, and receives reports of which ones this phone can reach. Default: the server
   * itself.
   */
  mirrorListService: process.env.EXPO_PUBLIC_MIRROR_LIST_SERVICE ?? '',
  /** The URL that is requested to check the network connection. Default: the server itself. */
  pingAddress: process.env.EXPO_PUBLIC_PING_ADDRESS ?? '',
  /** The brand's affiliate partner code. */
  partner: process.env.EXPO_PUBLIC_PARTNER ?? 'velmora',
  /** The e-mail address of the support until init data provides one. */
  supportEmail: process.env.EXPO_PUBLIC_SUPPORT_EMAIL ?? 'support@velmora.example',
  /** The operating company, shown in the footer if the regulator requires it. A translation key. */
  operatingCompany: process.env.EXPO_PUBLIC_OPERATING_COMPANY ?? '© {{year}} Velmora Entertainment Ltd.',
  /**
   * The text that is stored behind the phone's biometric prompt. If the app can read it, the player has passed the
   * prompt. Any text except an empty one.
   */
  keychainMarker: process.env.EXPO_PUBLIC_KEYCHAIN_MARKER ?? 'unlocked',
  /** The script that reports conversions to Twitter, in browsers only. By default nothing is reported. */
  twitterTracker: process.env.EXPO_PUBLIC_TWITTER_TRACKER ?? '',
  /** The brand's conversion ids at Twitter, in general and for registrations. */
  twitterConversion: process.env.EXPO_PUBLIC_TWITTER_CONVERSION ?? '',
  twitterRegistration: process.env.EXPO_PUBLIC_TWITTER_REGISTRATION ?? '',
  /** The public site of Ontario's regulator. */
  ontarioRegulator: process.env.EXPO_PUBLIC_ONTARIO_REGULATOR ?? 'https://igamingontario.ca/en',
  /** The script of reCAPTCHA v3; the local server has a stand-in for it. */
  captchaScript:
    process.env.EXPO_PUBLIC_CAPTCHA_SCRIPT ??
    (process.env.EXPO_PUBLIC_MIRRORS ? 'https://www.google.com/recaptcha/api.js' : `${localServer}/recaptcha/api.js`),
  /** The site on which players in Great Britain exclude themselves from all online gambling. */
  selfExclusionService: process.env.EXPO_PUBLIC_SELF_EXCLUSION_SERVICE ?? 'https://www.gamstop.co.uk',
  /** The British regulator's page about the protection of players' funds. */
  fundsProtection:
    process.env.EXPO_PUBLIC_FUNDS_PROTECTION ??
    'https://www.gamblingcommission.gov.uk/for-the-public/Your-rights/Protection-of-customer-funds.aspx',
  /** Pages that the provider of the invisible captcha requires a link to. */
  captchaPrivacyPolicy: process.env.EXPO_PUBLIC_CAPTCHA_PRIVACY_POLICY ?? 'https://policies.google.com/privacy',
  captchaTerms: process.env.EXPO_PUBLIC_CAPTCHA_TERMS ?? 'https://policies.google.com/terms',
  /** The two libraries of the trading terminal: CDN, version and integrity hashes. */
  terminalLibraries: {
    host: process.env.EXPO_PUBLIC_TERMINAL_LIBRARIES ?? 'https://cdnjs.cloudflare.com/ajax/libs',
    version: process.env.EXPO_PUBLIC_TERMINAL_LIBRARIES_VERSION ?? '16.14.0',
    integrity: {
      react:
        process.env.EXPO_PUBLIC_TERMINAL_REACT_INTEGRITY ??
        'sha384-N7y5SSAooNlIfb9H750GR82ufkn1JXJFaCjg8pmt+OZuKcZoTvTGfog4d4taG/cF',
      'react-dom':
        process.env.EXPO_PUBLIC_TERMINAL_REACT_DOM_INTEGRITY ??
        'sha384-j7WmMv3OO6n8pZRATOsaMVEdZcHpoaTBIika/l92YM2AkEex72QunlTQlgmu+pI8',
    },
  },
};
