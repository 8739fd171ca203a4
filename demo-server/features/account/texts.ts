import type { Translations } from '../../feature';

/** What the platform answers when it lets nobody in. */
export const accountTexts: Translations = {
  'Wrong login or password': { de: 'Login oder Passwort ist falsch', es: 'Usuario o contraseña incorrectos' },
  'The characters are wrong': { de: 'Die Zeichen stimmen nicht', es: 'Los caracteres no son correctos' },
  'Enter the code of your authenticator app': {
    de: 'Gib den Code deiner Authentifizierungs-App ein',
    es: 'Introduce el código de tu app de autenticación',
  },
  'The code is wrong': { de: 'Der Code ist falsch', es: 'El código no es correcto' },
  'Please confirm that you are human': {
    de: 'Bitte bestätige, dass du ein Mensch bist',
    es: 'Confirma que eres una persona',
  },
  'Too many attempts. Try again in 10 minutes': {
    de: 'Zu viele Versuche. Versuche es in 10 Minuten noch einmal',
    es: 'Demasiados intentos. Vuelve a intentarlo en 10 minutos',
  },
  'You have entered a wrong password several times. You can set a new one here': {
    de: 'Du hast mehrmals ein falsches Passwort eingegeben. Hier kannst du ein neues festlegen',
    es: 'Has introducido una contraseña incorrecta varias veces. Aquí puedes crear una nueva',
  },
  'This link has expired': { de: 'Dieser Link ist abgelaufen', es: 'Este enlace ha caducado' },
  'Please sign in': { de: 'Bitte melde dich an', es: 'Inicia sesión' },
  'Please sign in by password': { de: 'Bitte melde dich mit dem Passwort an', es: 'Inicia sesión con tu contraseña' },
  'The passwords differ': { de: 'Die Passwörter stimmen nicht überein', es: 'Las contraseñas no coinciden' },
  'We could not check your position. Please try again.': {
    de: 'Wir konnten deinen Standort nicht prüfen. Bitte versuche es noch einmal.',
    es: 'No hemos podido comprobar tu ubicación. Inténtalo de nuevo.',
    'pt-br': 'Não foi possível verificar a sua localização. Tente novamente.',
    ja: '位置情報を確認できませんでした。もう一度お試しください。',
  },
  'The security check did not answer. Please try again.': {
    de: 'Die Sicherheitsprüfung hat nicht geantwortet. Bitte versuche es noch einmal.',
    es: 'La comprobación de seguridad no ha respondido. Inténtalo de nuevo.',
  },
};
