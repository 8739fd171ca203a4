import type { Translations } from '../../feature';

/** Error messages of the server about signing in. */
export const accountTexts: Translations = {
  'Wrong login or password': {
    de: 'Login oder Passwort ist falsch',
    es: 'Usuario o contraseña incorrectos',
    'pt-br': 'Login ou senha incorretos',
    ja: 'ログイン名またはパスワードが違います',
  },
  'The characters are wrong': {
    de: 'Die Zeichen stimmen nicht',
    es: 'Los caracteres no son correctos',
    'pt-br': 'Os caracteres estão errados',
    ja: '文字が違います',
  },
  'Enter the code of your authenticator app': {
    de: 'Gib den Code deiner Authentifizierungs-App ein',
    es: 'Introduce el código de tu app de autenticación',
    'pt-br': 'Digite o código do seu aplicativo autenticador',
    ja: '認証アプリのコードを入力してください',
  },
  'The code is wrong': {
    de: 'Der Code ist falsch',
    es: 'El código no es correcto',
    'pt-br': 'O código está errado',
    ja: 'コードが違います',
  },
  'Please confirm that you are human': {
    de: 'Bitte bestätige, dass du ein Mensch bist',
    es: 'Confirma que eres una persona',
    'pt-br': 'Confirme que você é humano',
    ja: 'ロボットではないことを確認してください',
  },
  'Too many attempts. Try again in 10 minutes': {
    de: 'Zu viele Versuche. Versuche es in 10 Minuten noch einmal',
    es: 'Demasiados intentos. Vuelve a intentarlo en 10 minutos',
    'pt-br': 'Tentativas demais. Tente de novo em 10 minutos',
    ja: '試行回数が多すぎます。10分後にもう一度お試しください',
  },
  'You have entered a wrong password several times. You can set a new one here': {
    de: 'Du hast mehrmals ein falsches Passwort eingegeben. Hier kannst du ein neues festlegen',
    es: 'Has introducido una contraseña incorrecta varias veces. Aquí puedes crear una nueva',
    'pt-br': 'Você digitou a senha errada várias vezes. Crie uma nova aqui',
    ja: 'パスワードを複数回間違えました。ここで新しく設定できます',
  },
  'Your address is confirmed. Go back to the app and sign in.': {
    de: 'Deine Adresse ist bestätigt. Geh zurück zur App und melde dich an.',
    es: 'Tu dirección está confirmada. Vuelve a la aplicación e inicia sesión.',
    'pt-br': 'Seu endereço foi confirmado. Volte ao aplicativo e entre.',
    ja: 'メールアドレスが確認されました。アプリに戻ってログインしてください。',
  },
  'Choose a new password': {
    de: 'Wähle ein neues Passwort',
    es: 'Elige una nueva contraseña',
    'pt-br': 'Escolha uma nova senha',
    ja: '新しいパスワードを設定',
  },
  'At least 8 characters': {
    de: 'Mindestens 8 Zeichen',
    es: 'Al menos 8 caracteres',
    'pt-br': 'Pelo menos 8 caracteres',
    ja: '8文字以上',
  },
  'Your password has been changed': {
    de: 'Dein Passwort ist geändert',
    es: 'Tu contraseña ha cambiado',
    'pt-br': 'Sua senha foi alterada',
    ja: 'パスワードを変更しました',
  },
  'This link has expired': {
    de: 'Dieser Link ist abgelaufen',
    es: 'Este enlace ha caducado',
    'pt-br': 'Este link expirou',
    ja: 'このリンクの有効期限が切れています',
  },
  'Please sign in': {
    de: 'Bitte melde dich an',
    es: 'Inicia sesión',
    'pt-br': 'Faça login',
    ja: 'ログインしてください',
  },
  'Please sign in by password': {
    de: 'Bitte melde dich mit dem Passwort an',
    es: 'Inicia sesión con tu contraseña',
    'pt-br': 'Entre com sua senha',
    ja: 'パスワードでログインしてください',
  },
  'The passwords differ': {
    de: 'Die Passwörter stimmen nicht überein',
    es: 'Las contraseñas no coinciden',
    'pt-br': 'As senhas são diferentes',
    ja: 'パスワードが一致しません',
  },
  'We could not check your position. Please try again.': {
    de: 'Wir konnten deinen Standort nicht prüfen. Bitte versuche es noch einmal.',
    es: 'No hemos podido comprobar tu ubicación. Inténtalo de nuevo.',
    'pt-br': 'Não foi possível verificar a sua localização. Tente novamente.',
    ja: '位置情報を確認できませんでした。もう一度お試しください。',
  },
  'The security check did not answer. Please try again.': {
    de: 'Die Sicherheitsprüfung hat nicht geantwortet. Bitte versuche es noch einmal.',
    es: 'La comprobación de seguridad no ha respondido. Inténtalo de nuevo.',
    'pt-br': 'A verificação de segurança não respondeu. Tente novamente.',
    ja: 'セキュリティチェックが応答しませんでした。もう一度お試しください。',
  },
};
