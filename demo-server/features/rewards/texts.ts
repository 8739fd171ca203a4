/*
 * Supplies the translations for the promotions menu, for bonus codes and for the pages about
 * inviting friends. It is pure data: a table from an English source text to its wording per
 * language, with no logic and no state. The source text is the lookup key, so it has to match the
 * text in use character for character, including entities and punctuation. Changing a key
 * therefore means changing the place that uses it too.
 */
import type { Translations } from '../../feature';

/**
 * Some keys contain the entity `&#39;` while "You haven't invited any friends" has a plain
 * apostrophe. These are different strings, so don't unify them here alone. An `en` entry gives
 * English readers a wording other than the key: 'Your universal ref link' reads 'Your referral
 * link'. Placeholders such as {{name}} and {{amount}} must keep their exact spelling in each
 * language, but they may change places, as the Japanese text does by starting with the name.
 */
export const rewardsTexts: Translations = {
  // The menu of the promotions
  'Active Bonuses': { de: 'Aktive Boni', es: 'Bonos activos', 'pt-br': 'Bônus ativos', ja: '有効なボーナス' },
  'My Promotions': { de: 'Meine Aktionen', es: 'Mis promociones', 'pt-br': 'Minhas promoções', ja: 'マイプロモ' },
  'Refer a friend': { de: 'Freunde werben', es: 'Invita a un amigo', 'pt-br': 'Indique um amigo', ja: '友達紹介' },
  'Bonus Codes': { de: 'Bonuscodes', es: 'Códigos de bono', 'pt-br': 'Códigos de bônus', ja: 'ボーナスコード' },

  // Bonus codes
  'Enter your code': { de: 'Dein Code', es: 'Escribe tu código', 'pt-br': 'Digite seu código', ja: 'コードを入力' },
  'We don&#39;t know this code': {
    de: 'Diesen Code kennen wir nicht',
    es: 'No conocemos este código',
    'pt-br': 'Não conhecemos este código',
    ja: 'このコードは見つかりません',
  },
  'You have used this code already': {
    de: 'Du hast diesen Code schon eingelöst',
    es: 'Ya has usado este código',
    'pt-br': 'Você já usou este código',
    ja: 'このコードは使用済みです',
  },
  'This code isn&#39;t valid any more': {
    de: 'Dieser Code gilt nicht mehr',
    es: 'Este código ya no es válido',
    'pt-br': 'Este código não é mais válido',
    ja: 'このコードは期限切れです',
  },
  'This code is for players who have paid in today': {
    de: 'Diesen Code gibt es nur mit einer Einzahlung am selben Tag',
    es: 'Este código es para quienes han depositado hoy',
    'pt-br': 'Este código é para quem depositou hoje',
    ja: '本日入金された方だけが使えるコードです',
  },

  // Refer a friend
  'Your universal ref link': {
    en: 'Your referral link',
    de: 'Dein Link für alle Freunde',
    es: 'Tu enlace universal de invitación',
    'pt-br': 'Seu link universal de indicação',
    ja: '共通の紹介リンク',
  },
  'Please verify your account in order to use and share the link': {
    de: 'Bitte verifiziere dein Konto, um den Link zu nutzen und zu teilen',
    es: 'Verifica tu cuenta para usar y compartir el enlace',
    'pt-br': 'Verifique sua conta para usar e compartilhar o link',
    ja: 'リンクを利用・共有するには本人確認をしてください',
  },
  'Referral program Terms and Conditions': {
    de: 'Bedingungen des Freunde-Programms',
    es: 'Términos y condiciones del programa de invitaciones',
    'pt-br': 'Termos e condições do programa de indicação',
    ja: '紹介プログラムの利用規約',
  },
  'Friend Invite History': {
    de: 'Geworbene Freunde',
    es: 'Historial de invitaciones',
    'pt-br': 'Histórico de indicações',
    ja: '紹介履歴',
  },
  Player: { de: 'Spieler', es: 'Jugador', 'pt-br': 'Jogador', ja: 'プレイヤー' },
  'You and {{name}} get {{amount}} each': {
    de: 'Für dich und {{name}} gibt es je {{amount}}',
    es: 'Tú y {{name}} recibís {{amount}} cada uno',
    'pt-br': 'Você e {{name}} ganham {{amount}} cada',
    ja: '{{name}}さんとあなたに{{amount}}ずつ贈られました',
  },
  "You haven't invited any friends": {
    de: 'Du hast noch keine Freunde geworben',
    es: 'Aún no has invitado a ningún amigo',
    'pt-br': 'Você ainda não indicou nenhum amigo',
    ja: 'まだ友達を紹介していません',
  },
};
