import type { Translations } from '../feature';

/** The texts of the form controls, and what they say of a value that does not pass. */
export const forms: Translations = {
  Country: { de: 'Land', es: 'País' },
  'Invalid date': { de: 'Ungültiges Datum', es: 'Fecha no válida' },
  'Invalid email address': { de: 'Ungültige E-Mail-Adresse', es: 'Correo electrónico no válido' },
  'Invalid nickname': { de: 'Ungültiger Spitzname', es: 'Apodo no válido' },
  'Invalid phone format': { de: 'Ungültige Telefonnummer', es: 'Formato de teléfono no válido' },
  'Hide password': { de: 'Passwort verbergen', es: 'Ocultar contraseña' },
  'Must be at least 8 characters (English letters and numbers) and not identical to the username or email. Must not contain spaces':
    {
      de: 'Mindestens 8 Zeichen (englische Buchstaben und Ziffern), ohne Leerzeichen und anders als Benutzername und E-Mail',
      es: 'Al menos 8 caracteres (letras inglesas y números), sin espacios y distinta del usuario y del correo',
    },
  'Must be minimum 8 characters (letters and numbers) and not identical to the username or email': {
    de: 'Mindestens 8 Zeichen (Buchstaben und Ziffern), anders als Benutzername und E-Mail',
    es: 'Al menos 8 caracteres (letras y números), distinta del usuario y del correo',
  },
  'Need less than {{max_symbols}} symbols': {
    de: 'Weniger als {{max_symbols}} Zeichen nötig',
    es: 'Se necesitan menos de {{max_symbols}} caracteres',
  },
  'Need more than {{min_symbols}} symbols': {
    de: 'Mehr als {{min_symbols}} Zeichen nötig',
    es: 'Se necesitan más de {{min_symbols}} caracteres',
  },
  'Next page': { de: 'Nächste Seite', es: 'Página siguiente' },
  'No spaces allowed': { de: 'Keine Leerzeichen erlaubt', es: 'No se permiten espacios' },
  'No special symbols allowed': { de: 'Keine Sonderzeichen erlaubt', es: 'No se permiten símbolos especiales' },
  'No special symbols and digits allowed': {
    de: 'Keine Sonderzeichen und Ziffern erlaubt',
    es: 'No se permiten símbolos especiales ni números',
  },
  'Nothing found': { de: 'Nichts gefunden', es: 'No hay resultados' },
  Ok: { de: 'OK', es: 'Aceptar' },
  Page: { de: 'Seite', es: 'Página' },
  Phone: { de: 'Telefon', es: 'Teléfono' },
  'Please, enter captcha': { de: 'Captcha eingeben', es: 'Introduce el captcha' },
  'Please enter a valid value': { de: 'Bitte gib einen gültigen Wert ein', es: 'Introduce un valor válido' },
  'Previous page': { de: 'Vorherige Seite', es: 'Página anterior' },
  Refresh: { de: 'Aktualisieren', es: 'Actualizar' },
  'Select date': { de: 'Datum wählen', es: 'Selecciona la fecha' },
  'Show password': { de: 'Passwort anzeigen', es: 'Mostrar contraseña' },
  'This field can not be empty': { de: 'Dieses Feld darf nicht leer sein', es: 'Este campo no puede estar vacío' },
  'Use only latin letters': { de: 'Nur lateinische Buchstaben', es: 'Usa solo letras latinas' },
  'User must be older than 18 years': {
    de: 'Du musst älter als 18 Jahre sein',
    es: 'Debes tener más de 18 años',
  },
};
