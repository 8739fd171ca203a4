import { type ComponentType, createContext, Fragment, use } from 'react';
import { type StyleProp, StyleSheet, Text, type TextStyle, View, type ViewStyle } from 'react-native';
import { useColorTheme, useStylesTheme } from '@/ui/theme';
import { Typography, type TypographyProps } from '@/ui/typography';
import { PressableText } from '@/ui/typography/PressableText';
import { HtmlPicture } from './HtmlPicture';
import { HtmlTable } from './HtmlTable';
import { markersOf } from './markers';
import { groupByFlow, type HtmlElement, type HtmlNode, isEmpty, type NamedLinks, readHtml, textOf } from './readHtml';
import { nearestStep, readStyle } from './readStyle';
import type { Flow } from './tags';
import { getTagsStyles, type TagsStyles } from './tagsStyles';
import { useRenderHTMLHelper } from './useRenderHTMLHelper';

type Font = Pick<TypographyProps, 'kind' | 'size' | 'strong' | 'align'>;

export interface ServerHtmlProps extends Font {
  html: string | null | undefined;
  /** Looks by tag, over the kit's own: `{ h1: { textAlign: 'center' }, a: { color } }`. */
  tagsStyles?: TagsStyles;
  namedLinks?: NamedLinks;
  /** Draws all of it as one text, cut off after so many lines. */
  numberOfLines?: number;
  /** Called after a link was followed, such as to close the window that holds the text. */
  onLinkPress?: () => void;
  style?: StyleProp<ViewStyle>;
}

/** What a block hands down to all that it holds. */
interface Around {
  style: TextStyle;
  href?: string;
  headingLevel?: number;
}

interface Page {
  font: Font;
  styleOf: (element: HtmlElement) => TextStyle;
  enter: (around: Around, element: HtmlElement) => Around;
  follow: (href?: string) => void;
}

interface GroupProps {
  nodes: HtmlNode[];
  around: Around;
}

interface BlockProps {
  element: HtmlElement;
  /** What the element hands down, its own look included. */
  around: Around;
}

const PageContext = createContext({} as Page);

/** Texts in the kit's type, one below the other, with the pictures, lists and tables between them. */
export function ServerHtml({
  html,
  tagsStyles,
  namedLinks,
  numberOfLines,
  onLinkPress,
  style,
  kind = 'primary-1-400',
  ...font
}: ServerHtmlProps) {
  const kitStyles = useStylesTheme(getTagsStyles);
  const { onPressATag } = useRenderHTMLHelper();
  const body = readHtml(html ?? '', namedLinks);
  if (isEmpty(body)) return null;

  const styleOf = ({ tag, attributes }: HtmlElement) => ({
    ...kitStyles[tag],
    ...withLineHeight(tagsStyles?.[tag]),
    ...readStyle(attributes),
  });
  const page: Page = {
    font: { kind, ...font },
    styleOf,
    enter: (around, element) => ({
      style: { ...around.style, ...styleOf(element) },
      href: element.tag === 'a' ? element.attributes.href : around.href,
      headingLevel: headingLevelOf(element.tag) ?? around.headingLevel,
    }),
    follow: onPressATag(onLinkPress),
  };
  const around = page.enter({ style: {} }, body);
  return (
    <PageContext value={page}>
      <View style={style}>
        {numberOfLines ? (
          <Typography {...page.font} numberOfLines={numberOfLines} style={around.style}>
            <Words nodes={body.children} />
          </Typography>
        ) : (
          <Column nodes={body.children} around={around} />
        )}
      </View>
    </PageContext>
  );
}

const withLineHeight = (style: TextStyle = {}) =>
  style.fontSize && !style.lineHeight ? { ...style, ...nearestStep(style.fontSize) } : style;

/** What stands one below the other. */
function Column({ nodes, around }: GroupProps) {
  const drawn = groupByFlow(nodes).map(({ id, flow, nodes }, index) => {
    const Group = groups[flow];
    return (
      <Fragment key={id}>
        {/* One gap more. */}
        {index > 0 && elementsOf(nodes).some(({ tag }) => headingLevelOf(tag)) && <View />}
        <Group nodes={nodes} around={around} />
      </Fragment>
    );
  });
  return drawn.length > 1 ? <View style={stylesBase.column}>{drawn}</View> : drawn;
}

function Paragraph({ nodes, around: { style, href, headingLevel } }: GroupProps) {
  const { font, follow } = use(PageContext);
  return (
    <Typography
      {...font}
      {...(headingLevel && { accessibilityRole: 'header', 'aria-level': headingLevel })}
      {...(href && { accessibilityRole: 'link', onPress: () => follow(href) })}
      style={style}
    >
      <Words nodes={nodes} />
    </Typography>
  );
}

/** Texts within a text take its look, but for what they bring themselves. */
function Words({ nodes }: { nodes: HtmlNode[] }) {
  return groupByFlow(nodes).map(({ id, nodes }, index) => (
    <Fragment key={id}>
      {index > 0 && '\n'}
      {nodes.map((node) => ('text' in node ? node.text : <Word key={node.id} element={node} />))}
    </Fragment>
  ));
}

function Word({ element }: { element: HtmlElement }) {
  const { styleOf, follow } = use(PageContext);
  const words = <Words nodes={element.children} />;
  const style = styleOf(element);
  if (element.tag !== 'a') return <Text style={style}>{words}</Text>;
  return (
    <PressableText accessibilityRole="link" onPress={() => follow(element.attributes.href)} style={style}>
      {words}
    </PressableText>
  );
}

function Pictures({ nodes, around }: GroupProps) {
  const { font, enter, follow } = use(PageContext);
  const { href, style } = around;
  return (
    <View style={[stylesBase.pictures, (style.textAlign ?? font.align) === 'center' && stylesBase.centred]}>
      {elementsOf(nodes).map((element) =>
        element.tag === 'img' ? (
          <HtmlPicture
            key={element.id}
            attributes={element.attributes}
            onPress={href ? () => follow(href) : undefined}
          />
        ) : (
          <Pictures key={element.id} nodes={element.children} around={enter(around, element)} />
        ),
      )}
    </View>
  );
}

function Block({ nodes, around }: GroupProps) {
  const { enter } = use(PageContext);
  return elementsOf(nodes).map((element) => {
    const Content = blocks.get(element.tag) ?? Plain;
    return <Content key={element.id} element={element} around={enter(around, element)} />;
  });
}

function Plain({ element, around }: BlockProps) {
  return <Column nodes={element.children} around={around} />;
}

function List({ element, around }: BlockProps) {
  const { font, enter } = use(PageContext);
  const markers = markersOf(element);
  const longest = Math.max(0, ...[...markers.values()].map((marker) => marker.length));
  return (
    <View role="list" style={stylesBase.list}>
      {groupByFlow(element.children).map(({ id, nodes }) => {
        const [item] = elementsOf(nodes);
        return (
          <View key={id} role="listitem" style={stylesBase.item}>
            <Typography {...font} style={[item && enter(around, item).style, { minWidth: longest && 8 + 8 * longest }]}>
              {markers.get(id)}
            </Typography>
            <View style={stylesBase.itemContent}>
              <Column nodes={nodes} around={around} />
            </View>
          </View>
        );
      })}
    </View>
  );
}

function Table({ element, around }: BlockProps) {
  const { enter } = use(PageContext);
  const isRows = (node: HtmlNode) => 'tag' in node && /^(thead|tbody|tfoot|tr)$/.test(node.tag);
  const rowsOf = (parent: HtmlElement): HtmlElement[] =>
    elementsOf(parent.children.filter(isRows)).flatMap((child) => (child.tag === 'tr' ? child : rowsOf(child)));

  const rows = rowsOf(element).map((row) =>
    groupByFlow(row.children).map(({ id, nodes }) => {
      const [cell] = elementsOf(nodes);
      return {
        id,
        isHead: cell?.tag === 'th',
        text: nodes.map(textOf).join(''),
        columnSpan: readSpan(cell?.attributes.colspan),
        rowSpan: readSpan(cell?.attributes.rowspan),
        content: <Column nodes={nodes} around={enter(around, row)} />,
      };
    }),
  );
  const beside = element.children.filter((node) => !isRows(node));
  return (
    <View style={stylesBase.column}>
      <Column nodes={beside} around={around} />
      {rows.length > 0 && <HtmlTable rows={rows} />}
    </View>
  );
}

const readSpan = (value?: string) => Math.min(Math.max(Number(value) || 1, 1), 100);

function Line() {
  return <View style={[stylesBase.line, { backgroundColor: useColorTheme('secondary-5') }]} />;
}

const groups: Record<Flow, ComponentType<GroupProps>> = { text: Paragraph, picture: Pictures, block: Block };

/** Blocks that are more than a column of what they hold. */
const blocks = new Map<string, ComponentType<BlockProps>>([
  ['ul', List],
  ['ol', List],
  ['table', Table],
  ['hr', Line],
]);

const headingLevelOf = (tag: string) => (/^h[1-6]$/.test(tag) ? Number(tag[1]) : undefined);

const elementsOf = (nodes: HtmlNode[]) => nodes.filter((node) => 'tag' in node);

const stylesBase = StyleSheet.create({
  column: { gap: 12 },
  pictures: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 12, maxWidth: '100%' },
  centred: { justifyContent: 'center' },
  line: { height: 1 },
  list: { gap: 8 },
  item: { flexDirection: 'row' },
  itemContent: { flex: 1 },
});
