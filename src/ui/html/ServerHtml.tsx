import { type ComponentType, createContext, Fragment, useContext, useDeferredValue } from 'react';
import { type StyleProp, StyleSheet, Text, type TextStyle, View, type ViewStyle } from 'react-native';
import { useColorTheme, useStylesTheme } from '@/ui/theme';
import { TextPart, Typography, type TypographyProps } from '@/ui/typography';
import { PressableText } from '@/ui/typography/PressableText';
import { HtmlPicture } from './HtmlPicture';
import { getWordWidth, HtmlTable } from './HtmlTable';
import { getMarkers } from './markers';
import { getText, groupByFlow, type HtmlElement, type HtmlNode, isEmpty, type NamedLinks, readHtml } from './readHtml';
import { findNearestStep, readStyle } from './readStyle';
import type { Flow } from './tags';
import { getTagsStyles, type TagsStyles } from './tagsStyles';
import { useRenderHTMLHelper } from './useRenderHTMLHelper';

type Font = Pick<TypographyProps, 'kind' | 'size' | 'strong' | 'align'>;

export interface ServerHtmlProps extends Font {
  html: string | null | undefined;
  /** Styles by tag that override the default ones: `{ h1: { textAlign: 'center' }, a: { color } }`. */
  tagsStyles?: TagsStyles;
  /** Targets for links that have a `name` instead of a URL. */
  namedLinks?: NamedLinks;
  /** Renders everything as a single text, truncated after this number of lines. */
  numberOfLines?: number;
  onLinkPress?: () => void;
  style?: StyleProp<ViewStyle>;
}

interface Inherited {
  style: TextStyle;
  href?: string;
  headingLevel?: number;
}

interface HtmlContextValue {
  font: Font;
  getStyle: (element: HtmlElement) => TextStyle;
  inherit: (inherited: Inherited, element: HtmlElement) => Inherited;
  openLink: (href?: string) => void;
}

interface GroupProps {
  nodes: HtmlNode[];
  inherited: Inherited;
}

interface BlockProps {
  element: HtmlElement;
  /** Includes the element's own properties. */
  inherited: Inherited;
}

/** Number of paragraphs that fill the tallest screen. */
const FIRST_SCREENFUL = 20;

const HtmlContext = createContext({} as HtmlContextValue);

/** Renders HTML from the server with the app's typography. */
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
  const background = useColorTheme('secondary-4');
  const { onPressATag } = useRenderHTMLHelper();
  const body = readHtml(html ?? '', namedLinks);
  if (isEmpty(body)) return null;

  const getStyle = ({ tag, attributes }: HtmlElement) => {
    const { color, ...style } = readStyle(attributes, background);
    // Editors make links look like buttons. Without the button's background, its white text wouldn't look like a link.
    const isButton = tag === 'a' || tag === 'button';
    return {
      ...defaultStyles[tag],
      ...withLineHeight(tagsStyles?.[tag]),
      ...style,
      ...(color && !isButton && { color }),
    };
  };
  const context: HtmlContextValue = {
    font: { kind, ...font },
    getStyle,
    inherit: (inherited, element) => ({
      style: { ...inherited.style, ...getStyle(element) },
      href: element.tag === 'a' ? element.attributes.href : inherited.href,
      headingLevel: getHeadingLevel(element.tag) ?? inherited.headingLevel,
    }),
    openLink: onPressATag(onLinkPress),
  };
  const inherited = context.inherit({ style: {} }, body);
  return (
    <HtmlContext value={context}>
      <View style={[stylesBase.root, style]}>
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

/** Replaces a font size without a line height by the nearest step of the type scale. */
const withLineHeight = (style: TextStyle = {}) =>
  style.fontSize && !style.lineHeight ? { ...style, ...findNearestStep(style.fontSize) } : style;

/** Renders nodes below each other, in groups: a paragraph of text, a row of pictures, or a block element. */
function Stack({ nodes, inherited }: GroupProps) {
  const allGroups = groupByFlow(nodes);
  // The first render only contains the start, since a long text such as the terms would block the page.
  const isLong = allGroups.length > FIRST_SCREENFUL;
  const renderedCount = useDeferredValue(allGroups.length, isLong ? FIRST_SCREENFUL : undefined);
  const groups = allGroups.slice(0, renderedCount).map(({ id, flow, nodes }, index) => {
    const Group = groupComponents[flow];
    return (
      <Fragment key={id}>
        {/* An empty view doubles the column's gap above a heading. */}
        {index > 0 && getElements(nodes).some(({ tag }) => getHeadingLevel(tag)) && <View />}
        <Group nodes={nodes} inherited={inherited} />
      </Fragment>
    );
  });
  return groups.length > 1 ? <View style={stylesBase.column}>{groups}</View> : groups;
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

function InlineNodes({ nodes }: { nodes: HtmlNode[] }) {
  return (
    <TextPart>
      {groupByFlow(nodes).map(({ id, nodes }, index) => (
        <Fragment key={id}>
          {index > 0 && '\n'}
          {nodes.map((node) => ('text' in node ? node.text : <InlineElement key={node.id} element={node} />))}
        </Fragment>
      ))}
    </TextPart>
  );
}

function InlineElement({ element }: { element: HtmlElement }) {
  const { getStyle, openLink } = useContext(HtmlContext);
  const content = <InlineNodes nodes={element.children} />;
  const style = getStyle(element);
  if (element.tag !== 'a') return <Text style={style}>{content}</Text>;
  return (
    <PressableText accessibilityRole="link" onPress={() => openLink(element.attributes.href)} style={style}>
      {content}
    </PressableText>
  );
}

/** A row of pictures, and of elements that contain only pictures, such as links. */
function Pictures({ nodes, inherited }: GroupProps) {
  const { font, inherit, openLink } = useContext(HtmlContext);
  const { href, style } = inherited;
  return (
    <View style={[stylesBase.pictures, (style.textAlign ?? font.align) === 'center' && stylesBase.centred]}>
      {getElements(nodes).map((element) =>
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
  const [element] = getElements(nodes);
  if (!element) return null;
  const Content = blocks.get(element.tag) ?? Container;
  return <Content element={element} inherited={inherit(inherited, element)} />;
}

function Container({ element, inherited }: BlockProps) {
  return <Stack nodes={element.children} inherited={inherited} />;
}

function List({ element, inherited }: BlockProps) {
  const { font, inherit } = useContext(HtmlContext);
  const markers = getMarkers(element);
  const maxMarkerLength = Math.max(0, ...[...markers.values()].map((marker) => marker.length));
  return (
    <View role="list" style={stylesBase.list}>
      {/* Each `li` is a group of its own. */}
      {groupByFlow(element.children).map(({ id, nodes }) => {
        const [item] = getElements(nodes);
        return (
          <View key={id} role="listitem" style={stylesBase.item}>
            <Typography
              {...font}
              // All markers get the estimated width of the longest one, so that the items are aligned.
              style={[item && inherit(inherited, item).style, { minWidth: maxMarkerLength && 8 + 8 * maxMarkerLength }]}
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
  const { getStyle, inherit } = useContext(HtmlContext);
  const measureLongestWord = (nodes: HtmlNode[], fontSize = 0): number =>
    Math.max(
      0,
      ...nodes.flatMap((node) =>
        'text' in node
          ? node.text.split(/\s/).map((word) => getWordWidth(word, fontSize))
          : measureLongestWord(node.children, getStyle(node).fontSize ?? fontSize),
      ),
    );
  const isRowOrSection = (node: HtmlNode) => 'tag' in node && /^(thead|tbody|tfoot|tr)$/.test(node.tag);
  const getRows = (parent: HtmlElement): HtmlElement[] =>
    getElements(parent.children.filter(isRowOrSection)).flatMap((child) =>
      child.tag === 'tr' ? child : getRows(child),
    );

  const rows = getRows(element).map((row) =>
    // Each cell is a group of its own.
    groupByFlow(row.children).map(({ id, nodes }) => {
      const [cell] = getElements(nodes);
      return {
        id,
        isHead: cell?.tag === 'th',
        text: nodes.map(getText).join(''),
        wordWidth: measureLongestWord(nodes, inherited.style.fontSize),
        columnSpan: readSpan(cell?.attributes.colspan),
        rowSpan: readSpan(cell?.attributes.rowspan),
        content: <Stack nodes={nodes} inherited={inherit(inherited, row)} />,
      };
    }),
  );
  // The caption, and any content outside the rows, which browsers also show above the table.
  const contentAbove = element.children.filter((node) => !isRowOrSection(node));
  return (
    <View style={stylesBase.column}>
      <Stack nodes={contentAbove} inherited={inherited} />
      {rows.length > 0 && <HtmlTable rows={rows} />}
    </View>
  );
}

const readSpan = (value?: string) => Math.min(Math.max(Number(value) || 1, 1), 100);

function Line() {
  return <View style={[stylesBase.line, { backgroundColor: useColorTheme('secondary-5') }]} />;
}

const groupComponents: Record<Flow, ComponentType<GroupProps>> = { text: Paragraph, picture: Pictures, block: Block };

const blocks = new Map<string, ComponentType<BlockProps>>([
  ['ul', List],
  ['ol', List],
  ['table', Table],
  ['hr', Line],
]);

const getHeadingLevel = (tag: string) => (/^h[1-6]$/.test(tag) ? Number(tag[1]) : undefined);

const getElements = (nodes: HtmlNode[]) => nodes.filter((node) => 'tag' in node);

const stylesBase = StyleSheet.create({
  // In a centred column, the text would become as wide as its widest picture.
  root: { maxWidth: '100%' },
  column: { gap: 12 },
  pictures: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 12, maxWidth: '100%' },
  centred: { justifyContent: 'center' },
  line: { height: 1 },
  list: { gap: 8 },
  item: { flexDirection: 'row' },
  itemContent: { flex: 1 },
});
