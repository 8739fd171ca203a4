/*
 * Holds the title and HTML body of the content pages, looked up first by page name and then by
 * language. Most bodies are fixed strings; those under "statuses" take their present amount and
 * their table from the imported levels and rewards, through the helpers above the table of texts.
 * That happens once, while the module loads, so later changes to levels or rewards don't reach the
 * finished strings. The helper for amounts is a const and has to stay above the texts, which call
 * it during that load. Links of the form "/page/privacypolicy" inside bodies end in the page names
 * used as keys here, so the two change together.
 */
import { levels, rewards } from '../player/levels';
import { playerTexts } from '../player/texts';

/**
 * One page in one language. The title is written as plain text without tags, whereas the body is
 * ready-made markup with its own headings, lists, tables and links. Special characters in a body
 * therefore have to be written as HTML entities, as the English terms do with their ampersand,
 * while the title "Rules & Payouts" carries a bare one. A body is a template literal, so its line
 * breaks are part of the string, and a dollar sign followed by a brace would start an expression.
 */
interface PageText {
  title: string;
  /** HTML. */
  body: string;
}

/**
 * Takes whole euros, not cents, and lets the locale place the symbol and the separators: 1250
 * becomes "€1,250" for "en" and "1.250 €" for "de", where the space is a no-break one. Fractions
 * are rounded away, so 12.6 reads as 13 euros. Only the upper limit of decimals is set; current
 * engines lower the usual minimum of two for euros to match. The language must be a well-formed
 * locale tag, or toLocaleString throws a RangeError, which here would stop the module from
 * loading. Case doesn't matter, so "pt-br" works as it stands.
 */
const euros = (amount: number, language: string) =>
  amount.toLocaleString(language, { style: 'currency', currency: 'EUR', maximumFractionDigits: 0 });

/** Table of the VIP statuses with their required bets and cashback. */
function statusTable(language: keyof (typeof playerTexts)[string], heads: string[]) {
  // Makes one array of three cells per level, in the order of the levels, which must match the
  // order of the headings passed in. The language serves twice: as the key of the translated name
  // and as the locale of the numbers, so a new one has to suit both. A level without an entry in
  // playerTexts, or without this language, shows its own name instead; an empty translation would
  // be kept, as the fallback applies to null and undefined only. Cashback is stored in percent,
  // but the percent style multiplies by 100, hence the division: 5 becomes 0.05 and prints as
  // "5%". That style shows no decimals by default, so 7.6 would print as "8%".
  const rows = levels.map(({ name, from, cashback }) => [
    playerTexts[name]?.[language] ?? name,
    euros(from, language),
    (cashback / 100).toLocaleString(language, { style: 'percent' }),
  ]);
  // Shared by the heading and the data rows, which differ just in the tag around each cell. Cells
  // go in as they are, without escaping, so headings and level names have to be valid HTML
  // already. Both joins in this function use an empty string because an array placed directly in a
  // template literal would be joined with commas, and these would end up between the cells or
  // rows.
  const row = (cells: string[], tag: 'th' | 'td') =>
    `<tr>${cells.map((cell) => `<${tag}>${cell}</${tag}>`).join('')}</tr>`;
  // The heading row comes first, then the data rows in the order of the levels. With no levels,
  // the table still has its headings and nothing below them. Nothing compares the number of
  // headings with the three cells of a data row, so a new column needs a cell above and a heading
  // in each language's call. The arrow function around the row helper is needed: handed to map
  // directly, the helper would get the index of the row as its tag.
  return `<table>${row(heads, 'th')}${rows.map((cells) => row(cells, 'td')).join('')}</table>`;
}

/** By page name and language. Missing languages fall back to English. */
export const texts: Record<string, Record<string, PageText>> = {
  // Shown at "/registration/success".
  registration: {
    en: {
      title: 'One more step',
      body: `<p>Your account is ready. We have sent you an e-mail with a link: <b>open it to confirm your address</b>, and you are in.</p>
<h3>No e-mail?</h3>
<ul><li>Give it two minutes.</li><li>Look into the folder for spam.</li><li>Still nothing? <a href="/support">Write to us</a>, and we will help.</li></ul>
<p>Already confirmed? <a href="/login">Sign in</a>.</p>`,
    },
    de: {
      title: 'Nur noch ein Schritt',
      body: `<p>Dein Konto ist fertig. Wir haben dir eine E-Mail mit einem Link geschickt: <b>Öffne ihn, um deine Adresse zu bestätigen</b>, und du bist dabei.</p>
<h3>Keine E-Mail?</h3>
<ul><li>Warte zwei Minuten.</li><li>Schau im Spam-Ordner nach.</li><li>Immer noch nichts? <a href="/support">Schreib uns</a>, wir helfen dir.</li></ul>
<p>Schon bestätigt? <a href="/login">Melde dich an</a>.</p>`,
    },
    es: {
      title: 'Solo un paso más',
      body: `<p>Tu cuenta está lista. Te hemos enviado un correo con un enlace: <b>ábrelo para confirmar tu dirección</b> y listo.</p>
<h3>¿No te ha llegado?</h3>
<ul><li>Espera un par de minutos.</li><li>Mira en la carpeta de spam.</li><li>¿Sigue sin llegar? <a href="/support">Escríbenos</a> y te ayudamos.</li></ul>
<p>¿Ya la has confirmado? <a href="/login">Inicia sesión</a>.</p>`,
    },
    'pt-br': {
      title: 'Só mais um passo',
      body: `<p>Sua conta está pronta. Enviamos um e-mail com um link: <b>abra-o para confirmar seu endereço</b> e pronto.</p>
<h3>Não recebeu?</h3>
<ul><li>Espere dois minutos.</li><li>Olhe na pasta de spam.</li><li>Ainda nada? <a href="/support">Fale com a gente</a>.</li></ul>
<p>Já confirmou? <a href="/login">Entre</a>.</p>`,
    },
    ja: {
      title: 'あと一歩です',
      body: `<p>アカウントができました。リンク付きのメールをお送りしました。<b>リンクを開いてアドレスを確認</b>すれば完了です。</p>
<h3>メールが届かない場合</h3>
<ul><li>2分ほどお待ちください。</li><li>迷惑メールフォルダをご確認ください。</li><li>それでも届かない場合は<a href="/support">サポート</a>へご連絡ください。</li></ul>
<p>確認済みの方は<a href="/login">ログイン</a>へ。</p>`,
    },
  },

  termsandconditions: {
    en: {
      title: 'Terms and Conditions',
      body: `<p>These are the rules between you and Velmora. They are short on purpose. Last changed on 1 March 2026.</p>
<h3>1. Who may play</h3>
<p>You must be 18 or older, and old enough to gamble where you live. One person has one account. The details in it are your own, and they are true.</p>
<h3>2. Your money</h3>
<table><tr><th></th><th>From</th><th>Arrives</th></tr>
<tr><td>Deposit</td><td>€10</td><td>at once</td></tr>
<tr><td>Payout</td><td>€20</td><td>within 5 minutes</td></tr></table>
<p>Before the first payout we ask for proof of who you are; see <a href="/account/profile/verification">Verification</a>.</p>
<p><b>8.15</b> One payout within 24 hours is free. Each further one costs 10% of its amount.</p>
<h3>3. Bonuses</h3>
<p>A bonus has terms of its own. They stand on its card, and the general ones in our <a href="/page/promotionsterms">Promotions Terms</a>.</p>
<h3>4. Games</h3>
<p>The result of a round is decided by the game's provider, on its server. If your connection breaks, the round is played to its end, and a win is credited. A malfunction voids all pays &amp; plays of that round.</p>
<h3>5. When we disagree</h3>
<ol><li>Tell <a name="liveagent">our support</a> what went wrong.</li><li>You hear from us within 48 hours.</li><li>If that doesn't settle it, the regulator named below every page decides.</li></ol>
<p>See also our <a href="/page/privacypolicy">Privacy Policy</a> and <a href="/page/responsiblegaming">Responsible Gaming</a>.</p>`,
    },
    de: {
      title: 'Geschäftsbedingungen',
      body: `<p>Das sind die Regeln zwischen dir und Velmora, mit Absicht kurz. Zuletzt geändert am 1. März 2026.</p>
<h3>1. Wer spielen darf</h3>
<p>Du bist mindestens 18 und darfst an deinem Wohnort spielen. Jede Person hat ein Konto. Die Angaben darin sind deine eigenen, und sie stimmen.</p>
<h3>2. Dein Geld</h3>
<table><tr><th></th><th>Ab</th><th>Dauer</th></tr>
<tr><td>Einzahlung</td><td>10 €</td><td>sofort</td></tr>
<tr><td>Auszahlung</td><td>20 €</td><td>bis 5 Minuten</td></tr></table>
<p>Vor der ersten Auszahlung weist du dich aus; siehe <a href="/account/profile/verification">Verifizierung</a>.</p>
<p><b>8.15</b> Eine Auszahlung binnen 24 Stunden ist frei. Jede weitere kostet 10 % ihres Betrags.</p>
<h3>3. Boni</h3>
<p>Jeder Bonus hat eigene Bedingungen auf seiner Karte; die allgemeinen stehen in den <a href="/page/promotionsterms">Aktionsbedingungen</a>.</p>
<h3>4. Spiele</h3>
<p>Das Ergebnis einer Runde fällt auf dem Server des Anbieters. Reißt deine Verbindung ab, wird die Runde zu Ende gespielt und ein Gewinn gutgeschrieben. Eine Störung macht die Runde ungültig.</p>
<h3>5. Wenn wir uns nicht einig sind</h3>
<ol><li>Sag <a href="/support">unserem Support</a>, was schiefging.</li><li>Du hörst binnen 48 Stunden von uns.</li><li>Hilft das nicht, entscheidet die Aufsicht, die unter jeder Seite steht.</li></ol>
<p>Siehe auch <a href="/page/privacypolicy">Datenschutz</a> und <a href="/page/responsiblegaming">Verantwortungsvolles Spielen</a>.</p>`,
    },
    es: {
      title: 'Términos y condiciones',
      body: `<p>Estas son las reglas entre tú y Velmora, breves a propósito. Último cambio: 1 de marzo de 2026.</p>
<h3>1. Quién puede jugar</h3>
<p>Tienes 18 años o más y puedes jugar donde vives. Cada persona tiene una cuenta. Los datos son tuyos y son ciertos.</p>
<h3>2. Tu dinero</h3>
<table><tr><th></th><th>Desde</th><th>Llega</th></tr>
<tr><td>Depósito</td><td>10 €</td><td>al instante</td></tr>
<tr><td>Retiro</td><td>20 €</td><td>en 5 minutos</td></tr></table>
<p>Antes del primer retiro comprobamos quién eres; mira <a href="/account/profile/verification">Verificación</a>.</p>
<p><b>8.15</b> Un retiro cada 24 horas es gratis. Los demás cuestan el 10 % de su importe.</p>
<h3>3. Bonos</h3>
<p>Cada bono tiene sus condiciones en su tarjeta; las generales están en los <a href="/page/promotionsterms">Términos de las promociones</a>.</p>
<h3>4. Juegos</h3>
<p>El resultado de una ronda se decide en el servidor del proveedor. Si se corta tu conexión, la ronda termina y el premio se abona. Un fallo técnico anula la ronda.</p>
<h3>5. Si no estamos de acuerdo</h3>
<ol><li>Cuéntale a <a href="/support">nuestro soporte</a> qué ha pasado.</li><li>Te respondemos en 48 horas.</li><li>Si no basta, decide el regulador que figura al pie de cada página.</li></ol>
<p>Mira también la <a href="/page/privacypolicy">Política de privacidad</a> y <a href="/page/responsiblegaming">Juego responsable</a>.</p>`,
    },
    'pt-br': {
      title: 'Termos e condições',
      body: `<p>Estas são as regras entre você e a Velmora, curtas de propósito. Última mudança: 1º de março de 2026.</p>
<h3>1. Quem pode jogar</h3>
<p>Você tem 18 anos ou mais e pode jogar onde mora. Cada pessoa tem uma conta. Os dados são seus e são verdadeiros.</p>
<h3>2. Seu dinheiro</h3>
<table><tr><th></th><th>A partir de</th><th>Chega</th></tr>
<tr><td>Depósito</td><td>€ 10</td><td>na hora</td></tr>
<tr><td>Saque</td><td>€ 20</td><td>em até 5 minutos</td></tr></table>
<p>Antes do primeiro saque, conferimos quem você é; veja <a href="/account/profile/verification">Verificação</a>.</p>
<p><b>8.15</b> Um saque a cada 24 horas é grátis. Cada um dos outros custa 10% do valor.</p>
<h3>3. Bônus</h3>
<p>Cada bônus tem suas condições no próprio cartão; as gerais estão nos <a href="/page/promotionsterms">Termos das promoções</a>.</p>
<h3>4. Jogos</h3>
<p>O resultado de uma rodada é decidido no servidor do provedor. Se sua conexão cair, a rodada vai até o fim e o prêmio é creditado. Uma falha técnica anula a rodada.</p>
<h3>5. Se não concordarmos</h3>
<ol><li>Conte ao <a href="/support">nosso suporte</a> o que deu errado.</li><li>Respondemos em até 48 horas.</li><li>Se não resolver, decide o órgão regulador indicado no fim de cada página.</li></ol>
<p>Veja também a <a href="/page/privacypolicy">Política de privacidade</a> e o <a href="/page/responsiblegaming">Jogo responsável</a>.</p>`,
    },
    ja: {
      title: '利用規約',
      body: `<p>お客様とVelmoraの間の決まりごとです。あえて短くまとめました。最終更新：2026年3月1日</p>
<h3>1. 遊べる方</h3>
<p>18歳以上で、お住まいの地域でプレイが認められている方に限ります。アカウントはおひとり様ひとつ。ご本人の正しい情報をご登録ください。</p>
<h3>2. お金について</h3>
<table><tr><th></th><th>最低額</th><th>所要時間</th></tr>
<tr><td>入金</td><td>10ユーロ</td><td>すぐ</td></tr>
<tr><td>出金</td><td>20ユーロ</td><td>5分以内</td></tr></table>
<p>最初の出金の前に本人確認をお願いします。<a href="/account/profile/verification">本人確認</a>をご覧ください。</p>
<p><b>8.15</b> 24時間につき1回の出金は無料です。それ以降は出金額の10%の手数料がかかります。</p>
<h3>3. ボーナス</h3>
<p>ボーナスごとの条件はカードに、共通の条件は<a href="/page/promotionsterms">プロモーション規約</a>にあります。</p>
<h3>4. ゲーム</h3>
<p>結果はプロバイダーのサーバーで決まります。接続が切れてもラウンドは最後まで進み、配当は残高に加わります。不具合があったラウンドは無効になります。</p>
<h3>5. ご納得いただけないとき</h3>
<ol><li><a href="/support">サポート</a>に状況をお知らせください。</li><li>48時間以内にお返事します。</li><li>それでも解決しない場合は、各ページ下部に記載の規制機関が判断します。</li></ol>
<p><a href="/page/privacypolicy">プライバシーポリシー</a>と<a href="/page/responsiblegaming">責任あるゲーミング</a>もご覧ください。</p>`,
    },
  },

  privacypolicy: {
    en: {
      title: 'Privacy Policy',
      body: `<p>We keep what we need to run your account, and nothing for its own sake.</p>
<table><tr><th>What</th><th>Why</th><th>How long</th></tr>
<tr><td>Name, address, date of birth</td><td>The law asks who plays</td><td>5 years after you leave</td></tr>
<tr><td>Payments</td><td>To pay you, and against fraud</td><td>7 years</td></tr>
<tr><td>Games played</td><td>Your history, your limits</td><td>5 years</td></tr>
<tr><td>Chats with support</td><td>So you needn't explain twice</td><td>2 years</td></tr></table>
<h3>Who sees it</h3>
<p>Our staff, the payment provider that you choose, and the regulator. We sell nothing to anybody.</p>
<h3>What you can do</h3>
<ul><li>Decide in <a href="/account/profile/privacy">Privacy</a> what we may send you.</li><li>Ask <a href="/support">support</a> for a copy of everything.</li><li>Close your account at any time.</li></ul>`,
    },
    de: {
      title: 'Datenschutz',
      body: `<p>Wir behalten, was dein Konto braucht, und nichts auf Vorrat.</p>
<table><tr><th>Was</th><th>Wozu</th><th>Wie lange</th></tr>
<tr><td>Name, Adresse, Geburtsdatum</td><td>Das Gesetz fragt, wer spielt</td><td>5 Jahre nach dem Abschied</td></tr>
<tr><td>Zahlungen</td><td>Um dich zu bezahlen, und gegen Betrug</td><td>7 Jahre</td></tr>
<tr><td>Gespielte Spiele</td><td>Dein Verlauf, deine Grenzen</td><td>5 Jahre</td></tr>
<tr><td>Gespräche mit dem Support</td><td>Damit du nichts zweimal erklärst</td><td>2 Jahre</td></tr></table>
<h3>Wer es sieht</h3>
<p>Unser Team, der Zahlungsanbieter deiner Wahl und die Aufsicht. Wir verkaufen nichts.</p>
<h3>Was du tun kannst</h3>
<ul><li>Entscheide unter <a href="/account/profile/privacy">Privatsphäre</a>, was wir dir schicken.</li><li>Bitte den <a href="/support">Support</a> um eine Kopie von allem.</li><li>Schließ dein Konto, wann du willst.</li></ul>`,
    },
    es: {
      title: 'Política de privacidad',
      body: `<p>Guardamos lo que tu cuenta necesita y nada más.</p>
<table><tr><th>Qué</th><th>Para qué</th><th>Cuánto tiempo</th></tr>
<tr><td>Nombre, dirección, nacimiento</td><td>La ley pregunta quién juega</td><td>5 años tras tu salida</td></tr>
<tr><td>Pagos</td><td>Para pagarte y contra el fraude</td><td>7 años</td></tr>
<tr><td>Juegos</td><td>Tu historial y tus límites</td><td>5 años</td></tr>
<tr><td>Chats con soporte</td><td>Para no explicar dos veces</td><td>2 años</td></tr></table>
<h3>Quién lo ve</h3>
<p>Nuestro equipo, el proveedor de pago que elijas y el regulador. No vendemos nada a nadie.</p>
<h3>Qué puedes hacer</h3>
<ul><li>Decide en <a href="/account/profile/privacy">Privacidad</a> qué te enviamos.</li><li>Pide a <a href="/support">soporte</a> una copia de todo.</li><li>Cierra tu cuenta cuando quieras.</li></ul>`,
    },
    'pt-br': {
      title: 'Política de privacidade',
      body: `<p>Guardamos o que sua conta precisa, e nada além disso.</p>
<table><tr><th>O quê</th><th>Para quê</th><th>Por quanto tempo</th></tr>
<tr><td>Nome, endereço, nascimento</td><td>A lei pergunta quem joga</td><td>5 anos após sua saída</td></tr>
<tr><td>Pagamentos</td><td>Para pagar você e evitar fraudes</td><td>7 anos</td></tr>
<tr><td>Jogos</td><td>Seu histórico e seus limites</td><td>5 anos</td></tr>
<tr><td>Conversas com o suporte</td><td>Para você não explicar duas vezes</td><td>2 anos</td></tr></table>
<h3>Quem vê</h3>
<p>Nossa equipe, o provedor de pagamento que você escolher e o órgão regulador. Não vendemos nada a ninguém.</p>
<h3>O que você pode fazer</h3>
<ul><li>Decida em <a href="/account/profile/privacy">Privacidade</a> o que podemos enviar.</li><li>Peça ao <a href="/support">suporte</a> uma cópia de tudo.</li><li>Feche sua conta quando quiser.</li></ul>`,
    },
    ja: {
      title: 'プライバシーポリシー',
      body: `<p>アカウントに必要な情報だけをお預かりします。</p>
<table><tr><th>情報</th><th>目的</th><th>期間</th></tr>
<tr><td>氏名、住所、生年月日</td><td>法律で求められるため</td><td>退会後5年</td></tr>
<tr><td>お支払い</td><td>出金と不正防止のため</td><td>7年</td></tr>
<tr><td>プレイしたゲーム</td><td>履歴と制限のため</td><td>5年</td></tr>
<tr><td>サポートとの会話</td><td>同じ説明を繰り返さずに済むように</td><td>2年</td></tr></table>
<h3>閲覧できる人</h3>
<p>当社のスタッフ、お客様が選んだ決済会社、規制機関です。情報を販売することはありません。</p>
<h3>お客様にできること</h3>
<ul><li>お知らせの受け取りは<a href="/account/profile/privacy">プライバシー</a>で選べます。</li><li>保存されている情報の写しは<a href="/support">サポート</a>にご請求ください。</li><li>アカウントはいつでも閉じられます。</li></ul>`,
    },
  },

  dataprotectionpolicy: {
    en: {
      title: 'Data Protection Policy',
      body: `<p>Your data is yours. We lock it away, and open it only to run your account.</p>
<ul><li>It is encrypted on its way and where it is kept.</li><li>Only those see it who need it for their work.</li><li>Should something go wrong, we tell you within three days.</li></ul>
<p>What we keep, and for how long, stands in our <a href="/page/privacypolicy">Privacy Policy</a>.</p>`,
    },
    de: {
      title: 'Datenschutzrichtlinie',
      body: `<p>Deine Daten gehören dir. Wir schließen sie weg und öffnen sie nur für dein Konto.</p>
<ul><li>Sie sind unterwegs und bei uns verschlüsselt.</li><li>Nur wer sie für die Arbeit braucht, sieht sie.</li><li>Geht etwas schief, sagen wir es dir binnen drei Tagen.</li></ul>
<p>Was wir behalten und wie lange, steht unter <a href="/page/privacypolicy">Datenschutz</a>.</p>`,
    },
    es: {
      title: 'Política de protección de datos',
      body: `<p>Tus datos son tuyos. Los guardamos bajo llave y solo los abrimos para tu cuenta.</p>
<ul><li>Van cifrados en el camino y donde se guardan.</li><li>Solo los ve quien los necesita para su trabajo.</li><li>Si algo sale mal, te lo decimos en tres días.</li></ul>
<p>Qué guardamos y cuánto tiempo está en la <a href="/page/privacypolicy">Política de privacidad</a>.</p>`,
    },
    'pt-br': {
      title: 'Política de proteção de dados',
      body: `<p>Seus dados são seus. Guardamos tudo trancado e só abrimos para cuidar da sua conta.</p>
<ul><li>Eles são criptografados no caminho e onde ficam guardados.</li><li>Só vê quem precisa deles para trabalhar.</li><li>Se algo der errado, avisamos você em até três dias.</li></ul>
<p>O que guardamos e por quanto tempo está na <a href="/page/privacypolicy">Política de privacidade</a>.</p>`,
    },
    ja: {
      title: 'データ保護方針',
      body: `<p>データはお客様のものです。厳重に保管し、アカウントの運営にだけ使います。</p>
<ul><li>通信中も保管中も暗号化しています。</li><li>業務に必要な担当者だけが閲覧できます。</li><li>問題が起きたときは、3日以内にお知らせします。</li></ul>
<p>保管する情報と期間は<a href="/page/privacypolicy">プライバシーポリシー</a>をご覧ください。</p>`,
    },
  },

  responsiblegaming: {
    en: {
      title: 'Responsible Gaming',
      body: `<p>Playing is fun as long as it is a choice. These help you to keep it one:</p>
<ul><li><a href="/account/profile/limits/deposit-limits">A deposit limit</a>: what you can pay in each day, week or month.</li><li><a href="/account/profile/limits/reality-check">A reality check</a>: the game stops and tells you how long you have played.</li><li><a href="/account/profile/limits/self-exclusion">A break</a>: from a day to a month without play.</li><li><a href="/account/profile/limits/self-exclusion">Self-exclusion</a>: for half a year or longer. Nobody can lift it, not even we.</li></ul>
<h3>Five questions</h3>
<ol><li>Do you play with money that was meant for something else?</li><li>Do you play to win back what you lost?</li><li>Do you tell others that you play less than you do?</li><li>Do you play longer than you wanted to?</li><li>Does it worry you?</li></ol>
<p>Two times yes? Set a limit today, and <a href="/support">talk to us</a>. It costs nothing, and it stays between us.</p>`,
    },
    de: {
      title: 'Verantwortungsvolles Spielen',
      body: `<p>Spielen macht Spaß, solange du es dir aussuchst. Das hilft dir, dass es so bleibt:</p>
<ul><li><a href="/account/profile/limits/deposit-limits">Ein Einzahlungslimit</a>: so viel kannst du am Tag, in der Woche oder im Monat einzahlen.</li><li><a href="/account/profile/limits/reality-check">Ein Realitätscheck</a>: Das Spiel hält an und sagt dir, wie lange du spielst.</li><li><a href="/account/profile/limits/self-exclusion">Eine Pause</a>: ein Tag bis ein Monat ohne Spiel.</li><li><a href="/account/profile/limits/self-exclusion">Selbstausschluss</a>: ein halbes Jahr oder länger. Niemand hebt ihn auf, auch wir nicht.</li></ul>
<h3>Fünf Fragen</h3>
<ol><li>Spielst du mit Geld, das für anderes gedacht war?</li><li>Spielst du, um Verluste zurückzuholen?</li><li>Sagst du anderen, dass du weniger spielst, als du tust?</li><li>Spielst du länger, als du wolltest?</li><li>Macht es dir Sorgen?</li></ol>
<p>Zweimal Ja? Setz dir heute eine Grenze, und <a href="/support">sprich mit uns</a>. Es kostet nichts und bleibt unter uns.</p>`,
    },
    es: {
      title: 'Juego responsable',
      body: `<p>Jugar es divertido mientras sea tu elección. Esto te ayuda a que siga siendo así:</p>
<ul><li><a href="/account/profile/limits/deposit-limits">Límite de depósito</a>: lo que puedes ingresar al día, a la semana o al mes.</li><li><a href="/account/profile/limits/reality-check">Control de realidad</a>: el juego se para y te dice cuánto llevas jugando.</li><li><a href="/account/profile/limits/self-exclusion">Un descanso</a>: de un día a un mes sin jugar.</li><li><a href="/account/profile/limits/self-exclusion">Autoexclusión</a>: medio año o más. Nadie puede levantarla, ni siquiera nosotros.</li></ul>
<h3>Cinco preguntas</h3>
<ol><li>¿Juegas con dinero que era para otra cosa?</li><li>¿Juegas para recuperar lo perdido?</li><li>¿Dices que juegas menos de lo que juegas?</li><li>¿Juegas más tiempo del que querías?</li><li>¿Te preocupa?</li></ol>
<p>¿Dos veces sí? Ponte un límite hoy y <a href="/support">habla con nosotros</a>. No cuesta nada y queda entre nosotros.</p>`,
    },
    'pt-br': {
      title: 'Jogo responsável',
      body: `<p>Jogar é divertido enquanto for uma escolha. Isto ajuda a manter assim:</p>
<ul><li><a href="/account/profile/limits/deposit-limits">Limite de depósito</a>: quanto você pode depositar por dia, semana ou mês.</li><li><a href="/account/profile/limits/reality-check">Checagem de realidade</a>: o jogo para e diz há quanto tempo você joga.</li><li><a href="/account/profile/limits/self-exclusion">Uma pausa</a>: de um dia a um mês sem jogar.</li><li><a href="/account/profile/limits/self-exclusion">Autoexclusão</a>: meio ano ou mais. Ninguém pode suspendê-la, nem mesmo nós.</li></ul>
<h3>Cinco perguntas</h3>
<ol><li>Você joga com dinheiro que era para outra coisa?</li><li>Joga para recuperar o que perdeu?</li><li>Diz que joga menos do que joga?</li><li>Joga por mais tempo do que queria?</li><li>Isso preocupa você?</li></ol>
<p>Duas vezes sim? Defina um limite hoje e <a href="/support">fale com a gente</a>. Não custa nada e fica entre nós.</p>`,
    },
    ja: {
      title: '責任あるゲーミング',
      body: `<p>ゲームは、自分の意思で遊んでこそ楽しいものです。そのための機能をご用意しています。</p>
<ul><li><a href="/account/profile/limits/deposit-limits">入金制限</a>：1日、1週間、1か月に入金できる額を決めます。</li><li><a href="/account/profile/limits/reality-check">リアリティチェック</a>：ゲームを止めて、プレイ時間をお知らせします。</li><li><a href="/account/profile/limits/self-exclusion">休憩</a>：1日から1か月、プレイを休みます。</li><li><a href="/account/profile/limits/self-exclusion">自己排除</a>：半年以上。当社を含め、誰にも解除できません。</li></ul>
<h3>5つの質問</h3>
<ol><li>ほかの目的のお金で遊んでいませんか。</li><li>負けを取り戻すために遊んでいませんか。</li><li>遊んだ量を少なめに話していませんか。</li><li>思っていたより長く遊んでいませんか。</li><li>そのことが心配ですか。</li></ol>
<p>2つ以上当てはまったら、今日のうちに制限を設定し、<a href="/support">ご相談ください</a>。費用はかからず、秘密は守ります。</p>`,
    },
  },

  promotionsterms: {
    en: {
      title: 'Promotions Terms',
      body: `<p>Every promotion says on its card what it asks for. Where it says nothing, this holds:</p>
<ol><li>Bonuses are wagered one after another, the oldest first.</li><li>A bonus is wagered before it can be paid out; how often stands on its card. An earlier payout ends the bonus of a deposit.</li><li>The largest bet with a bonus is €5.</li><li>Games count differently: see <a href="/games/contributions">the table of games</a>.</li><li>What isn't used in 30 days is gone.</li></ol>
<h3>An example: Weekend reload</h3>
<table><tr><th>Deposit</th><th>Bonus (100%)</th><th>To be wagered (25x)</th></tr><tr><td>€50</td><td>€50</td><td>€1,250</td></tr><tr><td>€100</td><td>€100</td><td>€2,500</td></tr><tr><td>€150</td><td>€150</td><td>€3,750</td></tr></table>
<p>Your running bonuses are in <a href="/account/promo/active-bonuses">Active Bonuses</a>.</p>`,
    },
    de: {
      title: 'Aktionsbedingungen',
      body: `<p>Jede Aktion sagt auf ihrer Karte, was sie verlangt. Wo sie schweigt, gilt:</p>
<ol><li>Boni werden nacheinander umgesetzt, der älteste zuerst.</li><li>Ein Bonus wird umgesetzt, bevor er ausgezahlt wird; wie oft, steht auf der Karte. Eine frühere Auszahlung beendet den Bonus einer Einzahlung.</li><li>Der höchste Einsatz mit Bonus ist 5 €.</li><li>Spiele zählen verschieden: siehe <a href="/games/contributions">die Tabelle der Spiele</a>.</li><li>Was in 30 Tagen nicht genutzt ist, verfällt.</li></ol>
<h3>Ein Beispiel: Bonus zum Wochenende</h3>
<table><tr><th>Einzahlung</th><th>Bonus (100 %)</th><th>Umsatz (25x)</th></tr><tr><td>50 €</td><td>50 €</td><td>1.250 €</td></tr><tr><td>100 €</td><td>100 €</td><td>2.500 €</td></tr><tr><td>150 €</td><td>150 €</td><td>3.750 €</td></tr></table>
<p>Deine laufenden Boni stehen unter <a href="/account/promo/active-bonuses">Aktive Boni</a>.</p>`,
    },
    es: {
      title: 'Términos de las promociones',
      body: `<p>Cada promoción dice en su tarjeta lo que pide. Donde no dice nada, vale esto:</p>
<ol><li>Los bonos se apuestan uno tras otro, el más antiguo primero.</li><li>El bono se apuesta antes de retirarlo; cuántas veces lo dice la tarjeta. Un retiro anterior anula el bono de un depósito.</li><li>La apuesta máxima con bono es de 5 €.</li><li>Los juegos cuentan distinto: mira <a href="/games/contributions">la tabla de juegos</a>.</li><li>Lo que no se usa en 30 días caduca.</li></ol>
<h3>Un ejemplo: Recarga de fin de semana</h3>
<table><tr><th>Depósito</th><th>Bono (100 %)</th><th>A apostar (25x)</th></tr><tr><td>50 €</td><td>50 €</td><td>1.250 €</td></tr><tr><td>100 €</td><td>100 €</td><td>2.500 €</td></tr><tr><td>150 €</td><td>150 €</td><td>3.750 €</td></tr></table>
<p>Tus bonos en curso están en <a href="/account/promo/active-bonuses">Bonos activos</a>.</p>`,
    },
    'pt-br': {
      title: 'Termos das promoções',
      body: `<p>Cada promoção diz no cartão o que pede. Quando não diz nada, vale isto:</p>
<ol><li>Os bônus são apostados um após o outro, o mais antigo primeiro.</li><li>O bônus é apostado antes de ser sacado; quantas vezes está no cartão. Um saque antes disso encerra o bônus de um depósito.</li><li>A aposta máxima com bônus é de € 5.</li><li>Os jogos contam de formas diferentes: veja <a href="/games/contributions">a tabela de jogos</a>.</li><li>O que não for usado em 30 dias expira.</li></ol>
<h3>Um exemplo: Recarga de fim de semana</h3>
<table><tr><th>Depósito</th><th>Bônus (100%)</th><th>A apostar (25x)</th></tr><tr><td>€ 50</td><td>€ 50</td><td>€ 1.250</td></tr><tr><td>€ 100</td><td>€ 100</td><td>€ 2.500</td></tr><tr><td>€ 150</td><td>€ 150</td><td>€ 3.750</td></tr></table>
<p>Seus bônus em andamento estão em <a href="/account/promo/active-bonuses">Bônus ativos</a>.</p>`,
    },
    ja: {
      title: 'プロモーション規約',
      body: `<p>条件は各プロモーションのカードに記載しています。記載がない場合は次のとおりです。</p>
<ol><li>ボーナスの賭け条件は、古いものからひとつずつ進みます。</li><li>出金の前に賭け条件の達成が必要です。倍率はカードに記載しています。達成前に出金すると、入金ボーナスは終了します。</li><li>ボーナス中の最大ベットは5ユーロです。</li><li>ゲームによって反映率が異なります。<a href="/games/contributions">ゲーム一覧表</a>をご覧ください。</li><li>30日以内に使わなかった分は失効します。</li></ol>
<h3>例：週末リロード</h3>
<table><tr><th>入金</th><th>ボーナス（100%）</th><th>賭け条件（25倍）</th></tr><tr><td>50ユーロ</td><td>50ユーロ</td><td>1,250ユーロ</td></tr><tr><td>100ユーロ</td><td>100ユーロ</td><td>2,500ユーロ</td></tr><tr><td>150ユーロ</td><td>150ユーロ</td><td>3,750ユーロ</td></tr></table>
<p>進行中のボーナスは<a href="/account/promo/active-bonuses">有効なボーナス</a>でご確認いただけます。</p>`,
    },
  },

  aboutus: {
    en: {
      title: 'About Velmora',
      body: `<p>Velmora began with three friends, a kitchen table and the question why a casino on the phone has to be so slow. Today a team of 140 looks after players in 40 countries.</p>
<h3>What we care about</h3>
<ul><li><b>Fast.</b> A game opens in two seconds, and a payout doesn't wait for Monday.</li><li><b>Plain.</b> Terms that fit on one screen.</li><li><b>Fair.</b> Every game is tested by an independent laboratory, and its odds stand beside it.</li></ul>
<p>The games above are the ones that we play ourselves. Which is yours?</p>`,
    },
    de: {
      title: 'Über Velmora',
      body: `<p>Velmora begann mit drei Freunden, einem Küchentisch und der Frage, warum ein Casino auf dem Telefon so langsam sein muss. Heute kümmert sich ein Team von 140 um Spieler in 40 Ländern.</p>
<h3>Was uns wichtig ist</h3>
<ul><li><b>Schnell.</b> Ein Spiel öffnet in zwei Sekunden, und eine Auszahlung wartet nicht auf Montag.</li><li><b>Klar.</b> Bedingungen, die auf einen Bildschirm passen.</li><li><b>Fair.</b> Jedes Spiel wird von einem unabhängigen Labor geprüft.</li></ul>
<p>Die Spiele oben spielen wir selbst. Welches ist deins?</p>`,
    },
    es: {
      title: 'Sobre Velmora',
      body: `<p>Velmora empezó con tres amigos, una mesa de cocina y una pregunta: por qué un casino en el móvil tiene que ser tan lento. Hoy somos 140 y cuidamos de jugadores en 40 países.</p>
<h3>Lo que nos importa</h3>
<ul><li><b>Rápido.</b> Un juego se abre en dos segundos y un retiro no espera al lunes.</li><li><b>Claro.</b> Términos que caben en una pantalla.</li><li><b>Justo.</b> Un laboratorio independiente prueba cada juego.</li></ul>
<p>Los juegos de arriba son los que jugamos nosotros. ¿Cuál es el tuyo?</p>`,
    },
    'pt-br': {
      title: 'Sobre a Velmora',
      body: `<p>A Velmora começou com três amigos, uma mesa de cozinha e uma pergunta: por que um cassino no celular precisa ser tão lento? Hoje somos 140 e cuidamos de jogadores em 40 países.</p>
<h3>O que importa para nós</h3>
<ul><li><b>Rápido.</b> Um jogo abre em dois segundos, e um saque não espera a segunda-feira.</li><li><b>Claro.</b> Termos que cabem em uma tela.</li><li><b>Justo.</b> Um laboratório independente testa cada jogo.</li></ul>
<p>Os jogos acima são os que nós mesmos jogamos. Qual é o seu?</p>`,
    },
    ja: {
      title: 'Velmoraについて',
      body: `<p>Velmoraは、3人の友人が食卓を囲み、「スマートフォンのカジノはなぜこんなに遅いのか」と話したことから始まりました。今では140人のチームが40か国のプレイヤーをお迎えしています。</p>
<h3>大切にしていること</h3>
<ul><li><b>速さ。</b>ゲームは2秒で始まり、出金は月曜日を待ちません。</li><li><b>わかりやすさ。</b>規約は1画面に収まります。</li><li><b>公正さ。</b>すべてのゲームを第三者機関が検査しています。</li></ul>
<p>上のゲームは私たちのお気に入りです。あなたのお気に入りは？</p>`,
    },
  },

  bettingrules: {
    en: {
      title: 'Rules & Payouts',
      body: `<p>How often a game pays, and what it pays, is fixed by its provider. The return to player (RTP) is an average over millions of rounds: a single evening can be far above or below it.</p>
<table><tr><th>Game</th><th>RTP</th><th>Largest win</th></tr><tr><td>Slots</td><td>95.1%</td><td>3,645x</td></tr><tr><td>Roulette and live shows</td><td>97.3%</td><td>36x</td></tr><tr><td>Cards and dice</td><td>96.9%</td><td>12.6x</td></tr></table>
<h3>Sports</h3>
<p>A bet holds once it is confirmed. If a match is called off and not played within 48 hours, you get your stake back. <a href="/sports">To the sportsbook</a></p>`,
    },
    de: {
      title: 'Regeln & Auszahlungen',
      body: `<p>Wie oft ein Spiel zahlt und wie viel, legt sein Anbieter fest. Die Auszahlungsquote (RTP) ist ein Mittel über Millionen Runden: Ein einzelner Abend kann weit darüber oder darunter liegen.</p>
<table><tr><th>Spiel</th><th>RTP</th><th>Höchster Gewinn</th></tr><tr><td>Slots</td><td>95,1 %</td><td>3.645x</td></tr><tr><td>Roulette und Live-Shows</td><td>97,3 %</td><td>36x</td></tr><tr><td>Karten und Würfel</td><td>96,9 %</td><td>12,6x</td></tr></table>
<h3>Sport</h3>
<p>Eine Wette gilt, sobald sie bestätigt ist. Fällt ein Spiel aus und wird nicht binnen 48 Stunden nachgeholt, bekommst du den Einsatz zurück. <a href="/sports">Zu den Sportwetten</a></p>`,
    },
    es: {
      title: 'Reglas y pagos',
      body: `<p>Cada cuánto paga un juego y cuánto lo fija su proveedor. El retorno al jugador (RTP) es una media de millones de rondas: una sola noche puede quedar muy por encima o por debajo.</p>
<table><tr><th>Juego</th><th>RTP</th><th>Premio máximo</th></tr><tr><td>Slots</td><td>95,1 %</td><td>3.645x</td></tr><tr><td>Ruleta y programas en vivo</td><td>97,3 %</td><td>36x</td></tr><tr><td>Cartas y dados</td><td>96,9 %</td><td>12,6x</td></tr></table>
<h3>Deportes</h3>
<p>Una apuesta vale en cuanto se confirma. Si un partido se suspende y no se juega en 48 horas, te devolvemos lo apostado. <a href="/sports">A las apuestas</a></p>`,
    },
    'pt-br': {
      title: 'Regras e pagamentos',
      body: `<p>Com que frequência um jogo paga, e quanto, é definido pelo provedor. O retorno ao jogador (RTP) é uma média de milhões de rodadas: uma única noite pode ficar muito acima ou abaixo.</p>
<table><tr><th>Jogo</th><th>RTP</th><th>Prêmio máximo</th></tr><tr><td>Slots</td><td>95,1%</td><td>3.645x</td></tr><tr><td>Roleta e shows ao vivo</td><td>97,3%</td><td>36x</td></tr><tr><td>Cartas e dados</td><td>96,9%</td><td>12,6x</td></tr></table>
<h3>Esportes</h3>
<p>Uma aposta vale assim que é confirmada. Se uma partida for cancelada e não acontecer em 48 horas, você recebe o valor de volta. <a href="/sports">Ir para as apostas</a></p>`,
    },
    ja: {
      title: 'ルールと配当',
      body: `<p>配当の頻度と額はプロバイダーが定めています。還元率（RTP）は数百万ラウンドの平均で、一晩の結果は大きく上下することがあります。</p>
<table><tr><th>ゲーム</th><th>RTP</th><th>最大配当</th></tr><tr><td>スロット</td><td>95.1%</td><td>3,645倍</td></tr><tr><td>ルーレット・ライブショー</td><td>97.3%</td><td>36倍</td></tr><tr><td>カード・ダイス</td><td>96.9%</td><td>12.6倍</td></tr></table>
<h3>スポーツ</h3>
<p>ベットは確定した時点で成立します。試合が中止となり48時間以内に行われない場合は、賭け金をお返しします。<a href="/sports">スポーツベットへ</a></p>`,
    },
  },

  statuses: {
    en: {
      title: 'Status and bonuses',
      body: `<p>Every bet in our games counts towards your status: those of this month, and those of your best two of the last four. On the way to the next status two presents wait for you, ${euros(rewards.euros, 'en')} each.</p>
${statusTable('en', ['Status', 'Bets from', 'Cashback'])}
<p>The cashback is a share of what you have lost in our games in a week. It comes every Monday, and there is nothing to wager. How much of a bet comes back as rebate depends on the game: see <a href="/games/contributions">the table of games</a>.</p>
<p>See what is on right now: <a href="/casino-promo/all-promo">all promotions</a>.</p>`,
    },
    de: {
      title: 'Status und Boni',
      body: `<p>Jeder Einsatz in unseren Spielen zählt für deinen Status: die dieses Monats und die der besten zwei der letzten vier Monate. Auf dem Weg zum nächsten Status warten zwei Geschenke auf dich, je ${euros(rewards.euros, 'de')}.</p>
${statusTable('de', ['Status', 'Einsätze ab', 'Cashback'])}
<p>Der Cashback ist ein Anteil dessen, was du in einer Woche in unseren Spielen verloren hast. Er kommt jeden Montag und muss nicht umgesetzt werden. Wie viel eines Einsatzes als Rabatt zurückkommt, hängt vom Spiel ab: siehe <a href="/games/contributions">die Tabelle der Spiele</a>.</p>
<p>Was gerade läuft: <a href="/casino-promo/all-promo">alle Aktionen</a>.</p>`,
    },
    es: {
      title: 'Estatus y bonos',
      body: `<p>Todo lo que apuestas en nuestros juegos cuenta para tu nivel: lo de este mes y lo de los dos mejores de los últimos cuatro. De camino al siguiente te esperan dos regalos de ${euros(rewards.euros, 'es')} cada uno.</p>
${statusTable('es', ['Nivel', 'Apuestas desde', 'Cashback'])}
<p>El cashback es una parte de lo que has perdido en nuestros juegos en una semana. Llega todos los lunes y no hay que apostarlo. Cuánto vuelve de cada apuesta como reembolso depende del juego: mira <a href="/games/contributions">la tabla de juegos</a>.</p>
<p>Mira lo que hay ahora: <a href="/casino-promo/all-promo">todas las promociones</a>.</p>`,
    },
    'pt-br': {
      title: 'Status e bônus',
      body: `<p>Toda aposta em nossos jogos conta para o seu nível: as deste mês e as dos dois melhores dos últimos quatro. No caminho para o próximo, dois presentes de ${euros(rewards.euros, 'pt-br')} esperam por você.</p>
${statusTable('pt-br', ['Nível', 'Apostas a partir de', 'Cashback'])}
<p>O cashback é uma parte do que você perdeu em nossos jogos em uma semana. Ele chega toda segunda-feira, e não é preciso apostá-lo. Quanto de cada aposta volta como reembolso depende do jogo: veja <a href="/games/contributions">a tabela de jogos</a>.</p>
<p>Veja o que está rolando agora: <a href="/casino-promo/all-promo">todas as promoções</a>.</p>`,
    },
    ja: {
      title: 'ステータスとボーナス',
      body: `<p>ゲームでのベットはすべてステータスの対象です。今月分と、直近4か月のうち上位2か月分を合計します。次のステータスまでの途中で、${euros(rewards.euros, 'ja')}のプレゼントが2回届きます。</p>
${statusTable('ja', ['ステータス', 'ベット額', 'キャッシュバック'])}
<p>キャッシュバックはゲームでの1週間の損失の一部です。毎週月曜日に届き、賭け条件はありません。ベットから戻るリベートの割合はゲームによって異なります。<a href="/games/contributions">ゲームの一覧</a>をご覧ください。</p>
<p>開催中のイベントは<a href="/casino-promo/all-promo">すべてのプロモーション</a>へ。</p>`,
    },
  },

  referafriend: {
    en: {
      title: 'Refer a friend',
      body: `<p>Your friend signs up by your link and deposits €20: you both get €10.</p><ol><li>Copy your link in <a href="/account/promo/refer-a-friend">Refer a friend</a>.</li><li>Send it to someone who is 18 or older and has no account yet.</li><li>Your €10 comes with that deposit.</li></ol>`,
    },
    de: {
      title: 'Freunde werben',
      body: `<p>Dein Freund meldet sich über deinen Link an und zahlt 20 € ein: Ihr bekommt beide 10 €.</p><ol><li>Kopiere deinen Link unter <a href="/account/promo/refer-a-friend">Freunde werben</a>.</li><li>Schick ihn jemandem ab 18, der noch kein Konto hat.</li><li>Deine 10 € kommen mit dieser Einzahlung.</li></ol>`,
    },
    es: {
      title: 'Invita a un amigo',
      body: `<p>Tu amigo se registra con tu enlace y deposita 20 €: los dos recibís 10 €.</p><ol><li>Copia tu enlace en <a href="/account/promo/refer-a-friend">Invita a un amigo</a>.</li><li>Envíalo a alguien de 18 años o más sin cuenta.</li><li>Tus 10 € llegan con ese depósito.</li></ol>`,
    },
    'pt-br': {
      title: 'Indique um amigo',
      body: `<p>Seu amigo se cadastra pelo seu link e deposita € 20: vocês dois ganham € 10.</p><ol><li>Copie seu link em <a href="/account/promo/refer-a-friend">Indique um amigo</a>.</li><li>Envie a alguém com 18 anos ou mais que ainda não tenha conta.</li><li>Seus € 10 chegam com esse depósito.</li></ol>`,
    },
    ja: {
      title: 'お友達紹介',
      body: `<p>お友達があなたのリンクから登録して20ユーロを入金すると、お二人に10ユーロずつ差し上げます。</p><ol><li><a href="/account/promo/refer-a-friend">お友達紹介</a>でリンクをコピーします。</li><li>まだアカウントをお持ちでない18歳以上の方に送ります。</li><li>お友達がその額を入金すると、10ユーロが届きます。</li></ol>`,
    },
  },
};
