import type { Translations } from '../feature';

/** The texts of the shell and of what every feature uses. */
export const shared: Translations = {
  Back: { de: 'Zurück', es: 'Atrás', 'pt-br': 'Voltar', ja: '戻る' },
  'Bet slip': { de: 'Wettschein', es: 'Cupón', 'pt-br': 'Bilhete', ja: 'ベットスリップ' },
  Casino: { de: 'Casino', es: 'Casino', 'pt-br': 'Cassino', ja: 'カジノ' },
  Close: { de: 'Schließen', es: 'Cerrar', 'pt-br': 'Fechar', ja: '閉じる' },
  'Coming soon': { de: 'Demnächst', es: 'Próximamente', 'pt-br': 'Em breve', ja: '近日公開' },
  Deposit: { de: 'Einzahlen', es: 'Depositar', 'pt-br': 'Depositar', ja: '入金' },
  Explore: { de: 'Entdecken', es: 'Descubrir', 'pt-br': 'Explorar', ja: '見つける' },
  Gifts: { de: 'Boni', es: 'Regalos', 'pt-br': 'Presentes', ja: 'ギフト' },
  'Hello There!': { de: 'Hallo!', es: '¡Hola!', 'pt-br': 'Olá!', ja: 'こんにちは！' },
  Help: { de: 'Hilfe', es: 'Ayuda', 'pt-br': 'Ajuda', ja: 'ヘルプ' },
  Home: { de: 'Startseite', es: 'Inicio', 'pt-br': 'Início', ja: 'ホーム' },
  Language: { de: 'Sprache', es: 'Idioma', 'pt-br': 'Idioma', ja: '言語' },
  Limits: { de: 'Limits', es: 'Límites', 'pt-br': 'Limites', ja: '制限' },
  Live: { de: 'Live', es: 'En vivo', 'pt-br': 'Ao vivo', ja: 'ライブ' },
  'Log out': { de: 'Abmelden', es: 'Cerrar sesión', 'pt-br': 'Sair', ja: 'ログアウト' },
  Lotteries: { de: 'Lotterien', es: 'Loterías', 'pt-br': 'Loterias', ja: '宝くじ' },
  Menu: { de: 'Menü', es: 'Menú', 'pt-br': 'Menu', ja: 'メニュー' },
  'My account': { de: 'Mein Konto', es: 'Mi cuenta', 'pt-br': 'Minha conta', ja: 'マイアカウント' },
  'OOOPS! Page not found or does not exist': {
    de: 'Hoppla! Diese Seite gibt es nicht',
    es: '¡Vaya! Esta página no existe',
    'pt-br': 'Opa! Esta página não existe',
    ja: 'ページが見つかりません',
  },
  Next: { de: 'Weiter', es: 'Siguiente', 'pt-br': 'Próximo', ja: '次へ' },
  Offline: { de: 'Offline', es: 'Sin conexión', 'pt-br': 'Sem conexão', ja: 'オフライン' },
  'Please use our navigation menu': {
    de: 'Bitte nutzen Sie unser Menü',
    es: 'Utiliza nuestro menú de navegación',
    'pt-br': 'Use o nosso menu de navegação',
    ja: 'メニューからお選びください',
  },
  'Press to refresh': {
    de: 'Zum Aktualisieren tippen',
    es: 'Pulsa para actualizar',
    'pt-br': 'Toque para atualizar',
    ja: 'タップして更新',
  },
  Previous: { de: 'Zurück', es: 'Anterior', 'pt-br': 'Anterior', ja: '前へ' },
  Profile: { de: 'Profil', es: 'Perfil', 'pt-br': 'Perfil', ja: 'プロフィール' },
  Promo: { de: 'Aktionen', es: 'Promos', 'pt-br': 'Promos', ja: 'プロモ' },
  Shop: { de: 'Shop', es: 'Tienda', 'pt-br': 'Loja', ja: 'ショップ' },
  'Sign up': { de: 'Registrieren', es: 'Regístrate', 'pt-br': 'Cadastre-se', ja: '新規登録' },
  Sport: { de: 'Sport', es: 'Deportes', 'pt-br': 'Esportes', ja: 'スポーツ' },
  Support: { de: 'Support', es: 'Soporte', 'pt-br': 'Suporte', ja: 'サポート' },
  'To display this page, an internet connection is required.': {
    de: 'Diese Seite braucht eine Internetverbindung.',
    es: 'Esta página necesita conexión a internet.',
    'pt-br': 'Esta página precisa de conexão com a internet.',
    ja: 'このページの表示にはインターネット接続が必要です。',
  },
  Tournaments: { de: 'Turniere', es: 'Torneos', 'pt-br': 'Torneios', ja: 'トーナメント' },
  Trading: { de: 'Trading', es: 'Trading', 'pt-br': 'Trading', ja: 'トレード' },
  Transactions: { de: 'Transaktionen', es: 'Transacciones', 'pt-br': 'Transações', ja: '取引履歴' },
  'Try again': { de: 'Erneut versuchen', es: 'Reintentar', 'pt-br': 'Tentar de novo', ja: 'もう一度' },
  'We are so sorry but we do not allow visitors from your country.': {
    de: 'Leider dürfen wir Besucher aus Ihrem Land nicht einlassen.',
    es: 'Lo sentimos, no admitimos visitantes de tu país.',
    'pt-br': 'Sentimos muito, mas não aceitamos visitantes do seu país.',
    ja: '申し訳ございませんが、お住まいの国からはご利用いただけません。',
  },

  'Copy to clipboard success': { de: 'In die Zwischenablage kopiert', es: 'Copiado al portapapeles' },
  'Server error': { de: 'Serverfehler', es: 'Error del servidor', 'pt-br': 'Erro do servidor', ja: 'サーバーエラー' },
  'Thanks and good luck!': { de: 'Danke und viel Glück!', es: '¡Gracias y buena suerte!' },
  'To find out the reason of account block please contact online chat support or by email': {
    de: 'Den Grund der Sperre nennt Ihnen unser Support im Chat oder per E-Mail',
    es: 'Para conocer el motivo del bloqueo, contacta con el soporte por chat o por correo electrónico',
  },
  "You have been logged out because you haven't accepted the updated {{document}}": {
    de: 'Sie wurden abgemeldet, weil Sie dieses Dokument in der neuen Fassung nicht angenommen haben: {{document}}',
    es: 'Se ha cerrado tu sesión porque no has aceptado la versión actualizada de: {{document}}',
  },
  'Your Account has been frozen because your registration details match another account on our system. If you feel that this has been done in error, please contact Customer Support via live chat or the following email address: {{support}}':
    {
      de: 'Ihr Konto wurde eingefroren, weil Ihre Angaben zu einem anderen Konto passen. Falls das ein Irrtum ist, wenden Sie sich bitte im Chat oder per E-Mail an den Support: {{support}}',
      es: 'Tu cuenta se ha congelado porque tus datos coinciden con los de otra cuenta. Si crees que es un error, contacta con el soporte por chat o por correo electrónico: {{support}}',
    },
  'Your Email has been confirmed!': { de: 'Ihre E-Mail-Adresse ist bestätigt!', es: '¡Tu correo está confirmado!' },
  'Your account is blocked!': { de: 'Ihr Konto ist gesperrt!', es: '¡Tu cuenta está bloqueada!' },
  'Your status upgraded! Now you are': {
    de: 'Ihr Status ist gestiegen! Jetzt sind Sie',
    es: '¡Has subido de nivel! Ahora eres',
  },
  'Your wallet is successfully verified!': { de: 'Ihre Wallet ist bestätigt!', es: '¡Tu monedero está verificado!' },

  'Sign up within a few easy steps and enjoy a variety of welcome bonuses!': {
    de: 'In wenigen Schritten registrieren und Willkommensboni genießen!',
    es: '¡Regístrate en unos pocos pasos y disfruta de los bonos de bienvenida!',
  },
  'No-deposit bonus is available! \n Click here to claim it!': {
    de: 'Ein Bonus ohne Einzahlung wartet! \n Hier tippen und abholen!',
    es: '¡Tienes un bono sin depósito! \n ¡Pulsa aquí para recibirlo!',
  },
  'Click here to open cashier, select bonuses, make a deposit and enjoy playing!': {
    de: 'Hier geht es zur Kasse: Bonus wählen, einzahlen und losspielen!',
    es: 'Abre aquí la caja, elige tus bonos, deposita y ¡a jugar!',
  },
};
