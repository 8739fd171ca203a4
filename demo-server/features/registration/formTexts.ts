import type { Translations } from '../../feature';

/** What the pages of the registration and of missing fields say. */
export const formTexts: Translations = {
  Account: { de: 'Konto', es: 'Cuenta' },
  'Personal info': { de: 'Über dich', es: 'Sobre ti' },
  Address: { de: 'Adresse', es: 'Dirección' },
  'With e-mail': { de: 'Per E-Mail', es: 'Por correo' },
  'With phone': { de: 'Per Telefon', es: 'Por teléfono' },
  'Or Sign Up with': { de: 'Oder registriere dich mit', es: 'O regístrate con' },
  Finish: { de: 'Fertig', es: 'Finalizar' },

  'Cell phone': { de: 'Handynummer', es: 'Móvil' },
  'Mobile phone': { de: 'Handynummer', es: 'Móvil' },
  'Mobile Number': { de: 'Handynummer', es: 'Número de móvil' },
  Username: { de: 'Benutzername', es: 'Nombre de usuario' },
  'First Name': { de: 'Vorname', es: 'Nombre' },
  'Last Name': { de: 'Nachname', es: 'Apellidos' },
  'Date of Birth': { de: 'Geburtsdatum', es: 'Fecha de nacimiento' },
  'DD / MM / YYYY': { de: 'TT / MM / JJJJ', es: 'DD / MM / AAAA' },
  City: { de: 'Ort', es: 'Ciudad' },
  Street: { de: 'Straße und Hausnummer', es: 'Calle y número' },
  'House Name or Number': { de: 'Hausname oder Hausnummer', es: 'Nombre o número de la casa' },
  'Address line 1': { de: 'Adresszeile 1', es: 'Dirección, línea 1' },
  'Address line 2': { de: 'Adresszeile 2', es: 'Dirección, línea 2' },
  Postcode: { de: 'Postleitzahl', es: 'Código postal' },
  'Bonus Code': { de: 'Bonuscode', es: 'Código de bono' },
  'Bonus code': { de: 'Bonuscode', es: 'Código de bono' },
  'Enter code here': { de: 'Code hier eingeben', es: 'Introduce el código' },
  'Start enter code': { de: 'Code eingeben', es: 'Introduce el código' },
  Occupation: { de: 'Beruf', es: 'Profesión' },
  CPF: { de: 'CPF', es: 'CPF' },
  CURP: { de: 'CURP', es: 'CURP' },
  'xxx.xxx.xxx-xx': { de: 'xxx.xxx.xxx-xx', es: 'xxx.xxx.xxx-xx' },
  'At least 8 characters (letters and numbers)': {
    de: 'Mindestens 8 Zeichen (Buchstaben und Ziffern)',
    es: 'Al menos 8 caracteres (letras y números)',
  },
  'Must be minimum 8 characters (letters and numbers)': {
    de: 'Mindestens 8 Zeichen (Buchstaben und Ziffern)',
    es: 'Al menos 8 caracteres (letras y números)',
  },

  'Must be at least 8 characters (English letters and numbers). Must not contain spaces.': {
    de: 'Mindestens 8 Zeichen (Buchstaben von A bis Z und Ziffern), ohne Leerzeichen.',
    es: 'Al menos 8 caracteres (letras inglesas y números), sin espacios.',
  },
  'Please enter a valid email address': {
    de: 'Bitte gib eine gültige E-Mail-Adresse ein',
    es: 'Introduce una dirección de correo válida',
  },
  'Postcode is not valid': { de: 'Die Postleitzahl ist ungültig', es: 'El código postal no es válido' },
  'Please agree with our terms and conditions': {
    de: 'Bitte stimme unseren Geschäftsbedingungen zu',
    es: 'Acepta nuestros términos y condiciones',
  },
  'You must confirm you are not a PEP/HIO': {
    de: 'Du musst bestätigen, dass du kein PEP/HIO bist',
    es: 'Debes confirmar que no eres PEP/HIO',
  },
  'Something went wrong. Please try again later.': {
    de: 'Etwas ist schiefgegangen. Bitte versuche es später noch einmal.',
    es: 'Algo ha ido mal. Inténtalo de nuevo más tarde.',
  },

  'I agree to receive free spins, exclusive offers and awesome updates via my registered contact details. You can opt out at any time.':
    {
      de: 'Ich möchte Freispiele, exklusive Angebote und Neuigkeiten über meine Kontaktdaten erhalten. Du kannst dich jederzeit abmelden.',
      es: 'Acepto recibir giros gratis, ofertas exclusivas y novedades en mis datos de contacto. Puedes darte de baja cuando quieras.',
    },
  "<span><b>I confirm I’m {{age}}+</b> and agree with <a href='{{termsUrl}}' target='_blank'>the terms and conditions</a>. For more information on how we process your personal data please see our <a href='{{policyUrl}}' target='_blank'>privacy policy</a>.</span>":
    {
      de: "<span><b>Ich bin mindestens {{age}} Jahre alt</b> und stimme den <a href='{{termsUrl}}' target='_blank'>Geschäftsbedingungen</a> zu. Wie wir deine Daten verarbeiten, steht in unserer <a href='{{policyUrl}}' target='_blank'>Datenschutzerklärung</a>.</span>",
      es: "<span><b>Confirmo que tengo {{age}} años o más</b> y acepto <a href='{{termsUrl}}' target='_blank'>los términos y condiciones</a>. Consulta cómo tratamos tus datos en nuestra <a href='{{policyUrl}}' target='_blank'>política de privacidad</a>.</span>",
    },
  "I agree with <a href='{{termsUrl}}' target='_blank'> terms and conditions</a>. For more information on how we process your personal data please see our <a href='{{policyUrl}}' target='_blank'>privacy policy</a>.":
    {
      de: "Ich stimme den <a href='{{termsUrl}}' target='_blank'>Geschäftsbedingungen</a> zu. Wie wir deine Daten verarbeiten, steht in unserer <a href='{{policyUrl}}' target='_blank'>Datenschutzerklärung</a>.",
      es: "Acepto los <a href='{{termsUrl}}' target='_blank'>términos y condiciones</a>. Consulta cómo tratamos tus datos en nuestra <a href='{{policyUrl}}' target='_blank'>política de privacidad</a>.",
    },
  'By checking this box, you acknowledge you are not a Politically Exposed Person (PEP) or Head of an International Organization (HIO), or a family member or close associate of a PEP/HIO. I am not prohibited from wagering in Ontario as defined in':
    {
      de: 'Mit diesem Häkchen bestätigst du, dass du weder eine politisch exponierte Person (PEP) noch Leiter einer internationalen Organisation (HIO) bist und keiner solchen Person nahestehst. Mir ist das Wetten in Ontario nicht verboten, wie beschrieben in',
      es: 'Al marcar esta casilla confirmas que no eres una persona políticamente expuesta (PEP) ni dirigente de una organización internacional (HIO), ni familiar o allegado de una. No tengo prohibido apostar en Ontario según se define en',
    },
  'this list': { de: 'dieser Liste', es: 'esta lista' },

  'Sign Up Now!': { de: 'Jetzt registrieren!', es: '¡Regístrate ya!' },
  'Just a few more clicks to finish registration': {
    de: 'Nur noch wenige Klicks bis zum Ende der Registrierung',
    es: 'Solo unos clics más para terminar el registro',
  },
  'Just a few more clicks and you’ll get access to all kinds of gifts, competitions and great selection of games from leading providers!':
    {
      de: 'Nur noch wenige Klicks, und dich erwarten Geschenke, Wettbewerbe und eine große Auswahl an Spielen führender Anbieter!',
      es: '¡Solo unos clics más y tendrás regalos, competiciones y una gran selección de juegos de los mejores proveedores!',
    },

  'Deposit Bonus': { de: 'Einzahlungsbonus', es: 'Bono de depósito' },
  'Free spins': { de: 'Freispiele', es: 'Giros gratis', 'pt-br': 'Rodadas grátis', ja: 'フリースピン' },
  'Free Bet': { de: 'Gratiswette', es: 'Apuesta gratis' },
  'Welcome Bonuses:': { de: 'Willkommensboni:', es: 'Bonos de bienvenida:' },
  'Up to 200%': { de: 'Bis zu 200 %', es: 'Hasta un 200 %' },
  'or a Free bet': { de: 'oder eine Gratiswette', es: 'o una apuesta gratis' },
};
