import type { Feature } from '../feature';
import { payments, slugOf } from '../pictures/wordmarks';
import { providers } from './games/providers';

/** What stands below every page. */
export const footer: Feature = ({ get, initData, translate }) => {
  initData(() => ({ _jsapi: { footer_data: '/jsapi/footer' } }));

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

  translate({
    [legalInfo]: { de: legalInfoGerman, es: legalInfoSpanish },
    'About us': { de: 'Über uns', es: 'Sobre nosotros' },
    'Rules &amp; Payouts': { de: 'Regeln &amp; Auszahlungen', es: 'Reglas y pagos' },
    'Terms and Conditions': { de: 'Geschäftsbedingungen', es: 'Términos y condiciones' },
    'Promotions Terms': { de: 'Aktionsbedingungen', es: 'Términos de las promociones' },
    'Responsible Gaming': { de: 'Verantwortungsvolles Spielen', es: 'Juego responsable' },
    'Privacy Policy': { de: 'Datenschutz', es: 'Política de privacidad' },
    'Contact Us': { de: 'Kontakt', es: 'Contacto' },
  });
};

// The platform sends its markup with character references.
const legalInfo =
  '&lt;p&gt;Velmora is a demonstration. No real money is won or lost here.&lt;/p&gt;&lt;p&gt;Players must be 18 or older. Play for fun, and set yourself &lt;a href=&quot;/account/profile/limits&quot;&gt;limits&lt;/a&gt;.&lt;/p&gt;';
const legalInfoGerman =
  '&lt;p&gt;Velmora ist eine Vorführung. Hier wird kein echtes Geld gewonnen oder verloren.&lt;/p&gt;&lt;p&gt;Spielen ab 18 Jahren. Spiel zum Spaß, und setz dir &lt;a href=&quot;/account/profile/limits&quot;&gt;Grenzen&lt;/a&gt;.&lt;/p&gt;';
const legalInfoSpanish =
  '&lt;p&gt;Velmora es una demostración. Aquí no se gana ni se pierde dinero real.&lt;/p&gt;&lt;p&gt;Solo para mayores de 18 años. Juega por diversión y ponte &lt;a href=&quot;/account/profile/limits&quot;&gt;límites&lt;/a&gt;.&lt;/p&gt;';
