import type { Translations } from '../feature';

/** What the header, the menus and the app's own windows say. */
export const windows: Translations = {
  'Sign Up': { de: 'Registrieren', es: 'Regístrate' },
  'Sign In': { de: 'Anmelden', es: 'Entrar' },
  Currency: { de: 'Währung', es: 'Moneda' },
  'Game currency': { de: 'Spielwährung', es: 'Moneda de juego' },
  'Add Currency': { de: 'Währung hinzufügen', es: 'Añadir moneda' },
  'Sign up within a few easy steps and enjoy a variety of welcome bonuses!': {
    de: 'Registriere dich in wenigen Schritten und freue dich auf viele Willkommensboni!',
    es: '¡Regístrate en unos pocos pasos y disfruta de un montón de bonos de bienvenida!',
  },
  'No-deposit bonus is available! \n Click here to claim it!': {
    de: 'Ein Bonus ohne Einzahlung wartet! \n Hier tippen und abholen!',
    es: '¡Tienes un bono sin depósito! \n ¡Toca aquí para conseguirlo!',
  },
  'Click here to open cashier, select bonuses, make a deposit and enjoy playing!': {
    de: 'Hier geht es zur Kasse: Bonus wählen, einzahlen und losspielen!',
    es: '¡Toca aquí para abrir la caja, elegir un bono, depositar y jugar!',
  },

  'Dear player!': { de: 'Liebe Spielerin, lieber Spieler!', es: '¡Hola!' },
  'Our Privacy Policy have been changed, please find the updated version on the following': {
    de: 'Unsere Datenschutzrichtlinie wurde geändert. Die neue Fassung findest du unter diesem',
    es: 'Hemos cambiado nuestra política de privacidad. Encontrarás la nueva versión en este',
  },
  'Our Terms and Conditions have been changed, please find the updated version on the following': {
    de: 'Unsere Geschäftsbedingungen wurden geändert. Die neue Fassung findest du unter diesem',
    es: 'Hemos cambiado nuestros términos y condiciones. Encontrarás la nueva versión en este',
  },
  link: { de: 'Link', es: 'enlace' },
  'I agree with Privacy Policy': {
    de: 'Ich stimme der Datenschutzrichtlinie zu',
    es: 'Acepto la política de privacidad',
  },
  'I agree with Terms and Conditions and Privacy Policy': {
    de: 'Ich stimme den Geschäftsbedingungen und der Datenschutzrichtlinie zu',
    es: 'Acepto los términos y condiciones y la política de privacidad',
  },
  'I agree with': { de: 'Ich akzeptiere die', es: 'Acepto la' },
  'Data Protection Policy': { de: 'Datenschutzerklärung', es: 'Política de protección de datos' },
  Continue: { de: 'Weiter', es: 'Continuar' },

  'Hello there': { de: 'Hallo', es: 'Hola' },
  'Dear user, unfortunately we do not allow signing in from your country.': {
    de: 'Leider ist die Anmeldung aus deinem Land nicht möglich.',
    es: 'Lamentablemente, no se puede iniciar sesión desde tu país.',
  },
  'Dear user, unfortunately we do not allow to sign up from your country.': {
    de: 'Leider ist die Registrierung aus deinem Land nicht möglich.',
    es: 'Lamentablemente, no se puede crear una cuenta desde tu país.',
  },
  'Hello Adventurer!': { de: 'Hallo!', es: '¡Hola!' },
  'We’re afraid we cannot allow you to access the cashier or our games at the moment due to your account being frozen.':
    {
      de: 'Dein Konto ist eingefroren. Kasse und Spiele stehen dir deshalb zurzeit leider nicht offen.',
      es: 'Tu cuenta está congelada, así que por ahora no puedes acceder a la caja ni a los juegos.',
    },
  'To get your account reopened, please get in touch with our Customer Support Team at': {
    de: 'Um es wieder zu öffnen, schreib unserem Kundendienst unter',
    es: 'Para reabrirla, escribe a nuestro equipo de atención al cliente a',
  },
  'or use the live chat feature where we will be happy to assist you.': {
    de: 'oder nutze den Live-Chat. Wir helfen dir gern.',
    es: 'o usa el chat en vivo: estaremos encantados de ayudarte.',
  },
  OK: { de: 'OK', es: 'Aceptar' },
  'We’re afraid we cannot proceed with your request right now.': {
    de: 'Wir können deine Anfrage im Moment leider nicht bearbeiten.',
    es: 'Lamentablemente, ahora mismo no podemos atender tu solicitud.',
  },
  'We suggest you contact': { de: 'Bitte wende dich an', es: 'Te sugerimos que escribas a' },
  'for further information.': { de: 'für weitere Auskünfte.', es: 'para más información.' },
  'We have sent you an email with the account confirmation link. Please follow it to complete the registration and start playing.':
    {
      de: 'Wir haben dir eine E-Mail mit dem Bestätigungslink geschickt. Folge ihm, um die Registrierung abzuschließen und loszuspielen.',
      es: 'Te hemos enviado un correo con el enlace de confirmación. Ábrelo para completar el registro y empezar a jugar.',
    },
  "Please check the Spam folder if you don't find the message with the email confirmation link in your Inbox.": {
    de: 'Schau auch im Spam-Ordner nach, falls die E-Mail nicht im Posteingang liegt.',
    es: 'Si no encuentras el mensaje en la bandeja de entrada, mira en la carpeta de spam.',
  },
  'Resend confirmation link': { de: 'Link erneut senden', es: 'Reenviar enlace' },
  'Hi there': { de: 'Hallo', es: 'Hola' },
  'We noticed that you’re visiting us from Ontario. Please note that bonuses or promotions (including wagering or free spins) advertised on external sites may not apply here.':
    {
      de: 'Du besuchst uns aus Ontario. Boni und Aktionen, für die andere Seiten werben (auch Umsatzbedingungen und Freispiele), gelten hier möglicherweise nicht.',
      es: 'Vemos que nos visitas desde Ontario. Es posible que los bonos y promociones anunciados en otras páginas no se apliquen aquí.',
    },
  'Please allow geolocation so that we can serve you better. It is also a regulatory requirement.': {
    de: 'Bitte erlaube die Standortbestimmung. Sie ist auch gesetzlich vorgeschrieben.',
    es: 'Permite la geolocalización para que podamos atenderte mejor. También es un requisito legal.',
  },
  'GPS tracking is turned off, allow it in your browser settings': {
    de: 'Die GPS-Ortung ist ausgeschaltet. Erlaube sie in den Einstellungen des Browsers',
    es: 'El GPS está desactivado; permítelo en los ajustes del navegador',
  },
  'We have noticed that you’re not in Ontario. At the moment we only provide services to customers located in Ontario.':
    {
      de: 'Du befindest dich nicht in Ontario. Zurzeit bieten wir unsere Dienste nur dort an.',
      es: 'Hemos visto que no estás en Ontario. Por ahora solo prestamos servicio a clientes que se encuentran allí.',
    },

  'Application update available': { de: 'Neue Version verfügbar', es: 'Actualización disponible' },
  'New version of application available.': {
    de: 'Eine neue Version der App ist verfügbar.',
    es: 'Hay una nueva versión de la aplicación.',
  },
  'Install error:': { de: 'Fehler bei der Installation:', es: 'Error de instalación:' },
  'Please, try install later': { de: 'Bitte versuche es später noch einmal', es: 'Inténtalo más tarde' },
  Downloading: { de: 'Wird geladen', es: 'Descargando' },
  Ignore: { de: 'Ignorieren', es: 'Ignorar' },
  Update: { de: 'Aktualisieren', es: 'Actualizar' },
  'Select Color': { de: 'Farbe wählen', es: 'Elige un color' },
  'Select Layout': { de: 'Anordnung wählen', es: 'Elige un diseño' },
  Randomize: { de: 'Zufällig', es: 'Al azar' },
};
