import type { OutsideTexts } from '../../feature';

/** The sportsbook. */
export const sportsbookTexts: OutsideTexts = {
  Football: { de: 'Fußball', es: 'Fútbol', 'pt-br': 'Futebol', ja: 'サッカー' },
  Tennis: { de: 'Tennis', es: 'Tenis', 'pt-br': 'Tênis', ja: 'テニス' },
  Basketball: { de: 'Basketball', es: 'Baloncesto', 'pt-br': 'Basquete', ja: 'バスケットボール' },
  'Ice hockey': { de: 'Eishockey', es: 'Hockey sobre hielo', 'pt-br': 'Hóquei no gelo', ja: 'アイスホッケー' },
  'Live score': { de: 'Spielstand', es: 'Marcador en vivo', 'pt-br': 'Placar ao vivo', ja: 'ライブスコア' },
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

/** The trading terminal. */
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

/** The contact form of the support widget. */
export const supportTexts: OutsideTexts = {
  'Clara, Customer Support': {
    de: 'Clara, Kundendienst',
    es: 'Clara, atención al cliente',
    'pt-br': 'Clara, atendimento ao cliente',
    ja: 'カスタマーサポート クララ',
  },
  'Your VIP line': { de: 'Deine VIP-Leitung', es: 'Tu línea VIP', 'pt-br': 'Sua linha VIP', ja: 'VIP専用窓口' },
  'Answers in a minute': {
    de: 'Antwortet in einer Minute',
    es: 'Responde en un minuto',
    'pt-br': 'Responde em um minuto',
    ja: '1分以内に返信します',
  },
  'Type your message': {
    de: 'Deine Nachricht',
    es: 'Escribe tu mensaje',
    'pt-br': 'Digite sua mensagem',
    ja: 'メッセージを入力',
  },
  Send: { de: 'Senden', es: 'Enviar', 'pt-br': 'Enviar', ja: '送信' },
  'Hello{{name}}! What can I do for you?': {
    de: 'Hallo{{name}}! Was kann ich für dich tun?',
    es: '¡Hola{{name}}! ¿En qué puedo ayudarte?',
    'pt-br': 'Olá{{name}}! Como posso ajudar?',
    ja: 'こんにちは{{name}}！ご用件をお聞かせください。',
  },
  'Where is my payout?': {
    de: 'Wo bleibt meine Auszahlung?',
    es: '¿Dónde está mi retiro?',
    'pt-br': 'Onde está o meu saque?',
    ja: '出金はどうなっていますか？',
  },
  'Payouts take up to five minutes once your account is verified. You find yours in the cashier, under Transactions.': {
    de: 'Auszahlungen dauern bis zu fünf Minuten, sobald dein Konto bestätigt ist. Deine findest du an der Kasse unter Zahlungsverlauf.',
    es: 'Los retiros tardan hasta cinco minutos una vez verificada tu cuenta. El tuyo está en la caja, en el historial de transacciones.',
    'pt-br':
      'Os saques levam até cinco minutos depois que sua conta é verificada. O seu está no caixa, no histórico de transações.',
    ja: '本人確認がお済みであれば、出金は5分以内に完了します。キャッシャーの取引履歴でご確認いただけます。',
  },
  'How do I verify my account?': {
    de: 'Wie bestätige ich mein Konto?',
    es: '¿Cómo verifico mi cuenta?',
    'pt-br': 'Como verifico minha conta?',
    ja: '本人確認の方法は？',
  },
  'Open your profile and choose Verification. A photo of your identity card is enough.': {
    de: 'Öffne dein Profil und wähle Verifizierung. Ein Foto deines Ausweises genügt.',
    es: 'Abre tu perfil y elige Verificación. Basta con una foto de tu documento de identidad.',
    'pt-br': 'Abra seu perfil e escolha Verificação. Basta uma foto do seu documento de identidade.',
    ja: 'プロフィールで「本人確認」を選んでください。身分証明書の写真1枚で完了します。',
  },
  'I want to stop for a while': {
    de: 'Ich möchte eine Weile aufhören',
    es: 'Quiero parar un tiempo',
    'pt-br': 'Quero parar por um tempo',
    ja: 'しばらく休みたい',
  },
  'Good that you say so. You find breaks and limits in your profile, under Responsible gaming.': {
    de: 'Gut, dass du das sagst. Pausen und Limits findest du im Profil unter Verantwortungsvolles Spielen.',
    es: 'Haces bien en decirlo. Las pausas y los límites están en tu perfil, en Juego responsable.',
    'pt-br': 'Que bom que você avisou. Pausas e limites estão no seu perfil, em Jogo responsável.',
    ja: 'お知らせいただきありがとうございます。休止と制限はプロフィールの「責任あるゲーミング」で設定できます。',
  },
  'Thank you! A colleague will answer you by e-mail within the hour.': {
    de: 'Danke! Jemand aus dem Team antwortet dir binnen einer Stunde per E-Mail.',
    es: '¡Gracias! Un compañero te responderá por correo en menos de una hora.',
    'pt-br': 'Obrigada! Um colega vai responder por e-mail em até uma hora.',
    ja: 'ありがとうございます。1時間以内に担当者がメールでお答えします。',
  },
  'Chat in the app instead': {
    de: 'Lieber in der App chatten',
    es: 'Prefiero chatear en la app',
    'pt-br': 'Prefiro conversar no app',
    ja: 'アプリ内でチャットする',
  },
  'I am writing to you there.': {
    de: 'Ich schreibe dir dort.',
    es: 'Te escribo allí.',
    'pt-br': 'Vou escrever para você por lá.',
    ja: 'そちらでご連絡します。',
  },
  'I can’t find you there, I am sorry.': {
    de: 'Dort finde ich dich leider nicht.',
    es: 'Lo siento, no te encuentro allí.',
    'pt-br': 'Desculpe, não encontro você por lá.',
    ja: '申し訳ありませんが、そちらでは見つかりませんでした。',
  },
};
