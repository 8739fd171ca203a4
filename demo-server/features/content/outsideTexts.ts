import type { OutsideTexts } from '../../feature';

/** What the sportsbook says. */
export const sportsbookTexts: OutsideTexts = {
  Football: { de: 'Fußball', es: 'Fútbol', 'pt-br': 'Futebol', ja: 'サッカー' },
  Tennis: { de: 'Tennis', es: 'Tenis', 'pt-br': 'Tênis', ja: 'テニス' },
  Basketball: { de: 'Basketball', es: 'Baloncesto', 'pt-br': 'Basquete', ja: 'バスケットボール' },
  'Ice hockey': { de: 'Eishockey', es: 'Hockey sobre hielo', 'pt-br': 'Hóquei no gelo', ja: 'アイスホッケー' },
  All: { de: 'Alle', es: 'Todo', 'pt-br': 'Todos', ja: 'すべて' },
  Draw: { de: 'Unentschieden', es: 'Empate', 'pt-br': 'Empate', ja: '引き分け' },
  Deposit: { de: 'Einzahlen', es: 'Depositar', 'pt-br': 'Depositar', ja: '入金' },
  'Sign in': { de: 'Anmelden', es: 'Iniciar sesión', 'pt-br': 'Entrar', ja: 'ログイン' },
  'Sign up': { de: 'Registrieren', es: 'Registrarse', 'pt-br': 'Cadastrar-se', ja: '新規登録' },
  'Session runs out': {
    de: 'Sitzung läuft ab',
    es: 'La sesión caduca',
    'pt-br': 'A sessão expira',
    ja: 'セッション切れ',
  },
  'Bet slip': { de: 'Wettschein', es: 'Boleto de apuestas', 'pt-br': 'Boletim de apostas', ja: 'ベットスリップ' },
  'My bet slip': { de: 'Mein Wettschein', es: 'Mi boleto', 'pt-br': 'Meu boletim', ja: 'マイベットスリップ' },
  'Tap on odds to bet on them.': {
    de: 'Tippe auf eine Quote, um darauf zu wetten.',
    es: 'Toca una cuota para apostar.',
    'pt-br': 'Toque em uma odd para apostar.',
    ja: 'オッズをタップしてベットしましょう。',
  },
  'Bet €1 on each of {{count}}': {
    de: 'Je 1 € setzen ({{count}})',
    es: 'Apostar 1 € a cada una ({{count}})',
    'pt-br': 'Apostar € 1 em cada ({{count}})',
    ja: 'それぞれに€1をベット（{{count}}件）',
  },
  'Your bets are placed. Good luck!': {
    de: 'Deine Wetten sind platziert. Viel Glück!',
    es: 'Tus apuestas están hechas. ¡Suerte!',
    'pt-br': 'Suas apostas foram feitas. Boa sorte!',
    ja: 'ベットを受け付けました。幸運を！',
  },
  'Half-time? Spin a round in the casino': {
    de: 'Halbzeit? Dreh eine Runde im Casino',
    es: '¿Descanso? Una ronda en el casino',
    'pt-br': 'Intervalo? Uma rodada no cassino',
    ja: 'ハーフタイムはカジノでひと回し',
  },
  'Your balance is too low': {
    de: 'Dein Guthaben reicht nicht',
    es: 'Tu saldo no es suficiente',
    'pt-br': 'Seu saldo é insuficiente',
    ja: '残高が足りません',
  },
  'Your play is paused': {
    de: 'Du machst gerade Spielpause',
    es: 'Tu juego está en pausa',
    'pt-br': 'Seu jogo está pausado',
    ja: 'プレイを一時停止中です',
  },
  'No connection. See your balance before you bet again': {
    de: 'Keine Verbindung. Sieh auf dein Guthaben, bevor du neu wettest',
    es: 'Sin conexión. Mira tu saldo antes de volver a apostar',
    'pt-br': 'Sem conexão. Veja seu saldo antes de apostar de novo',
    ja: '接続できません。残高を確認してから再度ベットしてください',
  },
  'Please sign in again': {
    de: 'Bitte melde dich neu an',
    es: 'Vuelve a iniciar sesión',
    'pt-br': 'Entre novamente',
    ja: 'もう一度ログインしてください',
  },
};

/** What the trading terminal says. */
export const tradingTexts: OutsideTexts = {
  Gold: { de: 'Gold', es: 'Oro', 'pt-br': 'Ouro', ja: '金' },
  'Euro / Dollar': { de: 'Euro / Dollar', es: 'Euro / Dólar', 'pt-br': 'Euro / Dólar', ja: 'ユーロ / ドル' },
  Bitcoin: { de: 'Bitcoin', es: 'Bitcoin', 'pt-br': 'Bitcoin', ja: 'ビットコイン' },
  Oil: { de: 'Öl', es: 'Petróleo', 'pt-br': 'Petróleo', ja: '原油' },
  Assets: { de: 'Werte', es: 'Activos', 'pt-br': 'Ativos', ja: '銘柄' },
  Up: { de: 'Steigt', es: 'Sube', 'pt-br': 'Sobe', ja: '上がる' },
  Down: { de: 'Fällt', es: 'Baja', 'pt-br': 'Cai', ja: '下がる' },
  'Where will the price be in five seconds?': {
    de: 'Wo steht der Kurs in fünf Sekunden?',
    es: '¿Dónde estará el precio en cinco segundos?',
    'pt-br': 'Onde estará o preço em cinco segundos?',
    ja: '5秒後の価格は？',
  },
  'Sign in to trade': {
    de: 'Melde dich an, um zu handeln',
    es: 'Inicia sesión para operar',
    'pt-br': 'Entre para negociar',
    ja: 'ログインして取引する',
  },
  'Up from {{price}} …': {
    de: 'Steigt er über {{price}}? …',
    es: 'Subirá de {{price}} …',
    'pt-br': 'Vai subir de {{price}} …',
    ja: '{{price}}から上がる…',
  },
  'Down from {{price}} …': {
    de: 'Fällt er unter {{price}}? …',
    es: 'Bajará de {{price}} …',
    'pt-br': 'Vai cair de {{price}} …',
    ja: '{{price}}から下がる…',
  },
  'You were right!': { de: 'Richtig!', es: '¡Has acertado!', 'pt-br': 'Você acertou!', ja: '当たりです！' },
  'Not this time.': { de: 'Diesmal nicht.', es: 'Esta vez no.', 'pt-br': 'Desta vez não.', ja: '今回は残念。' },
};
