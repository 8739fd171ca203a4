import type { Translations } from '../../feature';

/** The app's own texts around signing in. */
export const screenTexts: Translations = {
  'Sign in': { de: 'Anmelden', es: 'Iniciar sesión' },
  'Sign In': { de: 'Anmelden', es: 'Iniciar sesión' },
  or: { de: 'oder', es: 'o' },
  'Password reset': { de: 'Passwort vergessen?', es: '¿Has olvidado la contraseña?' },
  'Phone or Email': { de: 'Telefon oder E-Mail', es: 'Teléfono o correo electrónico' },
  Password: { de: 'Passwort', es: 'Contraseña' },
  Email: { de: 'E-Mail', es: 'Correo electrónico' },
  'Please enter a valid mobile number (with country code)': {
    de: 'Gib eine gültige Handynummer mit Ländervorwahl ein',
    es: 'Introduce un número de móvil válido con el prefijo del país',
  },
  'By continuing, I confirm I am fit to play': {
    de: 'Ich bestätige, dass ich in der Lage bin zu spielen',
    es: 'Confirmo que estoy en condiciones de jugar',
  },
  'You must confirm you are fit to play': {
    de: 'Bestätige bitte, dass du in der Lage bist zu spielen',
    es: 'Debes confirmar que estás en condiciones de jugar',
  },
  'This means you acknowledge you are not under the influence of alcohol or any other substance that may impair your judgment.':
    {
      de: 'Das heißt, dass du nicht unter dem Einfluss von Alkohol oder anderen Mitteln stehst, die dein Urteil trüben können.',
      es: 'Es decir, que no estás bajo los efectos del alcohol ni de otra sustancia que pueda alterar tu juicio.',
    },
  'Two-factor authorization': { de: 'Zwei-Faktor-Anmeldung', es: 'Autenticación en dos pasos' },
  'Enter the code from the Google Authenticator application in this field': {
    de: 'Gib hier den Code aus der App Google Authenticator ein',
    es: 'Introduce aquí el código de la aplicación Google Authenticator',
  },
  'Must be 6 characters': { de: 'Es müssen 6 Zeichen sein', es: 'Deben ser 6 caracteres' },
  Biometric: { de: 'Biometrie', es: 'Biometría' },
  'Improve security and convenience by enabling fingerprint or facial authorization': {
    de: 'Melde dich sicherer und bequemer mit Fingerabdruck oder Gesicht an',
    es: 'Inicia sesión con tu huella o tu rostro: más seguro y más cómodo',
  },
  Improve: { de: 'Einrichten', es: 'Activar' },
  Skip: { de: 'Überspringen', es: 'Omitir' },
  'Dear Player': { de: 'Liebe Spielerin, lieber Spieler', es: 'Hola' },
  'Dear player!': { de: 'Liebe Spielerin, lieber Spieler!', es: '¡Hola!' },
  'We have sent you an email with your account confirmation code to': {
    de: 'Wir haben dir eine E-Mail mit deinem Bestätigungscode geschickt, an',
    es: 'Te hemos enviado un correo con el código de confirmación a',
  },
  'Please follow the instruction in the email to complete the registration and start playing.': {
    de: 'Folge den Hinweisen in der E-Mail, um die Registrierung abzuschließen und zu spielen.',
    es: 'Sigue las instrucciones del correo para completar el registro y empezar a jugar.',
  },
  'Please check the Spam folder if you don’t find the message with email confirmation code in your Inbox.': {
    de: 'Schau bitte im Spam-Ordner nach, wenn du die E-Mail mit dem Code nicht findest.',
    es: 'Si no encuentras el correo con el código, mira en la carpeta de spam.',
  },
  'Attempts limit has been reached': {
    de: 'Du hast zu viele Versuche gemacht',
    es: 'Has alcanzado el límite de intentos',
  },
  'Resend email': { de: 'E-Mail noch einmal senden', es: 'Reenviar el correo' },
  Confirm: { de: 'Bestätigen', es: 'Confirmar' },
  'The code you entered isn’t correct': { de: 'Der Code ist nicht richtig', es: 'El código no es correcto' },
  'click email to change it': { de: 'zum Ändern antippen', es: 'toca el correo para cambiarlo' },
  'Send again': { de: 'Noch einmal senden', es: 'Enviar de nuevo' },
  'Verification code sent to': { de: 'Der Code ging an', es: 'Código enviado a' },
  'SMS will come in': { de: 'Die SMS kommt in', es: 'El SMS llegará en' },
  'Please enter the characters from the picture': {
    de: 'Gib die Zeichen aus dem Bild ein',
    es: 'Introduce los caracteres de la imagen',
  },
  'Create new password': { de: 'Neues Passwort festlegen', es: 'Crea una contraseña nueva' },
  'New Password': { de: 'Neues Passwort', es: 'Contraseña nueva' },
  'Confirm password': { de: 'Passwort wiederholen', es: 'Repite la contraseña' },
  'Passwords do not match': { de: 'Die Passwörter stimmen nicht überein', es: 'Las contraseñas no coinciden' },
  'Enter your Phone or Email': { de: 'Telefon oder E-Mail eingeben', es: 'Introduce tu teléfono o correo' },
  'Password Reset': { de: 'Passwort zurücksetzen', es: 'Restablecer la contraseña' },
  'Other methods': { de: 'Andere Wege', es: 'Otros métodos' },
  'To log in using a social media account you must first allow data exchange.': {
    de: 'Um dich mit einem sozialen Netzwerk anzumelden, musst du zuerst den Datenaustausch erlauben.',
    es: 'Para iniciar sesión con una red social, primero debes permitir el intercambio de datos.',
  },
};
