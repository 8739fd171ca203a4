/*
 * Renders the hook with one listed value, `page`, and one that is only read, `word`, and logs each
 * run and cleanup.
 */
import { renderHook } from '@testing-library/react-native';
import { useEffectOn } from './useEffectOn';

it('runs only when a value changes, with current data, and cleans up before the next run', () => {
  const log: string[] = [];
  const { rerender, unmount } = renderHook(
    ({ page, word }: { page: number; word: string }) =>
      useEffectOn(() => {
        log.push(`${page} ${word}`);
        return () => log.push(`left ${page}`);
      }, page),
    { initialProps: { page: 1, word: 'a' } },
  );
  // Adds nothing to the log, because `page` is still 1.
  rerender({ page: 1, word: 'b' });
  rerender({ page: 2, word: 'c' });
  unmount();
  // "left 1" comes before "2 c": the cleanup keeps the page of its own run.
  expect(log).toEqual(['1 a', 'left 1', '2 c', 'left 2']);
});
