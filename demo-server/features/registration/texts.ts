/*
 * Holds the German, Spanish, Brazilian Portuguese and Japanese wording of the messages around
 * registration, confirmation and passwords. The English sentence itself is the key, which is why
 * no entry has an English version. The registration feature passes the table to translate when it
 * is set up, and its handlers then ask for a text by its English sentence, as in t('This field can
 * not be empty'). Nothing here runs; the table is plain data.
 */
import type { Translations } from '../../feature';

/**
 * A key has to equal the sentence used in the code character by character, including the full
 * stop, the exclamation mark or the curly apostrophe in “isn’t”. Rewording an English message
 * therefore means changing its key here too. Each entry has the same four languages, and 'pt-br'
 * is quoted because of its hyphen. Numbers such as 200 free spins, 10 days or 18 years are written
 * out in the key and in each translation, so a new number has to be changed in five places. The
 * German and Spanish texts address the player informally, which new entries should keep up.
 */
export const registrationTexts: Translations = {
  'Welcome gifts for you!': {
    de: 'Willkommensgeschenke für dich!',
    es: '¡Regalos de bienvenida para ti!',
    'pt-br': 'Presentes de boas-vindas para você!',
    ja: 'ウェルカムギフトをどうぞ！',
  },
  'on your first deposit': {
    de: 'auf deine erste Einzahlung',
    es: 'en tu primer depósito',
    'pt-br': 'no seu primeiro depósito',
    ja: '初回入金に',
  },
  '200 free spins': {
    de: '200 Freispiele',
    es: '200 giros gratis',
    'pt-br': '200 rodadas grátis',
    ja: '200フリースピン',
  },
  'across 10 days': { de: 'an 10 Tagen', es: 'en 10 días', 'pt-br': 'em 10 dias', ja: '10日間にわたって' },
  'Your account is there. Please sign in': {
    de: 'Dein Konto ist da. Bitte melde dich an',
    es: 'Tu cuenta ya está creada. Inicia sesión',
    'pt-br': 'Sua conta está pronta. Entre nela',
    ja: 'アカウントが作成されました。ログインしてください',
  },
  'There is an account with this already': {
    de: 'Damit gibt es schon ein Konto',
    es: 'Ya existe una cuenta con estos datos',
    'pt-br': 'Já existe uma conta com estes dados',
    ja: 'この情報のアカウントはすでに存在します',
  },
  'The code you entered isn’t correct': {
    de: 'Der eingegebene Code stimmt nicht',
    es: 'El código que has introducido no es correcto',
    'pt-br': 'O código que você digitou não está correto',
    ja: '入力したコードが正しくありません',
  },
  'Your address is already confirmed': {
    de: 'Deine Adresse ist schon bestätigt',
    es: 'Tu dirección ya está confirmada',
    'pt-br': 'Seu endereço já está confirmado',
    ja: 'このアドレスはすでに確認済みです',
  },
  'Please say how we can reach you': {
    de: 'Bitte sag uns, wie wir dich erreichen',
    es: 'Indícanos cómo podemos contactarte',
    'pt-br': 'Diga como podemos falar com você',
    ja: 'ご連絡先を入力してください',
  },
  'You must be at least 18 years old': {
    de: 'Du musst mindestens 18 Jahre alt sein',
    es: 'Debes tener al menos 18 años',
    'pt-br': 'É preciso ter pelo menos 18 anos',
    ja: '18歳以上である必要があります',
  },
  'This field can not be empty': {
    de: 'Dieses Feld darf nicht leer sein',
    es: 'Este campo no puede estar vacío',
    'pt-br': 'Este campo não pode ficar vazio',
    ja: 'この項目は必須です',
  },
  'Please wait a minute before you ask for another SMS': {
    de: 'Bitte warte eine Minute, bevor du eine weitere SMS anforderst',
    es: 'Espera un minuto antes de pedir otro SMS',
    'pt-br': 'Espere um minuto antes de pedir outro SMS',
    ja: '次のSMSをリクエストするまで1分お待ちください',
  },
  'Cannot set this email. Please, take another or contact support': {
    de: 'Diese E-Mail-Adresse geht nicht. Bitte nimm eine andere oder wende dich an den Support',
    es: 'No se puede usar este correo. Elige otro o contacta con soporte',
    'pt-br': 'Não é possível usar este e-mail. Escolha outro ou fale com o suporte',
    ja: 'このメールアドレスは設定できません。別のものを使うか、サポートにお問い合わせください',
  },
  'An unexpected error occurred. Please try again later': {
    de: 'Ein unerwarteter Fehler ist aufgetreten. Bitte versuche es später noch einmal',
    es: 'Se ha producido un error inesperado. Inténtalo de nuevo más tarde',
    'pt-br': 'Ocorreu um erro inesperado. Tente novamente mais tarde',
    ja: '予期しないエラーが発生しました。後でもう一度お試しください',
  },
  'We have sent a confirmation link to your email address. Please check your mailbox and confirm your new email address.':
    {
      de: 'Wir haben dir einen Bestätigungslink geschickt. Bitte sieh in dein Postfach und bestätige deine neue E-Mail-Adresse.',
      es: 'Te hemos enviado un enlace de confirmación. Revisa tu correo y confirma tu nueva dirección.',
      'pt-br':
        'Enviamos um link de confirmação para o seu e-mail. Verifique sua caixa de entrada e confirme o novo endereço.',
      ja: '確認リンクをメールでお送りしました。受信トレイをご確認のうえ、新しいメールアドレスを確認してください。',
    },
  'Your email is already confirmed!': {
    de: 'Deine E-Mail-Adresse ist schon bestätigt!',
    es: '¡Tu correo ya está confirmado!',
    'pt-br': 'Seu e-mail já foi confirmado!',
    ja: 'メールアドレスは確認済みです！',
  },
  'Oops! Something went wrong. Please contact Customer Support via the online chat': {
    de: 'Hoppla! Etwas ist schiefgegangen. Bitte wende dich im Chat an den Kundendienst',
    es: '¡Vaya! Algo ha ido mal. Contacta con atención al cliente por el chat',
    'pt-br': 'Ops! Algo deu errado. Fale com o Suporte ao Cliente pelo chat on-line',
    ja: '問題が発生しました。オンラインチャットでカスタマーサポートにお問い合わせください',
  },
  'Password was successfully changed!': {
    de: 'Das Passwort wurde geändert!',
    es: '¡La contraseña se ha cambiado!',
    'pt-br': 'Senha alterada com sucesso!',
    ja: 'パスワードを変更しました！',
  },
  'Password was not changed!': {
    de: 'Das Passwort wurde nicht geändert!',
    es: '¡La contraseña no se ha cambiado!',
    'pt-br': 'A senha não foi alterada!',
    ja: 'パスワードは変更されませんでした！',
  },
};
