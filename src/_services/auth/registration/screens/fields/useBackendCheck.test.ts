import { BackendChecks } from './useBackendCheck';

type Answer = (valid: boolean, isCertain?: boolean) => void;

let asked: string[];
let answers: Answer[];
let checks: BackendChecks;

beforeEach(() => {
  jest.useFakeTimers();
  asked = [];
  answers = [];
  checks = new BackendChecks((_, value, answer) => {
    asked.push(value);
    answers.push((valid, isCertain = true) => answer(valid, isCertain));
  });
});
afterEach(() => jest.useRealTimers());

const check = (value: string) => checks.accepts('email', value);

it('debounces checks, and resolves all pending ones with the result for the last value', async () => {
  const verdicts = ['a', 'an', 'ann'].map(check);
  jest.advanceTimersByTime(100);
  expect(asked).toEqual(['ann']);
  answers[0]?.(false);
  expect(await Promise.all(verdicts)).toEqual([false, false, false]);

  expect(await check('ann')).toBe(false);
  expect(asked).toEqual(['ann']);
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
  const verdict = check('ann');
  jest.advanceTimersByTime(100);
  answers[0]?.(true, false);
  expect(await verdict).toBe(true);

  const next = check('ann');
  jest.advanceTimersByTime(100);
  answers[1]?.(false);
  expect(await next).toBe(false);
});

it('treats a value as valid after a timeout, and uses the late response for the next check', async () => {
  const verdict = check('ann');
  await jest.advanceTimersByTimeAsync(5_000);
  expect(await verdict).toBe(true);
  answers[0]?.(false);
  expect(await check('ann')).toBe(false);
  expect(asked).toEqual(['ann']);
});
