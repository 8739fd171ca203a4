/*
 * Rewards players for inviting friends and lists those friends. A registration stores the
 * inviter's id as partner, and the payment subscription looks for that id when the friend pays in.
 * The list merges real players with friends that exist only as entries, namely samples and those
 * added from the console.
 */
import type { Feature, Player } from '../../feature';
import { byLanguage } from '../../languages';
import { playerOf } from '../../sessions';
import { DAY } from '../../time';
import { notifyPayment } from '../competitions/prizes';
import { inCurrency, inWallet } from '../site/currencies';

interface Friend {
  nick: string;
  at: number;
  /** Reward in hundredths of a euro. 0 until the friend has made a deposit. */
  worth: number;
}

/** Both players receive the reward for a minimum deposit of the friend. In hundredths of a euro. */
const REWARD = 1_000;
/**
 * Compared with each single deposit, not a sum: two of 1,500 don't earn the reward, one of 2,000
 * does.
 */
const DEPOSIT = 2_000;

const nicks = ['Lotte', 'Bruno_77', 'Anouk', 'ZaraP', 'Finn', 'Mateo', 'Kaia_M', 'Juno', 'Oskar', 'Livia', 'Theo'];

/** Sample friends for two pages, the newest first. */
const sampleFriends = (): Friend[] =>
  nicks.map((nick, index) => ({
    nick,
    at: Date.now() - (index * 9 + 2) * DAY - index * 5_000_000,
    worth: index % 4 === 0 ? 0 : REWARD,
  }));

export const referrals: Feature = (demo) => {
  const { get, stateOf, players, payments, situations } = demo;
  const friendsOf = stateOf((player: Player) => (player.record._id === 'player-emma' ? sampleFriends() : []));
  // Gives the sample rewards a matching entry in the payment history, dated like the friend. Of
  // the 11 samples, those at index 0, 4 and 8 have no reward, so 8 are recorded.
  for (const player of players) {
    for (const { nick, at, worth } of friendsOf(player)) {
      if (worth) payments.recordAward(player, worth, 'EUR', nick, at);
    }
  }
  /** Friends whose reward has been paid. */
  const rewarded = new Set<Player>();

  const invited = (player: Player): Friend[] =>
    players
      .filter(({ partner }) => partner === player.record._id)
      .map((friend) => ({
        nick: friend.record.t_nick,
        at: Date.parse(`${friend.record.reg_date}Z`),
        worth: rewarded.has(friend) ? REWARD : 0,
      }));

  const reward = (player: Player, name: string) => {
    const { currency } = player.record;
    const amount = inWallet(REWARD, currency);
    payments.award(player, amount, currency, name);
    const names = byLanguage(() => name);
    notifyPayment(demo, player, 'You and {{name}} get {{amount}} each', amount, currency, names);
  };

  payments.subscribe(({ player, kind, amount, currency }) => {
    const host = players.find(({ record }) => record._id === player.partner);
    if (kind !== 'deposit' || amount < inCurrency(DEPOSIT, currency) || !host || rewarded.has(player)) return;
    // Marked before paying, so each friend brings the reward once, however many deposits follow.
    rewarded.add(player);
    reward(player, host.record.t_nick);
    reward(host, player.record.t_nick);
  });

  get('/jsapi/refer-a-friend/info', ({ player, address }) => {
    if (!player) return { error: 'user_not_logged' };
    const { _id, currency, personality_confirmed } = player.record;
    // Both sources are mixed, so the order by time has to be made here, the newest first.
    const friends = [...invited(player), ...friendsOf(player)].sort((one, other) => other.at - one.at);
    const referees = friends.map(({ nick, at, worth }) => ({
      nick,
      date: new Date(at).toISOString(),
      total: worth && inWallet(worth, currency),
    }));
    return {
      active: Boolean(personality_confirmed),
      link: `${address}/?partner=${_id}`,
      total: referees.reduce((sum, { total }) => sum + total, 0),
      banner: 'banner-lotus.webp',
      referees,
    };
  });

  situations('Friends', [
    {
      title: 'A friend signs up by the player’s link, and pays in',
      run(session) {
        const player = playerOf(session);
        // Numbered by the length of the list: with 11 samples the first is Friend_11. No player is
        // created for the friend, so only the host is paid.
        const nick = `Friend_${friendsOf(player).length}`;
        friendsOf(player).unshift({ nick, at: Date.now(), worth: REWARD });
        reward(player, nick);
      },
    },
  ]);
};
