/*
 * Maps the English wording of messages, buttons and labels to German and Spanish, and the labels
 * under the VIP heading to Brazilian Portuguese and Japanese as well. The English text itself is
 * the key, so no entry holds an English value. A text is found by repeating its key letter for
 * letter: the privacy feature passes 'Names consist of letters' to `t`, and the VIP programme
 * looks up a level's name in the translations of a language and keeps the name itself if there is
 * none. The table is plain data, and the order of its entries carries no meaning.
 */
import type { Translations } from '../../feature';

/**
 * Whoever rewords a key must change it in the calling code too, or the lookup no longer finds the
 * entry. Figures are part of the sentences and follow each language's format, as in 25,000 € and
 * 25.000 €, so a new amount goes into the key and each translation. The sentence about counted
 * bets has to agree with `progressOf` in the VIP programme: past months of 1,250, 2,000, 650 and
 * 1,550 euros and a current one of 100 count as 2,000 + 1,550 + 100 = 3,650 euros.
 */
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
  'Happy hour: double points until 21:00': {
    de: 'Happy Hour: doppelte Punkte bis 21:00 Uhr',
    es: 'Happy hour: puntos dobles hasta las 21:00',
  },
  'Play now': { de: 'Jetzt spielen', es: 'Jugar ahora' },
  'Kick-off in ten minutes: the odds are moving': {
    de: 'Anpfiff in zehn Minuten: Die Quoten bewegen sich',
    es: 'Empieza en diez minutos: las cuotas se mueven',
  },
  'You have won a ticket for the Friday draw. You will find this message among your notifications as well': {
    de: 'Du hast ein Los für die Freitagsziehung gewonnen. Du findest diese Nachricht auch in deinen Benachrichtigungen',
    es: 'Has ganado un boleto para el sorteo del viernes. También encontrarás este mensaje en tus notificaciones',
  },
  'Short pause at 04:00: we polish the tables': {
    de: 'Kurze Pause um 4 Uhr: Wir polieren die Tische',
    es: 'Breve pausa a las 04:00: pulimos las mesas',
  },
  'A seat is waiting for you': { de: 'Ein Platz wartet auf dich', es: 'Te espera un asiento' },
  'The Grand Salon opens its high table tonight. Your first hour is on the house.': {
    de: 'Der Grand Salon öffnet heute Abend seinen großen Tisch. Die erste Stunde geht aufs Haus.',
    es: 'El Grand Salon abre esta noche su mesa grande. La primera hora corre por nuestra cuenta.',
  },
  'Take a seat': { de: 'Platz nehmen', es: 'Tomar asiento' },
  'Tell us what you think': { de: 'Sag uns deine Meinung', es: 'Danos tu opinión' },
  'Three questions, one minute, and 10 free spins as a thank-you.': {
    de: 'Drei Fragen, eine Minute und 10 Freispiele als Dankeschön.',
    es: 'Tres preguntas, un minuto y 10 giros gratis de regalo.',
  },
  'Answer now': { de: 'Jetzt antworten', es: 'Responder ahora' },
  'Good to know': { de: 'Gut zu wissen', es: 'Conviene saberlo' },
  'Our support now answers around the clock.': {
    de: 'Unser Support antwortet jetzt rund um die Uhr.',
    es: 'Nuestro soporte ahora responde a todas horas.',
  },
  Bronze: { de: 'Bronze', es: 'Bronce' },
  Silver: { de: 'Silber', es: 'Plata' },
  Gold: { de: 'Gold', es: 'Oro' },
  Platinum: { de: 'Platin', es: 'Platino' },
  // The VIP programme
  'My Status': { de: 'Mein Status', es: 'Mi nivel', 'pt-br': 'Meu nível', ja: 'マイステータス' },
  'Player Perks description': {
    de: 'Alle Vorteile im Überblick',
    es: 'Descripción de las ventajas',
    'pt-br': 'Descrição das vantagens',
    ja: '特典の説明',
  },
  'Status Bonuses': { de: 'Statusboni', es: 'Bonos del nivel', 'pt-br': 'Bônus do nível', ja: 'ステータス特典' },
  Current: { de: 'Aktuell', es: 'Actual', 'pt-br': 'Atual', ja: '現在' },
  'Rebate Frequency': {
    de: 'Rabatt alle (Tage)',
    es: 'Frecuencia del reembolso',
    'pt-br': 'Frequência do reembolso',
    ja: 'リベートの頻度',
  },
  'Cashback Frequency': {
    de: 'Cashback alle (Tage)',
    es: 'Frecuencia del cashback',
    'pt-br': 'Frequência do cashback',
    ja: 'キャッシュバックの頻度',
  },
  Level: { de: 'Stufe', es: 'Nivel', 'pt-br': 'Nível', ja: 'レベル' },
  'Perk info': { de: 'Statusinfo', es: 'Tu nivel en cifras', 'pt-br': 'Seu nível em números', ja: 'ステータス情報' },
  'Counts bets sum of the best 2 of last 4 months + current month': {
    de: 'Es zählen die Einsätze der besten 2 der letzten 4 Monate und des laufenden Monats',
    es: 'Cuenta lo apostado en los 2 mejores de los últimos 4 meses y en el mes actual',
    'pt-br': 'Conta o total apostado nos 2 melhores dos últimos 4 meses e no mês atual',
    ja: '直近4か月のうち上位2か月と今月のベット合計が対象です',
  },
  'Perk History': {
    de: 'Statusverlauf',
    es: 'Historial de niveles',
    'pt-br': 'Histórico de níveis',
    ja: 'ステータス履歴',
  },
  'Best 2 months': { de: 'Beste 2 Monate', es: 'Los 2 mejores meses', 'pt-br': 'Melhores 2 meses', ja: '上位2か月' },
};
