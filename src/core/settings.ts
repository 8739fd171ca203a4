import { localServer, pageAddress } from '@/platform/localServer';

const usesLocalServer = !process.env.EXPO_PUBLIC_MIRRORS;

/**
 * Build settings from `EXPO_PUBLIC_…` variables. The compiler inserts their values, so each name has to be written in
 * full.
 */
export const settings = {
  /**
   * The server's addresses, in the order in which they are tried. A browser page can only use its own, so that comes
   * first.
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
  /** The X.509 certificate (PEM) with which each mirror proves that it is genuine. */
  mirrorCertificate: process.env.EXPO_PUBLIC_MIRROR_CERTIFICATE ?? '',
  /** The service that lists the mirrors. Default: the server itself. */
  mirrorListService: process.env.EXPO_PUBLIC_MIRROR_LIST_SERVICE ?? '',
  /** The URL that is requested to check the network connection. Default: the server itself. */
  pingAddress: process.env.EXPO_PUBLIC_PING_ADDRESS ?? '',
  /** The brand's affiliate partner code. */
  partner: process.env.EXPO_PUBLIC_PARTNER ?? 'velmora',
  /** Used until init data provides an address. */
  supportEmail: process.env.EXPO_PUBLIC_SUPPORT_EMAIL ?? 'support@velmora.example',
  /** A translation key. */
  operatingCompany: process.env.EXPO_PUBLIC_OPERATING_COMPANY ?? '© {{year}} Velmora Entertainment Ltd.',
  /**
   * Any text except an empty one. It is stored behind the phone's biometric prompt: if the app can read it, the player
   * has passed the prompt.
   */
  keychainMarker: process.env.EXPO_PUBLIC_KEYCHAIN_MARKER ?? 'unlocked',
  /** The script that reports conversions to Twitter, in browsers only. */
  twitterTracker: process.env.EXPO_PUBLIC_TWITTER_TRACKER ?? '',
  twitterConversion: process.env.EXPO_PUBLIC_TWITTER_CONVERSION ?? '',
  /** ID of the conversion "registration". Default: `twitterConversion`. */
  twitterRegistration: process.env.EXPO_PUBLIC_TWITTER_REGISTRATION ?? '',
  ontarioRegulator: process.env.EXPO_PUBLIC_ONTARIO_REGULATOR ?? 'https://igamingontario.ca/en',
  captchaScript:
    process.env.EXPO_PUBLIC_CAPTCHA_SCRIPT ??
    (usesLocalServer ? `${localServer}/recaptcha/api.js` : 'https://www.google.com/recaptcha/api.js'),
  selfExclusionService: process.env.EXPO_PUBLIC_SELF_EXCLUSION_SERVICE ?? 'https://www.gamstop.co.uk',
  fundsProtection:
    process.env.EXPO_PUBLIC_FUNDS_PROTECTION ??
    'https://www.gamblingcommission.gov.uk/for-the-public/Your-rights/Protection-of-customer-funds.aspx',
  captchaPrivacyPolicy: process.env.EXPO_PUBLIC_CAPTCHA_PRIVACY_POLICY ?? 'https://policies.google.com/privacy',
  captchaTerms: process.env.EXPO_PUBLIC_CAPTCHA_TERMS ?? 'https://policies.google.com/terms',
  /** React for the page of the trading terminal, which loads it from this host. */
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
