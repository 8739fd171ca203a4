/*
 * Holds the texts of the verification pages in German, Spanish, Brazilian Portuguese and Japanese,
 * keyed by their English text. Brand names come from a generated table that repeats each name for
 * the four languages, and the written entries follow it in one object. The verification feature
 * registers that object before it sets up its routes. Besides labels and instructions, it covers
 * the server's error messages, the messages about accepted and rejected documents, the reasons for
 * rejections, the options of the wealth declaration and occupations.
 */
import type { Translations } from '../../feature';

/** Names that are the same in all languages. */
const names = Object.fromEntries(
  ['PayPal', 'Skrill', 'Neteller', 'Visa/Mastercard', 'Alipay', 'BaiduWallet', 'CashU', 'iDebit', 'INSTADEBIT'].map(
    (name) => [name, { de: name, es: name, 'pt-br': name, ja: name }],
  ),
);

/**
 * Keys have to match the requested text character for character, including curly apostrophes, euro
 * signs and final punctuation, so a text changed in the code needs its key changed here. An entry
 * has an en text where the English wording should differ from the key: “File exceed limit” reads
 * “The file is too large”. Numbered tags such as those around “Get a callback” mark a part of the
 * sentence and have to stay in each translation, though they may move within it, as in Japanese. A
 * further language also needs adding to the generated names above.
 */
export const verificationTexts: Translations = {
  ...names,

  'We have accepted your documents': {
    de: 'Wir haben deine Dokumente akzeptiert',
    es: 'Hemos aceptado tus documentos',
    'pt-br': 'Aceitamos seus documentos',
    ja: '書類が承認されました',
  },
  'We can’t accept your document. Please send a new one': {
    de: 'Wir können dein Dokument nicht akzeptieren. Bitte schicke ein neues',
    es: 'No podemos aceptar tu documento. Envía uno nuevo',
    'pt-br': 'Não podemos aceitar seu documento. Envie um novo',
    ja: '書類が承認されませんでした。新しい書類をお送りください',
  },

  // Things to verify
  Phone: { de: 'Telefon', es: 'Teléfono', 'pt-br': 'Telefone', ja: '電話番号' },
  Documents: { de: 'Ausweise', es: 'Documentos', 'pt-br': 'Documentos', ja: '本人確認書類' },
  'Payment Methods': {
    de: 'Zahlungsmethoden',
    es: 'Métodos de pago',
    'pt-br': 'Métodos de pagamento',
    ja: 'お支払い方法',
  },
  'Proof of address': {
    de: 'Adressnachweis',
    es: 'Justificante de domicilio',
    'pt-br': 'Comprovante de endereço',
    ja: '住所証明',
  },
  'Source of funds': {
    de: 'Mittelherkunft',
    es: 'Origen de los fondos',
    'pt-br': 'Origem dos recursos',
    ja: '資金の出所',
  },
  Identification: { de: 'Identifizierung', es: 'Identificación', 'pt-br': 'Identificação', ja: '身元確認' },
  'Other Documents': {
    de: 'Andere Dokumente',
    es: 'Otros documentos',
    'pt-br': 'Outros documentos',
    ja: 'その他の書類',
  },
  'National id': {
    en: 'National ID',
    de: 'Personalausweis',
    es: 'Documento de identidad',
    'pt-br': 'Documento de identidade',
    ja: '身分証明書',
  },
  'National ID': {
    de: 'Personalausweis',
    es: 'Documento de identidad',
    'pt-br': 'Documento de identidade',
    ja: '身分証明書',
  },
  'Driving licence': {
    de: 'Führerschein',
    es: 'Permiso de conducir',
    'pt-br': 'Carteira de motorista',
    ja: '運転免許証',
  },
  Passport: { de: 'Reisepass', es: 'Pasaporte', 'pt-br': 'Passaporte', ja: 'パスポート' },
  'PAN card': { de: 'PAN-Karte', es: 'Tarjeta PAN', 'pt-br': 'Cartão PAN', ja: 'PANカード' },
  'Aadhaar card': { de: 'Aadhaar-Karte', es: 'Tarjeta Aadhaar', 'pt-br': 'Cartão Aadhaar', ja: 'Aadhaarカード' },
  'Source of Wealth Declaration': {
    de: 'Erklärung zur Vermögensherkunft',
    es: 'Declaración de origen del patrimonio',
    'pt-br': 'Declaração de origem do patrimônio',
    ja: '資産の出所に関する申告',
  },
  'Payment card': { de: 'Zahlungskarte', es: 'Tarjeta de pago', 'pt-br': 'Cartão de pagamento', ja: 'お支払いカード' },

  // Uploads
  'See an example': { de: 'Beispiel ansehen', es: 'Ver un ejemplo', 'pt-br': 'Ver um exemplo', ja: '例を見る' },
  'Front side': { de: 'Vorderseite', es: 'Anverso', 'pt-br': 'Frente', ja: '表面' },
  'Back side': { de: 'Rückseite', es: 'Reverso', 'pt-br': 'Verso', ja: '裏面' },
  '(front side)': { de: '(Vorderseite)', es: '(anverso)', 'pt-br': '(frente)', ja: '（表面）' },
  '(back side)': { de: '(Rückseite)', es: '(reverso)', 'pt-br': '(verso)', ja: '（裏面）' },
  'File already added': {
    en: 'This file has been added already',
    de: 'Diese Datei ist schon dabei',
    es: 'Este archivo ya está añadido',
    'pt-br': 'Este arquivo já foi adicionado',
    ja: 'このファイルは追加済みです',
  },
  Save: { de: 'Speichern', es: 'Guardar', 'pt-br': 'Salvar', ja: '保存' },
  'Upload your document or take a picture with your camera': {
    de: 'Lade dein Dokument hoch oder fotografiere es',
    es: 'Sube tu documento o hazle una foto',
    'pt-br': 'Envie seu documento ou tire uma foto',
    ja: '書類をアップロードするか、カメラで撮影してください',
  },
  'JPEG, PNG or PDF files up to 5mb': {
    de: 'JPEG, PNG oder PDF bis 5 MB',
    es: 'Archivos JPEG, PNG o PDF de hasta 5 MB',
    'pt-br': 'Arquivos JPEG, PNG ou PDF de até 5 MB',
    ja: 'JPEG、PNG、PDF（5MBまで）',
  },
  'File exceed limit': {
    en: 'The file is too large',
    de: 'Die Datei ist zu groß',
    es: 'El archivo es demasiado grande',
    'pt-br': 'O arquivo é grande demais',
    ja: 'ファイルサイズが上限を超えています',
  },
  'Sorry, preview is not available': {
    de: 'Hierfür gibt es keine Vorschau',
    es: 'La vista previa no está disponible',
    'pt-br': 'Pré-visualização indisponível',
    ja: 'プレビューは表示できません',
  },
  'Upload failed': {
    de: 'Das Hochladen ist gescheitert',
    es: 'No se ha podido subir',
    'pt-br': 'Falha no envio',
    ja: 'アップロードに失敗しました',
  },
  Camera: { de: 'Kamera', es: 'Cámara', 'pt-br': 'Câmera', ja: 'カメラ' },
  'To take a photo, please allow the camera in the settings of your phone.': {
    de: 'Für ein Foto erlaube bitte die Kamera in den Einstellungen deines Telefons.',
    es: 'Para hacer una foto, permite la cámara en los ajustes de tu teléfono.',
    'pt-br': 'Para tirar uma foto, permita a câmera nas configurações do seu celular.',
    ja: '写真を撮るには、端末の設定でカメラを許可してください。',
  },
  'To take a photo, please allow files and media in the settings of your phone.': {
    de: 'Für ein Foto erlaube bitte Dateien und Medien in den Einstellungen deines Telefons.',
    es: 'Para hacer una foto, permite archivos y contenido multimedia en los ajustes de tu teléfono.',
    'pt-br': 'Para tirar uma foto, permita arquivos e mídia nas configurações do seu celular.',
    ja: '写真を撮るには、端末の設定でファイルとメディアを許可してください。',
  },
  'This didn’t work. Please try it again, or in another way.': {
    de: 'Das hat nicht geklappt. Bitte versuche es noch einmal oder auf einem anderen Weg.',
    es: 'No ha funcionado. Inténtalo de nuevo o de otra manera.',
    'pt-br': 'Não funcionou. Tente de novo ou de outra forma.',
    ja: 'うまくいきませんでした。もう一度試すか、別の方法をお試しください。',
  },
  'Your phone closed the app before it got the file. Please take or choose it again.': {
    de: 'Dein Telefon hat die App geschlossen, bevor die Datei da war. Bitte nimm sie noch einmal auf oder wähle sie neu.',
    es: 'Tu teléfono cerró la app antes de recibir el archivo. Haz la foto o elige el archivo de nuevo.',
    'pt-br': 'Seu celular fechou o app antes de receber o arquivo. Tire a foto ou escolha o arquivo de novo.',
    ja: 'ファイルを受け取る前に端末がアプリを終了しました。もう一度撮影するか選択してください。',
  },
  'Please choose a JPEG, PNG or PDF file.': {
    de: 'Bitte wähle eine JPEG-, PNG- oder PDF-Datei.',
    es: 'Elige un archivo JPEG, PNG o PDF.',
    'pt-br': 'Escolha um arquivo JPEG, PNG ou PDF.',
    ja: 'JPEG、PNG、PDFのファイルを選んでください。',
  },
  Gallery: { de: 'Galerie', es: 'Galería', 'pt-br': 'Galeria', ja: 'ギャラリー' },
  'PDF document': { de: 'PDF-Dokument', es: 'Documento PDF', 'pt-br': 'Documento PDF', ja: 'PDF書類' },
  Remove: { de: 'Entfernen', es: 'Quitar', 'pt-br': 'Remover', ja: '削除' },
  'Please fill in all the information on your profile page before you proceed with uploading your documents.': {
    de: 'Bitte fülle zuerst dein Profil vollständig aus, bevor du Dokumente hochlädst.',
    es: 'Rellena todos los datos de tu perfil antes de subir tus documentos.',
    'pt-br': 'Preencha todos os dados do seu perfil antes de enviar seus documentos.',
    ja: '書類をアップロードする前に、プロフィールの情報をすべて入力してください。',
  },
  'Please verify your payment methods listed below': {
    de: 'Bitte bestätige diese Zahlungsmethoden',
    es: 'Verifica los métodos de pago siguientes',
    'pt-br': 'Verifique os métodos de pagamento abaixo',
    ja: '以下のお支払い方法をご確認ください',
  },

  // Instructions for uploads
  'We will need the front and back of your driving licence. Make sure all the information on the pictures you provide us is clearly displayed.':
    {
      de: 'Wir brauchen Vorder- und Rückseite deines Führerscheins. Alle Angaben müssen auf den Bildern gut lesbar sein.',
      es: 'Necesitamos el anverso y el reverso de tu permiso de conducir. Todos los datos deben verse con claridad.',
      'pt-br': 'Precisamos da frente e do verso da sua carteira de motorista, com todos os dados bem legíveis.',
      ja: '運転免許証の表面と裏面が必要です。すべての情報がはっきり見えるように撮影してください。',
    },
  'Please take a picture of your passport clearly showing all information on the page displaying your photograph (yes, even the letters and numbers at the bottom).':
    {
      de: 'Bitte fotografiere die Seite deines Reisepasses mit deinem Foto. Alles muss lesbar sein, auch die Buchstaben und Ziffern ganz unten.',
      es: 'Haz una foto de la página de tu pasaporte con tu fotografía. Todo debe leerse bien, también las letras y números de abajo.',
      'pt-br':
        'Tire uma foto da página do passaporte com sua fotografia. Tudo deve estar legível, até as letras e números no rodapé.',
      ja: 'パスポートの顔写真ページを撮影してください。下部の文字と数字も含め、すべての情報がはっきり見えるようにしてください。',
    },
  'We will need the front and back of your photo ID. Make sure all the information on the pictures you provide us is clearly displayed.':
    {
      de: 'Wir brauchen Vorder- und Rückseite deines Ausweises. Alle Angaben müssen auf den Bildern gut lesbar sein.',
      es: 'Necesitamos el anverso y el reverso de tu documento de identidad. Todos los datos deben verse con claridad.',
      'pt-br': 'Precisamos da frente e do verso do seu documento de identidade, com todos os dados bem legíveis.',
      ja: '写真付き身分証明書の表面と裏面が必要です。すべての情報がはっきり見えるように撮影してください。',
    },
  'Please take a picture of the front and back of your Aadhaar card. Make sure all the information on the pictures you provide us is displayed clearly.':
    {
      de: 'Bitte fotografiere Vorder- und Rückseite deiner Aadhaar-Karte. Alle Angaben müssen gut lesbar sein.',
      es: 'Haz una foto del anverso y del reverso de tu tarjeta Aadhaar. Todos los datos deben verse con claridad.',
      'pt-br': 'Tire uma foto da frente e do verso do seu cartão Aadhaar, com todos os dados bem legíveis.',
      ja: 'Aadhaarカードの表面と裏面を撮影してください。すべての情報がはっきり見えるようにしてください。',
    },
  'Please take a picture of the front and back of your PAN card. Make sure all the information on the pictures you provide us is displayed clearly.':
    {
      de: 'Bitte fotografiere Vorder- und Rückseite deiner PAN-Karte. Alle Angaben müssen gut lesbar sein.',
      es: 'Haz una foto del anverso y del reverso de tu tarjeta PAN. Todos los datos deben verse con claridad.',
      'pt-br': 'Tire uma foto da frente e do verso do seu cartão PAN, com todos os dados bem legíveis.',
      ja: 'PANカードの表面と裏面を撮影してください。すべての情報がはっきり見えるようにしてください。',
    },
  'Please provide us with a screenshot of your account page(s). Please ensure your name, address and email address are displayed on the page.':
    {
      de: 'Bitte schick uns ein Bildschirmfoto deiner Kontoseite. Name, Anschrift und E-Mail-Adresse müssen darauf zu sehen sein.',
      es: 'Envíanos una captura de la página de tu cuenta. Deben verse tu nombre, tu dirección y tu correo electrónico.',
      'pt-br': 'Envie uma captura da página da sua conta com seu nome, endereço e e-mail visíveis.',
      ja: 'アカウントページのスクリーンショットをお送りください。お名前、ご住所、メールアドレスが表示されている必要があります。',
    },
  'Please provide us with a screenshot of your account page(s). Please ensure your name and account number are displayed on the page.':
    {
      de: 'Bitte schick uns ein Bildschirmfoto deiner Kontoseite. Name und Kontonummer müssen darauf zu sehen sein.',
      es: 'Envíanos una captura de la página de tu cuenta. Deben verse tu nombre y tu número de cuenta.',
      'pt-br': 'Envie uma captura da página da sua conta com seu nome e o número da conta visíveis.',
      ja: 'アカウントページのスクリーンショットをお送りください。お名前とアカウント番号が表示されている必要があります。',
    },
  'We need the front and back of all cards you have used to deposit. For security reasons we must ask you to cover the 7th to 12th digit of your card number (e.g. 4123 45 1234) and also the CVC code (3 digits) on the back of the card. Please note that the back of the card must be signed** for it to be valid.':
    {
      de: 'Wir brauchen Vorder- und Rückseite aller Karten, mit denen du eingezahlt hast. Bitte verdecke zur Sicherheit die 7. bis 12. Ziffer der Kartennummer (z. B. 4123 45 1234) und den dreistelligen CVC-Code auf der Rückseite. Die Karte gilt nur, wenn sie hinten unterschrieben ist.',
      es: 'Necesitamos el anverso y el reverso de todas las tarjetas con las que has depositado. Por seguridad, tapa los dígitos 7 a 12 del número (p. ej. 4123 45 1234) y el código CVC de 3 cifras del reverso. La tarjeta debe estar firmada por detrás para ser válida.',
      'pt-br':
        'Precisamos da frente e do verso de todos os cartões usados em depósitos. Por segurança, cubra do 7º ao 12º dígito do número (ex.: 4123 45 1234) e o código CVC de 3 dígitos no verso. O cartão precisa estar assinado no verso para ser válido.',
      ja: '入金に使用したすべてのカードの表面と裏面が必要です。安全のため、カード番号の7～12桁目（例：4123 45 1234）と裏面のCVCコード（3桁）を隠してください。裏面に署名がないカードは無効です。',
    },
  'To verify your account, please submit the following documents': {
    de: 'Um dein Konto zu bestätigen, schick uns bitte diese Dokumente',
    es: 'Para verificar tu cuenta, envíanos estos documentos',
    'pt-br': 'Para verificar sua conta, envie os seguintes documentos',
    ja: 'アカウントの確認のため、以下の書類をご提出ください',
  },
  'Identification (one of the following)': {
    de: 'Ausweis (einer von diesen)',
    es: 'Identificación (uno de los siguientes)',
    'pt-br': 'Identificação (um dos seguintes)',
    ja: '本人確認書類（以下のいずれか1点）',
  },
  'We will need the front and back of your PAN card. Make sure all the information on the pictures you provide us is clearly displayed.':
    {
      de: 'Wir brauchen Vorder- und Rückseite deiner PAN-Karte. Alle Angaben müssen auf den Bildern gut lesbar sein.',
      es: 'Necesitamos el anverso y el reverso de tu tarjeta PAN. Todos los datos deben verse con claridad.',
      'pt-br': 'Precisamos da frente e do verso do seu cartão PAN, com todos os dados bem legíveis.',
      ja: 'PANカードの表面と裏面が必要です。すべての情報がはっきり見えるように撮影してください。',
    },
  'You need to take a picture of your passport clearly showing all information on the page displaying your photograph (yes, even the letters and numbers at the bottom).':
    {
      de: 'Fotografiere die Seite deines Reisepasses mit deinem Foto. Alles muss lesbar sein, auch die Buchstaben und Ziffern ganz unten.',
      es: 'Haz una foto de la página de tu pasaporte con tu fotografía. Todo debe leerse bien, también las letras y números de abajo.',
      'pt-br':
        'Tire uma foto da página do passaporte com sua fotografia. Tudo deve estar legível, até as letras e números no rodapé.',
      ja: 'パスポートの顔写真ページを撮影してください。下部の文字と数字も含め、すべての情報がはっきり見える必要があります。',
    },
  'National passport': { de: 'Reisepass', es: 'Pasaporte', 'pt-br': 'Passaporte', ja: 'パスポート' },
  'Please take a picture of the front and back of your driving licence. Make sure all the information on the pictures you provide is displayed clearly.':
    {
      de: 'Bitte fotografiere Vorder- und Rückseite deines Führerscheins. Alle Angaben müssen gut lesbar sein.',
      es: 'Haz una foto del anverso y del reverso de tu permiso de conducir. Todos los datos deben verse con claridad.',
      'pt-br': 'Tire uma foto da frente e do verso da sua carteira de motorista, com todos os dados bem legíveis.',
      ja: '運転免許証の表面と裏面を撮影してください。すべての情報がはっきり見えるようにしてください。',
    },
  'National identity card': {
    de: 'Personalausweis',
    es: 'Documento nacional de identidad',
    'pt-br': 'Carteira de identidade',
    ja: '国民身分証明書',
  },
  'Please take a picture of the front and back of your photo ID. Make sure all the information on the pictures you provide us is displayed clearly.':
    {
      de: 'Bitte fotografiere Vorder- und Rückseite deines Ausweises. Alle Angaben müssen gut lesbar sein.',
      es: 'Haz una foto del anverso y del reverso de tu documento de identidad. Todos los datos deben verse con claridad.',
      'pt-br': 'Tire uma foto da frente e do verso do seu documento, com todos os dados bem legíveis.',
      ja: '写真付き身分証明書の表面と裏面を撮影してください。すべての情報がはっきり見えるようにしてください。',
    },
  'To get started, please select one of the document upload options from the side menu': {
    de: 'Wähle zuerst im Menü an der Seite, welches Dokument du hochladen möchtest',
    es: 'Para empezar, elige en el menú lateral el documento que quieres subir',
    'pt-br': 'Para começar, escolha no menu lateral o documento que deseja enviar',
    ja: 'まず、サイドメニューからアップロードする書類を選択してください',
  },
  'Proof of Address (one of the following)': {
    de: 'Adressnachweis (einer von diesen)',
    es: 'Justificante de domicilio (uno de los siguientes)',
    'pt-br': 'Comprovante de endereço (um dos seguintes)',
    ja: '住所証明（以下のいずれか1点）',
  },
  'Bank statement': { de: 'Kontoauszug', es: 'Extracto bancario', 'pt-br': 'Extrato bancário', ja: '銀行取引明細書' },
  'This document must be dated within the last three months and not printed from the internet.': {
    de: 'Das Dokument darf höchstens drei Monate alt und kein Ausdruck aus dem Internet sein.',
    es: 'Debe ser de los últimos tres meses y no estar impreso de internet.',
    'pt-br': 'O documento deve ser dos últimos três meses e não pode ser impresso da internet.',
    ja: '過去3か月以内に発行されたもので、インターネットから印刷したものは無効です。',
  },
  'Any government-issued documentation': {
    de: 'Ein amtliches Schreiben',
    es: 'Cualquier documento oficial',
    'pt-br': 'Qualquer documento emitido pelo governo',
    ja: '公的機関が発行した書類',
  },
  'Letter/bill from utility company': {
    de: 'Brief oder Rechnung eines Versorgers',
    es: 'Carta o factura de suministros',
    'pt-br': 'Carta ou conta de serviços públicos',
    ja: '公共料金の請求書または通知書',
  },
  'This document must be dated within the last three months and not printed from the internet. Unfortunately we do not accept mobile phone bills.':
    {
      de: 'Das Dokument darf höchstens drei Monate alt und kein Ausdruck aus dem Internet sein. Handyrechnungen können wir leider nicht annehmen.',
      es: 'Debe ser de los últimos tres meses y no estar impreso de internet. No aceptamos facturas de móvil.',
      'pt-br':
        'O documento deve ser dos últimos três meses e não pode ser impresso da internet. Não aceitamos contas de celular.',
      ja: '過去3か月以内に発行されたもので、インターネットから印刷したものは無効です。携帯電話の請求書は受け付けておりません。',
    },
  'In order to verify your Source of Funds we need to ask you to submit one of the following': {
    de: 'Um die Herkunft deiner Mittel zu prüfen, brauchen wir eines von diesen',
    es: 'Para verificar el origen de tus fondos, necesitamos uno de los siguientes',
    'pt-br': 'Para verificar a origem dos seus recursos, precisamos de um dos seguintes',
    ja: '資金の出所を確認するため、以下のいずれかをご提出ください',
  },
  'A copy of your payslip (or bonus payment)': {
    de: 'Eine Kopie deiner Gehaltsabrechnung (oder Bonuszahlung)',
    es: 'Una copia de tu nómina (o del pago de una prima)',
    'pt-br': 'Uma cópia do seu contracheque (ou do pagamento de bônus)',
    ja: '給与明細（または賞与明細）のコピー',
  },
  'A letter from your employer confirming salary and/or bonuses (please ensure this is dated within the last 3 months)':
    {
      de: 'Ein Schreiben deines Arbeitgebers über Gehalt oder Boni (höchstens 3 Monate alt)',
      es: 'Una carta de tu empresa que confirme tu salario o tus primas (de los últimos 3 meses)',
      'pt-br': 'Uma carta do seu empregador confirmando salário ou bônus (dos últimos 3 meses)',
      ja: '給与・賞与を証明する雇用主からの書面（過去3か月以内のもの）',
    },
  'A company bank statement (displaying your salary)': {
    de: 'Ein Kontoauszug der Firma (der dein Gehalt zeigt)',
    es: 'Un extracto bancario de la empresa (donde se vea tu salario)',
    'pt-br': 'Um extrato bancário da empresa (que mostre seu salário)',
    ja: '会社の銀行取引明細書（給与が記載されたもの）',
  },
  'We also accept the following documentation, which can be submitted to support the documentation above': {
    de: 'Zur Ergänzung nehmen wir auch diese Unterlagen an',
    es: 'También aceptamos estos documentos como complemento de los anteriores',
    'pt-br': 'Também aceitamos estes documentos como complemento dos anteriores',
    ja: '上記の補足として、以下の書類も受け付けています',
  },
  'A savings account clearly displaying the account': {
    de: 'Ein Sparkonto, auf dem das Konto deutlich zu erkennen ist',
    es: 'Una cuenta de ahorro en la que se vea claramente la cuenta',
    'pt-br': 'Uma conta poupança com a conta claramente visível',
    ja: '口座がはっきりわかる普通預金口座の書類',
  },
  'Proof of investments (a bank statement clearly displaying receipt of funds, as well as the investment company name)':
    {
      de: 'Ein Nachweis über Anlagen (ein Kontoauszug mit Zahlungseingang und Name der Gesellschaft)',
      es: 'Un justificante de inversiones (un extracto con el ingreso y el nombre de la empresa inversora)',
      'pt-br': 'Comprovante de investimentos (um extrato com o recebimento e o nome da empresa de investimento)',
      ja: '投資の証明（入金と投資会社名がはっきりわかる銀行取引明細書）',
    },
  'Before we can approve any withdrawals, we need to approve the following documents': {
    de: 'Bevor wir Auszahlungen freigeben können, müssen wir diese Dokumente prüfen',
    es: 'Antes de aprobar un retiro, tenemos que aprobar estos documentos',
    'pt-br': 'Antes de aprovar saques, precisamos aprovar os seguintes documentos',
    ja: '出金を承認する前に、以下の書類の確認が必要です',
  },
  'Bank card(s)': { de: 'Bankkarte(n)', es: 'Tarjeta(s) bancaria(s)', 'pt-br': 'Cartão(ões)', ja: '銀行カード' },
  'Please take a picture of the front and back of all cards you use to deposit. For security reasons we must ask you to cover the 7th to 12th digit of your card number (e.g. 4123 45 1234) and also the CVC code (3 digits) on the back of the card. Please note that the back of the card must be signed for it to be valid.':
    {
      de: 'Bitte fotografiere Vorder- und Rückseite aller Karten, mit denen du einzahlst. Verdecke zur Sicherheit die 7. bis 12. Ziffer der Kartennummer (z. B. 4123 45 1234) und den dreistelligen CVC-Code auf der Rückseite. Die Karte gilt nur, wenn sie hinten unterschrieben ist.',
      es: 'Haz una foto del anverso y del reverso de todas las tarjetas con las que depositas. Por seguridad, tapa los dígitos 7 a 12 del número (p. ej. 4123 45 1234) y el código CVC de 3 cifras del reverso. La tarjeta debe estar firmada por detrás para ser válida.',
      'pt-br':
        'Tire uma foto da frente e do verso de todos os cartões que usa para depositar. Por segurança, cubra do 7º ao 12º dígito do número (ex.: 4123 45 1234) e o código CVC de 3 dígitos no verso. O cartão precisa estar assinado no verso para ser válido.',
      ja: '入金に使用するすべてのカードの表面と裏面を撮影してください。安全のため、カード番号の7～12桁目（例：4123 45 1234）と裏面のCVCコード（3桁）を隠してください。裏面に署名がないカードは無効です。',
    },
  'Please upload a document to help you get verified and/or was additionally requested by the project administration. Make sure all information is clearly visible in the photos.':
    {
      de: 'Lade hier ein Dokument hoch, das bei der Prüfung hilft oder um das wir dich gebeten haben. Alle Angaben müssen gut lesbar sein.',
      es: 'Sube un documento que ayude a verificarte o que te hayamos pedido. Toda la información debe verse con claridad.',
      'pt-br':
        'Envie um documento que ajude na verificação ou que tenhamos solicitado, com todos os dados bem legíveis.',
      ja: '確認に役立つ書類、または運営から追加で依頼された書類をアップロードしてください。すべての情報がはっきり見えるようにしてください。',
    },

  // Phones
  'We need to verify at least one of your mobile numbers before you can submit a withdrawal request on our site. To get started, click the link below and follow the instructions':
    {
      de: 'Bevor du eine Auszahlung anfordern kannst, müssen wir mindestens eine deiner Handynummern bestätigen. Tippe unten und folge den Anweisungen',
      es: 'Antes de que puedas pedir un retiro, tenemos que verificar al menos uno de tus móviles. Pulsa abajo y sigue las instrucciones',
      'pt-br':
        'Antes de solicitar um saque, precisamos verificar pelo menos um dos seus celulares. Toque abaixo e siga as instruções',
      ja: '出金を申請する前に、携帯電話番号を1つ以上確認する必要があります。下のリンクから手順に従ってください',
    },
  'Add new number': { de: 'Neue Nummer', es: 'Añadir un número', 'pt-br': 'Adicionar número', ja: '番号を追加' },
  Verify: { de: 'Bestätigen', es: 'Verificar', 'pt-br': 'Verificar', ja: '確認' },
  'Incorrect number': {
    de: 'Falsche Nummer',
    es: 'Número incorrecto',
    'pt-br': 'Número incorreto',
    ja: '番号が正しくありません',
  },
  'No confirmed phone number': {
    de: 'Noch keine bestätigte Nummer',
    es: 'No hay ningún número confirmado',
    'pt-br': 'Nenhum número confirmado',
    ja: '確認済みの電話番号はありません',
  },
  'Resend Code': { de: 'Code erneut senden', es: 'Reenviar código', 'pt-br': 'Reenviar código', ja: 'コードを再送信' },
  'Please answer the incoming call and enter the numbers you hear': {
    de: 'Bitte nimm den Anruf an und gib die Ziffern ein, die du hörst',
    es: 'Responde a la llamada y escribe los números que oigas',
    'pt-br': 'Atenda à ligação e digite os números que ouvir',
    ja: '着信に応答し、聞こえた数字を入力してください',
  },
  'We sent you a code to verify your phone number': {
    de: 'Wir haben dir einen Code geschickt, der deine Nummer bestätigt',
    es: 'Te hemos enviado un código para verificar tu número',
    'pt-br': 'Enviamos um código para verificar seu número',
    ja: '電話番号確認用のコードを送信しました',
  },
  'You have exceeded the limit of verification attempts. Please send a new code or contact our Customer Support': {
    de: 'Das waren zu viele Versuche. Bitte fordere einen neuen Code an oder wende dich an den Support',
    es: 'Has superado el límite de intentos. Pide un código nuevo o contacta con el soporte',
    'pt-br': 'Você excedeu o limite de tentativas. Peça um novo código ou fale com o suporte',
    ja: '確認の試行回数の上限を超えました。新しいコードを送信するか、カスタマーサポートにお問い合わせください',
  },
  '<1>Get a callback</1> for phone number confirmation': {
    de: '<1>Lass dich anrufen</1>, um die Nummer zu bestätigen',
    es: '<1>Pide una llamada</1> para confirmar tu número',
    'pt-br': '<1>Receba uma ligação</1> para confirmar o número',
    ja: '電話番号確認のため<1>電話を受ける</1>',
  },

  // Source of wealth
  'What is your annual income? This includes Salary, Bonuses, Dividends etc.': {
    de: 'Wie hoch ist dein Jahreseinkommen, mit Gehalt, Boni, Dividenden und so weiter?',
    es: '¿Cuáles son tus ingresos anuales? Incluye salario, primas, dividendos, etc.',
    'pt-br': 'Qual é a sua renda anual? Inclui salário, bônus, dividendos etc.',
    ja: '年収はいくらですか？給与、賞与、配当などを含みます。',
  },
  'Please confirm your source of wealth': {
    de: 'Bitte nenne die Herkunft deines Vermögens',
    es: 'Confirma el origen de tu patrimonio',
    'pt-br': 'Confirme a origem do seu patrimônio',
    ja: '資産の出所をお知らせください',
  },
  'Please select your occupation': {
    de: 'Bitte wähle deinen Beruf',
    es: 'Elige tu profesión',
    'pt-br': 'Selecione sua profissão',
    ja: 'ご職業を選択してください',
  },
  'Personal Details': { de: 'Angaben zur Person', es: 'Datos personales', 'pt-br': 'Dados pessoais', ja: '個人情報' },
  'As written on either your Driving License, Passport or National ID Card': {
    de: 'Wie auf Führerschein, Reisepass oder Personalausweis',
    es: 'Como figura en tu permiso de conducir, pasaporte o documento de identidad',
    'pt-br': 'Como consta na carteira de motorista, no passaporte ou na identidade',
    ja: '運転免許証、パスポート、身分証明書の記載どおり',
  },
  'Place of Birth': { de: 'Geburtsland', es: 'Lugar de nacimiento', 'pt-br': 'Local de nascimento', ja: '出生地' },
  Nationality: { de: 'Nationalität', es: 'Nacionalidad', 'pt-br': 'Nacionalidade', ja: '国籍' },
  'I hereby declare and confirm that': {
    de: 'Hiermit erkläre und bestätige ich',
    es: 'Declaro y confirmo que',
    'pt-br': 'Declaro e confirmo que',
    ja: '私は以下のとおり申告し、確認します',
  },
  'I confirm all my personal details are correct;': {
    de: 'Alle meine Angaben sind richtig;',
    es: 'Todos mis datos personales son correctos;',
    'pt-br': 'Todos os meus dados pessoais estão corretos;',
    ja: '個人情報はすべて正確です。',
  },
  'I am acting on my own behalf, and no transactions reflect requests from other parties;': {
    de: 'Ich handle in eigenem Namen, und keine Zahlung geschieht im Auftrag anderer;',
    es: 'Actúo en mi propio nombre y ninguna operación responde a peticiones de terceros;',
    'pt-br': 'Ajo em meu próprio nome, e nenhuma transação atende a pedidos de terceiros;',
    ja: '自分自身のために行動しており、第三者の依頼による取引はありません。',
  },
  'All funds I will be using in the casino have been derived from legitimate sources': {
    de: 'Alles Geld, das ich im Casino einsetze, stammt aus rechtmäßigen Quellen',
    es: 'Todos los fondos que usaré en el casino proceden de fuentes legítimas',
    'pt-br': 'Todos os recursos que usarei no cassino vêm de fontes legítimas',
    ja: 'カジノで使用する資金はすべて合法的な出所によるものです',
  },
  'I have not been convicted by any court and barred from entering a casino': {
    de: 'Kein Gericht hat mich verurteilt und mir den Besuch von Casinos verboten',
    es: 'Ningún tribunal me ha condenado ni prohibido la entrada a un casino',
    'pt-br': 'Não fui condenado por nenhum tribunal nem proibido de entrar em cassinos',
    ja: '裁判所で有罪判決を受け、カジノへの入場を禁止されたことはありません',
  },
  'I accept the Casino’s Terms and Conditions': {
    de: 'Ich stimme den Geschäftsbedingungen des Casinos zu',
    es: 'Acepto los términos y condiciones del casino',
    'pt-br': 'Aceito os termos e condições do cassino',
    ja: 'カジノの利用規約に同意します',
  },
  '*required field': { de: '*Pflichtfeld', es: '*campo obligatorio', 'pt-br': '*campo obrigatório', ja: '*必須項目' },
  Submit: { de: 'Absenden', es: 'Enviar', 'pt-br': 'Enviar', ja: '送信' },
  'Up to €20,000': { de: 'Bis 20.000 €', es: 'Hasta 20.000 €', 'pt-br': 'Até €20.000', ja: '€20,000以下' },
  '€20,000 to €50,000': {
    de: '20.000 bis 50.000 €',
    es: 'De 20.000 a 50.000 €',
    'pt-br': '€20.000 a €50.000',
    ja: '€20,000～€50,000',
  },
  '€50,000 to €100,000': {
    de: '50.000 bis 100.000 €',
    es: 'De 50.000 a 100.000 €',
    'pt-br': '€50.000 a €100.000',
    ja: '€50,000～€100,000',
  },
  'More than €100,000': {
    de: 'Mehr als 100.000 €',
    es: 'Más de 100.000 €',
    'pt-br': 'Mais de €100.000',
    ja: '€100,000超',
  },
  Salary: { de: 'Gehalt', es: 'Salario', 'pt-br': 'Salário', ja: '給与' },
  'Own business': { de: 'Eigene Firma', es: 'Negocio propio', 'pt-br': 'Negócio próprio', ja: '自営業' },
  'Savings and investments': {
    de: 'Ersparnisse und Anlagen',
    es: 'Ahorros e inversiones',
    'pt-br': 'Poupança e investimentos',
    ja: '貯蓄・投資',
  },
  Pension: { de: 'Rente', es: 'Pensión', 'pt-br': 'Aposentadoria', ja: '年金' },
  'Inheritance or gift': {
    de: 'Erbe oder Schenkung',
    es: 'Herencia o donación',
    'pt-br': 'Herança ou doação',
    ja: '相続・贈与',
  },

  // Server messages
  'The photo is blurred & cut off': {
    de: 'Das Foto ist unscharf und abgeschnitten',
    es: 'La foto está borrosa y cortada',
    'pt-br': 'A foto está borrada e cortada',
    ja: '写真がぼやけており、一部が切れています',
  },
  'This document has expired': {
    de: 'Das Dokument ist abgelaufen',
    es: 'El documento ha caducado',
    'pt-br': 'O documento está vencido',
    ja: '書類の有効期限が切れています',
  },
  'The name differs from the one of your account': {
    de: 'Der Name ist nicht der deines Kontos',
    es: 'El nombre no coincide con el de tu cuenta',
    'pt-br': 'O nome é diferente do da sua conta',
    ja: 'お名前がアカウントの登録名と異なります',
  },
  'This file can’t be opened': {
    de: 'Diese Datei lässt sich nicht öffnen',
    es: 'Este archivo no se puede abrir',
    'pt-br': 'Não é possível abrir este arquivo',
    ja: 'このファイルは開けません',
  },
  'This file is unknown': {
    de: 'Diese Datei ist unbekannt',
    es: 'Este archivo es desconocido',
    'pt-br': 'Este arquivo é desconhecido',
    ja: '不明なファイルです',
  },
  'There is no place for this file': {
    de: 'Für diese Datei ist kein Platz',
    es: 'No hay sitio para este archivo',
    'pt-br': 'Não há lugar para este arquivo',
    ja: 'このファイルの保存先がありません',
  },
  'Please answer this, too': {
    de: 'Bitte beantworte auch das',
    es: 'Responde también a esto',
    'pt-br': 'Responda a isto também',
    ja: 'こちらもご回答ください',
  },

  // Occupations
  'Business and finance': {
    de: 'Wirtschaft und Finanzen',
    es: 'Negocios y finanzas',
    'pt-br': 'Negócios e finanças',
    ja: 'ビジネス・金融',
  },
  Accountant: { de: 'Buchhaltung', es: 'Contabilidad', 'pt-br': 'Contabilidade', ja: '会計士' },
  Banker: { de: 'Bankwesen', es: 'Banca', 'pt-br': 'Setor bancário', ja: '銀行員' },
  Manager: { de: 'Management', es: 'Gerencia', 'pt-br': 'Gerência', ja: 'マネージャー' },
  'Sales representative': { de: 'Vertrieb', es: 'Ventas', 'pt-br': 'Vendas', ja: '営業' },
  'Health and care': {
    de: 'Gesundheit und Pflege',
    es: 'Salud y cuidados',
    'pt-br': 'Saúde e cuidados',
    ja: '医療・介護',
  },
  Doctor: { de: 'Ärztin oder Arzt', es: 'Medicina', 'pt-br': 'Medicina', ja: '医師' },
  Nurse: { de: 'Krankenpflege', es: 'Enfermería', 'pt-br': 'Enfermagem', ja: '看護師' },
  Pharmacist: { de: 'Apotheke', es: 'Farmacia', 'pt-br': 'Farmácia', ja: '薬剤師' },
  Technology: { de: 'Technik', es: 'Tecnología', 'pt-br': 'Tecnologia', ja: 'テクノロジー' },
  Designer: { de: 'Design', es: 'Diseño', 'pt-br': 'Design', ja: 'デザイナー' },
  Engineer: { de: 'Ingenieurwesen', es: 'Ingeniería', 'pt-br': 'Engenharia', ja: 'エンジニア' },
  'Software developer': {
    de: 'Softwareentwicklung',
    es: 'Desarrollo de software',
    'pt-br': 'Desenvolvimento de software',
    ja: 'ソフトウェア開発者',
  },
  Homemaker: { de: 'Haushalt', es: 'Labores del hogar', 'pt-br': 'Cuidados do lar', ja: '家事' },
  Retired: { de: 'Im Ruhestand', es: 'Jubilación', 'pt-br': 'Aposentadoria', ja: '退職者' },
  'Self-employed': { de: 'Selbstständig', es: 'Trabajo por cuenta propia', 'pt-br': 'Trabalho autônomo', ja: '自営業' },
  Student: { de: 'Studium', es: 'Estudios', 'pt-br': 'Estudos', ja: '学生' },
};
