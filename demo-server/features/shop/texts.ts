/*
 * Builds the shop's translations from two sources: headlines computed from the products and the
 * game catalogue, and a fixed table for the rest. The computed part runs once, when the module
 * loads. It takes the first game of each product, finds its name in the catalogue and makes one
 * headline per name. A product without games, or whose first game isn't in the catalogue, adds
 * none. Several products for one game, such as the three for 'neon-ronin', end up as a single
 * entry because their keys are equal.
 */
import type { Translations } from '../../feature';
import { catalogue } from '../games/catalogue';
import { products } from './products';

/** The headline of other offers for the same game. Each game has its own text. */
const otherOffers = Object.fromEntries(
  products
    .flatMap(({ games: [main] }) => catalogue.find(({ slug }) => slug === main)?.name ?? [])
    .map((name) => [
      `Other offers in ${name}:`,
      {
        de: `Mehr Angebote für ${name}:`,
        es: `Más ofertas de ${name}:`,
        'pt-br': `Outras ofertas em ${name}:`,
        ja: `${name}の他のオファー：`,
      },
    ]),
);

/**
 * The headlines come first, so a fixed entry with the same key would replace one. The section for
 * products repeats titles, descriptions and labels from the product list as keys. They must match
 * exactly, down to the curly apostrophe in 'Dragon’s hoard' and the tags in the descriptions, and
 * a new count of free spins needs its own title here. Placeholders like {{number}} stay as they
 * are in each language. An entry may leave languages out, as 'Bonus' does, which has German and
 * Spanish only.
 */
export const shopTexts: Translations = {
  ...otherOffers,

  'Best sellers': { de: 'Bestseller', es: 'Los más vendidos', 'pt-br': 'Mais vendidos', ja: 'ベストセラー' },
  'Payment for this offer will be deducted from your balance.': {
    de: 'Der Preis dieses Angebots wird von deinem Guthaben abgezogen.',
    es: 'El pago de esta oferta se descontará de tu saldo.',
    'pt-br': 'O valor desta oferta será descontado do seu saldo.',
    ja: 'このオファーの代金は残高から差し引かれます。',
  },
  "You don't have enough money to pay for this item": {
    de: 'Dein Guthaben reicht für diesen Artikel nicht aus',
    es: 'No tienes saldo suficiente para pagar este artículo',
    'pt-br': 'Você não tem saldo suficiente para comprar este item',
    ja: 'このアイテムを購入するには残高が足りません',
  },
  Activate: { de: 'Aktivieren', es: 'Activar', 'pt-br': 'Ativar', ja: '有効にする' },
  'The item has been successfully purchased': {
    de: 'Der Artikel ist gekauft',
    es: 'El artículo se ha comprado',
    'pt-br': 'Item comprado com sucesso',
    ja: 'アイテムを購入しました',
  },
  'Oops! There is nothing on the shelves right now. Please come back later.': {
    de: 'Oh! Die Regale sind gerade leer. Bitte schau später wieder vorbei.',
    es: '¡Vaya! Ahora mismo no hay nada en los estantes. Vuelve más tarde.',
    'pt-br': 'Ops! As prateleiras estão vazias agora. Volte mais tarde.',
    ja: 'おっと！現在、棚には何もありません。また後でお越しください。',
  },
  'Monthly purchase limit has been reached': {
    de: 'Das Kauflimit dieses Monats ist erreicht',
    es: 'Has alcanzado el límite de compras del mes',
    'pt-br': 'O limite mensal de compras foi atingido',
    ja: '今月の購入上限に達しました',
  },
  'This package has already been activated': {
    de: 'Dieses Paket ist schon aktiviert',
    es: 'Este paquete ya está activado',
    'pt-br': 'Este pacote já foi ativado',
    ja: 'このパッケージはすでに有効です',
  },
  "We haven't been able to Activate your Welcome Shop. Please contact Customer Support via live chat for assistance": {
    de: 'Dein Willkommens-Shop konnte nicht aktiviert werden. Bitte wende dich im Chat an den Support',
    es: 'No hemos podido activar tu tienda de bienvenida. Contacta con el soporte por chat',
    'pt-br': 'Não conseguimos ativar sua Loja de Boas-vindas. Fale com o Suporte ao Cliente pelo chat ao vivo',
    ja: 'ウェルカムショップを有効にできませんでした。ライブチャットでカスタマーサポートにお問い合わせください',
  },

  // Products
  '20 free spins': { de: '20 Freispiele', es: '20 giros gratis', 'pt-br': '20 rodadas grátis', ja: '20フリースピン' },
  '50 free spins': { de: '50 Freispiele', es: '50 giros gratis', 'pt-br': '50 rodadas grátis', ja: '50フリースピン' },
  '100 free spins': {
    de: '100 Freispiele',
    es: '100 giros gratis',
    'pt-br': '100 rodadas grátis',
    ja: '100フリースピン',
  },
  '120 free spins': {
    de: '120 Freispiele',
    es: '120 giros gratis',
    'pt-br': '120 rodadas grátis',
    ja: '120フリースピン',
  },
  'Dragon’s hoard': { de: 'Drachenhort', es: 'Tesoro del dragón', 'pt-br': 'Tesouro do dragão', ja: 'ドラゴンの財宝' },
  'Golden chips': { de: 'Goldene Chips', es: 'Fichas de oro', 'pt-br': 'Fichas douradas', ja: 'ゴールデンチップ' },
  'Double points': { de: 'Doppelte Punkte', es: 'Puntos dobles', 'pt-br': 'Pontos em dobro', ja: 'ポイント2倍' },
  'A night at the salon': {
    de: 'Eine Nacht im Salon',
    es: 'Una noche en el salón',
    'pt-br': 'Uma noite no salão',
    ja: 'サロンの夜',
  },
  '<p>What the spins win is yours as a bonus, <b>without a limit</b>.</p>': {
    de: '<p>Was du mit den Freispielen gewinnst, bekommst du als Bonus, <b>ohne Obergrenze</b>.</p>',
    es: '<p>Lo que ganen los giros es tuyo como bonus, <b>sin límite</b>.</p>',
    'pt-br': '<p>O que os giros ganham é seu como bônus, <b>sem limite</b>.</p>',
    ja: '<p>スピンの勝利金は<b>上限なし</b>でボーナスになります。</p>',
  },
  '<p>A bonus for the dragon’s cave, and for the keep of the giants next door.</p>': {
    de: '<p>Ein Bonus für die Höhle des Drachen und für die Burg der Riesen nebenan.</p>',
    es: '<p>Un bonus para la cueva del dragón y para la fortaleza de los gigantes de al lado.</p>',
    'pt-br': '<p>Um bônus para a caverna do dragão e para a fortaleza dos gigantes ao lado.</p>',
    ja: '<p>ドラゴンの洞窟と、隣の巨人の砦で使えるボーナスです。</p>',
  },
  '<p>Bet them at the table like your own. What they win is yours as a bonus.</p>': {
    de: '<p>Setze sie am Tisch wie deine eigenen. Was sie gewinnen, bekommst du als Bonus.</p>',
    es: '<p>Apuéstalas en la mesa como si fueran tuyas. Lo que ganen es tuyo como bonus.</p>',
    'pt-br': '<p>Aposte-as na mesa como se fossem suas. O que elas ganham é seu como bônus.</p>',
    ja: '<p>自分のチップのようにテーブルで賭けましょう。勝利金はボーナスになります。</p>',
  },
  '<p>Every point in our tournaments counts twice, in all games.</p>': {
    de: '<p>In allen Spielen zählt jeder Turnierpunkt doppelt.</p>',
    es: '<p>En todos los juegos, cada punto de los torneos cuenta doble.</p>',
    'pt-br': '<p>Em todos os jogos, cada ponto nos torneios conta em dobro.</p>',
    ja: '<p>すべてのゲームで、トーナメントのポイントが2倍になります。</p>',
  },
  '<p>A seat at the high table, a host of your own, and chips for the whole night.</p>': {
    de: '<p>Ein Platz am hohen Tisch, ein eigener Gastgeber und Chips für die ganze Nacht.</p>',
    es: '<p>Un asiento en la mesa alta, un anfitrión para ti y fichas para toda la noche.</p>',
    'pt-br': '<p>Um lugar na mesa VIP, um anfitrião só seu e fichas para a noite toda.</p>',
    ja: '<p>ハイテーブルの席、専属ホスト、そして一晩分のチップ。</p>',
  },
  Bet: { de: 'Einsatz', es: 'Apuesta', 'pt-br': 'Aposta', ja: 'ベット' },
  'Valid for': { de: 'Gültig', es: 'Validez', 'pt-br': 'Validade', ja: '有効期間' },
  '{{number}} days': { de: '{{number}} Tage', es: '{{number}} días', 'pt-br': '{{number}} dias', ja: '{{number}}日' },
  '{{number}} hours': {
    de: '{{number}} Stunden',
    es: '{{number}} horas',
    'pt-br': '{{number}} horas',
    ja: '{{number}}時間',
  },
  Bonus: { de: 'Bonus', es: 'Bonus' },
  'Wagering requirement': {
    de: 'Umsatzbedingung',
    es: 'Requisito de apuesta',
    'pt-br': 'Requisito de rollover',
    ja: '賭け条件',
  },
  Points: { de: 'Punkte', es: 'Puntos', 'pt-br': 'Pontos', ja: 'ポイント' },
  Chips: { de: 'Chips', es: 'Fichas', 'pt-br': 'Fichas', ja: 'チップ' },
  Worth: { de: 'Wert', es: 'Valor', 'pt-br': 'Valor', ja: '価値' },
};
