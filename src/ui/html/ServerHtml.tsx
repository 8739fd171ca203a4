import { type ComponentType, createContext, Fragment, useContext } from 'react';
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
  /** Styles by tag that override the default ones: `{ h1: { textAlign: 'center' }, a: { color } }`. */
  tagsStyles?: TagsStyles;
  namedLinks?: NamedLinks;
  /** Renders everything as a single text, truncated after this number of lines. */
  numberOfLines?: number;
  /** Called after a link was opened, such as to close the surrounding modal. */
  onLinkPress?: () => void;
  style?: StyleProp<ViewStyle>;
}

/** What an element inherits from its ancestors. */
interface Inherited {
  style: TextStyle;
  href?: string;
  headingLevel?: number;
}

interface HtmlContextValue {
  font: Font;
  styleOf: (element: HtmlElement) => TextStyle;
  inherit: (inherited: Inherited, element: HtmlElement) => Inherited;
  openLink: (href?: string) => void;
}

interface GroupProps {
  nodes: HtmlNode[];
  inherited: Inherited;
}

interface BlockProps {
  element: HtmlElement;
  /** Includes the element's own styles. */
  inherited: Inherited;
}

const HtmlContext = createContext({} as HtmlContextValue);

/** Renders HTML from the server with the app's typography: text, links, pictures, lists and tables. */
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
  const defaultStyles = useStylesTheme(getTagsStyles);
  const { onPressATag } = useRenderHTMLHelper();
  const body = readHtml(html ?? '', namedLinks);
  if (isEmpty(body)) return null;

  const styleOf = ({ tag, attributes }: HtmlElement) => ({
    ...defaultStyles[tag],
    ...withLineHeight(tagsStyles?.[tag]),
    ...readStyle(attributes),
  });
  const context: HtmlContextValue = {
    font: { kind, ...font },
    styleOf,
    inherit: (inherited, element) => ({
      style: { ...inherited.style, ...styleOf(element) },
      href: element.tag === 'a' ? element.attributes.href : inherited.href,
      headingLevel: headingLevelOf(element.tag) ?? inherited.headingLevel,
    }),
    openLink: onPressATag(onLinkPress),
  };
  const inherited = context.inherit({ style: {} }, body);
  return (
    <HtmlContext value={context}>
      <View style={style}>
        {numberOfLines ? (
          <Typography {...context.font} numberOfLines={numberOfLines} style={inherited.style}>
            <InlineNodes nodes={body.children} />
          </Typography>
        ) : (
          <Stack nodes={body.children} inherited={inherited} />
        )}
      </View>
    </HtmlContext>
  );
}

const withLineHeight = (style: TextStyle = {}) =>
  style.fontSize && !style.lineHeight ? { ...style, ...nearestStep(style.fontSize) } : style;

/** Renders nodes below each other. */
function Stack({ nodes, inherited }: GroupProps) {
  const drawn = groupByFlow(nodes).map(({ id, flow, nodes }, index) => {
    const Group = groups[flow];
    return (
      <Fragment key={id}>
        {/* An empty view doubles the gap above headings. */}
        {index > 0 && elementsOf(nodes).some(({ tag }) => headingLevelOf(tag)) && <View />}
        <Group nodes={nodes} inherited={inherited} />
      </Fragment>
    );
  });
  return drawn.length > 1 ? <View style={stylesBase.column}>{drawn}</View> : drawn;
}

function Paragraph({ nodes, inherited: { style, href, headingLevel } }: GroupProps) {
  const { font, openLink } = useContext(HtmlContext);
  return (
    <Typography
      {...font}
      {...(headingLevel && { accessibilityRole: 'header', 'aria-level': headingLevel })}
      {...(href && { accessibilityRole: 'link', onPress: () => openLink(href) })}
      style={style}
    >
      <InlineNodes nodes={nodes} />
    </Typography>
  );
}

/** Renders nodes within a text, which pass on its styles. */
function InlineNodes({ nodes }: { nodes: HtmlNode[] }) {
  return groupByFlow(nodes).map(({ id, nodes }, index) => (
    <Fragment key={id}>
      {index > 0 && '\n'}
      {nodes.map((node) => ('text' in node ? node.text : <InlineElement key={node.id} element={node} />))}
    </Fragment>
  ));
}

function InlineElement({ element }: { element: HtmlElement }) {
  const { styleOf, openLink } = useContext(HtmlContext);
  const content = <InlineNodes nodes={element.children} />;
  const style = styleOf(element);
  if (element.tag !== 'a') return <Text style={style}>{content}</Text>;
  return (
    <PressableText accessibilityRole="link" onPress={() => openLink(element.attributes.href)} style={style}>
      {content}
    </PressableText>
  );
}

function Pictures({ nodes, inherited }: GroupProps) {
  const { font, inherit, openLink } = useContext(HtmlContext);
  const { href, style } = inherited;
  return (
    <View style={[stylesBase.pictures, (style.textAlign ?? font.align) === 'center' && stylesBase.centred]}>
      {elementsOf(nodes).map((element) =>
        element.tag === 'img' ? (
          <HtmlPicture
            key={element.id}
            attributes={element.attributes}
            onPress={href ? () => openLink(href) : undefined}
          />
        ) : (
          <Pictures key={element.id} nodes={element.children} inherited={inherit(inherited, element)} />
        ),
      )}
    </View>
  );
}

function Block({ nodes, inherited }: GroupProps) {
  const { inherit } = useContext(HtmlContext);
  return elementsOf(nodes).map((element) => {
    const Content = blocks.get(element.tag) ?? Container;
    return <Content key={element.id} element={element} inherited={inherit(inherited, element)} />;
  });
}

function Container({ element, inherited }: BlockProps) {
  return <Stack nodes={element.children} inherited={inherited} />;
}

function List({ element, inherited }: BlockProps) {
  const { font, inherit } = useContext(HtmlContext);
  const markers = markersOf(element);
  const longest = Math.max(0, ...[...markers.values()].map((marker) => marker.length));
  return (
    <View role="list" style={stylesBase.list}>
      {groupByFlow(element.children).map(({ id, nodes }) => {
        const [item] = elementsOf(nodes);
        return (
          <View key={id} role="listitem" style={stylesBase.item}>
            <Typography
              {...font}
              style={[item && inherit(inherited, item).style, { minWidth: longest && 8 + 8 * longest }]}
            >
              {markers.get(id)}
            </Typography>
            <View style={stylesBase.itemContent}>
              <Stack nodes={nodes} inherited={inherited} />
            </View>
          </View>
        );
      })}
    </View>
  );
}

function Table({ element, inherited }: BlockProps) {
  const { inherit } = useContext(HtmlContext);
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
        content: <Stack nodes={nodes} inherited={inherit(inherited, row)} />,
      };
    }),
  );
  const others = element.children.filter((node) => !isRows(node));
  return (
    <View style={stylesBase.column}>
      <Stack nodes={others} inherited={inherited} />
      {rows.length > 0 && <HtmlTable rows={rows} />}
    </View>
  );
}

const readSpan = (value?: string) => Math.min(Math.max(Number(value) || 1, 1), 100);

function Line() {
  return <View style={[stylesBase.line, { backgroundColor: useColorTheme('secondary-5') }]} />;
}

const groups: Record<Flow, ComponentType<GroupProps>> = { text: Paragraph, picture: Pictures, block: Block };

/** Components for block elements with a special layout. All others use `Container`. */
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
