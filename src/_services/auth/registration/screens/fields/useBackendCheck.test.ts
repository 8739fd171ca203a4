import { BackendChecks } from './useBackendCheck';

type Answer = (valid: boolean, isCertain?: boolean) => void;

let requested: string[];
let answers: Answer[];
let checks: BackendChecks;

beforeEach(() => {
  jest.useFakeTimers();
  requested = [];
  answers = [];
  checks = new BackendChecks((_, value, answer) => {
    requested.push(value);
    answers.push((valid, isCertain = true) => answer(valid, isCertain));
  });
});
afterEach(() => jest.useRealTimers());

const check = (value: string) => checks.isValid('email', value);

it('debounces checks, and resolves all pending ones with the result for the last value', async () => {
  const results = ['a', 'an', 'ann'].map(check);
  jest.advanceTimersByTime(100);
  expect(requested).toEqual(['ann']);
  answers[0]?.(false);
  expect(await Promise.all(results)).toEqual([false, false, false]);

  expect(await check('ann')).toBe(false);
  expect(requested).toEqual(['ann']);
});

it('ignores the response for an outdated value', async () => {
  const older = check('ann');
  jest.advanceTimersByTime(100);
  const newer = check('anna');
  jest.advanceTimersByTime(100);
  answers[1]?.(true);
  answers[0]?.(false);
  expect(await Promise.all([older, newer])).toEqual([true, true]);
});

it('repeats a check that has failed', async () => {
  const result = check('ann');
  jest.advanceTimersByTime(100);
  answers[0]?.(true, false);
  expect(await result).toBe(true);

  const next = check('ann');
  jest.advanceTimersByTime(100);
  answers[1]?.(false);
  expect(await next).toBe(false);
});

it('treats a value as valid after a timeout, and uses the late response for the next check', async () => {
  const result = check('ann');
  await jest.advanceTimersByTimeAsync(5_000);
  expect(await result).toBe(true);
  answers[0]?.(false);
  expect(await check('ann')).toBe(false);
  expect(requested).toEqual(['ann']);
});
