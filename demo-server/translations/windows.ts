import type { Translations } from '../feature';

/** The header, the menus and the app's modals. */
export const windows: Translations = {
  'Sign Up': { de: 'Registrieren', es: 'Regístrate', 'pt-br': 'Cadastre-se', ja: '登録' },
  'Sign In': { de: 'Anmelden', es: 'Entrar', 'pt-br': 'Entrar', ja: 'ログイン' },
  Currency: { de: 'Währung', es: 'Moneda', 'pt-br': 'Moeda', ja: '通貨' },
  'Game currency': { de: 'Spielwährung', es: 'Moneda de juego', 'pt-br': 'Moeda do jogo', ja: 'ゲーム通貨' },
  'Add Currency': { de: 'Währung hinzufügen', es: 'Añadir moneda', 'pt-br': 'Adicionar moeda', ja: '通貨を追加' },
  'Sign up within a few easy steps and enjoy a variety of welcome bonuses!': {
    de: 'Registriere dich in wenigen Schritten und freue dich auf viele Willkommensboni!',
    es: '¡Regístrate en unos pocos pasos y disfruta de un montón de bonos de bienvenida!',
    'pt-br': 'Cadastre-se em poucos passos e aproveite vários bônus de boas-vindas!',
    ja: '簡単な手順で登録して、さまざまなウェルカムボーナスをお楽しみください！',
  },
  'No-deposit bonus is available! \n Click here to claim it!': {
    de: 'Ein Bonus ohne Einzahlung wartet! \n Hier tippen und abholen!',
    es: '¡Tienes un bono sin depósito! \n ¡Toca aquí para conseguirlo!',
    'pt-br': 'Bônus sem depósito disponível! \n Clique aqui para resgatar!',
    ja: '入金不要ボーナスがあります！ \n ここをクリックして受け取りましょう！',
  },
  'Click here to open cashier, select bonuses, make a deposit and enjoy playing!': {
    de: 'Hier geht es zur Kasse: Bonus wählen, einzahlen und losspielen!',
    es: '¡Toca aquí para abrir la caja, elegir un bono, depositar y jugar!',
    'pt-br': 'Clique aqui para abrir o caixa, escolher bônus, fazer um depósito e curtir o jogo!',
    ja: 'ここをクリックしてキャッシャーを開き、ボーナスを選んで入金し、プレイをお楽しみください！',
  },

  'Dear player!': { de: 'Liebe Spielerin, lieber Spieler!', es: '¡Hola!' },
  'Our Privacy Policy have been changed, please find the updated version on the following': {
    en: 'Our Privacy Policy has changed. You can read the new version under this',
    de: 'Unsere Datenschutzrichtlinie wurde geändert. Die neue Fassung findest du unter diesem',
    es: 'Hemos cambiado nuestra política de privacidad. Encontrarás la nueva versión en este',
    'pt-br': 'Nossa Política de Privacidade mudou. Veja a versão atualizada em',
    ja: 'プライバシーポリシーが変更されました。最新版は次をご覧ください：',
  },
  'Our Terms and Conditions have been changed, please find the updated version on the following': {
    en: 'Our Terms and Conditions have changed. You can read the new version under this',
    de: 'Unsere Geschäftsbedingungen wurden geändert. Die neue Fassung findest du unter diesem',
    es: 'Hemos cambiado nuestros términos y condiciones. Encontrarás la nueva versión en este',
    'pt-br': 'Nossos Termos e Condições mudaram. Veja a versão atualizada em',
    ja: '利用規約が変更されました。最新版は次をご覧ください：',
  },
  link: { de: 'Link', es: 'enlace', 'pt-br': 'link', ja: 'リンク' },
  'I agree with Privacy Policy': {
    de: 'Ich stimme der Datenschutzrichtlinie zu',
    es: 'Acepto la política de privacidad',
    'pt-br': 'Aceito a Política de Privacidade',
    ja: 'プライバシーポリシーに同意します',
  },
  'I agree with Terms and Conditions and Privacy Policy': {
    de: 'Ich stimme den Geschäftsbedingungen und der Datenschutzrichtlinie zu',
    es: 'Acepto los términos y condiciones y la política de privacidad',
    'pt-br': 'Aceito os Termos e Condições e a Política de Privacidade',
    ja: '利用規約とプライバシーポリシーに同意します',
  },
  'I agree with': { de: 'Ich akzeptiere die', es: 'Acepto la', 'pt-br': 'Aceito a', ja: '同意します：' },
  'Data Protection Policy': {
    de: 'Datenschutzerklärung',
    es: 'Política de protección de datos',
    'pt-br': 'Política de Proteção de Dados',
    ja: 'データ保護方針',
  },
  Continue: { de: 'Weiter', es: 'Continuar', 'pt-br': 'Continuar', ja: '続ける' },

  'Hello there': { de: 'Hallo', es: 'Hola', 'pt-br': 'Olá', ja: 'こんにちは' },
  'Dear user, unfortunately we do not allow signing in from your country.': {
    de: 'Leider ist die Anmeldung aus deinem Land nicht möglich.',
    es: 'Lamentablemente, no se puede iniciar sesión desde tu país.',
    'pt-br': 'Caro usuário, infelizmente não permitimos entrar a partir do seu país.',
    ja: '申し訳ございませんが、お住まいの国からはログインできません。',
  },
  'Dear user, unfortunately we do not allow to sign up from your country.': {
    de: 'Leider ist die Registrierung aus deinem Land nicht möglich.',
    es: 'Lamentablemente, no se puede crear una cuenta desde tu país.',
    'pt-br': 'Caro usuário, infelizmente não permitimos cadastros a partir do seu país.',
    ja: '申し訳ございませんが、お住まいの国からは登録できません。',
  },
  'Hello Adventurer!': { de: 'Hallo!', es: '¡Hola!', 'pt-br': 'Olá, Aventureiro!', ja: 'こんにちは、冒険者さん！' },
  'We’re afraid we cannot allow you to access the cashier or our games at the moment due to your account being frozen.':
    {
      de: 'Dein Konto ist eingefroren. Kasse und Spiele stehen dir deshalb zurzeit leider nicht offen.',
      es: 'Tu cuenta está congelada, así que por ahora no puedes acceder a la caja ni a los juegos.',
      'pt-br': 'Infelizmente não podemos liberar o caixa nem os jogos agora, porque sua conta está congelada.',
      ja: '申し訳ございませんが、アカウントが凍結されているため、現在キャッシャーとゲームをご利用いただけません。',
    },
  'To get your account reopened, please get in touch with our Customer Support Team at': {
    de: 'Um es wieder zu öffnen, schreib unserem Kundendienst unter',
    es: 'Para reabrirla, escribe a nuestro equipo de atención al cliente a',
    'pt-br': 'Para reabrir sua conta, fale com nossa equipe de Suporte ao Cliente em',
    ja: 'アカウントの再開については、カスタマーサポートチームにお問い合わせください：',
  },
  'or use the live chat feature where we will be happy to assist you.': {
    de: 'oder nutze den Live-Chat. Wir helfen dir gern.',
    es: 'o usa el chat en vivo: estaremos encantados de ayudarte.',
    'pt-br': 'ou use o chat ao vivo, onde teremos prazer em ajudar.',
    ja: 'または、ライブチャットでお気軽にお問い合わせください。',
  },
  OK: { de: 'OK', es: 'Aceptar', 'pt-br': 'OK', ja: 'OK' },
  'We’re afraid we cannot proceed with your request right now.': {
    de: 'Wir können deine Anfrage im Moment leider nicht bearbeiten.',
    es: 'Lamentablemente, ahora mismo no podemos atender tu solicitud.',
    'pt-br': 'Infelizmente não podemos atender ao seu pedido agora.',
    ja: '申し訳ございませんが、現在ご依頼を処理できません。',
  },
  'We suggest you contact': {
    de: 'Bitte wende dich an',
    es: 'Te sugerimos que escribas a',
    'pt-br': 'Sugerimos que você entre em contato com',
    ja: '次の連絡先にお問い合わせください：',
  },
  'for further information.': {
    de: 'für weitere Auskünfte.',
    es: 'para más información.',
    'pt-br': 'para mais informações.',
    ja: '詳しくはこちらまで。',
  },
  'We have sent you an email with the account confirmation link. Please follow it to complete the registration and start playing.':
    {
      de: 'Wir haben dir eine E-Mail mit dem Bestätigungslink geschickt. Folge ihm, um die Registrierung abzuschließen und loszuspielen.',
      es: 'Te hemos enviado un correo con el enlace de confirmación. Ábrelo para completar el registro y empezar a jugar.',
      'pt-br':
        'Enviamos um e-mail com o link de confirmação da conta. Siga o link para concluir o cadastro e começar a jogar.',
      ja: 'アカウント確認リンクをメールでお送りしました。リンクを開いて登録を完了し、プレイを始めましょう。',
    },
  "Please check the Spam folder if you don't find the message with the email confirmation link in your Inbox.": {
    de: 'Schau auch im Spam-Ordner nach, falls die E-Mail nicht im Posteingang liegt.',
    es: 'Si no encuentras el mensaje en la bandeja de entrada, mira en la carpeta de spam.',
    'pt-br': 'Se não encontrar a mensagem com o link na Caixa de entrada, verifique a pasta de Spam.',
    ja: '受信トレイに確認リンクのメールが見つからない場合は、迷惑メールフォルダをご確認ください。',
  },
  'Resend confirmation link': {
    de: 'Link erneut senden',
    es: 'Reenviar enlace',
    'pt-br': 'Reenviar link de confirmação',
    ja: '確認リンクを再送',
  },
  'Hi there': { de: 'Hallo', es: 'Hola', 'pt-br': 'Olá', ja: 'こんにちは' },
  'We noticed that you’re visiting us from Ontario. Please note that bonuses or promotions (including wagering or free spins) advertised on external sites may not apply here.':
    {
      de: 'Du besuchst uns aus Ontario. Boni und Aktionen, für die andere Seiten werben (auch Umsatzbedingungen und Freispiele), gelten hier möglicherweise nicht.',
      es: 'Vemos que nos visitas desde Ontario. Es posible que los bonos y promociones anunciados en otras páginas no se apliquen aquí.',
      'pt-br':
        'Notamos que você está em Ontário. Bônus e promoções (incluindo rollover e rodadas grátis) anunciados em sites externos podem não valer aqui.',
      ja: 'オンタリオ州からアクセスされているようです。外部サイトで宣伝されているボーナスやプロモーション（賭け条件やフリースピンを含む）は、ここでは適用されない場合があります。',
    },
  'Please allow geolocation so that we can serve you better. It is also a regulatory requirement.': {
    de: 'Bitte erlaube die Standortbestimmung. Sie ist auch gesetzlich vorgeschrieben.',
    es: 'Permite la geolocalización para que podamos atenderte mejor. También es un requisito legal.',
    'pt-br': 'Permita a geolocalização para que possamos atender melhor. Também é uma exigência legal.',
    ja: 'より良いサービスのため、位置情報を許可してください。これは規制上の要件でもあります。',
  },
  'GPS tracking is turned off, allow it in your browser settings': {
    de: 'Die GPS-Ortung ist ausgeschaltet. Erlaube sie in den Einstellungen des Browsers',
    es: 'El GPS está desactivado; permítelo en los ajustes del navegador',
    'pt-br': 'O GPS está desligado. Permita-o nas configurações do navegador',
    ja: 'GPSがオフになっています。ブラウザの設定で許可してください',
  },
  'We have noticed that you’re not in Ontario. At the moment we only provide services to customers located in Ontario.':
    {
      de: 'Du befindest dich nicht in Ontario. Zurzeit bieten wir unsere Dienste nur dort an.',
      es: 'Hemos visto que no estás en Ontario. Por ahora solo prestamos servicio a clientes que se encuentran allí.',
      'pt-br': 'Notamos que você não está em Ontário. No momento só atendemos clientes localizados em Ontário.',
      ja: 'オンタリオ州以外からアクセスされているようです。現在、オンタリオ州内のお客様にのみサービスを提供しています。',
    },

  'Application update available': {
    de: 'Neue Version verfügbar',
    es: 'Actualización disponible',
    'pt-br': 'Atualização do aplicativo disponível',
    ja: 'アプリのアップデートがあります',
  },
  'New version of application available.': {
    de: 'Eine neue Version der App ist verfügbar.',
    es: 'Hay una nueva versión de la aplicación.',
    'pt-br': 'Nova versão do aplicativo disponível.',
    ja: 'アプリの新しいバージョンがあります。',
  },
  'Install error:': {
    de: 'Fehler bei der Installation:',
    es: 'Error de instalación:',
    'pt-br': 'Erro de instalação:',
    ja: 'インストールエラー：',
  },
  'Please, try install later': {
    en: 'Please try to install it later',
    de: 'Bitte versuche es später noch einmal',
    es: 'Inténtalo más tarde',
    'pt-br': 'Tente instalar mais tarde',
    ja: '後でインストールをお試しください',
  },
  Downloading: { de: 'Wird geladen', es: 'Descargando', 'pt-br': 'Baixando', ja: 'ダウンロード中' },
  Ignore: { de: 'Ignorieren', es: 'Ignorar', 'pt-br': 'Ignorar', ja: '無視' },
  Update: { de: 'Aktualisieren', es: 'Actualizar', 'pt-br': 'Atualizar', ja: 'アップデート' },
  'Select Color': { de: 'Farbe wählen', es: 'Elige un color', 'pt-br': 'Escolher cor', ja: '色を選択' },
  'Select Layout': {
    de: 'Anordnung wählen',
    es: 'Elige un diseño',
    'pt-br': 'Escolher layout',
    ja: 'レイアウトを選択',
  },
  Randomize: { de: 'Zufällig', es: 'Al azar', 'pt-br': 'Sortear', ja: 'ランダム' },
};
