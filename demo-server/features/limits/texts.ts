/*
 * Supplies the wording for the responsible gaming pages, windows and notices, and for messages
 * that the limits feature sends, as one constant table without logic. The limits feature hands it
 * to translate when it starts. The English text itself is the key, and its entry maps language
 * codes to the translated text. Where an entry also has en, the English wording differs from the
 * key, which stays as the identifier. Server messages such as 'Your play is paused' appear as the
 * same literal in the limits feature, so key and literal have to change together.
 */
import type { Translations } from '../../feature';

/**
 * Keys are matched as exact strings, so case, punctuation and straight or curly apostrophes count:
 * 'Take a break' and 'Take a Break' are two entries, as are Daily and daily. The lowercase periods
 * are inflected to fit inside a sentence: with daily and spend filled in, the German limit notice
 * reads "Du hast dein tägliches Limit erreicht (Ausgaben)!". Names in double braces are filled in
 * later and must keep their spelling. Numbered tags mark links or inserted elements and keep their
 * numbers, though a translation may write the link's words itself instead of using {{linkName}}.
 * Durations in the texts are fixed wording, independent of the server's constants.
 */
export const limitsTexts: Translations = {
  'Responsible gaming': {
    de: 'Verantwortungsvolles Spielen',
    es: 'Juego responsable',
    'pt-br': 'Jogo responsável',
    ja: '責任あるゲーミング',
  },
  'Pause My Play': { de: 'Spiel pausieren', es: 'Pausar mi juego', 'pt-br': 'Pausar meu jogo', ja: 'プレイを一時停止' },
  'Deposit Limits': {
    de: 'Einzahlungslimits',
    es: 'Límites de depósito',
    'pt-br': 'Limites de depósito',
    ja: '入金制限',
  },
  'Spending Limits': { de: 'Ausgabenlimits', es: 'Límites de gasto', 'pt-br': 'Limites de gasto', ja: '支出制限' },
  'Reality Check': {
    de: 'Realitätscheck',
    es: 'Control de realidad',
    'pt-br': 'Lembrete de tempo de jogo',
    ja: 'リアリティチェック',
  },
  'Self-Exclusion': { de: 'Selbstausschluss', es: 'Autoexclusión', 'pt-br': 'Autoexclusão', ja: '自己除外' },
  'Net Deposits': { de: 'Nettoeinzahlungen', es: 'Depósitos netos', 'pt-br': 'Depósitos líquidos', ja: '純入金額' },

  'Your currency was changed on another device, so the limit has not been saved. Please enter the amount again.': {
    de: 'Deine Währung wurde auf einem anderen Gerät geändert, deshalb wurde das Limit nicht gespeichert. Bitte gib den Betrag neu ein.',
    es: 'Tu moneda se ha cambiado en otro dispositivo, así que el límite no se ha guardado. Vuelve a introducir el importe.',
    'pt-br': 'Sua moeda foi alterada em outro dispositivo, por isso o limite não foi salvo. Digite o valor novamente.',
    ja: '別の端末で通貨が変更されたため、制限は保存されませんでした。金額をもう一度入力してください。',
  },

  // Windows
  'Confirm your password': {
    de: 'Bestätige dein Passwort',
    es: 'Confirma tu contraseña',
    'pt-br': 'Confirme sua senha',
    ja: 'パスワードの確認',
  },
  'Incorrect password': {
    de: 'Falsches Passwort',
    es: 'Contraseña incorrecta',
    'pt-br': 'Senha incorreta',
    ja: 'パスワードが違います',
  },
  'Take a break': { de: 'Pause machen', es: 'Hacer una pausa', 'pt-br': 'Fazer uma pausa', ja: '休憩する' },
  'Keep playing': { de: 'Weiterspielen', es: 'Seguir jugando', 'pt-br': 'Continuar jogando', ja: 'プレイを続ける' },
  'You have played for {{playTime}} minutes. You have won {{winsSum}}. You have lost {{betsSum}}. Your session result is {{resultsSum}}. Your games <1>{{linkName}}</1>.':
    {
      de: 'Du hast {{playTime}} Minuten gespielt, {{winsSum}} gewonnen und {{betsSum}} verloren. Das Ergebnis deiner Sitzung ist {{resultsSum}}. Hier ist dein <1>Spielverlauf</1>.',
      es: 'Has jugado {{playTime}} minutos. Has ganado {{winsSum}} y has perdido {{betsSum}}. El resultado de tu sesión es {{resultsSum}}. Aquí está tu <1>historial de juegos</1>.',
      'pt-br':
        'Você jogou por {{playTime}} minutos. Ganhou {{winsSum}} e perdeu {{betsSum}}. O resultado da sua sessão é {{resultsSum}}. Veja seu <1>histórico de jogos</1>.',
      ja: '{{playTime}}分間プレイしました。獲得額は{{winsSum}}、損失額は{{betsSum}}、セッションの結果は{{resultsSum}}です。<1>ゲーム履歴</1>',
    },
  'You have been playing for {{playTime}} minutes already. It’s time to have a break and drink a cup of tea! You can <1>{{linkName}}</1> your game history for last {{playTime}} minutes':
    {
      en: 'You have been playing for {{playTime}} minutes already. It’s time to have a break and drink a cup of tea! You can <1>{{linkName}}</1> your game history for the last {{playTime}} minutes',
      de: 'Du spielst schon seit {{playTime}} Minuten. Zeit für eine Pause und eine Tasse Tee! Du kannst dir deinen Spielverlauf der letzten {{playTime}} Minuten <1>ansehen</1>',
      es: 'Ya llevas {{playTime}} minutos jugando. ¡Es hora de hacer una pausa y tomar un té! Puedes <1>revisar</1> tu historial de juego de los últimos {{playTime}} minutos',
      'pt-br':
        'Você já está jogando há {{playTime}} minutos. É hora de fazer uma pausa e tomar um chá! Você pode <1>rever</1> seu histórico de jogo dos últimos {{playTime}} minutos',
      ja: 'すでに{{playTime}}分間プレイしています。お茶でも飲んで一休みしましょう！直近{{playTime}}分間のゲーム履歴を<1>確認</1>できます',
    },
  'Welcome back Adventurer, you’re looking great!': {
    de: 'Willkommen zurück, Abenteurer, du siehst großartig aus!',
    es: '¡Hola de nuevo, aventurero! ¡Qué buen aspecto tienes!',
    'pt-br': 'Bem-vindo de volta, aventureiro! Você está ótimo!',
    ja: 'お帰りなさい、冒険者さん。お元気そうですね！',
  },
  'To make sure you stay in control whilst on your quest, we just wanted to give you a quick reminder that you can access your <1>{{responsibleGaming}}</1> Tools at any time. You can use these tools to set your <2>Deposit Limits</2> and help manage your spending or set a <2>Reality Check</2> to remind you when you’ve playing for a certain amount of time. If you feel that you’re spending too much time on the site, then you can use the <2>Take a Break</2> tool to catch your breath. If you want to stop on a more permanent basis then you can also choose to <2>Self-Exclude</2> from the site.':
    {
      de: 'Damit du auf deiner Reise die Kontrolle behältst, möchten wir dich kurz daran erinnern, dass dir die Werkzeuge für <1>{{responsibleGaming}}</1> jederzeit offenstehen. Damit kannst du <2>Einzahlungslimits</2> setzen und deine Ausgaben im Blick behalten oder dich mit einem <2>Realitätscheck</2> daran erinnern lassen, wie lange du schon spielst. Wenn du das Gefühl hast, zu viel Zeit hier zu verbringen, hol mit <2>Pause machen</2> Luft. Und wenn du länger aufhören möchtest, kannst du dich auch <2>selbst ausschließen</2>.',
      es: 'Para que mantengas el control durante tu aventura, queremos recordarte que puedes acceder a tus herramientas de <1>{{responsibleGaming}}</1> en cualquier momento. Con ellas puedes fijar tus <2>límites de depósito</2> y controlar tus gastos, o activar un <2>control de realidad</2> que te avise cuando lleves cierto tiempo jugando. Si crees que pasas demasiado tiempo en el sitio, usa <2>Hacer una pausa</2> para tomar aliento. Y si quieres parar de forma más permanente, también puedes <2>autoexcluirte</2>.',
      'pt-br':
        'Para que você mantenha o controle durante sua aventura, queremos lembrar que suas ferramentas de <1>{{responsibleGaming}}</1> estão sempre disponíveis. Com elas você pode definir <2>limites de depósito</2> e controlar seus gastos, ou ativar um <2>lembrete de tempo de jogo</2>. Se achar que está passando tempo demais no site, use <2>Fazer uma pausa</2> para respirar. E, se quiser parar de forma mais permanente, também pode se <2>autoexcluir</2>.',
      ja: '冒険の間も自分を見失わないように、<1>{{responsibleGaming}}</1>のツールをいつでも利用できることをお知らせします。<2>入金制限</2>を設定して支出を管理したり、<2>リアリティチェック</2>で一定時間のプレイを知らせたりできます。サイトで過ごす時間が長すぎると感じたら、<2>休憩する</2>で一息つきましょう。より長期間やめたい場合は、<2>自己除外</2>も選べます。',
    },
  'We also wanted to remind you how we handle the funds in your Account. {{domain}} keeps your cash in bank accounts that are separate to those of the Company accounts. This means that whilst efforts have been made to safeguard your money, the funds are not protected and there is no guarantee that any funds would be repaid in the event of insolvency. <1>{{clickHere}}</1> for more information on the levels of fund segregation.':
    {
      de: 'Außerdem möchten wir dich daran erinnern, wie wir mit dem Geld auf deinem Konto umgehen. {{domain}} verwahrt es auf Bankkonten, die von denen des Unternehmens getrennt sind. Wir tun also einiges, um dein Geld zu sichern, aber es ist nicht geschützt, und bei einer Insolvenz gibt es keine Garantie auf Rückzahlung. <1>{{clickHere}}</1> für mehr über die Stufen der Trennung.',
      es: 'También queremos recordarte cómo gestionamos los fondos de tu cuenta. {{domain}} guarda tu dinero en cuentas bancarias separadas de las de la empresa. Esto significa que, aunque hacemos lo posible por resguardarlo, tu dinero no está protegido y no hay garantía de que se devuelva en caso de insolvencia. <1>{{clickHere}}</1> para saber más sobre los niveles de separación de fondos.',
      'pt-br':
        'Também queremos lembrar como cuidamos dos fundos da sua conta. A {{domain}} guarda seu dinheiro em contas bancárias separadas das contas da empresa. Isso significa que, embora haja esforços para resguardá-lo, o dinheiro não é protegido e não há garantia de devolução em caso de insolvência. <1>{{clickHere}}</1> para saber mais sobre os níveis de separação de fundos.',
      ja: 'また、アカウントの資金の取り扱いについてもお知らせします。{{domain}}はお客様の資金を会社の口座とは別の銀行口座で管理しています。資金の保全に努めてはいますが、保護の対象ではなく、倒産時に返金される保証はありません。資金分別の水準について詳しくは<1>{{clickHere}}</1>。',
    },
  'Click here': { de: 'Klicke hier', es: 'Haz clic aquí', 'pt-br': 'Clique aqui', ja: 'こちら' },
  'If you need any assistance, please contact our Customer Support Team at <1></1> or use the live chat feature.': {
    de: 'Wenn du Hilfe brauchst, schreib unserem Kundendienst an <1></1> oder nutze den Live-Chat.',
    es: 'Si necesitas ayuda, escribe a nuestro equipo de soporte a <1></1> o usa el chat en vivo.',
    'pt-br': 'Se precisar de ajuda, fale com nosso suporte em <1></1> ou use o chat ao vivo.',
    ja: 'お困りの際は、カスタマーサポート（<1></1>）またはライブチャットをご利用ください。',
  },
  'OK, understood': { de: 'OK, verstanden', es: 'Entendido', 'pt-br': 'OK, entendi', ja: '了解しました' },

  // Pause my play
  'Sometimes you need to take a moment to cool-off, we get it.': {
    en: 'Sometimes you need a moment to cool off. We get it.',
    de: 'Manchmal braucht man einen Moment Abstand. Das verstehen wir.',
    es: 'A veces hace falta un momento para calmarse. Lo entendemos.',
    'pt-br': 'Às vezes é preciso um momento para esfriar a cabeça. Nós entendemos.',
    ja: '少し頭を冷やす時間が必要なこともありますよね。',
  },
  'Pause My Play is a feature designed to prevent you from accessing the cashier or our games for up to 24 hours. After the first hour, you can manually remove this limit if you wish. After 24 hours the limit will be removed automatically.':
    {
      de: '„Spiel pausieren“ sperrt dir die Kasse und unsere Spiele für bis zu 24 Stunden. Nach der ersten Stunde kannst du die Sperre selbst aufheben. Nach 24 Stunden endet sie von allein.',
      es: '«Pausar mi juego» te impide acceder a la caja y a nuestros juegos durante un máximo de 24 horas. Pasada la primera hora, puedes quitar este límite si quieres. A las 24 horas se quita solo.',
      'pt-br':
        '“Pausar meu jogo” impede seu acesso ao caixa e aos nossos jogos por até 24 horas. Após a primeira hora, você pode remover esse limite se quiser. Após 24 horas, ele é removido automaticamente.',
      ja: '「プレイを一時停止」は、最大24時間、キャッシャーとゲームへのアクセスを止める機能です。最初の1時間が過ぎれば、ご自身で解除できます。24時間後には自動的に解除されます。',
    },
  'Your account is paused for': {
    de: 'Dein Konto ist pausiert für',
    es: 'Tu cuenta está en pausa durante',
    'pt-br': 'Sua conta está pausada por',
    ja: '一時停止の残り時間',
  },
  Unpause: { de: 'Pause beenden', es: 'Reanudar', 'pt-br': 'Retomar', ja: '一時停止を解除' },

  // Deposit and spending limits
  'no limit set': { de: 'kein Limit gesetzt', es: 'sin límite', 'pt-br': 'nenhum limite definido', ja: '制限なし' },
  'remove limit': { de: 'Limit entfernen', es: 'quitar límite', 'pt-br': 'remover limite', ja: '制限を解除' },
  limit: { de: 'Limit', es: 'límite', 'pt-br': 'limite', ja: '制限' },
  'Current limit': { de: 'Aktuelles Limit', es: 'Límite actual', 'pt-br': 'Limite atual', ja: '現在の制限' },
  'Confirm new limit in': {
    de: 'Neues Limit bestätigen in',
    es: 'Confirmar el nuevo límite en',
    'pt-br': 'Confirmar o novo limite em',
    ja: '新しい制限の確定まで',
  },
  'Type amount': { de: 'Betrag eingeben', es: 'Escribe el importe', 'pt-br': 'Digite o valor', ja: '金額を入力' },
  Daily: { de: 'Täglich', es: 'Diario', 'pt-br': 'Diário', ja: '毎日' },
  Weekly: { de: 'Wöchentlich', es: 'Semanal', 'pt-br': 'Semanal', ja: '毎週' },
  Monthly: { de: 'Monatlich', es: 'Mensual', 'pt-br': 'Mensal', ja: '毎月' },
  'Getting a deposit limit allows you to limit the amount of funds you can deposit over a certain period. Once you’ve set the limit you can only deposit up to that value throughout the chosen time period.':
    {
      en: 'A deposit limit lets you decide how much you can deposit over a certain period. Once you’ve set it, you can only deposit up to that amount within the period.',
      de: 'Mit einem Einzahlungslimit begrenzt du, wie viel du in einem bestimmten Zeitraum einzahlen kannst. Sobald es gesetzt ist, kannst du in diesem Zeitraum nur bis zu diesem Betrag einzahlen.',
      es: 'Un límite de depósito te permite limitar cuánto puedes depositar en un período determinado. Una vez fijado, solo podrás depositar hasta ese importe durante el período elegido.',
      'pt-br':
        'Um limite de depósito permite limitar quanto você pode depositar em determinado período. Depois de definido, você só poderá depositar até esse valor no período escolhido.',
      ja: '入金制限を設定すると、一定期間に入金できる金額を制限できます。設定後は、選んだ期間中、その金額までしか入金できません。',
    },
  'You can set a deposit limit on a daily, weekly or monthly basis.': {
    de: 'Du kannst ein Einzahlungslimit pro Tag, Woche oder Monat setzen.',
    es: 'Puedes fijar un límite de depósito diario, semanal o mensual.',
    'pt-br': 'Você pode definir um limite de depósito diário, semanal ou mensal.',
    ja: '入金制限は1日、1週間、1か月単位で設定できます。',
  },
  'For example, if you set a daily deposit limit of {{amount}} then you can only deposit up to {{amount}} per day.': {
    de: 'Wenn du zum Beispiel ein tägliches Limit von {{amount}} setzt, kannst du nur bis zu {{amount}} am Tag einzahlen.',
    es: 'Por ejemplo, si fijas un límite diario de {{amount}}, solo podrás depositar hasta {{amount}} al día.',
    'pt-br': 'Por exemplo, se você definir um limite diário de {{amount}}, só poderá depositar até {{amount}} por dia.',
    ja: '例えば、1日の入金制限を{{amount}}に設定すると、1日に入金できるのは{{amount}}までです。',
  },
  'Setting a deposit limit and reducing it will always be applied immediately. Increasing your limit or removing it altogether will be subject to a 24-hour cooling-off period.':
    {
      de: 'Ein neues oder niedrigeres Einzahlungslimit gilt sofort. Ein höheres Limit oder seine Aufhebung gilt erst nach einer Bedenkzeit von 24 Stunden.',
      es: 'Fijar o reducir un límite de depósito se aplica siempre de inmediato. Aumentarlo o quitarlo requiere un período de reflexión de 24 horas.',
      'pt-br':
        'Definir ou reduzir um limite de depósito vale sempre imediatamente. Aumentá-lo ou removê-lo exige um período de reflexão de 24 horas.',
      ja: '入金制限の設定と引き下げは、すぐに適用されます。引き上げや解除には24時間のクーリングオフ期間があります。',
    },
  'When you reach your set limit you will be notified and unable to deposit any further until the limit resets. Your ability to withdraw will not be affected.':
    {
      de: 'Wenn du dein Limit erreichst, sagen wir dir Bescheid, und du kannst bis zum nächsten Zeitraum nichts mehr einzahlen. Auszahlungen bleiben möglich.',
      es: 'Cuando alcances tu límite te avisaremos y no podrás depositar más hasta que se reinicie. Podrás seguir retirando dinero.',
      'pt-br':
        'Ao atingir seu limite, você será avisado e não poderá depositar mais até que ele seja renovado. Seus saques não são afetados.',
      ja: '制限に達するとお知らせが届き、リセットされるまで入金できなくなります。出金には影響ありません。',
    },
  'Remember, your deposit limit works on a ‘per calendar’ basis. So when you set a limit, any deposits that occurred earlier in the day, week or month (depending on which timeframe you select) will be taken into consideration when working out your deposit limit.':
    {
      de: 'Denk daran: Dein Einzahlungslimit richtet sich nach dem Kalender. Einzahlungen, die du an diesem Tag, in dieser Woche oder in diesem Monat schon gemacht hast, zählen also mit.',
      es: 'Recuerda que tu límite de depósito sigue el calendario. Los depósitos que ya hayas hecho ese día, esa semana o ese mes (según el período que elijas) se tendrán en cuenta.',
      'pt-br':
        'Lembre-se: seu limite de depósito segue o calendário. Os depósitos já feitos no dia, na semana ou no mês (conforme o período escolhido) serão considerados.',
      ja: '入金制限はカレンダー単位で計算されます。設定した時点で、その日、その週、またはその月（選んだ期間による）にすでに行った入金も含まれます。',
    },
  'Spending limits is a feature enabling you to keep control of your betting. This feature allows you to limit the amount of funds you can deposit when logged into your account over a certain time period.':
    {
      en: 'Spending limits help you keep control of your betting. They limit how much you can deposit over a certain period.',
      de: 'Mit Ausgabenlimits behältst du die Kontrolle über deine Einsätze. Sie begrenzen, wie viel du in einem bestimmten Zeitraum auf dein Konto einzahlen kannst.',
      es: 'Los límites de gasto te ayudan a controlar tus apuestas. Te permiten limitar cuánto puedes depositar en tu cuenta durante un período determinado.',
      'pt-br':
        'Os limites de gasto ajudam você a manter o controle das suas apostas. Eles limitam quanto você pode depositar na sua conta em determinado período.',
      ja: '支出制限は、ベットを自分で管理するための機能です。一定期間にアカウントへ入金できる金額を制限できます。',
    },
  "It's important to remember that any withdrawals processed during this time are also factored into the calculation. That means you can deposit an amount equal to the value of the withdrawals in the time period made and then up to the set spending limit. For example, if you withdraw €60 (without depositing) then your net position will be -€60. If you then set a spending limit of €40 you would then be able to deposit up to €100 (€60 + €40) before your spending limit will be reached.":
    {
      de: 'Wichtig: Auszahlungen in dieser Zeit zählen mit. Du kannst also so viel einzahlen, wie du im Zeitraum ausgezahlt hast, und dazu noch bis zu deinem Ausgabenlimit. Wenn du zum Beispiel 60 € auszahlst (ohne einzuzahlen), stehst du bei -60 €. Setzt du dann ein Ausgabenlimit von 40 €, kannst du bis zu 100 € (60 € + 40 €) einzahlen, bis es erreicht ist.',
      es: 'Es importante recordar que los retiros procesados en ese tiempo también cuentan. Puedes depositar tanto como hayas retirado en el período y, además, hasta tu límite de gasto. Por ejemplo, si retiras 60 € (sin depositar), tu posición neta será de -60 €. Si entonces fijas un límite de gasto de 40 €, podrás depositar hasta 100 € (60 € + 40 €) antes de alcanzarlo.',
      'pt-br':
        'É importante lembrar que os saques processados nesse período também contam. Você pode depositar o equivalente aos saques do período e mais o limite de gasto definido. Por exemplo, se sacar € 60 (sem depositar), sua posição líquida será de -€ 60. Se então definir um limite de gasto de € 40, poderá depositar até € 100 (€ 60 + € 40) antes de atingi-lo.',
      ja: 'この期間中の出金も計算に含まれます。つまり、期間中の出金額と同額に加え、設定した支出制限まで入金できます。例えば、入金せずに€60を出金すると、差引は-€60です。そこで支出制限を€40に設定すると、制限に達するまでに€100（€60 + €40）まで入金できます。',
    },
  'You can set a spending limit on a daily, weekly or monthly calendar basis, so if you set a limit after the time period has started, then any deposits and withdrawals that happened earlier in the day/week/month will be taken into consideration when applying your spending Limit.':
    {
      de: 'Ein Ausgabenlimit gilt pro Kalendertag, -woche oder -monat. Setzt du es, wenn der Zeitraum schon läuft, zählen alle Ein- und Auszahlungen seit seinem Beginn mit.',
      es: 'Puedes fijar un límite de gasto por día, semana o mes natural. Si lo fijas cuando el período ya ha empezado, se tendrán en cuenta los depósitos y retiros anteriores de ese día, semana o mes.',
      'pt-br':
        'Você pode definir um limite de gasto por dia, semana ou mês do calendário. Se o período já tiver começado, os depósitos e saques anteriores do dia, da semana ou do mês serão considerados.',
      ja: '支出制限は、カレンダーの日、週、月単位で設定できます。期間の途中で設定した場合、その日・週・月のそれまでの入出金も考慮されます。',
    },
  'Requests to decrease a limit will be applied immediately, but requests to increase a limit will be subject to a 24-hour cool-off period.':
    {
      de: 'Ein niedrigeres Limit gilt sofort, ein höheres erst nach einer Bedenkzeit von 24 Stunden.',
      es: 'Las solicitudes para reducir un límite se aplican de inmediato; las de aumentarlo requieren un período de reflexión de 24 horas.',
      'pt-br':
        'Pedidos para reduzir um limite valem imediatamente; pedidos para aumentá-lo exigem um período de reflexão de 24 horas.',
      ja: '制限の引き下げはすぐに適用されますが、引き上げには24時間のクーリングオフ期間があります。',
    },
  'When you reach your set limit you will be notified and unable to deposit any further until the limit resets or a withdrawal is made.':
    {
      de: 'Wenn du dein Limit erreichst, sagen wir dir Bescheid, und du kannst bis zum nächsten Zeitraum oder bis zu einer Auszahlung nichts mehr einzahlen.',
      es: 'Cuando alcances tu límite te avisaremos y no podrás depositar más hasta que se reinicie o hagas un retiro.',
      'pt-br':
        'Ao atingir seu limite, você será avisado e não poderá depositar mais até que ele seja renovado ou que um saque seja feito.',
      ja: '制限に達するとお知らせが届き、リセットされるか出金するまで入金できなくなります。',
    },

  // Reality check
  "Enabling a reality check feature will notify you when you've been playing on our site for a certain period of time.":
    {
      de: 'Der Realitätscheck meldet sich, wenn du eine bestimmte Zeit bei uns gespielt hast.',
      es: 'El control de realidad te avisa cuando llevas cierto tiempo jugando en nuestro sitio.',
      'pt-br': 'O lembrete avisa quando você já está jogando em nosso site há certo tempo.',
      ja: 'リアリティチェックを有効にすると、一定時間プレイしたときにお知らせします。',
    },
  'It starts from the moment you log in and will run continuously from that point, regardless of which games you play on.':
    {
      de: 'Er beginnt mit deiner Anmeldung und läuft von da an durch, egal welche Spiele du spielst.',
      es: 'Empieza cuando inicias sesión y sigue sin interrupción, sean cuales sean los juegos a los que juegues.',
      'pt-br': 'Ele começa quando você entra na conta e continua sem interrupção, seja qual for o jogo.',
      ja: 'ログインした時点から始まり、どのゲームをプレイしても継続して計測されます。',
    },
  "When you receive a reality check notification you won't be able to continue your activity until you acknowledge it.":
    {
      de: 'Wenn er sich meldet, geht es erst weiter, nachdem du geantwortet hast.',
      es: 'Cuando recibas el aviso, no podrás continuar hasta que lo confirmes.',
      'pt-br': 'Ao receber o aviso, você só poderá continuar depois de confirmá-lo.',
      ja: 'お知らせが表示されると、確認するまで操作を続けられません。',
    },
  'Enable a reality check by selecting one of the durations below (you can edit this at any time):': {
    de: 'Wähle, wie oft er sich meldet (du kannst das jederzeit ändern):',
    es: 'Activa el control de realidad eligiendo una duración (puedes cambiarla en cualquier momento):',
    'pt-br': 'Ative o lembrete escolhendo uma das durações abaixo (você pode mudar isso a qualquer momento):',
    ja: '以下から間隔を選んで有効にしてください（いつでも変更できます）：',
  },
  Off: { de: 'Aus', es: 'Desactivado', 'pt-br': 'Desativado', ja: 'オフ' },
  '{{count}} minutes': {
    de: '{{count}} Minuten',
    es: '{{count}} minutos',
    'pt-br': '{{count}} minutos',
    ja: '{{count}}分',
  },

  // Take a break and self-exclusion
  'Take a Break': { de: 'Pause machen', es: 'Hacer una pausa', 'pt-br': 'Fazer uma pausa', ja: '休憩する' },
  'Our take a break feature allows you to temporarily close your account for up to 6 weeks. Once your take a break has been confirmed you will be unable to access your account until the set time elapses.':
    {
      de: 'Hier kannst du dein Konto für bis zu 6 Wochen schließen. Sobald die Pause bestätigt ist, kommst du erst nach Ablauf der Zeit wieder hinein.',
      es: 'Esta función te permite cerrar temporalmente tu cuenta durante un máximo de 6 semanas. Una vez confirmada la pausa, no podrás acceder a tu cuenta hasta que termine.',
      'pt-br':
        'Com esta função você pode fechar temporariamente sua conta por até 6 semanas. Depois de confirmar a pausa, você não poderá acessar a conta até que o prazo termine.',
      ja: 'この機能では、最長6週間アカウントを一時的に閉鎖できます。確定すると、設定した期間が過ぎるまでアカウントにアクセスできません。',
    },
  "After clicking 'Confirm' you will need to enter your password before your exclusion will take effect.": {
    de: 'Nach „Bestätigen“ gibst du noch dein Passwort ein, dann gilt der Ausschluss.',
    es: 'Tras pulsar «Confirmar» tendrás que introducir tu contraseña para que la exclusión surta efecto.',
    'pt-br': 'Depois de tocar em “Confirmar”, você precisará digitar sua senha para que a exclusão tenha efeito.',
    ja: '「確認」を押した後、パスワードを入力すると除外が有効になります。',
  },
  'We offer a self-exclusion feature that closes your account for a minimum of 6 months. Once your self-exclusion has been confirmed you will be unable to log into your account under any circumstances.':
    {
      de: 'Mit dem Selbstausschluss schließt du dein Konto für mindestens 6 Monate. Sobald er bestätigt ist, kannst du dich unter keinen Umständen mehr anmelden.',
      es: 'La autoexclusión cierra tu cuenta durante un mínimo de 6 meses. Una vez confirmada, no podrás iniciar sesión bajo ninguna circunstancia.',
      'pt-br':
        'A autoexclusão fecha sua conta por no mínimo 6 meses. Depois de confirmada, você não poderá entrar na conta em nenhuma circunstância.',
      ja: '自己除外は、最低6か月間アカウントを閉鎖する機能です。確定すると、いかなる場合もログインできません。',
    },
  'For exclusions up to 5 years, your account will remain closed for the duration of your self-exclusion. Permanent exclusions will close your account indefinitely. To reduce (or remove) this exclusion, you may contact our customer support team, subject to a 24-hour cool-off period.':
    {
      de: 'Bei Ausschlüssen bis zu 5 Jahren bleibt dein Konto für die ganze Dauer geschlossen, bei dauerhaften für immer. Um den Ausschluss zu verkürzen oder aufzuheben, kannst du dich an unseren Kundendienst wenden; das gilt nach einer Bedenkzeit von 24 Stunden.',
      es: 'En exclusiones de hasta 5 años, tu cuenta permanecerá cerrada durante todo ese tiempo. Las exclusiones permanentes la cierran indefinidamente. Para reducir (o quitar) la exclusión, puedes contactar con nuestro soporte, con un período de reflexión de 24 horas.',
      'pt-br':
        'Em exclusões de até 5 anos, sua conta ficará fechada durante todo o período. Exclusões permanentes fecham a conta por tempo indeterminado. Para reduzir (ou remover) a exclusão, fale com nosso suporte; há um período de reflexão de 24 horas.',
      ja: '5年以内の除外では、その期間中アカウントは閉鎖されます。永久除外では無期限に閉鎖されます。除外の短縮や解除はカスタマーサポートにご連絡ください。24時間のクーリングオフ期間があります。',
    },
  'For exclusions up to 5 years, your account will remain closed for the duration of your self-exclusion. Permanent exclusions will close your account indefinitely.':
    {
      de: 'Bei Ausschlüssen bis zu 5 Jahren bleibt dein Konto für die ganze Dauer geschlossen, bei dauerhaften für immer.',
      es: 'En exclusiones de hasta 5 años, tu cuenta permanecerá cerrada durante todo ese tiempo. Las exclusiones permanentes la cierran indefinidamente.',
      'pt-br':
        'Em exclusões de até 5 anos, sua conta ficará fechada durante todo o período. Exclusões permanentes fecham a conta por tempo indeterminado.',
      ja: '5年以内の除外では、その期間中アカウントは閉鎖されます。永久除外では無期限に閉鎖されます。',
    },
  'For more information please contact our customer support team at': {
    de: 'Mehr erfährst du von unserem Kundendienst unter',
    es: 'Para más información, contacta con nuestro equipo de soporte en',
    'pt-br': 'Para mais informações, fale com nosso suporte em',
    ja: '詳しくはカスタマーサポートまでお問い合わせください：',
  },
  'Custom period (up to 42 days)': {
    de: 'Eigener Zeitraum (bis zu 42 Tage)',
    es: 'Período personalizado (hasta 42 días)',
    'pt-br': 'Período personalizado (até 42 dias)',
    ja: '期間を指定（最長42日）',
  },
  days: { de: 'Tage', es: 'días', 'pt-br': 'dias', ja: '日' },
  '1 day': { de: '1 Tag', es: '1 día', 'pt-br': '1 dia', ja: '1日' },
  '1 week': { de: '1 Woche', es: '1 semana', 'pt-br': '1 semana', ja: '1週間' },
  '2 weeks': { de: '2 Wochen', es: '2 semanas', 'pt-br': '2 semanas', ja: '2週間' },
  '1 month': { de: '1 Monat', es: '1 mes', 'pt-br': '1 mês', ja: '1か月' },
  '6 months': { de: '6 Monate', es: '6 meses', 'pt-br': '6 meses', ja: '6か月' },
  '1 year': { de: '1 Jahr', es: '1 año', 'pt-br': '1 ano', ja: '1年' },
  '5 years': { de: '5 Jahre', es: '5 años', 'pt-br': '5 anos', ja: '5年' },
  'Please be aware that you will be forfeiting all unqualified bonus funds, including your {{cashback}} cashback.': {
    de: 'Bitte beachte, dass du alle noch nicht freigespielten Bonusgelder verlierst, auch deinen Cashback von {{cashback}}.',
    es: 'Ten en cuenta que perderás todos los fondos de bonos no liberados, incluido tu cashback de {{cashback}}.',
    'pt-br': 'Atenção: você perderá todos os fundos de bônus não liberados, incluindo seu cashback de {{cashback}}.',
    ja: '条件未達成のボーナス資金は、{{cashback}}のキャッシュバックを含めてすべて失われますのでご注意ください。',
  },
  'Please be aware that you will be forfeiting all unqualified bonus funds, including your {{rebate}} rebate and {{cashback}} cashback.':
    {
      de: 'Bitte beachte, dass du alle noch nicht freigespielten Bonusgelder verlierst, auch deinen Rabatt von {{rebate}} und deinen Cashback von {{cashback}}.',
      es: 'Ten en cuenta que perderás todos los fondos de bonos no liberados, incluidos tu reembolso de {{rebate}} y tu cashback de {{cashback}}.',
      'pt-br':
        'Atenção: você perderá todos os fundos de bônus não liberados, incluindo seu reembolso de {{rebate}} e seu cashback de {{cashback}}.',
      ja: '条件未達成のボーナス資金は、{{rebate}}のリベートと{{cashback}}のキャッシュバックを含めてすべて失われますのでご注意ください。',
    },
  'Please be aware that you will be forfeiting all unqualified bonus funds, including your {{rebate}} rebate': {
    de: 'Bitte beachte, dass du alle noch nicht freigespielten Bonusgelder verlierst, auch deinen Rabatt von {{rebate}}',
    es: 'Ten en cuenta que perderás todos los fondos de bonos no liberados, incluido tu reembolso de {{rebate}}',
    'pt-br': 'Atenção: você perderá todos os fundos de bônus não liberados, incluindo seu reembolso de {{rebate}}',
    ja: '条件未達成のボーナス資金は、{{rebate}}のリベートを含めてすべて失われますのでご注意ください',
  },

  // Net deposits
  'Net deposit shows you the running total of all deposits minus the sum of all withdrawals for the lifetime of your account with Wendaril. If you would like to look at the net deposit figure over a different time frame then use the options provided.':
    {
      en: 'Net deposit shows you the running total of all deposits minus the sum of all withdrawals for the lifetime of your account with Velmora. If you would like to look at the net deposit figure over a different time frame then use the options provided.',
      de: 'Die Nettoeinzahlung ist die Summe aller Einzahlungen abzüglich aller Auszahlungen, seit du dein Konto bei Velmora hast. Für einen anderen Zeitraum wähle eine der Möglichkeiten.',
      es: 'El depósito neto muestra el total de tus depósitos menos la suma de tus retiros desde que tienes tu cuenta en Velmora. Si quieres ver la cifra de otro período, usa las opciones.',
      'pt-br':
        'O depósito líquido mostra o total dos seus depósitos menos a soma dos seus saques desde a abertura da sua conta na Velmora. Para ver outro período, use as opções.',
      ja: '純入金額は、Velmoraのアカウント開設以来の入金総額から出金総額を差し引いた金額です。別の期間を確認するには、以下の選択肢をご利用ください。',
    },
  'Entire net deposit history': {
    de: 'Gesamte Nettoeinzahlungen',
    es: 'Todo el historial',
    'pt-br': 'Todo o histórico',
    ja: '全期間',
  },
  'This month': { de: 'Dieser Monat', es: 'Este mes', 'pt-br': 'Este mês', ja: '今月' },
  // Starts on the same day of the previous month.
  'Last month': { de: 'Seit einem Monat', es: 'Último mes', 'pt-br': 'Último mês', ja: '過去1か月' },
  'Custom period (select dates below)': {
    de: 'Eigener Zeitraum (wähle unten die Tage)',
    es: 'Período personalizado (elige las fechas abajo)',
    'pt-br': 'Período personalizado (escolha as datas abaixo)',
    ja: '期間を指定（下で日付を選択）',
  },
  Show: { de: 'Anzeigen', es: 'Mostrar', 'pt-br': 'Mostrar', ja: '表示' },

  // Server messages
  'You have closed your account for a while. It opens again by itself': {
    de: 'Du hast dein Konto für eine Weile geschlossen. Es öffnet sich von selbst wieder',
    es: 'Has cerrado tu cuenta durante un tiempo. Se abrirá de nuevo por sí sola',
    'pt-br': 'Você fechou sua conta por um tempo. Ela reabre sozinha',
    ja: 'アカウントは一時的に閉鎖されています。期間が過ぎると自動的に再開します',
  },
  'The first part of the pause has yet to pass': {
    de: 'Der erste Teil der Pause ist noch nicht vorbei',
    es: 'Aún no ha pasado la primera parte de la pausa',
    'pt-br': 'A primeira parte da pausa ainda não passou',
    ja: '一時停止の最初の時間がまだ過ぎていません',
  },
  'The period ends before it begins': {
    de: 'Der Zeitraum endet, bevor er beginnt',
    es: 'El período termina antes de empezar',
    'pt-br': 'O período termina antes de começar',
    ja: '終了日が開始日より前です',
  },
  'Your play is paused': {
    de: 'Dein Spiel ist pausiert',
    es: 'Tu juego está en pausa',
    'pt-br': 'Seu jogo está pausado',
    ja: 'プレイは一時停止中です',
  },
  'This deposit is above your limit': {
    de: 'Diese Einzahlung liegt über deinem Limit',
    es: 'Este depósito supera tu límite',
    'pt-br': 'Este depósito ultrapassa seu limite',
    ja: 'この入金は制限額を超えています',
  },

  'You can now confirm your new limit': {
    de: 'Du kannst dein neues Limit jetzt bestätigen',
    es: 'Ya puedes confirmar tu nuevo límite',
    'pt-br': 'Agora você pode confirmar seu novo limite',
    ja: '新しい制限を確定できるようになりました',
  },

  // Notices
  'You may now <1>increase</1> your spend limit!': {
    de: 'Du kannst dein Ausgabenlimit jetzt <1>erhöhen</1>!',
    es: '¡Ya puedes <1>aumentar</1> tu límite de gasto!',
    'pt-br': 'Agora você pode <1>aumentar</1> seu limite de gasto!',
    ja: '支出制限を<1>引き上げ</1>られるようになりました！',
  },
  'Limit has been saved': {
    de: 'Das Limit ist gespeichert',
    es: 'El límite se ha guardado',
    'pt-br': 'O limite foi salvo',
    ja: '制限を保存しました',
  },
  'Limit has been confirmed': {
    de: 'Das Limit ist bestätigt',
    es: 'El límite se ha confirmado',
    'pt-br': 'O limite foi confirmado',
    ja: '制限を確定しました',
  },
  'Limit has been removed': {
    de: 'Das Limit ist entfernt',
    es: 'El límite se ha eliminado',
    'pt-br': 'O limite foi removido',
    ja: '制限を解除しました',
  },
  "You can't take a break for more than 90 days": {
    de: 'Eine Pause kann höchstens 90 Tage dauern',
    es: 'La pausa no puede durar más de 90 días',
    'pt-br': 'A pausa não pode durar mais de 90 dias',
    ja: '休憩は90日以内で設定してください',
  },
  "You can't take a break for more than 6 weeks": {
    de: 'Eine Pause kann höchstens 6 Wochen dauern',
    es: 'La pausa no puede durar más de 6 semanas',
    'pt-br': 'A pausa não pode durar mais de 6 semanas',
    ja: '休憩は6週間以内で設定してください',
  },
  'We’re afraid you cannot play games or deposit right now because your ‘Pause My Play’ is currently active.': {
    de: 'Leider kannst du gerade weder spielen noch einzahlen, weil deine Spielpause aktiv ist.',
    es: 'Ahora no puedes jugar ni depositar porque tu pausa de juego está activa.',
    'pt-br': 'No momento você não pode jogar nem depositar porque sua pausa de jogo está ativa.',
    ja: '「プレイを一時停止」が有効なため、現在プレイも入金もできません。',
  },
  'You have reached your {{timePeriod}} {{limitType}} limit!': {
    de: 'Du hast dein {{timePeriod}} Limit erreicht ({{limitType}})!',
    es: '¡Has alcanzado tu límite {{timePeriod}} de {{limitType}}!',
    'pt-br': 'Você atingiu seu limite {{timePeriod}} de {{limitType}}!',
    ja: '{{timePeriod}}の{{limitType}}制限に達しました！',
  },
  daily: { de: 'tägliches', es: 'diario', 'pt-br': 'diário', ja: '1日' },
  weekly: { de: 'wöchentliches', es: 'semanal', 'pt-br': 'semanal', ja: '1週間' },
  monthly: { de: 'monatliches', es: 'mensual', 'pt-br': 'mensal', ja: '1か月' },
  spend: { de: 'Ausgaben', es: 'gasto', 'pt-br': 'gasto', ja: '支出' },
  'To keep your adventure on track we applied some safety limits to your account. To raise these limits please contact our Support team via live chat or email: {{support}}.':
    {
      de: 'Damit dein Abenteuer gut weitergeht, haben wir dein Konto mit Sicherheitslimits versehen. Um sie zu erhöhen, wende dich bitte im Chat oder per E-Mail an unseren Support: {{support}}.',
      es: 'Para que tu aventura siga por buen camino, hemos aplicado límites de seguridad a tu cuenta. Para aumentarlos, contacta con nuestro soporte por chat o por correo: {{support}}.',
      'pt-br':
        'Para que sua aventura siga no rumo certo, aplicamos limites de segurança à sua conta. Para aumentá-los, fale com nosso suporte pelo chat ao vivo ou por e-mail: {{support}}.',
      ja: '冒険を安全に続けられるよう、アカウントに安全制限を設定しました。引き上げをご希望の場合は、ライブチャットまたはメール（{{support}}）でサポートまでご連絡ください。',
    },
};
