/*
 * Tests the date helpers and the colour conversion. The time zone cases run in a child process
 * that prints one line for each zone, while the other cases call the functions directly.
 */
import { execFileSync } from 'node:child_process';
import { join } from 'node:path';
import { formatInputValue } from './dates';
import { hexToRGB } from './hexToRGB';

it('returns a time that is on the selected day in local time and in UTC, in every time zone', () => {
  // A process can't change its time zone, so each case starts a new one.
  const script = `
    const { formatDate, getDateOnlyString, getDayMoment } = require(${JSON.stringify(join(__dirname, 'dates.ts'))});
    const read = (TZ) => {
      process.env.TZ = TZ;
      const moment = getDayMoment(1990, 0, 5);
      return [TZ, formatDate(moment), getDateOnlyString(moment)].join(' ');
    };
    console.log(['America/Los_Angeles', 'Pacific/Auckland', 'Pacific/Kiritimati', 'Pacific/Pago_Pago'].map(read).join('\\n'));`;
  // `tsx` lets the child load a TypeScript module. If the child exits with an error, this call
  // throws and the test fails.
  const output = execFileSync('npx', ['tsx', '-e', script], { encoding: 'utf8' });
  expect(output.trim().split('\n')).toEqual([
    'America/Los_Angeles 05.01.1990 1990-01-05',
    'Pacific/Auckland 05.01.1990 1990-01-05',
    'Pacific/Kiritimati 05.01.1990 1990-01-05',
    'Pacific/Pago_Pago 05.01.1990 1990-01-05',
  ]);
});

/**
 * Built in local time, which is also how `formatDate` reads them, so the expected texts hold in
 * any time zone.
 */
const january = new Date(2024, 0, 5);
const march = new Date(2024, 2, 1);

it.each([
  [january, march, '05.01.2024 - 01.03.2024'],
  [march, january, '05.01.2024 - 01.03.2024'],
  [january, null, '05.01.2024'],
  [undefined, march, '- 01.03.2024'],
  [new Date('none'), undefined, ''],
])('writes the range %s to %s as "%s"', (start, end, text) => {
  expect(formatInputValue(start, end)).toBe(text);
});

it('makes a colour transparent', () => {
  expect(hexToRGB('#ff8000', 0.3)).toBe('rgba(255,128,0,0.3)');
  // Each of three digits is doubled first: f80 becomes ff8800, which is 255, 136 and 0.
  expect(hexToRGB('#f80', 0)).toBe('rgba(255,136,0,0)');
  expect(() => hexToRGB('orange', 0)).toThrow('Bad Hex');
});
