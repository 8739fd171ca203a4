/*
 * Checks both kinds of failure: `{}` has no `name`, so `readName` throws and that record alone is
 * dropped, while a missing list throws to the caller.
 */
import { parseEach } from './parseEach';

const readName = ({ name }: { name: { en: string } }) => name.en;

it('leaves out only the records that it cannot read', () => {
  const log = jest.spyOn(console, 'error').mockImplementation(() => {});
  const list = [{ name: { en: 'Ada' } }, {}, { name: { en: 'Bo' } }] as { name: { en: string } }[];
  expect(parseEach(list, readName)).toEqual(['Ada', 'Bo']);
  log.mockRestore();
  expect(() => parseEach(undefined, readName)).toThrow('lacks a list');
});
