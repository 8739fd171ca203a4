import type { Feature, Player } from '../../feature';
import { DAY } from '../../time';
import { inCurrency } from '../site/currencies';

interface Friend {
  nick: string;
  at: number;
  /** In hundredths of a euro; nothing until the friend has paid in. */
  worth: number;
}

const nicks = ['Lotte', 'Bruno_77', 'Anouk', 'ZaraP', 'Finn', 'Mateo', 'Kaia_M', 'Juno', 'Oskar', 'Livia', 'Theo'];

/** Two pages, the newest first. */
const friendsOfRegular = (): Friend[] =>
  nicks.map((nick, index) => ({
    nick,
    at: Date.now() - (index * 9 + 2) * DAY - index * 5_000_000,
    worth: index % 4 === 0 ? 0 : 1_000,
  }));

export const referrals: Feature = ({ get, stateOf, situations }) => {
  const friendsOf = stateOf((player: Player) => (player.record._id === 'player-emma' ? friendsOfRegular() : []));

  get('/jsapi/refer-a-friend/info', ({ player, address }) => {
    if (!player) return { error: 'user_not_logged' };
    const { _id, currency, personality_confirmed } = player.record;
    const referees = friendsOf(player).map(({ nick, at, worth }) => ({
      nick,
      date: new Date(at).toISOString(),
      total: worth && inCurrency(worth, currency),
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
      run: ({ player }) =>
        player &&
        friendsOf(player).unshift({ nick: `Friend_${friendsOf(player).length}`, at: Date.now(), worth: 1_000 }),
    },
  ]);
};
