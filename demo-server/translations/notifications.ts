import type { Translations } from '../feature';

/** Toasts of all features. */
export const notifications: Translations = {
  // System
  'This could not be copied:': {
    de: 'Das konnte nicht kopiert werden:',
    es: 'No se pudo copiar:',
    'pt-br': 'Não foi possível copiar:',
    ja: 'コピーできませんでした：',
  },
  'Copy to clipboard success': {
    en: 'Copied to the clipboard',
    de: 'In die Zwischenablage kopiert',
    es: 'Copiado al portapapeles',
    'pt-br': 'Copiado para a área de transferência',
    ja: 'クリップボードにコピーしました',
  },
  'Bad gameData': {
    en: 'This game can’t be opened right now. Please try again later',
    de: 'Das Spiel lässt sich gerade nicht öffnen',
    es: 'El juego no se puede abrir ahora mismo',
    'pt-br': 'Não foi possível abrir o jogo agora',
    ja: 'ゲームを開けませんでした',
  },
  'Games for main error Server error': {
    en: 'The games can’t be loaded right now',
    de: 'Die Spiele lassen sich gerade nicht laden',
    es: 'Los juegos no se pueden cargar ahora mismo',
    'pt-br': 'Não foi possível carregar os jogos agora',
    ja: 'ゲームを読み込めませんでした',
  },
  'The server has not answered. This may have worked all the same: please check before you try again.': {
    de: 'Der Server hat nicht geantwortet. Vielleicht hat es trotzdem geklappt: Bitte sieh nach, bevor du es noch einmal versuchst.',
    es: 'El servidor no ha respondido. Puede que haya funcionado de todos modos: compruébalo antes de volver a intentarlo.',
    'pt-br': 'O servidor não respondeu. Pode ter funcionado mesmo assim: verifique antes de tentar novamente.',
    ja: 'サーバーから応答がありませんでした。処理が完了している可能性があります。もう一度試す前にご確認ください。',
  },
  'Signing in by fingerprint or face could not be set up. Please go on using your password.': {
    de: 'Die Anmeldung per Fingerabdruck oder Gesicht konnte nicht eingerichtet werden. Bitte nutze weiter dein Passwort.',
    es: 'No se pudo configurar el acceso con huella o rostro. Sigue usando tu contraseña.',
    'pt-br': 'Não foi possível configurar o acesso por digital ou rosto. Continue usando sua senha.',
    ja: '指紋または顔によるログインを設定できませんでした。引き続きパスワードをご利用ください。',
  },
  'The server has not answered. Please look into your mailbox before you ask for another email.': {
    de: 'Der Server hat nicht geantwortet. Bitte sieh in dein Postfach, bevor du eine weitere E-Mail anforderst.',
    es: 'El servidor no ha respondido. Mira en tu buzón antes de pedir otro correo.',
    'pt-br': 'O servidor não respondeu. Veja sua caixa de entrada antes de pedir outro e-mail.',
    ja: 'サーバーから応答がありませんでした。メールを再送する前に、受信トレイをご確認ください。',
  },
  'The server has not answered. Please wait for the SMS before you ask for another one.': {
    de: 'Der Server hat nicht geantwortet. Bitte warte auf die SMS, bevor du eine weitere anforderst.',
    es: 'El servidor no ha respondido. Espera el SMS antes de pedir otro.',
    'pt-br': 'O servidor não respondeu. Aguarde o SMS antes de pedir outro.',
    ja: 'サーバーから応答がありませんでした。再送する前に、SMSの到着をお待ちください。',
  },
  'This did not go through, and nothing has changed. Please try again.': {
    de: 'Das hat nicht geklappt, und nichts hat sich geändert. Bitte versuche es noch einmal.',
    es: 'No se ha realizado y no ha cambiado nada. Inténtalo de nuevo.',
    'pt-br': 'Não foi concluído e nada mudou. Tente novamente.',
    ja: '処理は完了せず、何も変更されていません。もう一度お試しください。',
  },
  'The server has not answered yet, so it isn’t known whether this worked. You will see it here.': {
    de: 'Der Server hat noch nicht geantwortet. Ob es geklappt hat, siehst du hier, sobald es feststeht.',
    es: 'El servidor aún no ha respondido, así que no se sabe si ha funcionado. Lo verás aquí.',
    'pt-br': 'O servidor ainda não respondeu, então não se sabe se funcionou. Você verá aqui.',
    ja: 'サーバーからまだ応答がないため、処理が完了したかどうかわかりません。結果はここに表示されます。',
  },
  'The server has answered: this has worked.': {
    de: 'Der Server hat geantwortet: Es hat geklappt.',
    es: 'El servidor ha respondido: ha funcionado.',
    'pt-br': 'O servidor respondeu: funcionou.',
    ja: 'サーバーから応答がありました。処理は完了しています。',
  },
  'Server error': { de: 'Serverfehler', es: 'Error del servidor', 'pt-br': 'Erro do servidor', ja: 'サーバーエラー' },
  'Thanks and good luck!': {
    de: 'Danke und viel Glück!',
    es: '¡Gracias y buena suerte!',
    'pt-br': 'Obrigado e boa sorte!',
    ja: 'ありがとうございます。幸運を！',
  },
  'To find out the reason of account block please contact online chat support or by email': {
    en: 'To find out why your account is blocked, please contact our support by live chat or email',
    de: 'Den Grund der Sperre nennt dir unser Support im Chat oder per E-Mail',
    es: 'Para conocer el motivo del bloqueo, contacta con el soporte por chat o por correo electrónico',
    'pt-br': 'Para saber o motivo do bloqueio, fale com o suporte pelo chat ou por e-mail',
    ja: 'アカウントがブロックされた理由については、オンラインチャットまたはメールでサポートにお問い合わせください',
  },
  "You have been logged out because you haven't accepted the updated {{document}}": {
    de: 'Du wurdest abgemeldet, weil du dieses Dokument in der neuen Fassung nicht angenommen hast: {{document}}',
    es: 'Se ha cerrado tu sesión porque no has aceptado la versión actualizada de: {{document}}',
    'pt-br': 'Você foi desconectado porque não aceitou a versão atualizada: {{document}}',
    ja: '更新された{{document}}に同意されていないため、ログアウトしました',
  },
  'Your Account has been frozen because your registration details match another account on our system. If you feel that this has been done in error, please contact Customer Support via live chat or the following email address: {{support}}':
    {
      de: 'Dein Konto wurde eingefroren, weil deine Angaben zu einem anderen Konto passen. Falls das ein Irrtum ist, wende dich bitte im Chat oder per E-Mail an den Support: {{support}}',
      es: 'Tu cuenta se ha congelado porque tus datos coinciden con los de otra cuenta. Si crees que es un error, contacta con el soporte por chat o por correo electrónico: {{support}}',
      'pt-br':
        'Sua Conta foi congelada porque os dados do cadastro coincidem com os de outra conta no nosso sistema. Se achar que houve um engano, fale com o Suporte ao Cliente pelo chat ao vivo ou pelo e-mail: {{support}}',
      ja: '登録情報がシステム上の別のアカウントと一致するため、アカウントが凍結されました。誤りと思われる場合は、ライブチャットまたは次のメールアドレスでカスタマーサポートにお問い合わせください：{{support}}',
    },
  'Your Email has been confirmed!': {
    de: 'Deine E-Mail-Adresse ist bestätigt!',
    es: '¡Tu correo está confirmado!',
    'pt-br': 'Seu e-mail foi confirmado!',
    ja: 'メールアドレスが確認されました！',
  },
  'Your account is blocked!': {
    de: 'Dein Konto ist gesperrt!',
    es: '¡Tu cuenta está bloqueada!',
    'pt-br': 'Sua conta está bloqueada!',
    ja: 'アカウントがブロックされています！',
  },
  'Your status upgraded! Now you are': {
    de: 'Dein Status ist gestiegen! Jetzt bist du',
    es: '¡Has subido de nivel! Ahora eres',
    'pt-br': 'Seu status subiu! Agora você é',
    ja: 'ステータスがアップしました！現在のステータス：',
  },
  'Your wallet is successfully verified!': {
    de: 'Deine Wallet ist bestätigt!',
    es: '¡Tu monedero está verificado!',
    'pt-br': 'Sua carteira foi verificada com sucesso!',
    ja: 'ウォレットが確認されました！',
  },
  'Adventurer! We are still missing some verification documents from you. Please upload them in your profile, or your account will be frozen on {{time}}.':
    {
      de: 'Abenteurer! Uns fehlen noch Unterlagen zur Bestätigung deiner Identität. Bitte lade sie in deinem Profil hoch, sonst wird dein Konto am {{time}} eingefroren.',
      es: '¡Aventurero! Todavía nos faltan documentos para verificar tu identidad. Súbelos en tu perfil o tu cuenta se congelará el {{time}}.',
      'pt-br':
        'Aventureiro! Ainda faltam alguns documentos de verificação. Envie-os no seu perfil, ou sua conta será congelada em {{time}}.',
      ja: '冒険者さん！確認書類がまだ不足しています。プロフィールからアップロードしてください。提出がない場合、アカウントは{{time}}に凍結されます。',
    },
  'Adventurer! It looks like we are missing some vital verification documents from you. Contact Customer Support via live chat or upload the missing documents here <1>link</1>':
    {
      de: 'Abenteurer! Anscheinend fehlen uns noch wichtige Unterlagen zur Bestätigung deiner Identität. Wende dich im Chat an den Support oder lade sie hier hoch: <1>zu den Unterlagen</1>',
      es: '¡Aventurero! Parece que nos faltan documentos importantes para verificar tu identidad. Contacta con el soporte por chat o súbelos aquí: <1>documentos</1>',
      'pt-br':
        'Aventureiro! Parece que faltam documentos de verificação importantes. Fale com o Suporte ao Cliente pelo chat ao vivo ou envie os documentos aqui: <1>link</1>',
      ja: '冒険者さん！重要な確認書類が不足しているようです。ライブチャットでカスタマーサポートに連絡するか、不足書類をこちらからアップロードしてください：<1>リンク</1>',
    },
  'To self-exclude from participating online gambling companies licensed in Great Britain go to\u00a0<1>{{url}}</1>': {
    de: 'Wenn du dich bei allen teilnehmenden Online-Anbietern mit britischer Lizenz selbst sperren möchtest, geh zu\u00a0<1>{{url}}</1>',
    es: 'Para autoexcluirte de todas las empresas de juego en línea participantes con licencia en Gran Bretaña, visita\u00a0<1>{{url}}</1>',
    'pt-br': 'Para se autoexcluir das empresas de jogos on-line licenciadas na Grã-Bretanha, acesse <1>{{url}}</1>',
    ja: '英国で認可されたオンラインギャンブル事業者からの自己排除は<1>{{url}}</1>をご覧ください',
  },

  // Account
  'Adventurer! Your email address is not confirmed yet. Please check your mailbox and follow the link in our letter.': {
    de: 'Abenteurer! Deine E-Mail-Adresse ist noch nicht bestätigt. Bitte sieh in dein Postfach und folge dem Link in unserem Brief.',
    es: '¡Aventurero! Tu correo aún no está confirmado. Revisa tu buzón y sigue el enlace de nuestro mensaje.',
    'pt-br':
      'Aventureiro! Seu e-mail ainda não foi confirmado. Verifique sua caixa de entrada e siga o link da nossa mensagem.',
    ja: '冒険者さん！メールアドレスがまだ確認されていません。受信トレイをご確認のうえ、メール内のリンクを開いてください。',
  },

  // Cashier
  "Don't let your quest draw to an end. Top up your wallet now using the cashier": {
    de: 'Lass dein Abenteuer nicht enden. Lade dein Guthaben jetzt an der Kasse auf',
    es: 'No dejes que tu aventura termine. Recarga ahora tu monedero en la caja',
    'pt-br': 'Não deixe sua jornada acabar. Recarregue sua carteira agora no caixa',
    ja: '冒険を終わらせないで。今すぐキャッシャーでチャージしましょう',
  },
  Cashier: { de: 'Kasse', es: 'Caja', 'pt-br': 'Caixa', ja: 'キャッシャー' },
  'Top up your balance. Real money games require you to make a cash deposit': {
    de: 'Lade dein Guthaben auf. Für Spiele um echtes Geld musst du zuerst einzahlen',
    es: 'Recarga tu saldo. Los juegos con dinero real requieren un depósito',
    'pt-br': 'Recarregue seu saldo. Jogos com dinheiro real exigem um depósito',
    ja: '残高をチャージしてください。リアルマネーのゲームには入金が必要です',
  },
  'Keep playing': { de: 'Weiterspielen', es: 'Seguir jugando' },
  'The bonus wagering has been fulfilled and {{ amount }} has been transferred to your cash balance': {
    de: 'Die Umsatzbedingungen deines Bonus sind erfüllt. {{ amount }} wurden deinem Echtgeldguthaben gutgeschrieben',
    es: 'Has cumplido las condiciones del bono y hemos añadido {{ amount }} a tu saldo real',
    'pt-br': 'O rollover do bônus foi cumprido e {{ amount }} foram transferidos para o seu saldo em dinheiro',
    ja: 'ボーナスの賭け条件を達成し、{{ amount }}がキャッシュ残高に移されました',
  },
  'You have reached the maximum number of mobile numbers allowed to deposit on your Account. If you need to update your Account information, please contact Customer Support via email':
    {
      de: 'Du hast die Höchstzahl an Mobilnummern erreicht, von denen auf dein Konto eingezahlt werden darf. Wenn du deine Kontodaten ändern möchtest, schreib bitte unserem Support eine E-Mail',
      es: 'Has alcanzado el máximo de números de móvil permitidos para depositar en tu cuenta. Si necesitas actualizar tus datos, escribe al soporte por correo electrónico',
      'pt-br':
        'Você atingiu o número máximo de celulares que podem depositar na sua Conta. Se precisar atualizar os dados da Conta, fale com o Suporte ao Cliente por e-mail',
      ja: 'アカウントに入金できる携帯電話番号の上限に達しました。アカウント情報の更新が必要な場合は、メールでカスタマーサポートにお問い合わせください',
    },
  'Add <1>{{from}}</1> to get additional <3>{{toGet}}</3> bonus': {
    de: 'Zahle <1>{{from}}</1> mehr ein und erhalte <3>{{toGet}}</3> Bonus zusätzlich',
    es: 'Añade <1>{{from}}</1> y consigue <3>{{toGet}}</3> más de bono',
    'pt-br': 'Adicione <1>{{from}}</1> para ganhar mais <3>{{toGet}}</3> de bônus',
    ja: 'あと<1>{{from}}</1>で<3>{{toGet}}</3>のボーナスを追加で獲得',
  },
  'Add <1>{{amount}}</1> to activate <3>{{bonus}}</3>': {
    de: 'Zahle <1>{{amount}}</1> mehr ein und aktiviere: <3>{{bonus}}</3>',
    es: 'Añade <1>{{amount}}</1> para activar: <3>{{bonus}}</3>',
    'pt-br': 'Adicione <1>{{amount}}</1> para ativar <3>{{bonus}}</3>',
    ja: 'あと<1>{{amount}}</1>で<3>{{bonus}}</3>が有効になります',
  },
  'additional bonus': { de: 'Zusatzbonus', es: 'bono adicional', 'pt-br': 'bônus adicional', ja: '追加ボーナス' },
  'Payout request has been created': {
    de: 'Die Auszahlung ist beantragt',
    es: 'Se ha creado la solicitud de retiro',
    'pt-br': 'O pedido de saque foi criado',
    ja: '出金リクエストを作成しました',
  },
  'Payout has been canceled': {
    de: 'Die Auszahlung wurde abgebrochen',
    es: 'El retiro se ha cancelado',
    'pt-br': 'O saque foi cancelado',
    ja: '出金をキャンセルしました',
  },
  'Payout confirm error': {
    en: 'The payout couldn’t be confirmed',
    de: 'Die Auszahlung konnte nicht bestätigt werden',
    es: 'No se ha podido confirmar el retiro',
    'pt-br': 'Erro ao confirmar o saque',
    ja: '出金の確認エラー',
  },
  'Payout cancel error': {
    en: 'The payout couldn’t be cancelled',
    de: 'Die Auszahlung konnte nicht abgebrochen werden',
    es: 'No se ha podido cancelar el retiro',
    'pt-br': 'Erro ao cancelar o saque',
    ja: '出金のキャンセルエラー',
  },
  'Uh oh! Something went wrong': {
    de: 'Oh! Da ist etwas schiefgegangen',
    es: '¡Vaya! Algo ha salido mal',
    'pt-br': 'Opa! Algo deu errado',
    ja: 'おっと！問題が発生しました',
  },
  'Adventurer! You currently have a bonus active on your account. To continue with the withdrawal, please cancel the active bonus in the Promo section of the website first. Please note, if you cancel a bonus then the bonus and all remaining bonus funds will be forfeited.':
    {
      de: 'Abenteurer! Auf deinem Konto ist gerade ein Bonus aktiv. Um mit der Auszahlung fortzufahren, brich ihn bitte zuerst im Bereich Promo ab. Beachte, dass du dabei den Bonus und alles verbliebene Bonusguthaben verlierst.',
      es: '¡Aventurero! Tienes un bono activo en tu cuenta. Para continuar con el retiro, cancela primero el bono en la sección Promo. Ten en cuenta que perderás el bono y todo el saldo de bono restante.',
      'pt-br':
        'Aventureiro! Você tem um bônus ativo na sua conta. Para continuar com o saque, cancele primeiro o bônus ativo na seção Promo do site. Atenção: ao cancelar um bônus, você perde o bônus e todo o saldo de bônus restante.',
      ja: '冒険者さん！現在、アカウントに有効なボーナスがあります。出金を続けるには、まずサイトのプロモセクションで有効なボーナスをキャンセルしてください。キャンセルすると、ボーナスと残りのボーナス資金はすべて失われます。',
    },
  'Adventurer! Your cash balance has been topped up by {{depositAmount}}': {
    de: 'Abenteurer! Deinem Guthaben wurden {{depositAmount}} gutgeschrieben',
    es: '¡Aventurero! Hemos añadido {{depositAmount}} a tu saldo',
    'pt-br': 'Aventureiro! Seu saldo em dinheiro recebeu {{depositAmount}}',
    ja: '冒険者さん！キャッシュ残高に{{depositAmount}}がチャージされました',
  },
  'Lottery tickets purchased {{tickets}}': {
    de: 'Gekaufte Lose: {{tickets}}',
    es: 'Boletos de lotería comprados: {{tickets}}',
    'pt-br': 'Bilhetes de loteria comprados: {{tickets}}',
    ja: '購入した宝くじチケット：{{tickets}}',
  },
  'Before you can make your 1st deposit you need to acknowledge the information contained within the pop-up': {
    de: 'Vor deiner ersten Einzahlung musst du den Hinweis im Fenster bestätigen',
    es: 'Antes de tu primer depósito debes aceptar la información de la ventana emergente',
    'pt-br': 'Antes do seu 1º depósito, você precisa confirmar que leu as informações da janela',
    ja: '初回入金の前に、ポップアップの内容を確認していただく必要があります',
  },

  // Bonuses, gifts and contests
  'Fascinating! You have activated a rare bonus!': {
    de: 'Faszinierend! Du hast einen seltenen Bonus aktiviert!',
    es: '¡Fascinante! ¡Has activado un bono poco común!',
    'pt-br': 'Fascinante! Você ativou um bônus raro!',
    ja: 'すばらしい！レアボーナスを有効にしました！',
  },
  'Rebate has been successfully exchanged': {
    de: 'Der Rabatt wurde eingetauscht',
    es: 'El reembolso se ha canjeado correctamente',
    'pt-br': 'O rebate foi trocado com sucesso',
    ja: 'リベートを交換しました',
  },
  Go: { de: 'Los', es: 'Ir', 'pt-br': 'Ir', ja: '移動' },
  'You have qualified for the following contest {{name}}!': {
    de: 'Du hast dich für den Wettbewerb {{name}} qualifiziert!',
    es: '¡Te has clasificado para el concurso {{name}}!',
  },
  'ATTENTION!': { de: 'ACHTUNG!', es: '¡ATENCIÓN!', 'pt-br': 'ATENÇÃO!', ja: 'ご注意！' },
  'Please confirm your e-mail': {
    de: 'Bitte bestätige deine E-Mail-Adresse',
    es: 'Confirma tu correo electrónico',
    'pt-br': 'Confirme seu e-mail',
    ja: 'メールアドレスを確認してください',
  },
  'According to the bonus wagering rules you can not bet more than {{currency}} {{maxbet}} and have a ratio from {{minCoeff}} to {{maxCoeff}}.':
    {
      de: 'Nach den Umsatzbedingungen des Bonus darfst du höchstens {{currency}} {{maxbet}} setzen, und die Quote muss zwischen {{minCoeff}} und {{maxCoeff}} liegen.',
      es: 'Según las reglas del bono no puedes apostar más de {{currency}} {{maxbet}}, y la cuota debe estar entre {{minCoeff}} y {{maxCoeff}}.',
      'pt-br':
        'Segundo as regras de rollover do bônus, você não pode apostar mais de {{currency}} {{maxbet}}, e as odds devem ficar entre {{minCoeff}} e {{maxCoeff}}.',
      ja: 'ボーナスの賭け条件により、{{currency}} {{maxbet}}を超えるベットはできず、オッズは{{minCoeff}}から{{maxCoeff}}の間である必要があります。',
    },
  'Only one extra cashback can be activated at the same time': {
    de: 'Es kann immer nur ein zusätzlicher Cashback aktiv sein',
    es: 'Solo puede haber un cashback extra activo a la vez',
    'pt-br': 'Só um cashback extra pode ficar ativo por vez',
    ja: '有効にできる追加キャッシュバックは一度に1つだけです',
  },
  'Only one Sport Quest can be activated at the same time': {
    de: 'Es kann immer nur eine Sport-Quest aktiv sein',
    es: 'Solo puede haber una misión deportiva activa a la vez',
    'pt-br': 'Só uma Missão Esportiva pode ficar ativa por vez',
    ja: '有効にできるスポーツクエストは一度に1つだけです',
  },
  'The Present is not available.': {
    de: 'Das Geschenk ist nicht verfügbar.',
    es: 'El regalo no está disponible.',
    'pt-br': 'O presente não está disponível.',
    ja: 'このプレゼントは利用できません。',
  },
  'Please make the minimum deposit to receive the Present.': {
    de: 'Bitte zahle den Mindestbetrag ein, um das Geschenk zu erhalten.',
    es: 'Haz el depósito mínimo para recibir el regalo.',
    'pt-br': 'Faça o depósito mínimo para receber o presente.',
    ja: 'プレゼントを受け取るには最低入金額を入金してください。',
  },
  'Please make a deposit of {{amount}} to receive the Present.': {
    de: 'Bitte zahle {{amount}} ein, um das Geschenk zu erhalten.',
    es: 'Deposita {{amount}} para recibir el regalo.',
    'pt-br': 'Faça um depósito de {{amount}} para receber o presente.',
    ja: 'プレゼントを受け取るには{{amount}}を入金してください。',
  },
  "Your current bonus doesn't allow to place bets on Sports.": {
    de: 'Mit deinem aktuellen Bonus sind keine Sportwetten möglich.',
    es: 'Tu bono actual no permite apuestas deportivas.',
    'pt-br': 'Seu bônus atual não permite apostas em Esportes.',
    ja: '現在のボーナスではスポーツに賭けられません。',
  },
  'According to the paragraph 30.1.5 of terms and conditions your bet can not be bigger than {{betAmount}}': {
    de: 'Nach Absatz 30.1.5 der Geschäftsbedingungen darf dein Einsatz nicht höher sein als {{betAmount}}',
    es: 'Según el apartado 30.1.5 de los términos y condiciones, tu apuesta no puede superar {{betAmount}}',
    'pt-br': 'De acordo com o parágrafo 30.1.5 dos termos e condições, sua aposta não pode ser maior que {{betAmount}}',
    ja: '利用規約30.1.5項により、{{betAmount}}を超えるベットはできません',
  },
  'Attention! A risk free bet is not available with an active bonus on your balance.': {
    de: 'Achtung! Solange ein Bonus auf deinem Konto aktiv ist, gibt es keine risikofreie Wette.',
    es: '¡Atención! No puedes hacer una apuesta sin riesgo con un bono activo en tu saldo.',
    'pt-br': 'Atenção! A aposta sem risco não está disponível com um bônus ativo no saldo.',
    ja: 'ご注意！残高に有効なボーナスがある場合、リスクフリーベットは利用できません。',
  },
  'Not enough funds! Please make a deposit in order to have a risk-free bet available.': {
    de: 'Nicht genug Guthaben! Bitte zahle ein, um risikofrei wetten zu können.',
    es: '¡Saldo insuficiente! Haz un depósito para disponer de una apuesta sin riesgo.',
    'pt-br': 'Saldo insuficiente! Faça um depósito para ter uma aposta sem risco.',
    ja: '残高不足です！リスクフリーベットを利用するには入金してください。',
  },
  'Please confirm your phone number to receive the Present.': {
    de: 'Bitte bestätige deine Telefonnummer, um das Geschenk zu erhalten.',
    es: 'Confirma tu número de teléfono para recibir el regalo.',
    'pt-br': 'Confirme seu telefone para receber o presente.',
    ja: 'プレゼントを受け取るには電話番号を確認してください。',
  },
  'Please confirm your personality to receive the Present.': {
    en: 'Please confirm your identity to receive the present.',
    de: 'Bitte bestätige deine Identität, um das Geschenk zu erhalten.',
    es: 'Confirma tu identidad para recibir el regalo.',
    'pt-br': 'Confirme sua identidade para receber o presente.',
    ja: 'プレゼントを受け取るには本人確認をしてください。',
  },
  'Please confirm your personality and phone number to receive the Present.': {
    en: 'Please confirm your identity and phone number to receive the present.',
    de: 'Bitte bestätige deine Identität und deine Telefonnummer, um das Geschenk zu erhalten.',
    es: 'Confirma tu identidad y tu número de teléfono para recibir el regalo.',
    'pt-br': 'Confirme sua identidade e seu telefone para receber o presente.',
    ja: 'プレゼントを受け取るには本人確認と電話番号の確認をしてください。',
  },
  'Please confirm your email and phone number activate your present.': {
    en: 'Please confirm your email and phone number to activate your present.',
    de: 'Bitte bestätige deine E-Mail-Adresse und deine Telefonnummer, um dein Geschenk zu aktivieren.',
    es: 'Confirma tu correo y tu número de teléfono para activar tu regalo.',
    'pt-br': 'Confirme seu e-mail e seu telefone para ativar o presente.',
    ja: 'プレゼントを有効にするにはメールアドレスと電話番号を確認してください。',
  },
  'Please confirm your email to activate your present.': {
    de: 'Bitte bestätige deine E-Mail-Adresse, um dein Geschenk zu aktivieren.',
    es: 'Confirma tu correo para activar tu regalo.',
    'pt-br': 'Confirme seu e-mail para ativar o presente.',
    ja: 'プレゼントを有効にするにはメールアドレスを確認してください。',
  },
  'Please confirm your email or phone number to activate your present.': {
    de: 'Bitte bestätige deine E-Mail-Adresse oder deine Telefonnummer, um dein Geschenk zu aktivieren.',
    es: 'Confirma tu correo o tu número de teléfono para activar tu regalo.',
    'pt-br': 'Confirme seu e-mail ou telefone para ativar o presente.',
    ja: 'プレゼントを有効にするにはメールアドレスまたは電話番号を確認してください。',
  },
  'Please confirm your email, phone number and personality to activate your present.': {
    en: 'Please confirm your email, phone number and identity to activate your present.',
    de: 'Bitte bestätige deine E-Mail-Adresse, deine Telefonnummer und deine Identität, um dein Geschenk zu aktivieren.',
    es: 'Confirma tu correo, tu número de teléfono y tu identidad para activar tu regalo.',
    'pt-br': 'Confirme seu e-mail, telefone e identidade para ativar o presente.',
    ja: 'プレゼントを有効にするにはメールアドレス、電話番号、本人確認を済ませてください。',
  },
  'Booster is activated! All points multiplied x{{multiplier}} for {{hours}}.': {
    de: 'Der Booster ist aktiv! {{hours}} lang zählen alle Punkte {{multiplier}}-fach.',
    es: '¡Potenciador activado! Todos los puntos se multiplican x{{multiplier}} durante {{hours}}.',
    'pt-br': 'Impulso ativado! Todos os pontos multiplicados por x{{multiplier}} durante {{hours}}.',
    ja: 'ブースターが有効になりました！{{hours}}の間、すべてのポイントがx{{multiplier}}になります。',
  },
  hourValue: {
    en: '{{count}} hour',
    de: '{{count}} Stunde',
    es: '{{count}} hora',
    'pt-br': '{{count}} hora',
  },
  hourValue_plural: {
    en: '{{count}} hours',
    de: '{{count}} Stunden',
    es: '{{count}} horas',
    'pt-br': '{{count}} horas',
  },
  // Japanese has one form only.
  hourValue_0: { de: '{{count}} Stunden', es: '{{count}} horas', ja: '{{count}}時間' },
  'No bonuses have been found': {
    de: 'Es wurden keine Boni gefunden',
    es: 'No se han encontrado bonos',
    'pt-br': 'Nenhum bônus encontrado',
    ja: 'ボーナスが見つかりません',
  },
  'Please try again later': {
    de: 'Bitte versuche es später noch einmal',
    es: 'Vuelve a intentarlo más tarde',
    'pt-br': 'Tente novamente mais tarde',
    ja: '後でもう一度お試しください',
  },
  'The start date can not be later than the end date': {
    de: 'Der Anfang darf nicht nach dem Ende liegen',
    es: 'La fecha inicial no puede ser posterior a la final',
    'pt-br': 'A data inicial não pode ser posterior à data final',
    ja: '開始日は終了日より後にできません',
  },
  'You are opted out from promo activities, please contact customer support': {
    de: 'Du bist von Promo-Aktionen ausgeschlossen. Bitte wende dich an den Support',
    es: 'Estás excluido de las promociones. Contacta con el soporte',
    'pt-br': 'Você não participa das promoções. Fale com o suporte ao cliente',
    ja: 'プロモーションへの参加が停止されています。カスタマーサポートにお問い合わせください',
  },

  // Games
  'Warning! This game can not be played when you have a bonus active': {
    de: 'Achtung! Dieses Spiel kannst du nicht spielen, solange ein Bonus aktiv ist',
    es: '¡Atención! No puedes jugar a este juego con un bono activo',
    'pt-br': 'Atenção! Este jogo não pode ser jogado com um bônus ativo',
    ja: '注意！ボーナスが有効な間、このゲームはプレイできません',
  },
  'This game is not available.': {
    de: 'Dieses Spiel ist nicht verfügbar.',
    es: 'Este juego no está disponible.',
    'pt-br': 'Este jogo não está disponível.',
    ja: 'このゲームは利用できません。',
  },
  "This game doesn't support {{game_currency}} currency. Please select different game currency.": {
    de: 'Dieses Spiel unterstützt die Währung {{game_currency}} nicht. Bitte wähle eine andere Spielwährung.',
    es: 'Este juego no admite la moneda {{game_currency}}. Elige otra moneda de juego.',
    'pt-br': 'Este jogo não aceita a moeda {{game_currency}}. Escolha outra moeda de jogo.',
    ja: 'このゲームは{{game_currency}}に対応していません。別のゲーム通貨を選択してください。',
  },

  // Profile
  'Thank you! Your details were updated.': {
    de: 'Danke! Deine Angaben sind gespeichert.',
    es: '¡Gracias! Tus datos se han actualizado.',
    'pt-br': 'Obrigado! Seus dados foram atualizados.',
    ja: 'ありがとうございます！情報が更新されました。',
  },
  'Documents request required, identity verification failed': {
    de: 'Deine Identität konnte nicht bestätigt werden. Wir brauchen Unterlagen von dir',
    es: 'No se ha podido verificar tu identidad. Necesitamos tus documentos',
    'pt-br': 'Documentos necessários: a verificação de identidade falhou',
    ja: '本人確認に失敗しました。書類の提出が必要です',
  },
  'Information has been successfully changed': {
    de: 'Die Angaben sind gespeichert',
    es: 'Los datos se han cambiado',
    'pt-br': 'Os dados foram alterados',
    ja: '情報を変更しました',
  },
  'Your account is limited. Please update your details. It’s a regulatory requirement and should only take a few minutes.':
    {
      de: 'Dein Konto ist eingeschränkt. Bitte ergänze deine Angaben. Das ist gesetzlich vorgeschrieben und dauert nur wenige Minuten.',
      es: 'Tu cuenta está limitada. Actualiza tus datos. Es un requisito legal y solo te llevará unos minutos.',
      'pt-br': 'Sua conta está limitada. Atualize seus dados. É uma exigência legal e leva só alguns minutos.',
      ja: 'アカウントが制限されています。情報を更新してください。規制上の要件で、数分で完了します。',
    },
  'Please update your details. It should only take a few minutes.': {
    de: 'Bitte ergänze deine Angaben. Es dauert nur wenige Minuten.',
    es: 'Actualiza tus datos. Solo te llevará unos minutos.',
    'pt-br': 'Atualize seus dados. Leva só alguns minutos.',
    ja: '情報を更新してください。数分で完了します。',
  },
  'Your password successfully changed!': {
    en: 'Your password has been changed!',
    de: 'Dein Passwort ist geändert!',
    es: '¡Tu contraseña se ha cambiado!',
    'pt-br': 'Sua senha foi alterada com sucesso!',
    ja: 'パスワードが変更されました！',
  },
  'Your mobile number has been verified.': {
    de: 'Deine Mobilnummer ist bestätigt.',
    es: 'Tu número de móvil está verificado.',
    'pt-br': 'Seu celular foi verificado.',
    ja: '携帯電話番号が確認されました。',
  },
  'Bet ID is copied to clipboard': {
    de: 'Die Wettnummer ist in der Zwischenablage',
    es: 'El número de apuesta se ha copiado al portapapeles',
    'pt-br': 'ID da aposta copiado',
    ja: 'ベットIDをコピーしました',
  },
  'File was saved successfully': {
    de: 'Die Datei ist gespeichert',
    es: 'El archivo se ha guardado',
    'pt-br': 'Arquivo salvo',
    ja: 'ファイルを保存しました',
  },
};
