import { localServer } from '@/platform/localServer';

/**
 * Everything that a build can set. The values come from `EXPO_PUBLIC_…` variables, which are written into the code
 * when it is compiled, so each has to be named in full. What is not set points to the local server.
 */
export const settings = {
  /** The server's addresses, in the order in which they are tried. */
  mirrors: process.env.EXPO_PUBLIC_MIRRORS?.split(',') ?? [
    localServer,
    `${localServer}/mirror-2`,
    `${localServer}/mirror-3`,
    `${localServer}/mirror-4`,
    `${localServer}/mirror-5`,
  ],
  /** The X.509 certificate (PEM) by which the app recognises its server. */
  mirrorCertificate: process.env.EXPO_PUBLIC_MIRROR_CERTIFICATE ?? '',
  /** The service that is told which mirrors this phone can reach. Without it the server itself is told. */
  mirrorListService: process.env.EXPO_PUBLIC_MIRROR_LIST_SERVICE ?? '',
  /** Asked again and again to tell whether the network is up. Without it the server itself is asked. */
  pingAddress: process.env.EXPO_PUBLIC_PING_ADDRESS ?? '',
  /** The brand's affiliate partner code. */
  partner: process.env.EXPO_PUBLIC_PARTNER ?? 'velmora',
  /** Shown until init data brings its own. */
  supportEmail: process.env.EXPO_PUBLIC_SUPPORT_EMAIL ?? 'support@velmora.example',
  /** Who runs the casino, below the partners where the regulator asks for it. A text to translate. */
  operatingCompany: process.env.EXPO_PUBLIC_OPERATING_COMPANY ?? '© {{year}} Velmora Entertainment Ltd.',
  /** What the phone keeps behind its biometric prompt; only that it can be read counts. Eight small letters. */
  keychainMarker: process.env.EXPO_PUBLIC_KEYCHAIN_MARKER ?? 'unlocked',
  /** The script that reports conversions to Twitter, in a browser. Without it nothing is reported. */
  twitterTracker: process.env.EXPO_PUBLIC_TWITTER_TRACKER ?? '',
  /** The ids of the brand's conversions there: any, and a registration. */
  twitterConversion: process.env.EXPO_PUBLIC_TWITTER_CONVERSION ?? '',
  twitterRegistration: process.env.EXPO_PUBLIC_TWITTER_REGISTRATION ?? '',
  /** The public site of Ontario's regulator. */
  ontarioRegulator: process.env.EXPO_PUBLIC_ONTARIO_REGULATOR ?? 'https://igamingontario.ca/en',
  /** The script of reCAPTCHA v3; the local server has a stand-in for it. */
  captchaScript:
    process.env.EXPO_PUBLIC_CAPTCHA_SCRIPT ??
    (process.env.EXPO_PUBLIC_MIRRORS ? 'https://www.google.com/recaptcha/api.js' : `${localServer}/recaptcha/api.js`),
  /** Where players of Great Britain exclude themselves from all online gambling. */
  selfExclusionService: process.env.EXPO_PUBLIC_SELF_EXCLUSION_SERVICE ?? 'https://www.gamstop.co.uk',
  /** How Great Britain's regulator explains the protection of players' funds. */
  fundsProtection:
    process.env.EXPO_PUBLIC_FUNDS_PROTECTION ??
    'https://www.gamblingcommission.gov.uk/for-the-public/Your-rights/Protection-of-customer-funds.aspx',
  /** What the provider of the invisible captcha wants linked beside it. */
  captchaPrivacyPolicy: process.env.EXPO_PUBLIC_CAPTCHA_PRIVACY_POLICY ?? 'https://policies.google.com/privacy',
  captchaTerms: process.env.EXPO_PUBLIC_CAPTCHA_TERMS ?? 'https://policies.google.com/terms',
  /** Two libraries that the trading terminal needs: where they are, which version, and what exactly they may contain. */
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
