import { storage } from '@/platform/storage';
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

it('hides a player’s bets from others even if they are stored during the sign-out', async () => {
  await Promise.all([betSlipStorage.clear(), betSlipStorage.write('emma', 'emma')]);
  expect(await betSlipStorage.read('noah')).toBeNull();
});

it('hides a player’s bets from others even if the app ends while it deletes them', async () => {
  await betSlipStorage.write('emma', 'emma');
  const { remove } = storage;
  const removing = jest.spyOn(storage, 'remove').mockReturnValue(new Promise(() => {}));
  removing.mockImplementationOnce(remove);
  betSlipStorage.clear();
  await new Promise(setImmediate);
  expect(removing).toHaveBeenCalledTimes(2);
  expect(await betSlipStorage.read('noah')).toBeNull();
});
