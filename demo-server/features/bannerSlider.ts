import type { Feature } from '../feature';
import { languages } from '../languages';

interface Slide {
  /** Its picture is `art/pictures/banner-<id>.webp`. */
  id: string;
  lobby: 'casino_promo' | 'ld_promo';
  background: string;
  url: string;
  title: Record<string, string>;
  caption: Record<string, string>;
  button: Record<string, string>;
}

const play = { en: 'Play now', de: 'Jetzt spielen', es: 'Jugar ahora', 'pt-br': 'Jogar agora', ja: '今すぐプレイ' };
const more = { en: 'Find out more', de: 'Mehr erfahren', es: 'Saber más', 'pt-br': 'Saiba mais', ja: '詳しく見る' };

const slides: Slide[] = [
  {
    id: 'welcome',
    lobby: 'casino_promo',
    background: 'gradient-1',
    url: '/registration',
    title: {
      en: 'Welcome pack up to €1,500',
      de: 'Willkommenspaket bis 1.500\u00a0€',
      es: 'Paquete de bienvenida de hasta 1.500\u00a0€',
      'pt-br': 'Pacote de boas-vindas de até €\u00a01.500',
      ja: '最大€1,500のウェルカムパック',
    },
    caption: {
      en: 'Plus 150 free spins on your first three deposits. 18+. Terms apply.',
      de: 'Dazu 150 Freispiele auf die ersten drei Einzahlungen. Ab 18. Es gelten die Bedingungen.',
      es: 'Más 150 giros gratis en tus tres primeros depósitos. +18. Se aplican condiciones.',
      'pt-br': 'Mais 150 rodadas grátis nos três primeiros depósitos. +18. Termos se aplicam.',
      ja: '最初の3回の入金で150フリースピンも。18歳以上。規約が適用されます。',
    },
    button: { en: 'Sign up', de: 'Registrieren', es: 'Regístrate', 'pt-br': 'Cadastre-se', ja: '登録する' },
  },
  {
    id: 'tithe',
    lobby: 'casino_promo',
    background: 'gradient-2',
    url: '/game/dragons-tithe',
    title: {
      en: "Dragon's Tithe: the vault is open",
      de: "Dragon's Tithe: Der Hort ist offen",
      es: "Dragon's Tithe: la cámara está abierta",
      'pt-br': "Dragon's Tithe: o cofre está aberto",
      ja: "Dragon's Tithe：宝庫が開いた",
    },
    caption: {
      en: 'Game of the month. Every hundredth spin adds to the hoard.',
      de: 'Spiel des Monats. Jede hundertste Drehung füllt den Hort.',
      es: 'Juego del mes. Cada cien giros el tesoro crece.',
      'pt-br': 'Jogo do mês. A cada cem rodadas o tesouro cresce.',
      ja: '今月のゲーム。100スピンごとに財宝が増えます。',
    },
    button: play,
  },
  {
    id: 'race',
    lobby: 'casino_promo',
    background: 'gradient-3',
    url: '/casino-promo/tournaments',
    title: {
      en: 'Midnight Race: €25,000 in prizes',
      de: 'Midnight Race: 25.000\u00a0€ an Preisen',
      es: 'Midnight Race: 25.000\u00a0€ en premios',
      'pt-br': 'Midnight Race: €\u00a025.000 em prêmios',
      ja: 'Midnight Race：賞金総額€25,000',
    },
    caption: {
      en: 'Every night from 22:00 to 02:00. The best hundred win.',
      de: 'Jede Nacht von 22 bis 2 Uhr. Die besten Hundert gewinnen.',
      es: 'Todas las noches de 22:00 a 2:00. Ganan los cien mejores.',
      'pt-br': 'Toda noite das 22h às 2h. Os cem melhores ganham.',
      ja: '毎晩22時から2時まで。上位100名に賞金。',
    },
    button: more,
  },
  {
    id: 'salon',
    lobby: 'ld_promo',
    background: 'gradient-4',
    url: '/game/grand-salon-roulette',
    title: {
      en: 'Your seat in the Grand Salon',
      de: 'Ihr Platz im Grand Salon',
      es: 'Tu asiento en el Grand Salon',
      'pt-br': 'Seu lugar no Grand Salon',
      ja: 'グランドサロンへようこそ',
    },
    caption: {
      en: 'Live roulette with real dealers, day and night.',
      de: 'Live-Roulette mit echten Croupiers, Tag und Nacht.',
      es: 'Ruleta en vivo con crupieres reales, día y noche.',
      'pt-br': 'Roleta ao vivo com crupiês reais, dia e noite.',
      ja: '本物のディーラーによるライブルーレットを24時間。',
    },
    button: play,
  },
  {
    id: 'wheel',
    lobby: 'ld_promo',
    background: 'gradient-5',
    url: '/game/treasure-wheel-live',
    title: {
      en: 'Treasure Wheel: up to 5,000x',
      de: 'Treasure Wheel: bis zum 5.000-Fachen',
      es: 'Treasure Wheel: hasta 5.000x',
      'pt-br': 'Treasure Wheel: até 5.000x',
      ja: 'Treasure Wheel：最大5,000倍',
    },
    caption: {
      en: 'The live show with four bonus rounds.',
      de: 'Die Live-Show mit vier Bonusrunden.',
      es: 'El show en vivo con cuatro rondas de bonus.',
      'pt-br': 'O show ao vivo com quatro rodadas de bônus.',
      ja: '4つのボーナスラウンドがあるライブショー。',
    },
    button: play,
  },
];

const inEvery = <Value>(value: Value) => Object.fromEntries(languages.map(({ slug }) => [slug, value]));

/** The slides at the top of the lobbies. */
export const bannerSlider: Feature = ({ get, initData }) => {
  initData(() => ({ services: { banners: {} } }));

  get('/jsapi/v2/promo/get/slider', () => ({
    promo: slides.map(({ id, lobby, background, url, title, caption, button }) => ({
      _id: id,
      refers_to: lobby,
      background,
      url,
      text: title,
      text_2: inEvery(''),
      text_3: caption,
      button_text: button,
      image_uploaded: inEvery(`banner-${id}.webp`),
      is_extended: false,
      enabled: inEvery(true),
      video_mov: {},
      video_webm: {},
      video_priority: inEvery(false),
      duration: 6000,
    })),
  }));
};
