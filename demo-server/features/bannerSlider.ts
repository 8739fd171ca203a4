/*
 * Serves the banner slides of the casino and live casino lobbies from one fixed list. A request
 * passes each slide through two steps: a filter that depends on who is asking, and a mapping to
 * the field names of the response. The filter consults the player's current gifts, so the same
 * player can get a different list after a gift comes or goes. Languages are treated differently: a
 * slide that isn't meant for a language is still sent, but marked as disabled for it. Nothing is
 * stored between requests, and the slides themselves are never changed.
 */
import type { Feature, Player } from '../feature';
import { byLanguage } from '../languages';
import { playerGifts } from './gifts/playerGifts';

/**
 * A slide as it is written here, not as it is sent: the route below renames most fields.
 * `isForVisitors` and `gift` only steer the filter and don't appear in the response.
 */
interface Slide {
  /** Also the name of its image, `art/pictures/banner-<id>.webp`. */
  id: string;
  /**
   * Sent as `refers_to`. The route doesn't filter by it, so one response carries the slides of
   * both lobbies.
   */
  lobby: 'casino_promo' | 'ld_promo';
  background: string;
  /**
   * A path with plain `&` characters. The route escapes them, so an `&amp;` written here would be
   * escaped twice.
   */
  url: string;
  /**
   * Keyed by language code, like `caption` and `button`. The type accepts any set of keys, so the
   * compiler doesn't report a missing translation. A slide without `languages` is enabled for
   * every language and needs its texts in all of them. The slide `weekend` has a title only in en,
   * de and es, and therefore lists exactly these in `languages`.
   */
  title: Record<string, string>;
  caption: Record<string, string>;
  button: Record<string, string>;
  /** Whether wide screens show the video `art/videos/banner-<id>` instead of the image. */
  hasVideo?: boolean;
  /** Opens in the browser. `url` is then a path of the server. */
  isOutside?: boolean;
  /** Hidden from signed-in players. */
  isForVisitors?: boolean;
  /** Id of the gift that it advertises. Hidden from signed-in players who don't have it. */
  gift?: string;
  /** Default: all. */
  languages?: string[];
}

/**
 * Button labels shared by several slides. They are the same objects in each slide, so a change
 * here shows on all slides that use them.
 */
const play = { en: 'Play now', de: 'Jetzt spielen', es: 'Jugar ahora', 'pt-br': 'Jogar agora', ja: '今すぐプレイ' };
const more = { en: 'Find out more', de: 'Mehr erfahren', es: 'Saber más', 'pt-br': 'Saiba mais', ja: '詳しく見る' };

/**
 * The order here is the order in the response, since filtering and mapping both keep it. To add a
 * slide, choose an unused `id`: the names of its image and videos are derived from it, and it is
 * sent as `_id`.
 */
const slides: Slide[] = [
  {
    id: 'welcome',
    lobby: 'casino_promo',
    background: 'gradient-1',
    url: '/registration',
    isForVisitors: true,
    title: {
      en: '200% on your first deposit',
      de: '200\u00a0% auf deine erste Einzahlung',
      es: 'Un 200\u00a0% en tu primer depósito',
      'pt-br': '200% no seu primeiro depósito',
      ja: '初回入金に200%ボーナス',
    },
    caption: {
      en: 'Plus 200 free spins across 10 days. 18+. Terms apply.',
      de: 'Dazu 200 Freispiele an 10 Tagen. Ab 18. Es gelten die Bedingungen.',
      es: 'Más 200 giros gratis en 10 días. +18. Se aplican condiciones.',
      'pt-br': 'Mais 200 rodadas grátis em 10 dias. +18. Termos se aplicam.',
      ja: 'さらに10日間で200フリースピン。18歳以上。規約が適用されます。',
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
      en: 'Game of the month. Any spin can win its hoard.',
      de: 'Spiel des Monats. Jede Drehung kann seinen Hort gewinnen.',
      es: 'Juego del mes. Cualquier giro puede ganar su tesoro.',
      'pt-br': 'Jogo do mês. Qualquer rodada pode ganhar o tesouro.',
      ja: '今月のゲーム。どのスピンにも財宝のチャンス。',
    },
    button: play,
  },
  {
    id: 'race',
    lobby: 'casino_promo',
    background: 'gradient-4',
    url: '/casino-promo/tournaments',
    hasVideo: true,
    title: {
      en: 'Midnight Race: over €25,000 in prizes',
      de: 'Mitternachtsrennen: über 25.000\u00a0€ an Preisen',
      es: 'Carrera de medianoche: más de 25.000\u00a0€ en premios',
      'pt-br': 'Corrida da meia-noite: mais de €\u00a025.000 em prêmios',
      ja: 'ミッドナイトレース：賞金総額€25,000以上',
    },
    caption: {
      en: 'Every day until midnight. The best fifty win.',
      de: 'Jeden Tag bis Mitternacht. Die besten Fünfzig gewinnen.',
      es: 'Cada día hasta medianoche. Ganan los cincuenta mejores.',
      'pt-br': 'Todo dia até a meia-noite. Os cinquenta melhores ganham.',
      ja: '毎日深夜0時まで。上位50名に賞金。',
    },
    button: more,
  },
  {
    id: 'jackpot',
    lobby: 'casino_promo',
    background: 'gradient-6',
    url: '/casino/jackpots',
    title: {
      en: 'The Grand is ripe: over €250,000',
      de: 'Der Grand ist reif: über 250.000\u00a0€',
      es: 'El Grand está a punto: más de 250.000\u00a0€',
      'pt-br': 'O Grand está no ponto: mais de €\u00a0250.000',
      ja: 'グランドジャックポットが€250,000突破',
    },
    caption: {
      en: 'Any spin on a jackpot game can win what its card shows.',
      de: 'Jede Drehung an einem Jackpot-Spiel kann gewinnen, was auf seiner Karte steht.',
      es: 'Cualquier giro en un juego con bote puede ganar lo que muestra su tarjeta.',
      'pt-br': 'Qualquer rodada em um jogo com jackpot pode ganhar o que o cartão mostra.',
      ja: '対象ゲームなら、どのスピンにもカードに表示された額を獲得するチャンス。',
    },
    button: play,
  },
  {
    id: 'reef',
    lobby: 'casino_promo',
    background: 'gradient-3',
    url: '/jsapi/game/start_mobile/big-reef-fishing?demo=1&from=banner',
    isOutside: true,
    title: {
      en: 'Big Reef Fishing: cast off for free',
      de: 'Big Reef Fishing: gratis auswerfen',
      es: 'Big Reef Fishing: pesca gratis',
      'pt-br': 'Big Reef Fishing: pesque de graça',
      ja: 'Big Reef Fishing：無料で体験',
    },
    caption: {
      en: 'Try the new game in your browser, without an account.',
      de: 'Das neue Spiel im Browser testen, ohne Konto.',
      es: 'Prueba el nuevo juego en tu navegador, sin cuenta.',
      'pt-br': 'Teste o novo jogo no navegador, sem conta.',
      ja: '新作をブラウザで。アカウント不要。',
    },
    button: { en: 'Try it', de: 'Testen', es: 'Probar', 'pt-br': 'Testar', ja: '試す' },
  },
  {
    id: 'weekend',
    lobby: 'casino_promo',
    background: 'gradient-7',
    url: '/account/promo/promotions',
    gift: 'gift-reload',
    languages: ['en', 'de', 'es'],
    title: {
      en: 'Weekend reload: 100% more',
      de: 'Wochenend-Bonus: 100\u00a0% extra',
      es: 'Recarga de finde: un 100\u00a0% más',
    },
    caption: {
      en: 'On your next deposit, up to €300.',
      de: 'Auf deine nächste Einzahlung, bis 300\u00a0€.',
      es: 'En tu próximo depósito, hasta 300\u00a0€.',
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
      de: 'Dein Platz im Grand Salon',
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
      en: 'Treasure Wheel: up to 36x',
      de: 'Treasure Wheel: bis zum 36-Fachen',
      es: 'Treasure Wheel: hasta 36x',
      'pt-br': 'Treasure Wheel: até 36x',
      ja: 'Treasure Wheel：最大36倍',
    },
    caption: {
      en: 'The live show whose wheel never rests.',
      de: 'Die Live-Show, deren Rad nie stillsteht.',
      es: 'El show en vivo cuya rueda nunca para.',
      'pt-br': 'O show ao vivo cuja roda nunca para.',
      ja: 'ホイールが止まらないライブショー。',
    },
    button: play,
  },
  {
    id: 'lotus',
    lobby: 'ld_promo',
    background: 'gradient-2',
    url: '/live-casino/baccarat',
    title: {
      en: 'Seven baccarat rooms, one lotus',
      de: 'Sieben Baccarat-Räume, eine Lotusblüte',
      es: 'Siete salas de bacará y un loto',
      'pt-br': 'Sete salas de bacará, um lótus',
      ja: '7つのバカラルーム',
    },
    caption: {
      en: 'Squeeze, speed or no commission: find your table.',
      de: 'Squeeze, Speed oder ohne Kommission: Finde deinen Tisch.',
      es: 'Squeeze, rápido o sin comisión: encuentra tu mesa.',
      'pt-br': 'Squeeze, rápido ou sem comissão: encontre sua mesa.',
      ja: 'スクイーズ、スピード、ノーコミッション。お好みのテーブルを。',
    },
    button: play,
  },
];

/** The banner slider at the top of the lobbies. */
export const bannerSlider: Feature = (demo) => {
  const { get, initData } = demo;
  // The initial data only holds an empty `banners` object. The slides come from the request below.
  initData(() => ({ services: { banners: {} } }));

  // Checks `allow_presents` first, so for a player who takes no presents the gifts aren't looked
  // up at all, and a slide that advertises a gift stays hidden. Otherwise the offer's id must
  // match exactly, as `gift-reload` does for the slide `weekend`.
  const hasGift = (player: Player, id: string) =>
    player.record.allow_presents && playerGifts(demo)(player).list.some(({ offer }) => offer.id === id);

  // Visitors pass the filter at once and get all nine slides, `weekend` included. A signed-in
  // player without `gift-reload` loses `welcome` and `weekend`, which leaves seven. In the
  // mapping, `slide` holds the fields that aren't named in the parameter, such as `url` and
  // `languages`. An outside slide gets the server's address in front, and `?demo=1&from=banner`
  // becomes `?demo=1&amp;from=banner`. Image and videos have the same name in every language.
  // Slides without a video send empty objects for both formats, and `video_priority` is also false
  // for the layout `b2b_2`.
  get('/jsapi/v2/promo/get/slider', ({ address, player, session }) => ({
    promo: slides
      .filter(({ isForVisitors, gift }) => !player || (!isForVisitors && (!gift || hasGift(player, gift))))
      .map(({ id, lobby, background, title, caption, button, hasVideo, ...slide }) => ({
        _id: id,
        refers_to: lobby,
        background,
        url: (slide.isOutside ? address + slide.url : slide.url).replaceAll('&', '&amp;'),
        text: title,
        text_2: byLanguage(() => ''),
        text_3: caption,
        button_text: button,
        image_uploaded: byLanguage(() => `banner-${id}.webp`),
        is_extended: !!slide.isOutside,
        enabled: byLanguage((language) => !slide.languages || slide.languages.includes(language)),
        video_mov: hasVideo ? byLanguage(() => `/media/videos/banner-${id}.mp4`) : {},
        video_webm: hasVideo ? byLanguage(() => `/media/videos/banner-${id}.webm`) : {},
        video_priority: byLanguage(() => !!hasVideo && session.layout !== 'b2b_2'),
        duration: 6000,
      })),
  }));
};
