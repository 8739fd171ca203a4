import type { Translations } from '../../feature';

/** The app's sign-in screens. */
export const screenTexts: Translations = {
  'Your session has ended. Please sign in again.': {
    de: 'Deine Sitzung ist beendet. Bitte melde dich wieder an.',
    es: 'Tu sesión ha terminado. Vuelve a iniciar sesión.',
    'pt-br': 'Sua sessão terminou. Entre novamente.',
    ja: 'セッションが終了しました。もう一度ログインしてください。',
  },
  'Sign in': { de: 'Anmelden', es: 'Iniciar sesión', 'pt-br': 'Entrar', ja: 'ログイン' },
  'Sign In': { de: 'Anmelden', es: 'Iniciar sesión', 'pt-br': 'Entrar', ja: 'ログイン' },
  or: { de: 'oder', es: 'o', 'pt-br': 'ou', ja: 'または' },
  'Password reset': {
    de: 'Passwort vergessen?',
    es: '¿Has olvidado la contraseña?',
    'pt-br': 'Redefinição de senha',
    ja: 'パスワードの再設定',
  },
  'This site is protected by reCAPTCHA and the Google <1>Privacy Policy</1> and <3>Terms of Service</3> apply': {
    de: 'Diese Seite ist durch reCAPTCHA geschützt. Es gelten die <1>Datenschutzerklärung</1> und die <3>Nutzungsbedingungen</3> von Google',
    es: 'Este sitio está protegido por reCAPTCHA. Se aplican la <1>Política de privacidad</1> y los <3>Términos de servicio</3> de Google',
    'pt-br':
      'Este site é protegido pelo reCAPTCHA. Aplicam-se a <1>Política de Privacidade</1> e os <3>Termos de Serviço</3> do Google',
    ja: 'このサイトはreCAPTCHAで保護されており、Googleの<1>プライバシーポリシー</1>と<3>利用規約</3>が適用されます',
  },
  'Phone or Email': {
    de: 'Telefon oder E-Mail',
    es: 'Teléfono o correo electrónico',
    'pt-br': 'Telefone ou e-mail',
    ja: '電話番号またはメールアドレス',
  },
  Password: { de: 'Passwort', es: 'Contraseña', 'pt-br': 'Senha', ja: 'パスワード' },
  Email: { de: 'E-Mail', es: 'Correo electrónico', 'pt-br': 'E-mail', ja: 'メールアドレス' },
  'Please enter a valid mobile number (with country code)': {
    de: 'Gib eine gültige Handynummer mit Ländervorwahl ein',
    es: 'Introduce un número de móvil válido con el prefijo del país',
    'pt-br': 'Digite um celular válido (com código do país)',
    ja: '有効な携帯電話番号を（国番号付きで）入力してください',
  },
  'By continuing, I confirm I am fit to play': {
    de: 'Ich bestätige, dass ich in der Lage bin zu spielen',
    es: 'Confirmo que estoy en condiciones de jugar',
    'pt-br': 'Ao continuar, confirmo que estou em condições de jogar',
    ja: '続行することで、プレイできる状態にあることを確認します',
  },
  'You must confirm you are fit to play': {
    de: 'Bestätige bitte, dass du in der Lage bist zu spielen',
    es: 'Debes confirmar que estás en condiciones de jugar',
    'pt-br': 'Você precisa confirmar que está em condições de jogar',
    ja: 'プレイできる状態にあることを確認してください',
  },
  'This means you acknowledge you are not under the influence of alcohol or any other substance that may impair your judgment.':
    {
      de: 'Das heißt, dass du nicht unter dem Einfluss von Alkohol oder anderen Mitteln stehst, die dein Urteil trüben können.',
      es: 'Es decir, que no estás bajo los efectos del alcohol ni de otra sustancia que pueda alterar tu juicio.',
      'pt-br':
        'Isso significa que você declara não estar sob efeito de álcool ou de outra substância que possa prejudicar seu julgamento.',
      ja: 'これは、判断力を損なうおそれのあるアルコールやその他の物質の影響下にないことを認めるものです。',
    },
  'Two-factor authorization': {
    en: 'Two-factor authentication',
    de: 'Zwei-Faktor-Anmeldung',
    es: 'Autenticación en dos pasos',
    'pt-br': 'Autenticação em duas etapas',
    ja: '二要素認証',
  },
  'Enter the code from the Google Authenticator application in this field': {
    de: 'Gib hier den Code aus der App Google Authenticator ein',
    es: 'Introduce aquí el código de la aplicación Google Authenticator',
    'pt-br': 'Digite neste campo o código do aplicativo Google Authenticator',
    ja: 'Google Authenticatorアプリのコードをこの欄に入力してください',
  },
  'Must be 6 characters': {
    de: 'Es müssen 6 Zeichen sein',
    es: 'Deben ser 6 caracteres',
    'pt-br': 'Deve ter 6 caracteres',
    ja: '6文字で入力してください',
  },
  Biometric: { de: 'Biometrie', es: 'Biometría', 'pt-br': 'Biometria', ja: '生体認証' },
  'Improve security and convenience by enabling fingerprint or facial authorization': {
    de: 'Melde dich sicherer und bequemer mit Fingerabdruck oder Gesicht an',
    es: 'Inicia sesión con tu huella o tu rostro: más seguro y más cómodo',
    'pt-br': 'Mais segurança e praticidade com a autorização por digital ou rosto',
    ja: '指紋認証または顔認証で、より安全に、より便利に',
  },
  Improve: { de: 'Einrichten', es: 'Activar', 'pt-br': 'Melhorar', ja: '強化する' },
  Skip: { de: 'Überspringen', es: 'Omitir', 'pt-br': 'Pular', ja: 'スキップ' },
  'Dear Player': { de: 'Liebe Spielerin, lieber Spieler', es: 'Hola', 'pt-br': 'Caro jogador', ja: 'プレイヤー様' },
  'Dear player!': { de: 'Liebe Spielerin, lieber Spieler!', es: '¡Hola!' },
  'We have sent you an email with your account confirmation code to': {
    de: 'Wir haben dir eine E-Mail mit deinem Bestätigungscode geschickt, an',
    es: 'Te hemos enviado un correo con el código de confirmación a',
    'pt-br': 'Enviamos um e-mail com o código de confirmação da conta para',
    ja: 'アカウント確認コードを次のアドレスにお送りしました：',
  },
  'Please follow the instruction in the email to complete the registration and start playing.': {
    de: 'Folge den Hinweisen in der E-Mail, um die Registrierung abzuschließen und zu spielen.',
    es: 'Sigue las instrucciones del correo para completar el registro y empezar a jugar.',
    'pt-br': 'Siga as instruções do e-mail para concluir o cadastro e começar a jogar.',
    ja: 'メールの案内に従って登録を完了し、プレイを始めましょう。',
  },
  'Please check the Spam folder if you don’t find the message with email confirmation code in your Inbox.': {
    de: 'Schau bitte im Spam-Ordner nach, wenn du die E-Mail mit dem Code nicht findest.',
    es: 'Si no encuentras el correo con el código, mira en la carpeta de spam.',
    'pt-br': 'Se não encontrar a mensagem com o código na Caixa de entrada, verifique a pasta de Spam.',
    ja: '受信トレイに確認コードのメールが見つからない場合は、迷惑メールフォルダをご確認ください。',
  },
  'Attempts limit has been reached': {
    de: 'Du hast zu viele Versuche gemacht',
    es: 'Has alcanzado el límite de intentos',
    'pt-br': 'O limite de tentativas foi atingido',
    ja: '試行回数の上限に達しました',
  },
  'Resend email': {
    de: 'E-Mail noch einmal senden',
    es: 'Reenviar el correo',
    'pt-br': 'Reenviar e-mail',
    ja: 'メールを再送',
  },
  Confirm: { de: 'Bestätigen', es: 'Confirmar', 'pt-br': 'Confirmar', ja: '確認する' },
  'click email to change it': {
    de: 'zum Ändern antippen',
    es: 'toca el correo para cambiarlo',
    'pt-br': 'toque no e-mail para alterá-lo',
    ja: 'メールアドレスをタップして変更',
  },
  'Send again': { de: 'Noch einmal senden', es: 'Enviar de nuevo', 'pt-br': 'Enviar novamente', ja: '再送する' },
  'Verification code sent to': {
    de: 'Der Code ging an',
    es: 'Código enviado a',
    'pt-br': 'Código de verificação enviado para',
    ja: '確認コードの送信先',
  },
  'SMS will come in': {
    de: 'Die SMS kommt in',
    es: 'El SMS llegará en',
    'pt-br': 'O SMS chega em',
    ja: 'SMSの到着まで',
  },
  'Please enter the characters from the picture': {
    de: 'Gib die Zeichen aus dem Bild ein',
    es: 'Introduce los caracteres de la imagen',
    'pt-br': 'Digite os caracteres da imagem',
    ja: '画像の文字を入力してください',
  },
  'Create new password': {
    de: 'Neues Passwort festlegen',
    es: 'Crea una contraseña nueva',
    'pt-br': 'Criar nova senha',
    ja: '新しいパスワードを作成',
  },
  'New Password': { de: 'Neues Passwort', es: 'Contraseña nueva', 'pt-br': 'Nova senha', ja: '新しいパスワード' },
  'Confirm password': {
    de: 'Passwort wiederholen',
    es: 'Repite la contraseña',
    'pt-br': 'Confirmar senha',
    ja: 'パスワードの確認',
  },
  'Passwords do not match': {
    de: 'Die Passwörter stimmen nicht überein',
    es: 'Las contraseñas no coinciden',
    'pt-br': 'As senhas não coincidem',
    ja: 'パスワードが一致しません',
  },
  'Enter your Phone or Email': {
    de: 'Telefon oder E-Mail eingeben',
    es: 'Introduce tu teléfono o correo',
    'pt-br': 'Digite seu telefone ou e-mail',
    ja: '電話番号またはメールアドレスを入力',
  },
  'Password Reset': {
    de: 'Passwort zurücksetzen',
    es: 'Restablecer la contraseña',
    'pt-br': 'Redefinição de senha',
    ja: 'パスワードの再設定',
  },
  'Other methods': { de: 'Andere Wege', es: 'Otros métodos', 'pt-br': 'Outros métodos', ja: 'その他の方法' },
  'To log in using a social media account you must first allow data exchange.': {
    de: 'Um dich mit einem sozialen Netzwerk anzumelden, musst du zuerst den Datenaustausch erlauben.',
    es: 'Para iniciar sesión con una red social, primero debes permitir el intercambio de datos.',
    'pt-br': 'Para entrar com uma rede social, primeiro é preciso permitir a troca de dados.',
    ja: 'ソーシャルメディアアカウントでログインするには、まずデータ交換を許可してください。',
  },
  '<ul><li>An individual who has entered a self-exclusion program</li><li>An individual whose wagering is restricted by a court order</li><li>An individual excluded under the Gaming Control Act, 1992</li><li>An officer, member of the board of directors or partner of Halvrenn</li><li>An executive or staff member of a trade union that represents employees of Halvrenn</li><li>An employee of a registered supplier who maintains or repairs gaming equipment for Halvrenn</li><li>A member or employee of the Alcohol and Gaming Commission of Ontario</li><li>An officer, member of the board of directors or employee of the OLG or iGaming Ontario, subject to Ontario Regulation 78/12</li><li>An individual with access to non-public information about an event</li><li>An individual with enough authority to influence the outcome of an event, such as an athlete, coach, manager, owner or referee</li><li>An owner of 10 percent or more of a sport governing body or member team</li><li>An individual involved in compiling betting odds for a competition in which they are involved</li><li>I am not acting on the instructions of someone else</li></ul>':
    {
      de: '<ul><li>Wer an einem Selbstausschluss teilnimmt</li><li>Wem ein Gericht das Wetten beschränkt hat</li><li>Wer nach dem Gaming Control Act von 1992 ausgeschlossen ist</li><li>Führungskräfte, Vorstandsmitglieder und Gesellschafter von Halvrenn</li><li>Leitende und Angestellte einer Gewerkschaft, die Beschäftigte von Halvrenn vertritt</li><li>Beschäftigte eines zugelassenen Lieferanten, die Spielgeräte für Halvrenn warten oder reparieren</li><li>Mitglieder und Beschäftigte der Alcohol and Gaming Commission of Ontario</li><li>Führungskräfte, Vorstandsmitglieder und Beschäftigte der OLG oder von iGaming Ontario, nach Maßgabe der Ontario Regulation 78/12</li><li>Wer über ein Ereignis etwas weiß, das nicht öffentlich ist</li><li>Wer genug Einfluss hat, um den Ausgang eines Ereignisses zu bestimmen, etwa Sportler, Trainer, Manager, Eigentümer und Schiedsrichter</li><li>Wem mindestens 10 Prozent eines Sportverbands oder eines seiner Mitgliedsteams gehören</li><li>Wer an den Wettquoten eines Wettbewerbs mitarbeitet, an dem er selbst beteiligt ist</li><li>Ich handle nicht im Auftrag einer anderen Person</li></ul>',
      es: '<ul><li>Quien participa en un programa de autoexclusión</li><li>Quien tiene las apuestas restringidas por orden judicial</li><li>Quien está excluido en virtud de la Gaming Control Act de 1992</li><li>Los directivos, miembros del consejo y socios de Halvrenn</li><li>Los directivos y empleados de un sindicato que represente al personal de Halvrenn</li><li>Los empleados de un proveedor registrado que mantengan o reparen equipos de juego para Halvrenn</li><li>Los miembros y empleados de la Alcohol and Gaming Commission of Ontario</li><li>Los directivos, miembros del consejo y empleados de la OLG o de iGaming Ontario, con arreglo a la Ontario Regulation 78/12</li><li>Quien tiene información no pública sobre un evento</li><li>Quien tiene autoridad suficiente para influir en el resultado de un evento, como deportistas, entrenadores, representantes, propietarios o árbitros</li><li>Quien posee al menos el 10 por ciento de una federación deportiva o de uno de sus equipos</li><li>Quien participa en el cálculo de las cuotas de una competición en la que toma parte</li><li>No actúo siguiendo instrucciones de otra persona</li></ul>',
      'pt-br':
        '<ul><li>Pessoa inscrita em um programa de autoexclusão</li><li>Pessoa com apostas restritas por ordem judicial</li><li>Pessoa excluída pela Lei de Controle de Jogos de 1992</li><li>Diretor, membro do conselho ou sócio da Halvrenn</li><li>Executivo ou funcionário de sindicato que representa empregados da Halvrenn</li><li>Empregado de fornecedor registrado que mantém ou repara equipamentos de jogo para a Halvrenn</li><li>Membro ou empregado da Comissão de Álcool e Jogos de Ontário</li><li>Diretor, membro do conselho ou empregado da OLG ou da iGaming Ontario, sujeito ao Regulamento de Ontário 78/12</li><li>Pessoa com acesso a informações não públicas sobre um evento</li><li>Pessoa com autoridade suficiente para influenciar o resultado de um evento, como atleta, treinador, gerente, dono ou árbitro</li><li>Dono de 10 por cento ou mais de uma entidade esportiva ou equipe associada</li><li>Pessoa envolvida na definição de odds de uma competição da qual participa</li><li>Não estou agindo sob instruções de outra pessoa</li></ul>',
      ja: '<ul><li>自己排除プログラムに参加している方</li><li>裁判所命令により賭けが制限されている方</li><li>1992年ゲーミング管理法により排除されている方</li><li>Halvrennの役員、取締役、またはパートナー</li><li>Halvrennの従業員を代表する労働組合の幹部または職員</li><li>Halvrennのゲーミング機器を保守・修理する登録供給業者の従業員</li><li>オンタリオ州アルコール・ゲーミング委員会の委員または職員</li><li>オンタリオ州規則78/12の対象となるOLGまたはiGaming Ontarioの役員、取締役、または従業員</li><li>イベントに関する非公開情報にアクセスできる方</li><li>選手、コーチ、監督、オーナー、審判など、イベントの結果に影響を与える権限を持つ方</li><li>スポーツ統括団体または加盟チームの10パーセント以上を所有する方</li><li>自身が関わる競技のオッズ作成に携わる方</li><li>私は他者の指示に基づいて行動していません</li></ul>',
    },
};
