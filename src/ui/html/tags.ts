/** How an element is laid out: in a paragraph, in a row of pictures, or as a block of its own. */
export type Flow = 'text' | 'picture' | 'block';

const withFlow = (names: string, flow: Flow | 'hidden') => names.split(' ').map((name) => [name, flow] as const);

/** Layout of each tag. Tags that aren't listed are inline. */
export const tags = new Map<string, Flow | 'hidden'>([
  ...withFlow('html body main header footer nav section article aside address div center p pre blockquote hr', 'block'),
  ...withFlow('h1 h2 h3 h4 h5 h6 ul ol li dl dt dd figure figcaption details summary', 'block'),
  ...withFlow('table caption thead tbody tfoot tr th td', 'block'),
  ...withFlow('img', 'picture'),
  ...withFlow('head title style script noscript template iframe frameset noframes object embed applet', 'hidden'),
  ...withFlow('form fieldset input textarea select option datalist svg math canvas video audio map', 'hidden'),
]);

/** Elements that are rendered even without content. */
export const tagsWithoutContent = new Set(['img', 'hr', 'th', 'td']);
