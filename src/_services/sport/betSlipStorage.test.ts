import { betSlipStorage } from './betSlipStorage';

it('keeps a visitor’s bets after a sign-in, but hides a player’s bets from other players', async () => {
  const readAs = async (...players: (string | undefined)[]) => Promise.all(players.map(betSlipStorage.read));
  await betSlipStorage.write('visitor');
  expect(await readAs(undefined, 'emma')).toEqual(['"visitor"', '"visitor"']);

  await betSlipStorage.write('emma', 'emma');
  expect(await readAs(undefined, 'emma', 'noah')).toEqual(['"emma"', '"emma"', null]);

  await betSlipStorage.clear();
  await betSlipStorage.write('visitor');
  expect(await readAs('noah')).toEqual(['"visitor"']);
});
