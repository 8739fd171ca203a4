import type { Translations } from '../../feature';

/** The chat, the pages about games, and the landing page. */
export const texts: Translations = {
  'Dear player!': { de: 'Hallo!', es: '¡Hola!', 'pt-br': 'Olá!', ja: 'プレイヤーの皆さま' },
  Messages: { de: 'Nachrichten', es: 'Mensajes', 'pt-br': 'Mensagens', ja: 'メッセージ' },
  New: { de: 'Neu', es: 'Nuevo', 'pt-br': 'Novo', ja: '新着' },
  'New message!': { de: 'Neue Nachricht!', es: '¡Mensaje nuevo!', 'pt-br': 'Nova mensagem!', ja: '新着メッセージ！' },
  'There are no new messages': {
    de: 'Keine neuen Nachrichten',
    es: 'No hay mensajes nuevos',
    'pt-br': 'Não há novas mensagens',
    ja: '新しいメッセージはありません',
  },
  'There are no new notifications': {
    de: 'Keine neuen Mitteilungen',
    es: 'No hay notificaciones nuevas',
    'pt-br': 'Não há novas notificações',
    ja: '新しいお知らせはありません',
  },
  Send: { de: 'Senden', es: 'Enviar', 'pt-br': 'Enviar', ja: '送信' },
  'Sending …': { de: 'Wird gesendet …', es: 'Enviando…', 'pt-br': 'Enviando…', ja: '送信中…' },
  'Write your message': {
    de: 'Deine Nachricht',
    es: 'Escribe tu mensaje',
    'pt-br': 'Escreva sua mensagem',
    ja: 'メッセージを入力',
  },
  You: { de: 'Du', es: 'Tú', 'pt-br': 'Você', ja: 'あなた' },
  'Session <2>closed</2> at {{time}}': {
    de: 'Gespräch <2>beendet</2>: {{time}}',
    es: 'Conversación <2>cerrada</2>: {{time}}',
    'pt-br': 'Conversa <2>encerrada</2>: {{time}}',
    ja: 'チャット<2>終了</2>：{{time}}',
  },
  'Game information': {
    de: 'Über das Spiel',
    es: 'Información del juego',
    'pt-br': 'Informações do jogo',
    ja: 'ゲーム情報',
  },
  'Overall impression': { de: 'Gesamteindruck', es: 'Impresión general', 'pt-br': 'Impressão geral', ja: '総合評価' },
  Summary: { de: 'Gesamt', es: 'Total', 'pt-br': 'Total', ja: '総合' },
  Pros: { de: 'Dafür spricht', es: 'A favor', 'pt-br': 'Prós', ja: '良い点' },
  Cons: { de: 'Dagegen spricht', es: 'En contra', 'pt-br': 'Contras', ja: '気になる点' },
  'Sign In Now': { de: 'Jetzt anmelden', es: 'Inicia sesión', 'pt-br': 'Entrar agora', ja: '今すぐログイン' },
  'Sign Up Now': { de: 'Jetzt registrieren', es: 'Regístrate ahora', 'pt-br': 'Cadastre-se agora', ja: '今すぐ登録' },
  'Play Demo': { de: 'Demo spielen', es: 'Jugar demo', 'pt-br': 'Jogar demo', ja: 'デモで遊ぶ' },
  'Play for Real': { de: 'Um Geld spielen', es: 'Jugar de verdad', 'pt-br': 'Jogar valendo', ja: 'リアルマネーで遊ぶ' },
  Sports: { de: 'Sport', es: 'Deportes', 'pt-br': 'Esportes', ja: 'スポーツ' },
  Bonuses: { de: 'Boni', es: 'Bonos', 'pt-br': 'Bônus', ja: 'ボーナス' },
  Bets: { de: 'Wetten', es: 'Apuestas', 'pt-br': 'Apostas', ja: 'ベット' },
  Hide: { de: 'Ausblenden', es: 'Ocultar', 'pt-br': 'Ocultar', ja: '隠す' },

  // Messages of the agent
  'Hello, this is Clara from Velmora. How can I help you?': {
    de: 'Hallo, hier ist Clara von Velmora. Wie kann ich dir helfen?',
    es: 'Hola, soy Clara de Velmora. ¿En qué puedo ayudarte?',
    'pt-br': 'Olá, aqui é a Clara da Velmora. Como posso ajudar?',
    ja: 'Velmoraのクララです。どのようなご用件でしょうか。',
  },
  'Payouts take up to five minutes once your account is verified. You can follow yours in the cashier, under Transactions.':
    {
      de: 'Auszahlungen dauern bis zu fünf Minuten, sobald dein Konto bestätigt ist. Deine siehst du in der Kasse unter Transaktionen.',
      es: 'Los retiros tardan hasta cinco minutos una vez verificada tu cuenta. Puedes seguir el tuyo en la caja, en Movimientos.',
      'pt-br':
        'Os saques levam até cinco minutos depois que sua conta é verificada. Acompanhe o seu no caixa, em Transações.',
      ja: '本人確認がお済みであれば、出金は5分以内に完了します。キャッシャーの取引履歴でご確認いただけます。',
    },
  'Your gifts are waiting in the bottom bar, under Gifts. Shall I look at a certain one?': {
    de: 'Deine Geschenke warten in der unteren Leiste unter „Boni“. Soll ich nach einem bestimmten sehen?',
    es: 'Tus regalos están en la barra inferior, en Regalos. ¿Miro alguno en concreto?',
    'pt-br': 'Seus presentes estão na barra inferior, em Presentes. Quer que eu veja algum?',
    ja: 'ギフトは画面下の「ギフト」にあります。お調べしましょうか。',
  },
  'A photo of your identity card is enough. Please upload it in your profile, under Verification.': {
    de: 'Ein Foto deines Ausweises genügt. Lade es bitte im Profil unter Verifizierung hoch.',
    es: 'Basta una foto de tu documento. Súbela en tu perfil, en Verificación.',
    'pt-br': 'Basta uma foto do seu documento. Envie no perfil, em Verificação.',
    ja: '身分証の写真で大丈夫です。プロフィールの「本人確認」からアップロードしてください。',
  },
  'You can set your limits in the profile. If you would rather stop for a while, I can help you with that, too.': {
    de: 'Deine Limits stellst du im Profil ein. Wenn du lieber eine Weile aufhören möchtest, helfe ich dir auch dabei.',
    es: 'Puedes fijar tus límites en el perfil. Si prefieres parar un tiempo, también te ayudo.',
    'pt-br': 'Você define seus limites no perfil. Se preferir parar por um tempo, também ajudo.',
    ja: '制限はプロフィールで設定できます。しばらくお休みしたい場合もお手伝いします。',
  },
  'You are welcome! Is there anything else?': {
    de: 'Gern geschehen! Kann ich noch etwas tun?',
    es: '¡De nada! ¿Algo más?',
    'pt-br': 'De nada! Algo mais?',
    ja: 'どういたしまして。ほかにございますか。',
  },
  'Let me have a look. Could you tell me a little more?': {
    de: 'Ich sehe nach. Kannst du mir etwas mehr erzählen?',
    es: 'Déjame mirar. ¿Me cuentas un poco más?',
    'pt-br': 'Vou verificar. Pode me contar um pouco mais?',
    ja: 'お調べします。もう少し詳しく教えていただけますか。',
  },
};
