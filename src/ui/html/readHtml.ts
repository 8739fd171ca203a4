import { Parser } from 'htmlparser2';
import { readLink } from './readLink';
import { readDeclarations } from './readStyle';
import { emptyTags, type Flow, tags } from './tags';

export interface HtmlText {
  id: number;
  text: string;
}

export interface HtmlElement {
  id: number;
  tag: string;
  attributes: Record<string, string>;
  children: HtmlNode[];
}

export type HtmlNode = HtmlText | HtmlElement;

/** Where links lead that carry a name: `new Map([['liveagent', '/support']])`. */
export type NamedLinks = ReadonlyMap<string | undefined, string>;

/** The tree of what there is to see. */
export function readHtml(html: string, namedLinks?: NamedLinks): HtmlElement {
  const body = parse(html, namedLinks);
  dropHidden(body);
  trimLines(body);
  return body;
}

/** The parser mends broken nesting, and turns character references into characters, once. */
function parse(html: string, namedLinks?: NamedLinks) {
  let id = 0;
  const body: HtmlElement = { id, tag: 'body', attributes: {}, children: [] };
  const open = [body];
  const add = (node: HtmlNode) => open.at(-1)?.children.push(node);

  const parser = new Parser({
    onopentag(tag, own) {
      const href = namedLinks?.get(own.name);
      const attributes = href ? { ...own, href } : own;
      const isDeadLink = tag === 'a' && !readLink(attributes.href);
      const element: HtmlElement = { id: ++id, tag: isDeadLink ? 'span' : tag, attributes, children: [] };
      add(element);
      open.push(element);
      if (tag === 'br') add({ id: ++id, text: '\n' });
    },
    onclosetag: () => void open.pop(),
    ontext: (text) => add({ id: ++id, text: text.replace(/[ \t\r\n\f]+/g, ' ') }),
  });
  parser.end(html);
  return body;
}

function dropHidden(element: HtmlElement) {
  element.children = element.children.filter((child) => {
    if ('text' in child) return true;
    const { tag, attributes } = child;
    if (tags.get(tag) === 'hidden' || readDeclarations(attributes).get('display') === 'none') return false;
    dropHidden(child);
    return true;
  });
}

/** Leaves one blank between two words, and none where a line begins or ends, however deep its texts lie. */
function trimLines(body: HtmlElement) {
  let line: HtmlText[] = [];

  const endLine = () => {
    let before = '';
    for (const part of line) {
      if (!before) part.text = part.text.trimStart();
      else if (/[ \n]$/.test(before)) part.text = part.text.replace(/^ /, '');
      before = part.text || before;
    }
    for (const part of line.reverse()) {
      part.text = part.text.trimEnd();
      if (part.text) break;
    }
    line = [];
  };

  const walk = (element: HtmlElement) => {
    const isApart = tags.has(element.tag);
    if (isApart) endLine();
    for (const child of element.children) {
      if ('text' in child) line.push(child);
      else walk(child);
    }
    if (isApart) endLine();
  };
  walk(body);
}

export function isEmpty(node: HtmlNode): boolean {
  return 'text' in node ? !node.text : !emptyTags.has(node.tag) && node.children.every(isEmpty);
}

/** Neighbours that flow on together, without those that have nothing to show. */
export function groupByFlow(nodes: HtmlNode[]) {
  const groups: { id: number; flow: Flow; nodes: HtmlNode[] }[] = [];
  let isApart = true;
  for (const node of nodes) {
    const flow = flowOf(node);
    // Even an empty block keeps its neighbours apart.
    if (flow === 'block') isApart = true;
    if (isEmpty(node)) continue;
    const last = groups.at(-1);
    if (last?.flow === flow && !isApart) last.nodes.push(node);
    else groups.push({ id: node.id, flow, nodes: [node] });
    isApart = flow === 'block';
  }
  return groups;
}

function flowOf(node: HtmlNode): Flow {
  if ('text' in node) return 'text';
  const flow = tags.get(node.tag);
  if (flow && flow !== 'hidden') return flow;
  const [first = 'text', ...others] = new Set(node.children.filter((child) => !isEmpty(child)).map(flowOf));
  return others.length ? 'block' : first;
}

export function textOf(node: HtmlNode): string {
  return 'text' in node ? node.text : node.children.map(textOf).join('');
}
