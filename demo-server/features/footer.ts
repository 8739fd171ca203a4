/*
 * Answers one route with everything the footer shows: links, legal text, and icons for partners,
 * payments, providers and social networks. The initial data carries the address of that route.
 * Link titles and the legal text pass through `t`, with the English text as the key, and
 * `translate` registers the other languages under the same keys. Icon file names are derived from
 * the names in the shared payment and provider lists.
 */
import type { Feature } from '../feature';
import { payments, slugOf } from '../pictures/wordmarks';
import { providers } from './games/providers';

/** The footer of all pages. */
export const footer: Feature = ({ get, initData, translate }) => {
  initData(() => ({ _jsapi: { footer_data: '/jsapi/footer' } }));

  // A new payment or provider appears here without a change to this handler, but it needs a
  // picture named after its slug: a provider called "Aurelia Play" needs
  // `operator-aurelia-play.svg`. The provider with the code `spt` gets no icon.
  get('/jsapi/footer', ({ t }) => ({
    disable_footer: ['/account', '/login', '/registration', '/support', '/sports', '/finance'],
    footer_items: [
      { link: 'aboutus', link_text: t('About us') },
      { link: 'bettingrules', link_text: t('Rules &amp; Payouts') },
    ],
    legal_info_html: t(legalInfo),
    partners_icons: [
      { icon: 'age-limit.svg', is_license: true, license_type: '18+' },
      { icon: 'shield-check.svg', is_license: true, license_type: 'Fair play' },
      { icon: 'handshake.svg', url: 'https://partners.velmora.example' },
      { icon: 'lifebuoy.svg', url: 'https://play-aware.velmora.example' },
    ],
    payment_icons: payments.map(({ name }) => ({ operator: name, payment_icon: `payment-${slugOf(name)}.svg` })),
    provider_icons: providers
      .filter(({ code }) => code !== 'spt')
      .map(({ name }) => ({ operator: name, footer_icon: `operator-${slugOf(name)}.svg` })),
    social_network_icons: ['telegram', 'instagram', 'youtube', 'x'].map((network) => ({
      icon: `social-${network}.svg`,
      url: `https://${network}.velmora.example/velmora`,
    })),
  }));

  // Keys have to equal the English text given to `t` character for character, including the entity
  // in "Rules &amp; Payouts". The legal text is used as a computed key, so editing that constant
  // changes the key and the lookup together, while the four translations still have to be adapted
  // by hand.
  translate({
    [legalInfo]: { de: legalInfoGerman, es: legalInfoSpanish, 'pt-br': legalInfoPortuguese, ja: legalInfoJapanese },
    'About us': { de: 'Über uns', es: 'Sobre nosotros', 'pt-br': 'Sobre nós', ja: '私たちについて' },
    'Rules &amp; Payouts': {
      de: 'Regeln &amp; Auszahlungen',
      es: 'Reglas y pagos',
      'pt-br': 'Regras &amp; pagamentos',
      ja: 'ルールと配当',
    },
    'Terms and Conditions': {
      de: 'Geschäftsbedingungen',
      es: 'Términos y condiciones',
      'pt-br': 'Termos e condições',
      ja: '利用規約',
    },
    'Promotions Terms': {
      de: 'Aktionsbedingungen',
      es: 'Términos de las promociones',
      'pt-br': 'Termos das promoções',
      ja: 'プロモーション規約',
    },
    'Responsible Gaming': {
      de: 'Verantwortungsvolles Spielen',
      es: 'Juego responsable',
      'pt-br': 'Jogo responsável',
      ja: '責任あるゲーミング',
    },
    'Privacy Policy': {
      de: 'Datenschutz',
      es: 'Política de privacidad',
      'pt-br': 'Política de privacidade',
      ja: 'プライバシーポリシー',
    },
    'Contact Us': { de: 'Kontakt', es: 'Contacto', 'pt-br': 'Fale conosco', ja: 'お問い合わせ' },
  });
};

// The platform escapes HTML.
const legalInfo =
  '&lt;p&gt;Velmora is a demonstration. No real money is won or lost here.&lt;/p&gt;&lt;p&gt;Players must be 18 or older. Play for fun, and set yourself &lt;a href=&quot;/account/profile/limits&quot;&gt;limits&lt;/a&gt;.&lt;/p&gt;';
/**
 * The translations keep the structure of the English text: two paragraphs, and a link to the same
 * limits page in the second. Tags and quotes are written as entities here too.
 */
const legalInfoGerman =
  '&lt;p&gt;Velmora ist eine Vorführung. Hier wird kein echtes Geld gewonnen oder verloren.&lt;/p&gt;&lt;p&gt;Spielen ab 18 Jahren. Spiel zum Spaß, und setz dir &lt;a href=&quot;/account/profile/limits&quot;&gt;Grenzen&lt;/a&gt;.&lt;/p&gt;';
const legalInfoSpanish =
  '&lt;p&gt;Velmora es una demostración. Aquí no se gana ni se pierde dinero real.&lt;/p&gt;&lt;p&gt;Solo para mayores de 18 años. Juega por diversión y ponte &lt;a href=&quot;/account/profile/limits&quot;&gt;límites&lt;/a&gt;.&lt;/p&gt;';
const legalInfoPortuguese =
  '&lt;p&gt;Velmora é uma demonstração. Aqui não se ganha nem se perde dinheiro de verdade.&lt;/p&gt;&lt;p&gt;Só para maiores de 18 anos. Jogue por diversão e defina seus &lt;a href=&quot;/account/profile/limits&quot;&gt;limites&lt;/a&gt;.&lt;/p&gt;';
const legalInfoJapanese =
  '&lt;p&gt;Velmoraはデモです。ここでは本物のお金の勝ち負けはありません。&lt;/p&gt;&lt;p&gt;18歳以上の方のみご利用いただけます。楽しみのためにプレイし、&lt;a href=&quot;/account/profile/limits&quot;&gt;限度額&lt;/a&gt;を設定しましょう。&lt;/p&gt;';
