/*
 * Supplies the wording of the cashier and the bank in German, Spanish, Brazilian Portuguese and
 * Japanese, with each entry keyed by an English text. The table `page` feeds both exports:
 * `pageTexts` takes only its keys, while `cashierTexts` takes its whole entries and adds many
 * more. A text added to `page` therefore shows up in both, and one written straight into
 * `cashierTexts` has to be named in `pageTexts` by hand if it belongs there too. Everything is
 * built once, when the module loads. Names in double braces, such as `{{amount}}`, are filled in
 * later, so a translation must keep them letter for letter, though it may move them within the
 * sentence.
 */
import type { Translations } from '../../feature';

/** The pages of the cashier and of the bank. "Deposit", "Amount" and "Cancel" are translated by the app. */
const page = {
  Withdraw: { de: 'Auszahlen', es: 'Retirar', 'pt-br': 'Sacar', ja: '出金' },
  'Amount of your deposit': {
    de: 'Betrag der Einzahlung',
    es: 'Importe del depósito',
    'pt-br': 'Valor do depósito',
    ja: '入金額',
  },
  'Amount of your withdrawal': {
    de: 'Betrag der Auszahlung',
    es: 'Importe del retiro',
    'pt-br': 'Valor do saque',
    ja: '出金額',
  },
  From: { de: 'Ab', es: 'Desde', 'pt-br': 'A partir de', ja: '最低' },
  Available: { de: 'Verfügbar', es: 'Disponible', 'pt-br': 'Disponível', ja: '利用可能' },
  'Please try again': {
    de: 'Bitte versuche es noch einmal',
    es: 'Inténtalo de nuevo',
    'pt-br': 'Tente novamente',
    ja: 'もう一度お試しください',
  },
  'There is no answer yet. One moment, please.': {
    de: 'Es ist noch keine Antwort da. Einen Moment bitte.',
    es: 'Aún no hay respuesta. Un momento, por favor.',
    'pt-br': 'Ainda não há resposta. Um momento, por favor.',
    ja: 'まだ応答がありません。少々お待ちください。',
  },
  'Please write the amount like this: {{amount}}': {
    de: 'Bitte schreibe den Betrag so: {{amount}}',
    es: 'Escribe el importe así: {{amount}}',
    'pt-br': 'Escreva o valor assim: {{amount}}',
    ja: '金額は次のように入力してください：{{amount}}',
  },
  'Your withdrawal is on its way': {
    de: 'Deine Auszahlung ist unterwegs',
    es: 'Tu retiro está en camino',
    'pt-br': 'Seu saque está a caminho',
    ja: '出金を受け付けました',
  },
  'It arrives within {{number}} minutes.': {
    de: 'Sie kommt binnen {{number}} Minuten an.',
    es: 'Llegará en {{number}} minutos como máximo.',
    'pt-br': 'Chega em até {{number}} minutos.',
    ja: '{{number}}分以内に届きます。',
  },
  'Your withdrawal has arrived': {
    de: 'Deine Auszahlung ist da',
    es: 'Tu retiro ha llegado',
    'pt-br': 'Seu saque chegou',
    ja: '出金が完了しました',
  },
  'Your withdrawal has been requested': {
    de: 'Deine Auszahlung ist beantragt',
    es: 'Has solicitado tu retiro',
    'pt-br': 'Seu saque foi solicitado',
    ja: '出金を申請しました',
  },
  'It leaves as soon as your account is verified.': {
    de: 'Sie geht heraus, sobald dein Konto verifiziert ist.',
    es: 'Saldrá en cuanto tu cuenta esté verificada.',
    'pt-br': 'Ele sai assim que sua conta for verificada.',
    ja: 'アカウントの認証が済み次第、送金します。',
  },
  'This withdrawal costs a fee': {
    de: 'Diese Auszahlung kostet eine Gebühr',
    es: 'Este retiro tiene una comisión',
    'pt-br': 'Este saque tem uma taxa',
    ja: 'この出金には手数料がかかります',
  },
  'It waits for your answer, which you can also give under “Pending payout requests”.': {
    de: 'Sie wartet auf deine Antwort, die du auch unter „Offene Auszahlungen“ geben kannst.',
    es: 'Espera tu respuesta, que también puedes dar en «Retiros pendientes».',
    'pt-br': 'Ele espera sua resposta, que também pode ser dada em “Saques pendentes”.',
    ja: 'ご回答をお待ちしています。「処理待ちの出金」からも回答できます。',
  },
  'Your deposit has arrived': {
    de: 'Deine Einzahlung ist da',
    es: 'Tu depósito ha llegado',
    'pt-br': 'Seu depósito chegou',
    ja: '入金が完了しました',
  },
  'Start playing': { de: 'Jetzt spielen', es: 'Empezar a jugar', 'pt-br': 'Começar a jogar', ja: 'プレイを始める' },
  'Back to the cashier': {
    de: 'Zurück zur Kasse',
    es: 'Volver a la caja',
    'pt-br': 'Voltar ao caixa',
    ja: 'キャッシャーに戻る',
  },
  To: { de: 'An', es: 'Para', 'pt-br': 'Para', ja: '支払先' },
  'Paid from': { de: 'Von', es: 'Desde', 'pt-br': 'De', ja: '支払元' },
  'Confirm the payment': {
    de: 'Zahlung bestätigen',
    es: 'Confirmar el pago',
    'pt-br': 'Confirmar o pagamento',
    ja: '支払いを確定する',
  },
  'Your balance is too low': {
    de: 'Dein Guthaben reicht nicht aus',
    es: 'Tu saldo es insuficiente',
    'pt-br': 'Seu saldo é insuficiente',
    ja: '残高が足りません',
  },
  'Your account can not deposit now': {
    de: 'Dein Konto kann gerade nichts einzahlen',
    es: 'Tu cuenta no puede depositar ahora',
    'pt-br': 'Sua conta não pode depositar agora',
    ja: '現在このアカウントでは入金できません',
  },
} satisfies Translations;

/**
 * The keys of `page` in the order they are written, followed by four that have no entry there.
 * "Deposit", "Amount" and "Cancel" have none in `cashierTexts` either, so looking them up in that
 * table gives undefined. The sentence about removed bonuses does have its entry in `cashierTexts`.
 * It is repeated here as a plain string that the compiler doesn't compare with that key, so a
 * change of its wording has to be made in both places. If one of the four moves into `page`, drop
 * it here, or it is listed twice.
 */
export const pageTexts = [
  ...Object.keys(page),
  ...['Deposit', 'Amount', 'Cancel', 'By proceeding with the payout, these bonuses will be removed'],
];

/**
 * `page` is spread first, so an entry below with the same key would replace the one from `page`
 * without an error. Keys are case-sensitive, which is why "Select bonus" and "Select Bonus" both
 * appear. An `en` text is given where the English wording should differ from the key: "Choose
 * addition bonus" becomes "Choose an additional bonus", and the key itself must stay as it is for
 * lookups to match. The key ending in `_plural` needs `en` to keep that suffix out of the shown
 * text. Tags such as `<2>…</2>` must survive in each translation, around the same placeholder.
 */
export const cashierTexts: Translations = {
  ...page,
  'Your withdrawal of {{amount}} has arrived': {
    de: 'Deine Auszahlung über {{amount}} ist da',
    es: 'Tu retiro de {{amount}} ha llegado',
    'pt-br': 'Seu saque de {{amount}} chegou',
    ja: '{{amount}}の出金が完了しました',
  },
  'This payout is already on its way': {
    de: 'Diese Auszahlung ist schon unterwegs',
    es: 'Este retiro ya está en camino',
    'pt-br': 'Este saque já está a caminho',
    ja: 'この出金はすでに処理中です',
  },

  'Cashier and calculator': {
    de: 'Kasse und Rechner',
    es: 'Caja y calculadora',
    'pt-br': 'Caixa e calculadora',
    ja: 'キャッシャーと計算機',
  },
  'Pending payout requests': {
    de: 'Offene Auszahlungen',
    es: 'Retiros pendientes',
    'pt-br': 'Saques pendentes',
    ja: '処理待ちの出金',
  },
  'Transactions history': {
    de: 'Zahlungsverlauf',
    es: 'Historial de transacciones',
    'pt-br': 'Histórico de transações',
    ja: '取引履歴',
  },
  '1 Click': { de: '1 Klick', es: '1 clic', 'pt-br': '1 clique', ja: 'ワンクリック' },
  'Pending Payouts': {
    de: 'Offene Auszahlungen',
    es: 'Retiros pendientes',
    'pt-br': 'Saques pendentes',
    ja: '処理待ちの出金',
  },

  'Select bonus': { de: 'Bonus wählen', es: 'Elegir bono', 'pt-br': 'Escolher bônus', ja: 'ボーナスを選ぶ' },
  'Select Bonus': { de: 'Bonus wählen', es: 'Elegir bono', 'pt-br': 'Escolher bônus', ja: 'ボーナスを選ぶ' },
  'Choose cash bonus': {
    de: 'Wähle einen Geldbonus',
    es: 'Elige un bono en efectivo',
    'pt-br': 'Escolha um bônus em dinheiro',
    ja: 'キャッシュボーナスを選択',
  },
  'Choose addition bonus': {
    en: 'Choose an additional bonus',
    de: 'Wähle einen weiteren Bonus',
    es: 'Elige un bono adicional',
    'pt-br': 'Escolha um bônus adicional',
    ja: '追加ボーナスを選択',
  },
  'No bonuses selected': {
    de: 'Kein Bonus gewählt',
    es: 'Ningún bono elegido',
    'pt-br': 'Nenhum bônus escolhido',
    ja: 'ボーナスは未選択です',
  },
  '{{count}} bonus selected': {
    de: '{{count}} Bonus gewählt',
    es: '{{count}} bono elegido',
    'pt-br': '{{count}} bônus escolhido',
    ja: '{{count}}件のボーナスを選択中',
  },
  '{{count}} bonus selected_plural': {
    en: '{{count}} bonuses selected',
    de: '{{count}} Boni gewählt',
    es: '{{count}} bonos elegidos',
    'pt-br': '{{count}} bônus escolhidos',
  },
  'Your bonus': { de: 'Dein Bonus', es: 'Tu bono', 'pt-br': 'Seu bônus', ja: 'あなたのボーナス' },
  'The cashier is still in {{currency}}.': {
    de: 'Die Kasse ist noch in {{currency}}.',
    es: 'La caja sigue en {{currency}}.',
    'pt-br': 'O caixa ainda está em {{currency}}.',
    ja: 'キャッシャーはまだ{{currency}}のままです。',
  },
  'Click here to select bonuses': {
    de: 'Tippe hier, um Boni zu wählen',
    es: 'Toca aquí para elegir bonos',
    'pt-br': 'Toque aqui para escolher bônus',
    ja: 'ここをタップしてボーナスを選択',
  },
  'Select cash bonuses here': {
    de: 'Hier wählst du Geldboni',
    es: 'Elige aquí los bonos en efectivo',
    'pt-br': 'Escolha aqui os bônus em dinheiro',
    ja: 'ここでキャッシュボーナスを選択',
  },
  'Select additional free spins or freebets here. You may receive cash bonus and additional offers at the same time.': {
    de: 'Hier wählst du zusätzliche Freispiele oder Gratiswetten. Du kannst einen Geldbonus und weitere Angebote zugleich bekommen.',
    es: 'Elige aquí giros o apuestas gratis adicionales. Puedes recibir un bono en efectivo y otras ofertas a la vez.',
    'pt-br':
      'Escolha aqui giros ou apostas grátis adicionais. Você pode receber um bônus em dinheiro e outras ofertas ao mesmo tempo.',
    ja: 'ここで追加のフリースピンやフリーベットを選べます。キャッシュボーナスと同時に受け取れます。',
  },

  'Your balance: {{userBalance}}': {
    de: 'Dein Guthaben: {{userBalance}}',
    es: 'Tu saldo: {{userBalance}}',
    'pt-br': 'Seu saldo: {{userBalance}}',
    ja: '残高：{{userBalance}}',
  },
  'Minimal withdrawal amount {{minWithdrawal}}': {
    de: 'Mindestbetrag einer Auszahlung: {{minWithdrawal}}',
    es: 'Importe mínimo de retiro: {{minWithdrawal}}',
    'pt-br': 'Valor mínimo de saque: {{minWithdrawal}}',
    ja: '最低出金額：{{minWithdrawal}}',
  },
  '{{commission_percent}}% fee may be applied until {{turnover}} bet turnover is complete': {
    de: 'Bis zu einem Umsatz von {{turnover}} kann eine Gebühr von {{commission_percent}} % anfallen',
    es: 'Puede aplicarse una comisión del {{commission_percent}} % hasta completar {{turnover}} en apuestas',
    'pt-br': 'Pode haver uma taxa de {{commission_percent}}% até completar {{turnover}} em apostas',
    ja: '賭け金の合計が{{turnover}}に達するまで{{commission_percent}}%の手数料がかかる場合があります',
  },
  '10% fee will be applied to all further payouts requested within 24 hours': {
    de: 'Für jede weitere Auszahlung innerhalb von 24 Stunden fallen 10 % Gebühr an',
    es: 'Se aplicará una comisión del 10 % a los demás retiros solicitados en 24 horas',
    'pt-br': 'Será cobrada uma taxa de 10% em novos saques pedidos em 24 horas',
    ja: '24時間以内の追加の出金には10%の手数料がかかります',
  },
  'Your current bonus balance {{activeBonus}}': {
    de: 'Dein Bonusguthaben beträgt {{activeBonus}}',
    es: 'Tu saldo de bonos es de {{activeBonus}}',
    'pt-br': 'Seu saldo de bônus é de {{activeBonus}}',
    ja: '現在のボーナス残高：{{activeBonus}}',
  },
  'Make sure all bonuses are wagered before requesting withdrawal': {
    de: 'Setze alle Boni um, bevor du eine Auszahlung beantragst',
    es: 'Asegúrate de haber apostado todos los bonos antes de pedir un retiro',
    'pt-br': 'Cumpra o rollover de todos os bônus antes de pedir um saque',
    ja: '出金を申請する前に、すべてのボーナスの賭け条件を満たしてください',
  },
  'Make sure you have verified all the required information to receive your withdrawal faster': {
    de: 'Bestätige alle nötigen Angaben, damit deine Auszahlung schneller ankommt',
    es: 'Verifica todos los datos necesarios para recibir tu retiro antes',
    'pt-br': 'Verifique todos os dados exigidos para receber seu saque mais rápido',
    ja: '出金をより早く受け取るために、必要な情報をすべて認証してください',
  },
  'Please confirm your new payment method by clicking link we sent you via {{userEmail}}': {
    de: 'Bitte bestätige deine neue Zahlungsmethode über den Link, den wir an {{userEmail}} geschickt haben',
    es: 'Confirma tu nuevo método de pago con el enlace que enviamos a {{userEmail}}',
    'pt-br': 'Confirme seu novo método de pagamento pelo link que enviamos para {{userEmail}}',
    ja: '{{userEmail}}に送信したリンクから新しい支払い方法を確認してください',
  },
  'Available for withdrawal: {{withdrawalSum}}': {
    de: 'Auszahlbar: {{withdrawalSum}}',
    es: 'Disponible para retirar: {{withdrawalSum}}',
    'pt-br': 'Disponível para saque: {{withdrawalSum}}',
    ja: '出金可能額：{{withdrawalSum}}',
  },
  'The average withdraw time at the moment': {
    en: 'Average withdrawal time at the moment',
    de: 'So lange dauert eine Auszahlung zurzeit',
    es: 'Tiempo medio de retiro en este momento',
    'pt-br': 'Tempo médio de saque no momento',
    ja: '現在の平均出金時間',
  },
  hours: { de: 'Std.', es: 'h', 'pt-br': 'h', ja: '時間' },
  min: { de: 'Min.', es: 'min', 'pt-br': 'min', ja: '分' },
  sec: { de: 'Sek.', es: 's', 'pt-br': 's', ja: '秒' },
  'Learn more about our': {
    de: 'Mehr über unsere',
    es: 'Más sobre nuestras',
    'pt-br': 'Saiba mais sobre nossas',
    ja: '詳しくはこちら：',
  },
  'Payout Rules': { de: 'Auszahlungsregeln', es: 'reglas de retiro', 'pt-br': 'regras de saque', ja: '出金ルール' },
  'Verify now': { de: 'Jetzt bestätigen', es: 'Verificar ahora', 'pt-br': 'Verificar agora', ja: '今すぐ認証' },
  'Phone number': { de: 'Telefonnummer', es: 'Número de teléfono', 'pt-br': 'Número de telefone', ja: '電話番号' },
  'Payment method': { de: 'Zahlungsmethode', es: 'Método de pago', 'pt-br': 'Método de pagamento', ja: '支払い方法' },
  Identity: { de: 'Identität', es: 'Identidad', 'pt-br': 'Identidade', ja: '本人確認' },
  'Profile completion': {
    de: 'Vollständiges Profil',
    es: 'Perfil completo',
    'pt-br': 'Perfil completo',
    ja: 'プロフィールの入力',
  },
  'Phone number verification': {
    de: 'Bestätigung der Telefonnummer',
    es: 'Verificación del número de teléfono',
    'pt-br': 'Verificação do número de telefone',
    ja: '電話番号の認証',
  },
  'Payment method verification for': {
    de: 'Bestätigung der Zahlungsmethode',
    es: 'Verificación del método de pago',
    'pt-br': 'Verificação do método de pagamento',
    ja: '支払い方法の認証：',
  },
  'Confirm your identity': {
    de: 'Bestätige deine Identität',
    es: 'Confirma tu identidad',
    'pt-br': 'Confirme sua identidade',
    ja: '本人確認を行ってください',
  },
  'Email confirmation': {
    de: 'Bestätigung der E-Mail-Adresse',
    es: 'Confirmación del correo electrónico',
    'pt-br': 'Confirmação do e-mail',
    ja: 'メールアドレスの確認',
  },
  'Complete your profile': {
    de: 'Vervollständige dein Profil',
    es: 'Completa tu perfil',
    'pt-br': 'Complete seu perfil',
    ja: 'プロフィールを完成させてください',
  },

  'No transactions in this period': {
    de: 'Keine Zahlungen in diesem Zeitraum',
    es: 'No hay transacciones en este periodo',
    'pt-br': 'Nenhuma transação neste período',
    ja: 'この期間の取引はありません',
  },
  'Date of request': { de: 'Datum', es: 'Fecha de solicitud', 'pt-br': 'Data do pedido', ja: '申請日' },
  'Payment system': { de: 'Zahlungsart', es: 'Sistema de pago', 'pt-br': 'Sistema de pagamento', ja: '決済サービス' },
  'Payment details': { de: 'Zahlungsdaten', es: 'Datos de pago', 'pt-br': 'Dados do pagamento', ja: '支払い情報' },
  'deposit / withdrawal': {
    de: 'Ein- / Auszahlung',
    es: 'depósito / retiro',
    'pt-br': 'depósito / saque',
    ja: '入金／出金',
  },
  deposit: { de: 'Einzahlung', es: 'depósito', 'pt-br': 'depósito', ja: '入金' },
  withdrawal: { de: 'Auszahlung', es: 'retiro', 'pt-br': 'saque', ja: '出金' },
  'You have {{payoutsCount}} pending withdrawal ({{payoutsSum}})': {
    en: 'Pending withdrawals: {{payoutsCount}} ({{payoutsSum}})',
    de: 'Offene Auszahlungen: {{payoutsCount}} ({{payoutsSum}})',
    es: 'Retiros pendientes: {{payoutsCount}} ({{payoutsSum}})',
    'pt-br': 'Saques pendentes: {{payoutsCount}} ({{payoutsSum}})',
    ja: '処理待ちの出金：{{payoutsCount}}件（{{payoutsSum}}）',
  },
  view: { en: 'View', de: 'Ansehen', es: 'Ver', 'pt-br': 'Ver', ja: '見る' },
  'Cancel payout': {
    de: 'Auszahlung abbrechen',
    es: 'Cancelar retiro',
    'pt-br': 'Cancelar saque',
    ja: '出金をキャンセル',
  },
  'Confirm payout': {
    de: 'Auszahlung bestätigen',
    es: 'Confirmar retiro',
    'pt-br': 'Confirmar saque',
    ja: '出金を確定',
  },
  'Confirm or cancel payout': {
    de: 'Bestätigen oder abbrechen',
    es: 'Confirmar o cancelar',
    'pt-br': 'Confirmar ou cancelar',
    ja: '確定またはキャンセル',
  },

  'Please select the currencies you prefer to use': {
    de: 'Wähle die Währungen, die du nutzen möchtest',
    es: 'Elige las monedas que prefieres usar',
    'pt-br': 'Escolha as moedas que prefere usar',
    ja: '使用する通貨を選択してください',
  },
  'Selected preferences can be changed at any time in the wallet settings menu': {
    de: 'Du kannst die Auswahl jederzeit in den Einstellungen der Geldbörsen ändern',
    es: 'Puedes cambiar la selección en cualquier momento en los ajustes de tus carteras',
    'pt-br': 'Você pode mudar a seleção a qualquer momento nas configurações das carteiras',
    ja: '選択した設定はウォレット設定でいつでも変更できます',
  },
  Save: { de: 'Speichern', es: 'Guardar', 'pt-br': 'Salvar', ja: '保存' },

  'Payout limit is exceeded': {
    de: 'Auszahlungslimit überschritten',
    es: 'Límite de retiro superado',
    'pt-br': 'Limite de saque excedido',
    ja: '出金限度額を超えています',
  },
  'Dear player! According to paragraph <2>{{TCnumber}}</2> of the Terms and Conditions a {{amount}} fee will be deducted from your payout amount. If you agree please confirm your payout request.':
    {
      de: 'Nach Absatz <2>{{TCnumber}}</2> der Geschäftsbedingungen ziehen wir {{amount}} Gebühr von deiner Auszahlung ab. Wenn du einverstanden bist, bestätige bitte die Auszahlung.',
      es: 'Según el apartado <2>{{TCnumber}}</2> de las condiciones, se descontará una comisión de {{amount}} de tu retiro. Si estás de acuerdo, confirma la solicitud.',
      'pt-br':
        'Conforme o parágrafo <2>{{TCnumber}}</2> dos termos, uma taxa de {{amount}} será descontada do seu saque. Se você concorda, confirme o pedido.',
      ja: '利用規約の第<2>{{TCnumber}}</2>項により、出金額から{{amount}}の手数料が差し引かれます。同意する場合は出金を確定してください。',
    },
  'When the withdrawal request is being created a player must have no active bonus rounds (freespins). In order to complete the money withdrawal you need to play all the active bonus rounds or cancel them.':
    {
      en: 'You can withdraw once you have no free spins left. Please play them or cancel them first.',
      de: 'Bei einem Auszahlungsantrag dürfen keine Freispiele aktiv sein. Spiele sie alle oder brich sie ab, um die Auszahlung abzuschließen.',
      es: 'Al solicitar un retiro no puede haber giros gratis activos. Para completarlo, juégalos todos o cancélalos.',
      'pt-br': 'Ao pedir um saque, não pode haver giros grátis ativos. Para concluir, jogue todos ou cancele-os.',
      ja: '出金の申請時に有効なフリースピンがあってはなりません。出金を完了するには、すべてプレイするかキャンセルしてください。',
    },
  'Dear {{nick}}!': { de: 'Hallo {{nick}}!', es: '¡Hola, {{nick}}!', 'pt-br': 'Olá, {{nick}}!', ja: '{{nick}}さん！' },
  'Dear player': { de: 'Hallo', es: 'Hola', 'pt-br': 'Olá', ja: 'プレイヤーの皆様' },
  'Complete Verification': {
    de: 'Bestätigung abschließen',
    es: 'Completar la verificación',
    'pt-br': 'Concluir a verificação',
    ja: '認証を完了する',
  },
  "Looks like we're missing some info needed for your withdrawal": {
    de: 'Für deine Auszahlung fehlen uns noch Angaben',
    es: 'Nos faltan algunos datos para tu retiro',
    'pt-br': 'Faltam alguns dados para o seu saque',
    ja: '出金に必要な情報が不足しているようです',
  },
  "Tap below to finish up and you're good to go": {
    de: 'Tippe unten, und schon ist alles bereit',
    es: 'Toca abajo para terminar y listo',
    'pt-br': 'Toque abaixo para concluir e pronto',
    ja: '下のボタンから手続きを完了してください',
  },
  'You have an unused bonus': {
    de: 'Du hast einen ungenutzten Bonus',
    es: 'Tienes un bono sin usar',
    'pt-br': 'Você tem um bônus não usado',
    ja: '未使用のボーナスがあります',
  },
  'Dear player! You still have an unused bonus': {
    de: 'Du hast noch einen ungenutzten Bonus',
    es: 'Todavía tienes un bono sin usar',
    'pt-br': 'Você ainda tem um bônus não usado',
    ja: 'まだ未使用のボーナスがあります',
  },
  'By proceeding with the payout, these bonuses will be removed': {
    de: 'Mit der Auszahlung verfallen diese Boni',
    es: 'Si continúas con el retiro, perderás estos bonos',
    'pt-br': 'Se continuar com o saque, estes bônus serão removidos',
    ja: '出金を続けると、これらのボーナスは失われます',
  },
  'Keep bonus': { de: 'Bonus behalten', es: 'Conservar el bono', 'pt-br': 'Manter o bônus', ja: 'ボーナスを残す' },
  'Remove bonus': { de: 'Bonus entfernen', es: 'Quitar el bono', 'pt-br': 'Remover o bônus', ja: 'ボーナスを削除' },
  'Please fill in all the information on your profile page and confirm your phone number and email to request the withdrawal.':
    {
      de: 'Bitte fülle dein Profil vollständig aus und bestätige Telefonnummer und E-Mail-Adresse, um eine Auszahlung zu beantragen.',
      es: 'Completa todos los datos de tu perfil y confirma tu teléfono y tu correo para solicitar el retiro.',
      'pt-br': 'Preencha todos os dados do seu perfil e confirme telefone e e-mail para pedir o saque.',
      ja: '出金を申請するには、プロフィールをすべて入力し、電話番号とメールアドレスを確認してください。',
    },
  "We've sent you an email with instructions on wallet verification.": {
    de: 'Wir haben dir eine E-Mail geschickt. Darin steht, wie du deine Geldbörse bestätigst.',
    es: 'Te hemos enviado un correo con las instrucciones para verificar tu cartera.',
    'pt-br': 'Enviamos um e-mail com instruções para verificar sua carteira.',
    ja: 'ウォレット認証の手順をメールでお送りしました。',
  },
  'You can set a Deposit Limit for your account, in order to do so please': {
    de: 'Du kannst für dein Konto ein Einzahlungslimit festlegen. Dafür bitte',
    es: 'Puedes fijar un límite de depósito para tu cuenta; para ello,',
    'pt-br': 'Você pode definir um limite de depósito para sua conta; para isso,',
    ja: 'アカウントに入金限度額を設定できます。設定するには',
  },

  'Your requested withdrawal(s) may be declined due to the absence of a confirmed phone number on your profile page. You must confirm your phone number in order to receive withdrawals. You can confirm your phone number on the Verification tab of your profile page.':
    {
      de: 'Deine Auszahlung kann abgelehnt werden, weil in deinem Profil keine bestätigte Telefonnummer steht. Du kannst sie im Profil unter „Verifizierung“ bestätigen.',
      es: 'Tu retiro puede ser rechazado porque tu perfil no tiene un teléfono confirmado. Puedes confirmarlo en la pestaña de verificación de tu perfil.',
      'pt-br':
        'Seu saque pode ser recusado porque não há um telefone confirmado no seu perfil. Você pode confirmá-lo na aba de verificação do perfil.',
      ja: 'プロフィールに確認済みの電話番号がないため、出金が拒否される場合があります。プロフィールの認証タブで電話番号を確認してください。',
    },
  'Your requested withdrawal(s) may be declined when your chosen payment system wallet have never previously been used for deposits.':
    {
      de: 'Deine Auszahlung kann abgelehnt werden, wenn du mit der gewählten Geldbörse noch nie eingezahlt hast.',
      es: 'Tu retiro puede ser rechazado si nunca has depositado con la cartera elegida.',
      'pt-br': 'Seu saque pode ser recusado se você nunca depositou com a carteira escolhida.',
      ja: '選択したウォレットで入金したことがない場合、出金が拒否されることがあります。',
    },
  'Your requested withdrawal(s) may be declined as there are payment methods on your account waiting for confirmation: {{info}}. Please contact a customer service representative for more information.':
    {
      de: 'Deine Auszahlung kann abgelehnt werden, weil noch Zahlungsmethoden auf ihre Bestätigung warten: {{info}}. Mehr erfährst du beim Kundendienst.',
      es: 'Tu retiro puede ser rechazado porque hay métodos de pago pendientes de confirmar: {{info}}. Contacta con atención al cliente para saber más.',
      'pt-br':
        'Seu saque pode ser recusado porque há métodos de pagamento aguardando confirmação: {{info}}. Fale com o atendimento para saber mais.',
      ja: '確認待ちの支払い方法があるため、出金が拒否される場合があります：{{info}}。詳しくはカスタマーサポートにお問い合わせください。',
    },
  'Your requested withdrawal(s) may be declined due to lack of submitted documents necessary to verify your identity. Please upload all missing document in order to complete the verification process. In order to verify your identity we require a high quality copy or digital photo of your ID (driving license or passport) and any household bill for address confirmation. You can upload all documents on the Verification tab of your profile page. As soon as you have uploaded your documents, please wait them to be checked.':
    {
      de: 'Deine Auszahlung kann abgelehnt werden, weil Unterlagen zu deiner Identität fehlen. Wir brauchen ein gutes Foto deines Ausweises (Führerschein oder Reisepass) und eine Rechnung, die deine Adresse zeigt. Lade beides im Profil unter „Verifizierung“ hoch und warte dann bitte die Prüfung ab.',
      es: 'Tu retiro puede ser rechazado porque faltan documentos de identidad. Necesitamos una buena copia o foto de tu documento (permiso de conducir o pasaporte) y una factura que confirme tu dirección. Súbelos en la pestaña de verificación de tu perfil y espera a que los revisemos.',
      'pt-br':
        'Seu saque pode ser recusado por falta de documentos de identidade. Precisamos de uma boa cópia ou foto do documento (carteira de motorista ou passaporte) e de uma conta que confirme seu endereço. Envie-os na aba de verificação do perfil e aguarde a análise.',
      ja: '本人確認書類が不足しているため、出金が拒否される場合があります。身分証明書（運転免許証またはパスポート）の鮮明な画像と、住所を確認できる公共料金の請求書が必要です。プロフィールの認証タブからアップロードし、確認をお待ちください。',
    },
  'Wonderful! Your withdrawal request has been submitted successfully!': {
    de: 'Wunderbar! Dein Auszahlungsantrag ist eingegangen!',
    es: '¡Genial! Tu solicitud de retiro se ha enviado.',
    'pt-br': 'Ótimo! Seu pedido de saque foi enviado!',
    ja: '出金申請を受け付けました！',
  },
  'Before we can get cracking with processing your request, we kindly ask that you submit the following documentation for us to validate':
    {
      de: 'Bevor wir ihn bearbeiten können, brauchen wir noch diese Unterlagen',
      es: 'Antes de tramitarla, necesitamos que nos envíes estos documentos',
      'pt-br': 'Antes de processá-lo, precisamos que você envie estes documentos',
      ja: '申請を処理する前に、次の書類をご提出ください',
    },
  'Identification (some form of photographic ID – preferably a passport or driver’s licence).': {
    de: 'Ausweis (mit Foto, am besten Reisepass oder Führerschein).',
    es: 'Identificación (con foto, preferiblemente pasaporte o permiso de conducir).',
    'pt-br': 'Identificação (com foto, de preferência passaporte ou carteira de motorista).',
    ja: '身分証明書（写真付き。パスポートまたは運転免許証が望ましい）。',
  },
  'Proof of address (This could be a bank statement or utility bill).': {
    de: 'Adressnachweis (etwa ein Kontoauszug oder eine Stromrechnung).',
    es: 'Comprobante de domicilio (un extracto bancario o una factura).',
    'pt-br': 'Comprovante de endereço (extrato bancário ou conta de consumo).',
    ja: '住所証明（銀行の明細書または公共料金の請求書）。',
  },
  'Your chosen payment method (we will need copies of your bank card, covering all but the first 6 and last 4 digits of the 16-digit card number as well as the CVV on the back of your card).':
    {
      de: 'Deine Zahlungsmethode (Kopien deiner Bankkarte; verdecke alles außer den ersten 6 und letzten 4 Ziffern der Kartennummer, auch die Prüfnummer auf der Rückseite).',
      es: 'Tu método de pago (copias de tu tarjeta; tapa todo menos los 6 primeros y los 4 últimos dígitos, y también el CVV del reverso).',
      'pt-br':
        'Seu método de pagamento (cópias do cartão; cubra tudo, menos os 6 primeiros e os 4 últimos dígitos, e também o CVV no verso).',
      ja: 'お支払い方法（カードの画像。16桁の番号の最初の6桁と最後の4桁以外、および裏面のCVVを隠してください）。',
    },
  'Validating your documentation really is quite an important procedure. To make your withdrawal as swift as humanly possible we graciously ask that you submit your documentation on the Verification page on your profile or send images attached to an email addressed to our Support team.':
    {
      de: 'Diese Prüfung ist wichtig. Damit deine Auszahlung so schnell wie möglich geht, lade die Unterlagen im Profil unter „Verifizierung“ hoch oder schicke sie per E-Mail an unseren Support.',
      es: 'Esta comprobación es importante. Para que tu retiro sea lo más rápido posible, sube los documentos en la página de verificación de tu perfil o envíalos por correo a nuestro soporte.',
      'pt-br':
        'Essa verificação é importante. Para que o saque seja o mais rápido possível, envie os documentos na página de verificação do perfil ou por e-mail ao nosso suporte.',
      ja: '書類の確認は大切な手続きです。できるだけ早く出金できるよう、プロフィールの認証ページから提出するか、サポートチームにメールでお送りください。',
    },
  'We will contact you know as soon as your request has been processed.': {
    en: 'We will contact you as soon as your request has been processed.',
    de: 'Wir melden uns, sobald dein Antrag bearbeitet ist.',
    es: 'Te avisaremos en cuanto tramitemos tu solicitud.',
    'pt-br': 'Entraremos em contato assim que seu pedido for processado.',
    ja: '申請の処理が完了しましたらご連絡いたします。',
  },
};
