import type { Translations } from '../../feature';

/** The words on the cards of promotions. */
export const promosTexts: Translations = {
  'Bets to qualify in round': {
    de: 'Einsätze für die Qualifikation in Runde',
    es: 'Apuestas para clasificarse en la ronda',
    'pt-br': 'Apostas para se classificar na rodada',
    ja: 'ラウンド通過に必要なベット',
  },
  'Each finalist will get': {
    de: 'Alle im Finale erhalten',
    es: 'Cada finalista recibirá',
    'pt-br': 'Cada finalista recebe',
    ja: 'ファイナリスト全員に',
  },
  FINISHED: { de: 'BEENDET', es: 'TERMINADO', 'pt-br': 'ENCERRADO', ja: '終了' },
  Finalists: { de: 'Im Finale', es: 'Finalistas', 'pt-br': 'Finalistas', ja: 'ファイナリスト' },
  Leaderboard: { de: 'Rangliste', es: 'Clasificación', 'pt-br': 'Classificação', ja: 'ランキング' },
  'Prize fund': { de: 'Preistopf', es: 'Fondo de premios', 'pt-br': 'Fundo de prêmios', ja: '賞金総額' },
  'Progressive prize fund': {
    de: 'Wachsender Preistopf',
    es: 'Fondo de premios progresivo',
    'pt-br': 'Fundo de prêmios progressivo',
    ja: 'プログレッシブ賞金',
  },
  Rounds: { de: 'Runden', es: 'Rondas', 'pt-br': 'Rodadas', ja: 'ラウンド' },
  SOON: { de: 'BALD', es: 'PRONTO', 'pt-br': 'EM BREVE', ja: 'まもなく' },
  'Starts in:': { de: 'Beginnt in:', es: 'Empieza en:', 'pt-br': 'Começa em:', ja: '開始まで：' },
  'Ticket price': { de: 'Preis je Los', es: 'Precio del boleto', 'pt-br': 'Preço do bilhete', ja: 'チケット価格' },
  'Total Jackpot': { de: 'Jackpots gesamt', es: 'Bote total', 'pt-br': 'Jackpot total', ja: 'ジャックポット総額' },
  'Total Jackpots won': {
    de: 'Gewonnene Jackpots gesamt',
    es: 'Total de botes ganados',
    'pt-br': 'Total de jackpots ganhos',
    ja: '当選ジャックポット総額',
  },
  'Total tournament rewards received': {
    de: 'Turnierpreise insgesamt ausgezahlt',
    es: 'Total de premios de torneos entregados',
    'pt-br': 'Total de prêmios de torneios pagos',
    ja: 'トーナメント賞金の総支払額',
  },
  'Your position': { de: 'Ihr Platz', es: 'Tu posición', 'pt-br': 'Sua posição', ja: 'あなたの順位' },
  'Your score': { de: 'Ihre Punkte', es: 'Tu puntuación', 'pt-br': 'Sua pontuação', ja: 'あなたのスコア' },
  'Your status': { de: 'Ihr Stand', es: 'Tu estado', 'pt-br': 'Seu status', ja: 'あなたの状況' },
  'Your tickets': { de: 'Ihre Lose', es: 'Tus boletos', 'pt-br': 'Seus bilhetes', ja: 'あなたのチケット' },
  'daily max': { de: 'pro Tag höchstens', es: 'máximo diario', 'pt-br': 'máximo diário', ja: '1日の上限' },
  'not qualified': { de: 'nicht qualifiziert', es: 'no clasificado', 'pt-br': 'não classificado', ja: '未通過' },
  'not win': { de: 'nicht gewonnen', es: 'sin premio', 'pt-br': 'não ganhou', ja: '落選' },
  qualified: { de: 'qualifiziert', es: 'clasificado', 'pt-br': 'classificado', ja: '通過' },
  'round ends in': {
    de: 'Runde endet in',
    es: 'la ronda termina en',
    'pt-br': 'a rodada termina em',
    ja: 'ラウンド終了まで',
  },
  'You have qualified for the following contest {{name}}!': {
    de: 'Sie haben sich für den Wettbewerb {{name}} qualifiziert!',
    es: '¡Te has clasificado para el concurso {{name}}!',
    'pt-br': 'Você se classificou para o concurso {{name}}!',
    ja: 'コンテスト「{{name}}」を通過しました！',
  },
};
