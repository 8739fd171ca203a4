import { suggestEmails } from './suggestEmails';

const domains = ['gmail.com', 'outlook.com', 'gmx.de'];

it.each([
  ['ann@gmial.com', ['ann@gmail.com']],
  ['Ann@gmail.con', ['Ann@gmail.com']],
  ['ann@outlok.co', ['ann@outlook.com']],
  ['ann@gmail.com', []],
  ['ann@web.de', []],
  ['ann@gm', []],
  ['ann', []],
  ['', []],
])('%s', (email, suggested) => {
  expect(suggestEmails(email, domains)).toEqual(suggested);
  expect(suggestEmails(email, [])).toEqual([]);
});
