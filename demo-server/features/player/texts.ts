import type { Translations } from '../../feature';

export const playerTexts: Translations = {
  'Choose a name of 4 to 12 letters and digits': {
    de: 'Wähle einen Namen aus 4 bis 12 Buchstaben und Ziffern',
    es: 'Elige un nombre de 4 a 12 letras y números',
  },
  'Names consist of letters': { de: 'Namen bestehen aus Buchstaben', es: 'Los nombres solo llevan letras' },
  'We know no account with this': {
    de: 'Dazu kennen wir kein Konto',
    es: 'No conocemos ninguna cuenta con estos datos',
  },
  'The code has expired': { de: 'Der Code ist abgelaufen', es: 'El código ha caducado' },
  'We have made our terms easier to read. Please have a look and accept them to go on playing.': {
    de: 'Unsere Bedingungen sind jetzt leichter zu lesen. Bitte sieh sie dir an und stimme zu, um weiterzuspielen.',
    es: 'Nuestras condiciones son ahora más fáciles de leer. Échales un vistazo y acéptalas para seguir jugando.',
  },
  'Your welcome gift is waiting: 200 free spins': {
    de: 'Dein Willkommensgeschenk wartet: 200 Freispiele',
    es: 'Tu regalo de bienvenida te espera: 200 giros gratis',
  },
  'See my gifts': { de: 'Meine Geschenke', es: 'Ver mis regalos' },
  'The Midnight Race starts soon. 25,000 € are in the pot': {
    de: 'Das Midnight Race beginnt bald. 25.000 € sind im Topf',
    es: 'La Midnight Race empieza pronto. Hay 25.000 € en juego',
  },
  'Join the race': { de: 'Mitmachen', es: 'Participar' },
  'Derby night: kick-off in a few hours': {
    de: 'Derby-Abend: Anpfiff in wenigen Stunden',
    es: 'Noche de derbi: empieza en unas horas',
  },
  'Place a bet': { de: 'Wetten', es: 'Apostar' },
  Bronze: { de: 'Bronze', es: 'Bronce' },
  Silver: { de: 'Silber', es: 'Plata' },
  Gold: { de: 'Gold', es: 'Oro' },
  Platinum: { de: 'Platin', es: 'Platino' },
};
