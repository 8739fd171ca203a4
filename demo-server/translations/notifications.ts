import type { Translations } from '../feature';

/** What the toasts say, of every feature. */
export const notifications: Translations = {
  // System
  'Copy to clipboard success': { de: 'In die Zwischenablage kopiert', es: 'Copiado al portapapeles' },
  'Server error': { de: 'Serverfehler', es: 'Error del servidor', 'pt-br': 'Erro do servidor', ja: 'サーバーエラー' },
  'Thanks and good luck!': { de: 'Danke und viel Glück!', es: '¡Gracias y buena suerte!' },
  'To find out the reason of account block please contact online chat support or by email': {
    de: 'Den Grund der Sperre nennt dir unser Support im Chat oder per E-Mail',
    es: 'Para conocer el motivo del bloqueo, contacta con el soporte por chat o por correo electrónico',
  },
  "You have been logged out because you haven't accepted the updated {{document}}": {
    de: 'Du wurdest abgemeldet, weil du dieses Dokument in der neuen Fassung nicht angenommen hast: {{document}}',
    es: 'Se ha cerrado tu sesión porque no has aceptado la versión actualizada de: {{document}}',
  },
  'Your Account has been frozen because your registration details match another account on our system. If you feel that this has been done in error, please contact Customer Support via live chat or the following email address: {{support}}':
    {
      de: 'Dein Konto wurde eingefroren, weil deine Angaben zu einem anderen Konto passen. Falls das ein Irrtum ist, wende dich bitte im Chat oder per E-Mail an den Support: {{support}}',
      es: 'Tu cuenta se ha congelado porque tus datos coinciden con los de otra cuenta. Si crees que es un error, contacta con el soporte por chat o por correo electrónico: {{support}}',
    },
  'Your Email has been confirmed!': { de: 'Deine E-Mail-Adresse ist bestätigt!', es: '¡Tu correo está confirmado!' },
  'Your account is blocked!': { de: 'Dein Konto ist gesperrt!', es: '¡Tu cuenta está bloqueada!' },
  'Your status upgraded! Now you are': {
    de: 'Dein Status ist gestiegen! Jetzt bist du',
    es: '¡Has subido de nivel! Ahora eres',
  },
  'Your wallet is successfully verified!': { de: 'Deine Wallet ist bestätigt!', es: '¡Tu monedero está verificado!' },
  'Adventurer! We are still missing some verification documents from you. Please upload them in your profile, or your account will be frozen on {{time}}.':
    {
      de: 'Abenteurer! Uns fehlen noch Unterlagen zur Bestätigung deiner Identität. Bitte lade sie in deinem Profil hoch, sonst wird dein Konto am {{time}} eingefroren.',
      es: '¡Aventurero! Todavía nos faltan documentos para verificar tu identidad. Súbelos en tu perfil o tu cuenta se congelará el {{time}}.',
    },
  'Adventurer! It looks like we are missing some vital verification documents from you. Contact Customer Support via live chat or upload the missing documents here <1>link</1>':
    {
      de: 'Abenteurer! Anscheinend fehlen uns noch wichtige Unterlagen zur Bestätigung deiner Identität. Wende dich im Chat an den Support oder lade sie hier hoch: <1>zu den Unterlagen</1>',
      es: '¡Aventurero! Parece que nos faltan documentos importantes para verificar tu identidad. Contacta con el soporte por chat o súbelos aquí: <1>documentos</1>',
    },
  'To self-exclude from participating online gambling companies licensed in Great Britain go to\u00a0<1>{{url}}</1>': {
    de: 'Wenn du dich bei allen teilnehmenden Online-Anbietern mit britischer Lizenz selbst sperren möchtest, geh zu\u00a0<1>{{url}}</1>',
    es: 'Para autoexcluirte de todas las empresas de juego en línea participantes con licencia en Gran Bretaña, visita\u00a0<1>{{url}}</1>',
  },

  // Account
  'Adventurer! Your email address is not confirmed yet. Please check your mailbox and follow the link in our letter.': {
    de: 'Abenteurer! Deine E-Mail-Adresse ist noch nicht bestätigt. Bitte sieh in dein Postfach und folge dem Link in unserem Brief.',
    es: '¡Aventurero! Tu correo aún no está confirmado. Revisa tu buzón y sigue el enlace de nuestro mensaje.',
  },

  // Cashier
  "Don't let your quest draw to an end. Top up your wallet now using the cashier": {
    de: 'Lass dein Abenteuer nicht enden. Lade dein Guthaben jetzt an der Kasse auf',
    es: 'No dejes que tu aventura termine. Recarga ahora tu monedero en la caja',
  },
  Cashier: { de: 'Kasse', es: 'Caja' },
  'Top up your balance. Real money games require you to make a cash deposit': {
    de: 'Lade dein Guthaben auf. Für Spiele um echtes Geld musst du zuerst einzahlen',
    es: 'Recarga tu saldo. Los juegos con dinero real requieren un depósito',
  },
  'Keep playing': { de: 'Weiterspielen', es: 'Seguir jugando' },
  'The bonus wagering has been fulfilled and {{ amount }} has been transferred to your cash balance': {
    de: 'Die Umsatzbedingungen deines Bonus sind erfüllt. {{ amount }} wurden deinem Echtgeldguthaben gutgeschrieben',
    es: 'Has cumplido las condiciones del bono y hemos añadido {{ amount }} a tu saldo real',
  },
  'You have reached the maximum number of mobile numbers allowed to deposit on your Account. If you need to update your Account information, please contact Customer Support via email':
    {
      de: 'Du hast die Höchstzahl an Mobilnummern erreicht, von denen auf dein Konto eingezahlt werden darf. Wenn du deine Kontodaten ändern möchtest, schreib bitte unserem Support eine E-Mail',
      es: 'Has alcanzado el máximo de números de móvil permitidos para depositar en tu cuenta. Si necesitas actualizar tus datos, escribe al soporte por correo electrónico',
    },
  'Add <1>{{from}}</1> to get additional <3>{{toGet}}</3> bonus': {
    de: 'Zahle <1>{{from}}</1> mehr ein und erhalte <3>{{toGet}}</3> Bonus zusätzlich',
    es: 'Añade <1>{{from}}</1> y consigue <3>{{toGet}}</3> más de bono',
  },
  'Add <1>{{amount}}</1> to activate <3>{{bonus}}</3>': {
    de: 'Zahle <1>{{amount}}</1> mehr ein und aktiviere: <3>{{bonus}}</3>',
    es: 'Añade <1>{{amount}}</1> para activar: <3>{{bonus}}</3>',
  },
  'additional bonus': { de: 'Zusatzbonus', es: 'bono adicional' },
  'Payout request has been created': { de: 'Die Auszahlung ist beantragt', es: 'Se ha creado la solicitud de retiro' },
  'Payout has been canceled': { de: 'Die Auszahlung wurde abgebrochen', es: 'El retiro se ha cancelado' },
  'Payout confirm error': {
    de: 'Die Auszahlung konnte nicht bestätigt werden',
    es: 'No se ha podido confirmar el retiro',
  },
  'Payout cancel error': {
    de: 'Die Auszahlung konnte nicht abgebrochen werden',
    es: 'No se ha podido cancelar el retiro',
  },
  'Uh oh! Something went wrong': { de: 'Oh! Da ist etwas schiefgegangen', es: '¡Vaya! Algo ha salido mal' },
  'Adventurer! You currently have a bonus active on your account. To continue with the withdrawal, please cancel the active bonus in the Promo section of the website first. Please note, if you cancel a bonus then the bonus and all remaining bonus funds will be forfeited.':
    {
      de: 'Abenteurer! Auf deinem Konto ist gerade ein Bonus aktiv. Um mit der Auszahlung fortzufahren, brich ihn bitte zuerst im Bereich Promo ab. Beachte, dass du dabei den Bonus und alles verbliebene Bonusguthaben verlierst.',
      es: '¡Aventurero! Tienes un bono activo en tu cuenta. Para continuar con el retiro, cancela primero el bono en la sección Promo. Ten en cuenta que perderás el bono y todo el saldo de bono restante.',
    },
  'Adventurer! Your cash balance has been topped up by {{depositAmount}}': {
    de: 'Abenteurer! Deinem Guthaben wurden {{depositAmount}} gutgeschrieben',
    es: '¡Aventurero! Hemos añadido {{depositAmount}} a tu saldo',
  },
  'Lottery tickets purchased {{tickets}}': {
    de: 'Gekaufte Lose: {{tickets}}',
    es: 'Boletos de lotería comprados: {{tickets}}',
  },
  'Before you can make your 1st deposit you need to acknowledge the information contained within the pop-up': {
    de: 'Vor deiner ersten Einzahlung musst du den Hinweis im Fenster bestätigen',
    es: 'Antes de tu primer depósito debes aceptar la información de la ventana emergente',
  },

  // Bonuses, gifts and contests
  'Fascinating! You have activated a rare bonus!': {
    de: 'Faszinierend! Du hast einen seltenen Bonus aktiviert!',
    es: '¡Fascinante! ¡Has activado un bono poco común!',
  },
  'Rebate has been successfully exchanged': {
    de: 'Der Rabatt wurde eingetauscht',
    es: 'El reembolso se ha canjeado correctamente',
  },
  Go: { de: 'Los', es: 'Ir' },
  'You have qualified for the following contest {{name}}!': {
    de: 'Du hast dich für den Wettbewerb {{name}} qualifiziert!',
    es: '¡Te has clasificado para el concurso {{name}}!',
  },
  'ATTENTION!': { de: 'ACHTUNG!', es: '¡ATENCIÓN!' },
  'Please confirm your e-mail': { de: 'Bitte bestätige deine E-Mail-Adresse', es: 'Confirma tu correo electrónico' },
  'According to the bonus wagering rules you can not bet more than {{currency}} {{maxbet}} and have a ratio from {{minCoeff}} to {{maxCoeff}}.':
    {
      de: 'Nach den Umsatzbedingungen des Bonus darfst du höchstens {{currency}} {{maxbet}} setzen, und die Quote muss zwischen {{minCoeff}} und {{maxCoeff}} liegen.',
      es: 'Según las reglas del bono no puedes apostar más de {{currency}} {{maxbet}}, y la cuota debe estar entre {{minCoeff}} y {{maxCoeff}}.',
    },
  'Only one extra cashback can be activated at the same time': {
    de: 'Es kann immer nur ein zusätzlicher Cashback aktiv sein',
    es: 'Solo puede haber un cashback extra activo a la vez',
  },
  'Only one Sport Quest can be activated at the same time': {
    de: 'Es kann immer nur eine Sport-Quest aktiv sein',
    es: 'Solo puede haber una misión deportiva activa a la vez',
  },
  'The Present is not available.': { de: 'Das Geschenk ist nicht verfügbar.', es: 'El regalo no está disponible.' },
  'Please make the minimum deposit to receive the Present.': {
    de: 'Bitte zahle den Mindestbetrag ein, um das Geschenk zu erhalten.',
    es: 'Haz el depósito mínimo para recibir el regalo.',
  },
  'Please make a deposit of {{amount}} to receive the Present.': {
    de: 'Bitte zahle {{amount}} ein, um das Geschenk zu erhalten.',
    es: 'Deposita {{amount}} para recibir el regalo.',
  },
  "Your current bonus doesn't allow to place bets on Sports.": {
    de: 'Mit deinem aktuellen Bonus sind keine Sportwetten möglich.',
    es: 'Tu bono actual no permite apuestas deportivas.',
  },
  'According to the paragraph 30.1.5 of terms and conditions your bet can not be bigger than {{betAmount}}': {
    de: 'Nach Absatz 30.1.5 der Geschäftsbedingungen darf dein Einsatz nicht höher sein als {{betAmount}}',
    es: 'Según el apartado 30.1.5 de los términos y condiciones, tu apuesta no puede superar {{betAmount}}',
  },
  'Attention! A risk free bet is not available with an active bonus on your balance.': {
    de: 'Achtung! Solange ein Bonus auf deinem Konto aktiv ist, gibt es keine risikofreie Wette.',
    es: '¡Atención! No puedes hacer una apuesta sin riesgo con un bono activo en tu saldo.',
  },
  'Not enough funds! Please make a deposit in order to have a risk-free bet available.': {
    de: 'Nicht genug Guthaben! Bitte zahle ein, um risikofrei wetten zu können.',
    es: '¡Saldo insuficiente! Haz un depósito para disponer de una apuesta sin riesgo.',
  },
  'Please confirm your phone number to receive the Present.': {
    de: 'Bitte bestätige deine Telefonnummer, um das Geschenk zu erhalten.',
    es: 'Confirma tu número de teléfono para recibir el regalo.',
  },
  'Please confirm your personality to receive the Present.': {
    de: 'Bitte bestätige deine Identität, um das Geschenk zu erhalten.',
    es: 'Confirma tu identidad para recibir el regalo.',
  },
  'Please confirm your personality and phone number to receive the Present.': {
    de: 'Bitte bestätige deine Identität und deine Telefonnummer, um das Geschenk zu erhalten.',
    es: 'Confirma tu identidad y tu número de teléfono para recibir el regalo.',
  },
  'Please confirm your email and phone number activate your present.': {
    de: 'Bitte bestätige deine E-Mail-Adresse und deine Telefonnummer, um dein Geschenk zu aktivieren.',
    es: 'Confirma tu correo y tu número de teléfono para activar tu regalo.',
  },
  'Please confirm your email to activate your present.': {
    de: 'Bitte bestätige deine E-Mail-Adresse, um dein Geschenk zu aktivieren.',
    es: 'Confirma tu correo para activar tu regalo.',
  },
  'Please confirm your email or phone number to activate your present.': {
    de: 'Bitte bestätige deine E-Mail-Adresse oder deine Telefonnummer, um dein Geschenk zu aktivieren.',
    es: 'Confirma tu correo o tu número de teléfono para activar tu regalo.',
  },
  'Please confirm your email, phone number and personality to activate your present.': {
    de: 'Bitte bestätige deine E-Mail-Adresse, deine Telefonnummer und deine Identität, um dein Geschenk zu aktivieren.',
    es: 'Confirma tu correo, tu número de teléfono y tu identidad para activar tu regalo.',
  },
  'Booster is activated! All points multiplied x{{multiplier}} for {{hours}}.': {
    de: 'Der Booster ist aktiv! {{hours}} lang zählen alle Punkte {{multiplier}}-fach.',
    es: '¡Potenciador activado! Todos los puntos se multiplican x{{multiplier}} durante {{hours}}.',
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
  'No bonuses have been found': { de: 'Es wurden keine Boni gefunden', es: 'No se han encontrado bonos' },
  'Please try again later': { de: 'Bitte versuche es später noch einmal', es: 'Vuelve a intentarlo más tarde' },
  'The start date can not be later than the end date': {
    de: 'Der Anfang darf nicht nach dem Ende liegen',
    es: 'La fecha inicial no puede ser posterior a la final',
  },
  'You are opted out from promo activities, please contact customer support': {
    de: 'Du bist von Promo-Aktionen ausgeschlossen. Bitte wende dich an den Support',
    es: 'Estás excluido de las promociones. Contacta con el soporte',
  },

  // Games
  'Warning! This game can not be played when you have a bonus active': {
    de: 'Achtung! Dieses Spiel kannst du nicht spielen, solange ein Bonus aktiv ist',
    es: '¡Atención! No puedes jugar a este juego con un bono activo',
  },
  'This game is not available.': { de: 'Dieses Spiel ist nicht verfügbar.', es: 'Este juego no está disponible.' },
  "This game doesn't support {{game_currency}} currency. Please select different game currency.": {
    de: 'Dieses Spiel unterstützt die Währung {{game_currency}} nicht. Bitte wähle eine andere Spielwährung.',
    es: 'Este juego no admite la moneda {{game_currency}}. Elige otra moneda de juego.',
  },

  // Profile
  'Thank you! Your details were updated.': {
    de: 'Danke! Deine Angaben sind gespeichert.',
    es: '¡Gracias! Tus datos se han actualizado.',
  },
  'Documents request required, identity verification failed': {
    de: 'Deine Identität konnte nicht bestätigt werden. Wir brauchen Unterlagen von dir',
    es: 'No se ha podido verificar tu identidad. Necesitamos tus documentos',
  },
  'Information has been successfully changed': { de: 'Die Angaben sind gespeichert', es: 'Los datos se han cambiado' },
  'Your account is limited. Please update your details. It’s a regulatory requirement and should only take a few minutes.':
    {
      de: 'Dein Konto ist eingeschränkt. Bitte ergänze deine Angaben. Das ist gesetzlich vorgeschrieben und dauert nur wenige Minuten.',
      es: 'Tu cuenta está limitada. Actualiza tus datos. Es un requisito legal y solo te llevará unos minutos.',
    },
  'Please update your details. It should only take a few minutes.': {
    de: 'Bitte ergänze deine Angaben. Es dauert nur wenige Minuten.',
    es: 'Actualiza tus datos. Solo te llevará unos minutos.',
  },
  'Your password successfully changed!': { de: 'Dein Passwort ist geändert!', es: '¡Tu contraseña se ha cambiado!' },
  'Your mobile number has been verified.': {
    de: 'Deine Mobilnummer ist bestätigt.',
    es: 'Tu número de móvil está verificado.',
  },
  'Bet ID is copied to clipboard': {
    de: 'Die Wettnummer ist in der Zwischenablage',
    es: 'El número de apuesta se ha copiado al portapapeles',
  },
  'File was saved successfully': { de: 'Die Datei ist gespeichert', es: 'El archivo se ha guardado' },
};
