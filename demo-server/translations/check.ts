import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import ts from 'typescript';
import { type Data, startServer } from '../server';

/**
 * Names the texts that a language lacks: those that the app looks up, and those of the server's menus and categories.
 * `npx tsx demo-server/translations/check.ts`
 */
const complete = ['de', 'es'];

/** The texts in the first argument of every call of `t`, and in the key of every `Trans`. */
function textsOf(file: string) {
  const texts: string[] = [];
  const source = ts.createSourceFile(file, readFileSync(file, 'utf8'), ts.ScriptTarget.Latest);
  const collect = (node: ts.Node) => {
    if (ts.isStringLiteralLike(node)) texts.push(node.text);
    else if (!ts.isCallExpression(node)) ts.forEachChild(node, collect);
  };
  const visit = (node: ts.Node) => {
    if (ts.isCallExpression(node) && /^(i18n\.)?t$/.test(node.expression.getText(source)) && node.arguments[0]) {
      collect(node.arguments[0]);
    }
    if (ts.isJsxAttribute(node) && node.name.getText(source) === 'i18nKey' && node.initializer) {
      collect(node.initializer);
    }
    ts.forEachChild(node, visit);
  };
  visit(source);
  return texts;
}

/** Every `title` in a record, however deep. */
const titlesOf = (value: unknown): string[] =>
  typeof value === 'object' && value !== null
    ? Object.entries(value).flatMap(([key, inner]) => (key === 'title' ? [String(inner)] : titlesOf(inner)))
    : [];

async function check() {
  const folder = join(__dirname, '..', '..', 'src');
  const files = readdirSync(folder, { recursive: true, encoding: 'utf8' }).filter((file) =>
    /(?<!\.test)\.tsx?$/.test(file),
  );
  const texts = new Set(files.flatMap((file) => textsOf(join(folder, file))));

  const server = await startServer();
  const headers = { 'Content-Type': 'application/json', 'X-Sid': 'translations-check' };
  const load = async (path: string, body?: object) => {
    const method = body ? 'POST' : 'GET';
    const answer = await fetch(server.address + path, { method, headers, body: body && JSON.stringify(body) });
    return (await answer.json()) as Data;
  };
  for (const player of ['', server.players[0]?.login]) {
    for (const layout of ['b2b_1', 'b2b_2']) {
      await load('/console/session', { player, layout });
      const { tabbar_menu, desktop_menu, services } = (await load('/jsapi/init_data')).data.init_data;
      for (const title of titlesOf([tabbar_menu, desktop_menu, services])) texts.add(title);
    }
  }

  const missing = await Promise.all(
    complete.map(async (language) => {
      const translated = await load(`/static/translations/${language}/messages.json`);
      return [...texts].filter((text) => text && !translated[text]).map((text) => `${language}: ${text}`);
    }),
  );
  await server.close();
  console.log(missing.flat().join('\n') || `All ${texts.size} texts are translated`);
  process.exitCode = missing.flat().length ? 1 : 0;
}

check();
