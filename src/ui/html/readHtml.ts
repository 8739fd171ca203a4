import { Parser } from 'htmlparser2';
import { readLink } from '@/core/routing/readLink';
import { readDeclarations } from './readStyle';
import { type Flow, tags, tagsWithoutContent } from './tags';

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

/** Targets for links with a `name` attribute: `new Map([['liveagent', '/support']])`. */
export type NamedLinks = ReadonlyMap<string | undefined, string>;

/** The note in "€200<sup>1</sup>" mustn't read like a digit of the amount. */
const SUPERSCRIPTS = '⁰¹²³⁴⁵⁶⁷⁸⁹';

/** Parses HTML into a tree of its visible nodes. */
export function readHtml(html: string, namedLinks?: NamedLinks): HtmlElement {
  const body = parse(html, namedLinks);
  removeHidden(body);
  collapseWhitespace(body);
  return body;
}

function parse(html: string, namedLinks?: NamedLinks) {
  let id = 0;
  const body: HtmlElement = { id, tag: 'body', attributes: {}, children: [] };
  const openElements = [body];
  const add = (node: HtmlNode) => openElements.at(-1)?.children.push(node);

  const parser = new Parser({
    onopentag(tag, ownAttributes) {
      const href = namedLinks?.get(ownAttributes.name);
      const attributes = href ? { ...ownAttributes, href } : ownAttributes;
      const isDeadLink = tag === 'a' && !readLink(attributes.href);
      const element: HtmlElement = { id: ++id, tag: isDeadLink ? 'span' : tag, attributes, children: [] };
      add(element);
      openElements.push(element);
      if (tag === 'br') add({ id: ++id, text: '\n' });
    },
    onclosetag: () => void openElements.pop(),
    ontext(text) {
      const isRaised = openElements.some(({ tag }) => tag === 'sup');
      const shown = isRaised ? text.replace(/\d/g, (digit) => SUPERSCRIPTS[Number(digit)] ?? digit) : text;
      add({ id: ++id, text: shown.replace(/[ \t\r\n\f]+/g, ' ') });
    },
  });
  parser.end(html);
  return body;
}

function removeHidden(element: HtmlElement) {
  element.children = element.children.filter((child) => {
    if ('text' in child) return true;
    const { tag, attributes } = child;
    if (tags.get(tag) === 'hidden' || readDeclarations(attributes).get('display') === 'none') return false;
    removeHidden(child);
    return true;
  });
}

/** Leaves one space between words, and no whitespace at the start and end of a block. */
function collapseWhitespace(body: HtmlElement) {
  /** The texts since the last start or end of a block or picture. */
  let line: HtmlText[] = [];

  const endLine = () => {
    let previousText = '';
    for (const part of line) {
      if (!previousText) part.text = part.text.trimStart();
      else if (/[ \n]$/.test(previousText)) part.text = part.text.replace(/^ /, '');
      previousText = part.text || previousText;
    }
    for (const part of line.reverse()) {
      part.text = part.text.trimEnd();
      if (part.text) break;
    }
    line = [];
  };

  const walk = (element: HtmlElement) => {
    const isInline = !tags.has(element.tag);
    if (!isInline) endLine();
    for (const child of element.children) {
      if ('text' in child) line.push(child);
      else walk(child);
    }
    if (!isInline) endLine();
  };
  walk(body);
}

/** Whether a node renders nothing. */
export function isEmpty(node: HtmlNode): boolean {
  return 'text' in node ? !node.text : !tagsWithoutContent.has(node.tag) && node.children.every(isEmpty);
}

/** Groups adjacent texts, and adjacent pictures. Each block has its own group. */
export function groupByFlow(nodes: HtmlNode[]) {
  const groups: { id: number; flow: Flow; nodes: HtmlNode[] }[] = [];
  let startsNewGroup = true;
  for (const node of nodes) {
    const flow = getFlow(node);
    // An empty block still separates the nodes around it.
    if (flow === 'block') startsNewGroup = true;
    if (isEmpty(node)) continue;
    const lastGroup = groups.at(-1);
    if (lastGroup?.flow === flow && !startsNewGroup) lastGroup.nodes.push(node);
    else groups.push({ id: node.id, flow, nodes: [node] });
    startsNewGroup = flow === 'block';
  }
  return groups;
}

/** An inline element has the flow of its content, or "block" for mixed content. */
function getFlow(node: HtmlNode): Flow {
  if ('text' in node) return 'text';
  const flow = tags.get(node.tag) as Flow | undefined;
  if (flow) return flow;
  const [firstFlow = 'text', ...otherFlows] = new Set(node.children.filter((child) => !isEmpty(child)).map(getFlow));
  return otherFlows.length ? 'block' : firstFlow;
}

export function getText(node: HtmlNode): string {
  return 'text' in node ? node.text : node.children.map(getText).join('');
}
