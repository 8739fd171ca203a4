import type { Translations } from '../../feature';
import { catalogue } from '../games/catalogue';
import { products } from './products';

/** The headline over other offers holds the game's name, so each game has one of its own. */
const otherOffers = Object.fromEntries(
  products
    .flatMap(({ games: [main] }) => catalogue.find(({ slug }) => slug === main)?.name ?? [])
    .map((name) => [`Other offers in ${name}:`, { de: `Mehr Angebote für ${name}:`, es: `Más ofertas de ${name}:` }]),
);

export const shopTexts: Translations = {
  ...otherOffers,

  'Best sellers': { de: 'Bestseller', es: 'Los más vendidos' },
  'Payment for this offer will be deducted from your balance.': {
    de: 'Der Preis dieses Angebots wird von deinem Guthaben abgezogen.',
    es: 'El pago de esta oferta se descontará de tu saldo.',
  },
  "You don't have enough money to pay for this item": {
    de: 'Dein Guthaben reicht für diesen Artikel nicht aus',
    es: 'No tienes saldo suficiente para pagar este artículo',
  },
  Activate: { de: 'Aktivieren', es: 'Activar', 'pt-br': 'Ativar', ja: '有効にする' },
  'The item has been successfully purchased': { de: 'Der Artikel ist gekauft', es: 'El artículo se ha comprado' },
  'Oops! There is nothing on the shelves right now. Please come back later.': {
    de: 'Oh! Die Regale sind gerade leer. Bitte schau später wieder vorbei.',
    es: '¡Vaya! Ahora mismo no hay nada en los estantes. Vuelve más tarde.',
  },
  'Monthly purchase limit has been reached': {
    de: 'Das Kauflimit dieses Monats ist erreicht',
    es: 'Has alcanzado el límite de compras del mes',
  },
  'This package has already been activated': {
    de: 'Dieses Paket ist schon aktiviert',
    es: 'Este paquete ya está activado',
  },
  "We haven't been able to Activate your Welcome Shop. Please contact Customer Support via live chat for assistance": {
    de: 'Dein Willkommens-Shop konnte nicht aktiviert werden. Bitte wende dich im Chat an den Support',
    es: 'No hemos podido activar tu tienda de bienvenida. Contacta con el soporte por chat',
  },

  // What is on the shelves
  '20 free spins': { de: '20 Freispiele', es: '20 giros gratis' },
  '50 free spins': { de: '50 Freispiele', es: '50 giros gratis' },
  '100 free spins': { de: '100 Freispiele', es: '100 giros gratis' },
  '120 free spins': { de: '120 Freispiele', es: '120 giros gratis' },
  'Dragon’s hoard': { de: 'Drachenhort', es: 'Tesoro del dragón' },
  'Golden chips': { de: 'Goldene Chips', es: 'Fichas de oro' },
  'Double points': { de: 'Doppelte Punkte', es: 'Puntos dobles' },
  'A night at the salon': { de: 'Eine Nacht im Salon', es: 'Una noche en el salón' },
  '<p>What the spins win is yours as a bonus, <b>without a limit</b>.</p>': {
    de: '<p>Was du mit den Freispielen gewinnst, bekommst du als Bonus, <b>ohne Obergrenze</b>.</p>',
    es: '<p>Lo que ganen los giros es tuyo como bonus, <b>sin límite</b>.</p>',
  },
  '<p>A bonus for the dragon’s cave, and for the keep of the giants next door.</p>': {
    de: '<p>Ein Bonus für die Höhle des Drachen und für die Burg der Riesen nebenan.</p>',
    es: '<p>Un bonus para la cueva del dragón y para la fortaleza de los gigantes de al lado.</p>',
  },
  '<p>Bet them at the table like your own. You keep the winnings, the house keeps the chips.</p>': {
    de: '<p>Setze sie am Tisch wie deine eigenen. Der Gewinn gehört dir, die Chips behält das Haus.</p>',
    es: '<p>Apuéstalas en la mesa como si fueran tuyas. Tú te quedas el premio; la casa, las fichas.</p>',
  },
  '<p>Every bet counts twice towards your next level, in all games.</p>': {
    de: '<p>In allen Spielen zählt jeder Einsatz doppelt für dein nächstes Level.</p>',
    es: '<p>En todos los juegos, cada apuesta cuenta el doble para tu próximo nivel.</p>',
  },
  '<p>A seat at the high table, a host of your own, and chips for the whole night.</p>': {
    de: '<p>Ein Platz am hohen Tisch, ein eigener Gastgeber und Chips für die ganze Nacht.</p>',
    es: '<p>Un asiento en la mesa alta, un anfitrión para ti y fichas para toda la noche.</p>',
  },
  Bet: { de: 'Einsatz', es: 'Apuesta', 'pt-br': 'Aposta', ja: 'ベット' },
  'Valid for': { de: 'Gültig', es: 'Validez', 'pt-br': 'Validade', ja: '有効期間' },
  '{{number}} days': { de: '{{number}} Tage', es: '{{number}} días' },
  '{{number}} hours': { de: '{{number}} Stunden', es: '{{number}} horas' },
  Bonus: { de: 'Bonus', es: 'Bonus' },
  Points: { de: 'Punkte', es: 'Puntos' },
  Chips: { de: 'Chips', es: 'Fichas' },
  Worth: { de: 'Wert', es: 'Valor' },
};
