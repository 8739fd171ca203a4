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
  '<ul><li>An individual who has entered a self-exclusion program</li><li>An individual whose wagering is restricted by a court order</li><li>An individual excluded under the Gaming Control Act, 1992</li><li>An officer, member of the board of directors or partner of Halvrenn</li><li>An executive or staff member of a trade union that represents employees of Halvrenn</li><li>An employee of a registered supplier who maintains or repairs gaming equipment for Halvrenn</li><li>A member or employee of the Alcohol and Gaming Commission of Ontario</li><li>An officer, member of the board of directors or employee of the OLG or iGaming Ontario, subject to Ontario Regulation 78/12</li><li>An individual with access to non-public information about an event</li><li>An individual with enough authority to influence the outcome of an event, such as an athlete, coach, manager, owner or referee</li><li>An owner of 10 percent or more of a sport governing body or member team</li><li>An individual involved in compiling betting odds for a competition in which they are involved</li><li>I am not acting on the instructions of someone else</li></ul>':
    {
      de: '<ul><li>Wer an einem Selbstausschluss teilnimmt</li><li>Wem ein Gericht das Wetten beschränkt hat</li><li>Wer nach dem Gaming Control Act von 1992 ausgeschlossen ist</li><li>Führungskräfte, Vorstandsmitglieder und Gesellschafter von Halvrenn</li><li>Leitende und Angestellte einer Gewerkschaft, die Beschäftigte von Halvrenn vertritt</li><li>Beschäftigte eines zugelassenen Lieferanten, die Spielgeräte für Halvrenn warten oder reparieren</li><li>Mitglieder und Beschäftigte der Alcohol and Gaming Commission of Ontario</li><li>Führungskräfte, Vorstandsmitglieder und Beschäftigte der OLG oder von iGaming Ontario, nach Maßgabe der Ontario Regulation 78/12</li><li>Wer über ein Ereignis etwas weiß, das nicht öffentlich ist</li><li>Wer genug Einfluss hat, um den Ausgang eines Ereignisses zu bestimmen, etwa Sportler, Trainer, Manager, Eigentümer und Schiedsrichter</li><li>Wem mindestens 10 Prozent eines Sportverbands oder eines seiner Mitgliedsteams gehören</li><li>Wer an den Wettquoten eines Wettbewerbs mitarbeitet, an dem er selbst beteiligt ist</li><li>Ich handle nicht im Auftrag einer anderen Person</li></ul>',
      es: '<ul><li>Quien participa en un programa de autoexclusión</li><li>Quien tiene las apuestas restringidas por orden judicial</li><li>Quien está excluido en virtud de la Gaming Control Act de 1992</li><li>Los directivos, miembros del consejo y socios de Halvrenn</li><li>Los directivos y empleados de un sindicato que represente al personal de Halvrenn</li><li>Los empleados de un proveedor registrado que mantengan o reparen equipos de juego para Halvrenn</li><li>Los miembros y empleados de la Alcohol and Gaming Commission of Ontario</li><li>Los directivos, miembros del consejo y empleados de la OLG o de iGaming Ontario, con arreglo a la Ontario Regulation 78/12</li><li>Quien tiene información no pública sobre un evento</li><li>Quien tiene autoridad suficiente para influir en el resultado de un evento, como deportistas, entrenadores, representantes, propietarios o árbitros</li><li>Quien posee al menos el 10 por ciento de una federación deportiva o de uno de sus equipos</li><li>Quien participa en el cálculo de las cuotas de una competición en la que toma parte</li><li>No actúo siguiendo instrucciones de otra persona</li></ul>',
    },
};
