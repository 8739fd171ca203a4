import type { Translations } from '../../feature';

/** The registration, and the form for missing profile fields. */
export const formTexts: Translations = {
  Account: { de: 'Konto', es: 'Cuenta', 'pt-br': 'Conta', ja: 'アカウント' },
  'Personal info': { de: 'Über dich', es: 'Sobre ti', 'pt-br': 'Dados pessoais', ja: '個人情報' },
  Address: { de: 'Adresse', es: 'Dirección', 'pt-br': 'Endereço', ja: '住所' },
  'With e-mail': { de: 'Per E-Mail', es: 'Por correo', 'pt-br': 'Com e-mail', ja: 'メールで' },
  'With phone': { de: 'Per Telefon', es: 'Por teléfono', 'pt-br': 'Com telefone', ja: '電話番号で' },
  Finish: { de: 'Fertig', es: 'Finalizar', 'pt-br': 'Concluir', ja: '完了' },

  'Cell phone': { de: 'Handynummer', es: 'Móvil', 'pt-br': 'Celular', ja: '携帯電話' },
  'Mobile phone': { de: 'Handynummer', es: 'Móvil', 'pt-br': 'Celular', ja: '携帯電話' },
  'Mobile Number': { de: 'Handynummer', es: 'Número de móvil', 'pt-br': 'Celular', ja: '携帯電話番号' },
  Username: { de: 'Benutzername', es: 'Nombre de usuario', 'pt-br': 'Nome de usuário', ja: 'ユーザー名' },
  'First Name': { de: 'Vorname', es: 'Nombre', 'pt-br': 'Nome', ja: '名' },
  'Last Name': { de: 'Nachname', es: 'Apellidos', 'pt-br': 'Sobrenome', ja: '姓' },
  'Date of Birth': { de: 'Geburtsdatum', es: 'Fecha de nacimiento', 'pt-br': 'Data de nascimento', ja: '生年月日' },
  City: { de: 'Ort', es: 'Ciudad', 'pt-br': 'Cidade', ja: '市区町村' },
  Street: { de: 'Straße und Hausnummer', es: 'Calle y número' },
  'House Name or Number': {
    de: 'Hausname oder Hausnummer',
    es: 'Nombre o número de la casa',
    'pt-br': 'Nome ou número da casa',
    ja: '建物名・番地',
  },
  'Address line 1': { de: 'Adresszeile 1', es: 'Dirección, línea 1', 'pt-br': 'Endereço, linha 1', ja: '住所1' },
  'Address line 2': { de: 'Adresszeile 2', es: 'Dirección, línea 2', 'pt-br': 'Endereço, linha 2', ja: '住所2' },
  Postcode: { de: 'Postleitzahl', es: 'Código postal', 'pt-br': 'CEP', ja: '郵便番号' },
  'Bonus Code': { de: 'Bonuscode', es: 'Código de bono', 'pt-br': 'Código de bônus', ja: 'ボーナスコード' },
  'Bonus code': { de: 'Bonuscode', es: 'Código de bono', 'pt-br': 'Código de bônus', ja: 'ボーナスコード' },
  Code: { de: 'Code', es: 'Código', 'pt-br': 'Código', ja: 'コード' },
  'Enter code here': {
    de: 'Code hier eingeben',
    es: 'Introduce el código',
    'pt-br': 'Digite o código aqui',
    ja: 'ここにコードを入力',
  },
  Occupation: { de: 'Beruf', es: 'Profesión', 'pt-br': 'Profissão', ja: '職業' },
  CPF: { de: 'CPF', es: 'CPF', 'pt-br': 'CPF', ja: 'CPF' },
  CURP: { de: 'CURP', es: 'CURP', 'pt-br': 'CURP', ja: 'CURP' },
  'xxx.xxx.xxx-xx': { de: 'xxx.xxx.xxx-xx', es: 'xxx.xxx.xxx-xx', 'pt-br': 'xxx.xxx.xxx-xx', ja: 'xxx.xxx.xxx-xx' },
  // A placeholder: small phones have room for thirty characters.
  'At least 8 characters (letters and numbers)': {
    en: 'At least 8 letters and numbers',
    de: 'Ab 8 Buchstaben und Ziffern',
    es: 'Al menos 8 letras y números',
    'pt-br': 'Ao menos 8 letras e números',
    ja: '8文字以上（英字と数字）',
  },
  'Must be minimum 8 characters (letters and numbers)': {
    de: 'Mindestens 8 Zeichen (Buchstaben und Ziffern)',
    es: 'Al menos 8 caracteres (letras y números)',
    'pt-br': 'Mínimo de 8 caracteres (letras e números)',
    ja: '8文字以上（英字と数字）で入力してください',
  },

  'Must be at least 8 characters (English letters and numbers). Must not contain spaces.': {
    de: 'Mindestens 8 Zeichen (Buchstaben von A bis Z und Ziffern), ohne Leerzeichen.',
    es: 'Al menos 8 caracteres (letras inglesas y números), sin espacios.',
    'pt-br': 'Pelo menos 8 caracteres (letras inglesas e números). Sem espaços.',
    ja: '8文字以上（英字と数字）で入力してください。スペースは使用できません。',
  },
  'Please enter a valid email address': {
    de: 'Bitte gib eine gültige E-Mail-Adresse ein',
    es: 'Introduce una dirección de correo válida',
    'pt-br': 'Digite um e-mail válido',
    ja: '有効なメールアドレスを入力してください',
  },
  'Postcode is not valid': {
    de: 'Die Postleitzahl ist ungültig',
    es: 'El código postal no es válido',
    'pt-br': 'CEP inválido',
    ja: '郵便番号が無効です',
  },
  'Please agree with our terms and conditions': {
    de: 'Bitte stimme unseren Geschäftsbedingungen zu',
    es: 'Acepta nuestros términos y condiciones',
    'pt-br': 'Aceite nossos termos e condições',
    ja: '利用規約に同意してください',
  },
  'You must confirm you are not a PEP/HIO': {
    de: 'Du musst bestätigen, dass du kein PEP/HIO bist',
    es: 'Debes confirmar que no eres PEP/HIO',
    'pt-br': 'Você precisa confirmar que não é PEP/HIO',
    ja: 'PEP/HIOではないことを確認してください',
  },
  'Something went wrong. Please try again later.': {
    de: 'Etwas ist schiefgegangen. Bitte versuche es später noch einmal.',
    es: 'Algo ha ido mal. Inténtalo de nuevo más tarde.',
    'pt-br': 'Algo deu errado. Tente novamente mais tarde.',
    ja: '問題が発生しました。後でもう一度お試しください。',
  },

  'I agree to receive free spins, exclusive offers and awesome updates via my registered contact details. You can opt out at any time.':
    {
      de: 'Ich möchte Freispiele, exklusive Angebote und Neuigkeiten über meine Kontaktdaten erhalten. Du kannst dich jederzeit abmelden.',
      es: 'Acepto recibir giros gratis, ofertas exclusivas y novedades en mis datos de contacto. Puedes darte de baja cuando quieras.',
      'pt-br':
        'Aceito receber rodadas grátis, ofertas exclusivas e novidades incríveis nos meus contatos cadastrados. Posso cancelar a qualquer momento.',
      ja: '登録した連絡先で、フリースピン、限定オファー、最新情報を受け取ることに同意します。いつでも配信を停止できます。',
    },
  "<span><b>I confirm I’m {{age}}+</b> and agree with <a href='{{termsUrl}}' target='_blank'>the terms and conditions</a>. For more information on how we process your personal data please see our <a href='{{policyUrl}}' target='_blank'>privacy policy</a>.</span>":
    {
      de: "<span><b>Ich bin mindestens {{age}} Jahre alt</b> und stimme den <a href='{{termsUrl}}' target='_blank'>Geschäftsbedingungen</a> zu. Wie wir deine Daten verarbeiten, steht in unserer <a href='{{policyUrl}}' target='_blank'>Datenschutzerklärung</a>.</span>",
      es: "<span><b>Confirmo que tengo {{age}} años o más</b> y acepto <a href='{{termsUrl}}' target='_blank'>los términos y condiciones</a>. Consulta cómo tratamos tus datos en nuestra <a href='{{policyUrl}}' target='_blank'>política de privacidad</a>.</span>",
      'pt-br':
        "<span><b>Confirmo que tenho {{age}}+</b> e aceito <a href='{{termsUrl}}' target='_blank'>os termos e condições</a>. Para saber como tratamos seus dados pessoais, consulte nossa <a href='{{policyUrl}}' target='_blank'>política de privacidade</a>.</span>",
      ja: "<span><b>{{age}}歳以上であることを確認し</b>、<a href='{{termsUrl}}' target='_blank'>利用規約</a>に同意します。個人データの取り扱いについては<a href='{{policyUrl}}' target='_blank'>プライバシーポリシー</a>をご覧ください。</span>",
    },
  "<b>I confirm I’m {{age}}+</b> and agree with <a href='{{termsUrl}}' target='_blank'>the terms and conditions</a>. For more information on how we process your personal data please see our <a href='{{policyUrl}}' target='_blank'>privacy policy</a>.":
    {
      de: "<b>Ich bin mindestens {{age}} Jahre alt</b> und stimme den <a href='{{termsUrl}}' target='_blank'>Geschäftsbedingungen</a> zu. Wie wir deine Daten verarbeiten, steht in unserer <a href='{{policyUrl}}' target='_blank'>Datenschutzerklärung</a>.",
      es: "<b>Confirmo que tengo {{age}} años o más</b> y acepto <a href='{{termsUrl}}' target='_blank'>los términos y condiciones</a>. Consulta cómo tratamos tus datos en nuestra <a href='{{policyUrl}}' target='_blank'>política de privacidad</a>.",
      'pt-br':
        "<b>Confirmo que tenho {{age}}+</b> e aceito <a href='{{termsUrl}}' target='_blank'>os termos e condições</a>. Para saber como tratamos seus dados pessoais, consulte nossa <a href='{{policyUrl}}' target='_blank'>política de privacidade</a>.",
      ja: "<b>{{age}}歳以上であることを確認し</b>、<a href='{{termsUrl}}' target='_blank'>利用規約</a>に同意します。個人データの取り扱いについては<a href='{{policyUrl}}' target='_blank'>プライバシーポリシー</a>をご覧ください。",
    },
  "I agree with <a href='{{termsUrl}}' target='_blank'> terms and conditions</a>. For more information on how we process your personal data please see our <a href='{{policyUrl}}' target='_blank'>privacy policy</a>.":
    {
      de: "Ich stimme den <a href='{{termsUrl}}' target='_blank'>Geschäftsbedingungen</a> zu. Wie wir deine Daten verarbeiten, steht in unserer <a href='{{policyUrl}}' target='_blank'>Datenschutzerklärung</a>.",
      es: "Acepto los <a href='{{termsUrl}}' target='_blank'>términos y condiciones</a>. Consulta cómo tratamos tus datos en nuestra <a href='{{policyUrl}}' target='_blank'>política de privacidad</a>.",
      'pt-br':
        "Aceito os <a href='{{termsUrl}}' target='_blank'> termos e condições</a>. Para saber como tratamos seus dados pessoais, consulte nossa <a href='{{policyUrl}}' target='_blank'>política de privacidade</a>.",
      ja: "<a href='{{termsUrl}}' target='_blank'>利用規約</a>に同意します。個人データの取り扱いについては<a href='{{policyUrl}}' target='_blank'>プライバシーポリシー</a>をご覧ください。",
    },
  'By checking this box, you acknowledge you are not a Politically Exposed Person (PEP) or Head of an International Organization (HIO), or a family member or close associate of a PEP/HIO. I am not prohibited from wagering in Ontario as defined in':
    {
      de: 'Mit diesem Häkchen bestätigst du, dass du weder eine politisch exponierte Person (PEP) noch Leiter einer internationalen Organisation (HIO) bist und keiner solchen Person nahestehst. Mir ist das Wetten in Ontario nicht verboten, wie beschrieben in',
      es: 'Al marcar esta casilla confirmas que no eres una persona políticamente expuesta (PEP) ni dirigente de una organización internacional (HIO), ni familiar o allegado de una. No tengo prohibido apostar en Ontario según se define en',
      'pt-br':
        'Ao marcar esta caixa, você declara que não é uma Pessoa Politicamente Exposta (PEP) nem Chefe de uma Organização Internacional (HIO), nem familiar ou pessoa próxima de uma PEP/HIO. Não estou proibido de apostar em Ontário, conforme definido na',
      ja: 'このボックスにチェックを入れることで、重要な公的地位を有する者（PEP）、国際機関の長（HIO）、またはその家族や近しい関係者ではないことを認めます。また、次に定めるオンタリオ州での賭けの禁止対象者ではありません：',
    },
  'DD / MM / YYYY': { de: 'TT / MM / JJJJ', es: 'DD / MM / AAAA', 'pt-br': 'DD / MM / AAAA', ja: '日 / 月 / 年' },
  Name: { de: 'Vorname', es: 'Nombre', 'pt-br': 'Nome', ja: '名' },
  'Please enter a valid DOB over the age of 18': {
    de: 'Bitte gib ein gültiges Geburtsdatum an; du musst über 18 sein',
    es: 'Introduce una fecha de nacimiento válida; debes ser mayor de 18 años',
    'pt-br': 'Informe uma data de nascimento válida; é preciso ter mais de 18 anos',
    ja: '18歳以上の有効な生年月日を入力してください',
  },
  'Please ensure your passwords match before proceeding': {
    de: 'Bitte gib zweimal dasselbe Passwort ein',
    es: 'Asegúrate de que las contraseñas coincidan antes de continuar',
    'pt-br': 'Confira se as senhas são iguais antes de continuar',
    ja: '続行する前に、パスワードが一致していることを確認してください',
  },
  "Just a few more clicks and you'll receive a welcome package including 200 free spins for 10 days in a row and 200% on your first deposit!":
    {
      de: 'Nur noch wenige Klicks bis zu deinem Willkommenspaket: 200 Freispiele an 10 Tagen in Folge und 200 % auf deine erste Einzahlung!',
      es: '¡Solo unos clics más y recibirás un paquete de bienvenida con 200 giros gratis durante 10 días seguidos y un 200 % en tu primer depósito!',
      'pt-br':
        'Só mais alguns cliques e você receberá um pacote de boas-vindas com 200 rodadas grátis por 10 dias seguidos e 200% no seu primeiro depósito!',
      ja: 'あと数回のクリックで、10日間連続のフリースピン200回と初回入金200％のウェルカムパッケージを受け取れます！',
    },
  'this list': { de: 'dieser Liste', es: 'esta lista', 'pt-br': 'esta lista', ja: 'このリスト' },

  'Sign Up Now!': {
    de: 'Jetzt registrieren!',
    es: '¡Regístrate ya!',
    'pt-br': 'Cadastre-se agora!',
    ja: '今すぐ登録！',
  },
  'Just a few more clicks to finish registration': {
    de: 'Nur noch wenige Klicks bis zum Ende der Registrierung',
    es: 'Solo unos clics más para terminar el registro',
    'pt-br': 'Só mais alguns cliques para concluir o cadastro',
    ja: 'あと数回のクリックで登録完了です',
  },
  'Just a few more clicks and you’ll get access to all kinds of gifts, competitions and great selection of games from leading providers!':
    {
      de: 'Nur noch wenige Klicks, und dich erwarten Geschenke, Wettbewerbe und eine große Auswahl an Spielen führender Anbieter!',
      es: '¡Solo unos clics más y tendrás regalos, competiciones y una gran selección de juegos de los mejores proveedores!',
      'pt-br':
        'Só mais alguns cliques e você terá acesso a presentes, competições e uma ótima seleção de jogos dos melhores provedores!',
      ja: 'あと数回のクリックで、さまざまなギフト、コンペティション、一流プロバイダーの豊富なゲームをお楽しみいただけます！',
    },
  'Just a few more clicks and you’ll get access to all kinds of gifts, competitions and great selection of games from leading providers':
    {
      de: 'Nur noch wenige Klicks, und dich erwarten Geschenke, Wettbewerbe und eine große Auswahl an Spielen führender Anbieter',
      es: 'Solo unos clics más y tendrás regalos, competiciones y una gran selección de juegos de los mejores proveedores',
      'pt-br':
        'Só mais alguns cliques e você terá acesso a presentes, competições e uma ótima seleção de jogos dos melhores provedores',
      ja: 'あと数回のクリックで、さまざまなギフト、コンペティション、一流プロバイダーの豊富なゲームをお楽しみいただけます',
    },

  'Deposit Bonus': { de: 'Einzahlungsbonus', es: 'Bono de depósito', 'pt-br': 'Bônus de depósito', ja: '入金ボーナス' },
  'Free spins': { de: 'Freispiele', es: 'Giros gratis', 'pt-br': 'Rodadas grátis', ja: 'フリースピン' },
  'Free Bet': { de: 'Gratiswette', es: 'Apuesta gratis', 'pt-br': 'Aposta grátis', ja: 'フリーベット' },
  'Welcome Bonuses:': {
    de: 'Willkommensboni:',
    es: 'Bonos de bienvenida:',
    'pt-br': 'Bônus de boas-vindas:',
    ja: 'ウェルカムボーナス：',
  },
  'Up to 200%': { de: 'Bis zu 200 %', es: 'Hasta un 200 %', 'pt-br': 'Até 200%', ja: '最大200%' },
  'or a Free bet': {
    de: 'oder eine Gratiswette',
    es: 'o una apuesta gratis',
    'pt-br': 'ou uma aposta grátis',
    ja: 'またはフリーベット',
  },
};
