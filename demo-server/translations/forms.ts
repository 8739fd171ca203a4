import type { Translations } from '../feature';

/** Form controls and their validation errors. */
export const forms: Translations = {
  Country: { de: 'Land', es: 'País', 'pt-br': 'País', ja: '国' },
  'Invalid date': { de: 'Ungültiges Datum', es: 'Fecha no válida', 'pt-br': 'Data inválida', ja: '日付が無効です' },
  'Invalid email address': {
    de: 'Ungültige E-Mail-Adresse',
    es: 'Correo electrónico no válido',
    'pt-br': 'E-mail inválido',
    ja: 'メールアドレスが無効です',
  },
  'Invalid nickname': {
    de: 'Ungültiger Spitzname',
    es: 'Apodo no válido',
    'pt-br': 'Apelido inválido',
    ja: 'ニックネームが無効です',
  },
  'Invalid phone format': {
    de: 'Ungültige Telefonnummer',
    es: 'Formato de teléfono no válido',
    'pt-br': 'Formato de telefone inválido',
    ja: '電話番号の形式が無効です',
  },
  'Hide password': {
    de: 'Passwort verbergen',
    es: 'Ocultar contraseña',
    'pt-br': 'Ocultar senha',
    ja: 'パスワードを隠す',
  },
  'Must be at least 8 characters (English letters and numbers) and not identical to the username or email. Must not contain spaces':
    {
      de: 'Mindestens 8 Zeichen (englische Buchstaben und Ziffern), ohne Leerzeichen und anders als Benutzername und E-Mail',
      es: 'Al menos 8 caracteres (letras inglesas y números), sin espacios y distinta del usuario y del correo',
      'pt-br':
        'Pelo menos 8 caracteres (letras inglesas e números), diferente do nome de usuário e do e-mail. Sem espaços',
      ja: '8文字以上（英字と数字）で、ユーザー名やメールアドレスと異なるものにしてください。スペースは使用できません',
    },
  'Must be minimum 8 characters (letters and numbers) and not identical to the username or email': {
    de: 'Mindestens 8 Zeichen (Buchstaben und Ziffern), anders als Benutzername und E-Mail',
    es: 'Al menos 8 caracteres (letras y números), distinta del usuario y del correo',
    'pt-br': 'Mínimo de 8 caracteres (letras e números), diferente do nome de usuário e do e-mail',
    ja: '8文字以上（英字と数字）で、ユーザー名やメールアドレスと異なるものにしてください',
  },
  'Need less than {{max_symbols}} symbols': {
    en: 'Use fewer than {{max_symbols}} characters',
    de: 'Weniger als {{max_symbols}} Zeichen nötig',
    es: 'Se necesitan menos de {{max_symbols}} caracteres',
    'pt-br': 'Use menos de {{max_symbols}} caracteres',
    ja: '{{max_symbols}}文字未満で入力してください',
  },
  'Need more than {{min_symbols}} symbols': {
    en: 'Use more than {{min_symbols}} characters',
    de: 'Mehr als {{min_symbols}} Zeichen nötig',
    es: 'Se necesitan más de {{min_symbols}} caracteres',
    'pt-br': 'Use mais de {{min_symbols}} caracteres',
    ja: '{{min_symbols}}文字より多く入力してください',
  },
  'Next page': { de: 'Nächste Seite', es: 'Página siguiente', 'pt-br': 'Próxima página', ja: '次のページ' },
  'No spaces allowed': {
    de: 'Keine Leerzeichen erlaubt',
    es: 'No se permiten espacios',
    'pt-br': 'Não use espaços',
    ja: 'スペースは使用できません',
  },
  'No special symbols allowed': {
    de: 'Keine Sonderzeichen erlaubt',
    es: 'No se permiten símbolos especiales',
    'pt-br': 'Não use símbolos especiais',
    ja: '記号は使用できません',
  },
  'No special symbols and digits allowed': {
    de: 'Keine Sonderzeichen und Ziffern erlaubt',
    es: 'No se permiten símbolos especiales ni números',
    'pt-br': 'Não use símbolos especiais nem números',
    ja: '記号と数字は使用できません',
  },
  'Nothing found': {
    de: 'Nichts gefunden',
    es: 'No hay resultados',
    'pt-br': 'Nada encontrado',
    ja: '見つかりませんでした',
  },
  Ok: { de: 'OK', es: 'Aceptar', 'pt-br': 'Ok', ja: 'OK' },
  Page: { de: 'Seite', es: 'Página', 'pt-br': 'Página', ja: 'ページ' },
  Phone: { de: 'Telefon', es: 'Teléfono' },
  'Please, enter captcha': {
    en: 'Enter the characters',
    de: 'Captcha eingeben',
    es: 'Introduce el captcha',
    'pt-br': 'Digite o captcha',
    ja: '画像の文字を入力',
  },
  'Please enter a valid value': {
    de: 'Bitte gib einen gültigen Wert ein',
    es: 'Introduce un valor válido',
    'pt-br': 'Digite um valor válido',
    ja: '有効な値を入力してください',
  },
  'Previous page': { de: 'Vorherige Seite', es: 'Página anterior', 'pt-br': 'Página anterior', ja: '前のページ' },
  Refresh: { de: 'Aktualisieren', es: 'Actualizar', 'pt-br': 'Atualizar', ja: '更新' },
  'Select date': { de: 'Datum wählen', es: 'Selecciona la fecha', 'pt-br': 'Escolha a data', ja: '日付を選択' },
  'Show password': {
    de: 'Passwort anzeigen',
    es: 'Mostrar contraseña',
    'pt-br': 'Mostrar senha',
    ja: 'パスワードを表示',
  },
  'Please choose one from the list': {
    de: 'Bitte wähle etwas aus der Liste',
    es: 'Elige una opción de la lista',
    'pt-br': 'Escolha uma opção da lista',
    ja: 'リストから選択してください',
  },
  'This field can not be empty': {
    de: 'Dieses Feld darf nicht leer sein',
    es: 'Este campo no puede estar vacío',
    'pt-br': 'Este campo não pode ficar vazio',
    ja: 'この項目は必須です',
  },
  'Use only latin letters': {
    de: 'Nur lateinische Buchstaben',
    es: 'Usa solo letras latinas',
    'pt-br': 'Use apenas letras latinas',
    ja: 'ラテン文字のみ使用できます',
  },
  'User must be older than 18 years': {
    en: 'You must be at least 18 years old',
    de: 'Du musst älter als 18 Jahre sein',
    es: 'Debes tener más de 18 años',
    'pt-br': 'É preciso ter mais de 18 anos',
    ja: '18歳以上である必要があります',
  },
};
