import type { Translations } from '../../feature';

export const registrationTexts: Translations = {
  'Welcome gifts for you!': { de: 'Willkommensgeschenke für dich!', es: '¡Regalos de bienvenida para ti!' },
  'on your first deposit': { de: 'auf deine erste Einzahlung', es: 'en tu primer depósito' },
  '200 free spins': { de: '200 Freispiele', es: '200 giros gratis' },
  'across 10 days': { de: 'an 10 Tagen', es: 'en 10 días' },
  'There is an account with this already': {
    de: 'Damit gibt es schon ein Konto',
    es: 'Ya existe una cuenta con estos datos',
  },
  'Please say how we can reach you': {
    de: 'Bitte sag uns, wie wir dich erreichen',
    es: 'Indícanos cómo podemos contactarte',
  },
  'The password is too short': { de: 'Das Passwort ist zu kurz', es: 'La contraseña es demasiado corta' },
  'You must be at least 18 years old': {
    de: 'Du musst mindestens 18 Jahre alt sein',
    es: 'Debes tener al menos 18 años',
  },
  'This field can not be empty': { de: 'Dieses Feld darf nicht leer sein', es: 'Este campo no puede estar vacío' },
  'Please wait a minute before you ask for another SMS': {
    de: 'Bitte warte eine Minute, bevor du eine weitere SMS anforderst',
    es: 'Espera un minuto antes de pedir otro SMS',
  },
  'Cannot set this email. Please, take another or contact support': {
    de: 'Diese E-Mail-Adresse geht nicht. Bitte nimm eine andere oder wende dich an den Support',
    es: 'No se puede usar este correo. Elige otro o contacta con soporte',
  },
  'An unexpected error occurred. Please try again later': {
    de: 'Ein unerwarteter Fehler ist aufgetreten. Bitte versuche es später noch einmal',
    es: 'Se ha producido un error inesperado. Inténtalo de nuevo más tarde',
  },
  'We have sent a confirmation link to your email address. Please check your mailbox and confirm your new email address.':
    {
      de: 'Wir haben dir einen Bestätigungslink geschickt. Bitte sieh in dein Postfach und bestätige deine neue E-Mail-Adresse.',
      es: 'Te hemos enviado un enlace de confirmación. Revisa tu correo y confirma tu nueva dirección.',
    },
  'Your email is already confirmed!': {
    de: 'Deine E-Mail-Adresse ist schon bestätigt!',
    es: '¡Tu correo ya está confirmado!',
  },
  'Oops! Something went wrong. Please contact Customer Support via the online chat': {
    de: 'Hoppla! Etwas ist schiefgegangen. Bitte wende dich im Chat an den Kundendienst',
    es: '¡Vaya! Algo ha ido mal. Contacta con atención al cliente por el chat',
  },
  'Password was successfully changed!': { de: 'Das Passwort wurde geändert!', es: '¡La contraseña se ha cambiado!' },
  'Password was not changed!': { de: 'Das Passwort wurde nicht geändert!', es: '¡La contraseña no se ha cambiado!' },
};
