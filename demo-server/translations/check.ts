import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import ts from 'typescript';
import { type Data, startServer } from '../server';

/**
 * Lists missing translations: `npx tsx demo-server/translations/check.ts`. Checks the texts in the source code of the
 * app and of this server, those of menus and categories, and those that only some languages have.
 */
const languages = ['de', 'es', 'pt-br', 'ja'];

/** Returns the texts passed to `t()` and to the `i18nKey` of `<Trans>`, including those in constants. */
function findTexts(file: string) {
  const texts: string[] = [];
  const source = ts.createSourceFile(file, readFileSync(file, 'utf8'), ts.ScriptTarget.Latest);
  const constants = new Map(
    source.statements
      .flatMap((statement) => (ts.isVariableStatement(statement) ? [...statement.declarationList.declarations] : []))
      .map(({ name, initializer }) => [name.getText(source), initializer]),
  );
  const collect = (node: ts.Node) => {
    const constant = ts.isIdentifier(node) ? constants.get(node.text) : undefined;
    if (constant && ts.isStringLiteralLike(constant)) texts.push(constant.text);
    else if (ts.isStringLiteralLike(node)) texts.push(node.text);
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

/** Returns all `title` fields of an object, at any depth. */
const findTitles = (value: unknown): string[] =>
  typeof value === 'object' && value !== null
    ? Object.entries(value).flatMap(([key, inner]) => (key === 'title' ? [String(inner)] : findTitles(inner)))
    : [];

/** Whether there is a translation. A text with plural forms has several keys, which differ by language. */
function hasTranslation(translated: Data | undefined, text: string) {
  const name = text.replace(/_(plural|\d)$/, '');
  return [name, `${name}_0`, `${name}_plural`].some((form) => translated?.[form]);
}

async function check() {
  const root = join(__dirname, '..', '..');
  const files = ['src', 'demo-server'].flatMap((folder) =>
    readdirSync(join(root, folder), { recursive: true, encoding: 'utf8' })
      .filter((file) => /(?<!\.test)\.tsx?$/.test(file) && !file.startsWith('gallery'))
      .map((file) => join(root, folder, file)),
  );
  const texts = new Set(files.flatMap(findTexts));

  const server = await startServer();
  const headers: Record<string, string> = { 'Content-Type': 'application/json' };
  const load = async (path: string, body?: object) => {
    const method = body ? 'POST' : 'GET';
    const response = await fetch(server.address + path, { method, headers, body: body && JSON.stringify(body) });
    return (await response.json()) as Data;
  };
  headers['X-Sid'] = (await load('/jsapi/user/info')).meta.sid;
  for (const player of ['', server.players[0]?.login]) {
    for (const layout of ['b2b_1', 'b2b_2']) {
      await load('/console/session', { player, layout });
      const { tabbar_menu, desktop_menu, services } = (await load('/jsapi/init_data')).data.init_data;
      for (const title of findTitles([tabbar_menu, desktop_menu, services])) texts.add(title);
    }
  }

  const translations = await Promise.all(
    languages.map((language) => load(`/static/translations/${language}/messages.json`)),
  );
  for (const text of translations.flatMap(Object.keys)) texts.add(text);
  // English menus arrive translated: their titles are no keys.
  for (const wording of Object.values(await load('/static/translations/en/messages.json'))) texts.delete(wording);
  const missing = languages.map((language, index) =>
    [...texts]
      .filter((text) => text && !hasTranslation(translations[index], text))
      .map((text) => `${language}: ${text}`),
  );
  await server.close();
  console.log(missing.flat().join('\n') || `All ${texts.size} texts are translated`);
  process.exitCode = missing.flat().length ? 1 : 0;
}

check();
