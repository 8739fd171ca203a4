/**
 * Makes up nicknames for simulated players and splits leaderboards into pages. The name lists have
 * 10 and 11 entries, so a pair only comes up again after 110 indexes.
 */
const first = ['Lucky', 'Neon', 'Royal', 'Silent', 'Golden', 'Wild', 'Velvet', 'Cosmic', 'Brave', 'Midnight'];
const second = ['Luna', 'Fox', 'Ace', 'Tiger', 'Comet', 'Baron', 'Viper', 'Pearl', 'Rook', 'Falcon', 'Duchess'];

/** Returns the nickname of a simulated player. */
export const rivalName = (index: number) =>
  index % 17 === 3
    ? 'The_Very_Patient_Countess_of_Montenero'
    : `${first[index % first.length]}_${second[index % second.length]}${index > 9 ? index : ''}`;

export const paginate = <Row>(rows: Row[], page: number, perPage: number) => {
  // 45 rows at 20 per page make 3 pages, and page 9 is shown as page 3. An empty list still has
  // page 1.
  const total_pages = Math.max(Math.ceil(rows.length / perPage), 1);
  const shown = Math.min(Math.max(page, 1), total_pages);
  return {
    leaderboard: rows.slice((shown - 1) * perPage, shown * perPage),
    pagination: { page: shown, total_pages },
  };
};
