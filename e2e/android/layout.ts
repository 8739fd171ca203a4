/*
 * This code computes where each view would be on the screen, from the tree of views and their
 * styles. `createLayout` loads Yoga once and returns a function that builds a new tree of nodes on
 * each call, calculates it and reads the frames by tag. Styles reach the nodes through the
 * `setters` table, which is filled once when the module loads. Texts and controls have no size of
 * their own in Yoga, so `measure` estimates it from the number of letters.
 */
import type * as YogaModule from 'yoga-layout/load';

export interface View {
  /**
   * Identifies the view in the map of frames, so it must be unique among the views of one layout.
   */
  tag: number;
  name: string;
  props: Record<string, unknown>;
  /** React's reference to the view, passed back with its events. */
  handle: unknown;
  children: View[];
}

/** Left, top, width and height, in dp. */
export type Frame = [number, number, number, number];

// The package is an ES module, which Jest can't load.
const yoga: typeof YogaModule = process.getBuiltinModule('node:module').createRequire(__filename)('yoga-layout/load');
const { Align, BoxSizing, Direction, Display, Edge, Errata, FlexDirection, Gutter, Justify } = yoga;
const { MeasureMode, Overflow, PositionType, Wrap } = yoga;

/** Heights of the status bar and the navigation bar. */
export const INSETS = { top: 48, bottom: 24, left: 0, right: 0 };

type Yoga = Awaited<ReturnType<typeof yoga.loadYoga>>;
type Node = ReturnType<Yoga['Node']['create']>;
type Style = Record<string, unknown>;

/** Returns a function that lays out views with Yoga, React Native's layout engine. */
export async function createLayout(width: number, height: number) {
  const library = await yoga.loadYoga();
  const config = library.Config.create();
  config.setErrata(Errata.All);

  const newNode = (style: Style) => {
    const node = library.Node.create(config);
    node.setPositionType(PositionType.Relative);
    // The props of a view are passed in as they are. Names without a setter, such as `testID`, are
    // skipped.
    for (const [name, value] of Object.entries(style)) setters[name]?.(node, value as never);
    return node;
  };

  /** Returns the frame of each view, relative to its parent. */
  return (roots: View[]) => {
    const nodes = new Map<number, Node>();
    const add = (view: View, parent: Node) => {
      const node = newNode(styleOf(view));
      nodes.set(view.tag, node);
      parent.insertChild(node, parent.getChildCount());
      // Yoga allows no children in a node that measures itself. Texts nested in a text therefore
      // get no frame, and count only through `textOf`.
      if (isMeasured(view)) {
        // For the parts of a drawing the last branch does nothing: an RNSVG view gets a frame, but
        // its children don't.
        node.setMeasureFunc((...limits) => measure(view, ...limits));
      } else if (!view.name.startsWith('RNSVG')) {
        for (const child of view.children) add(child, node);
      }
    };
    // The root has no tag and so never appears in the result. Its fixed size is what percentages
    // and stretched views relate to.
    const screen = newNode({ width, height });
    for (const root of roots) add(root, screen);
    screen.calculateLayout(width, height, Direction.LTR);
    const frames = new Map<number, Frame>();
    for (const [tag, node] of nodes) {
      // Yoga gives positions relative to the parent, so a place on the screen is the sum over all
      // ancestors.
      const { left, top, width, height } = node.getComputedLayout();
      frames.set(tag, [left, top, width, height]);
    }
    // The nodes live in WebAssembly memory, which the garbage collector doesn't free. The frames
    // must have been copied by now.
    screen.freeRecursive();
    return frames;
  };

  function styleOf({ name, props }: View): Style {
    // A modal covers the screen wherever it stands in the tree. The size is that given to
    // `createLayout`, not one from the props.
    if (name === 'RCTModalHostView') return { position: 'absolute', width, height };
    if (name !== 'RNCSafeAreaView') return props;
    // The insets come last, so they replace a top or bottom padding of the view.
    return { ...props, paddingTop: INSETS.top, paddingBottom: INSETS.bottom };
  }
}

export const isText = ({ name }: View) => name === 'RCTText' || name === 'RCTVirtualText';

/**
 * A view with its own `text` gives just that. Otherwise the texts of all descendants are joined in
 * order, and a view without any gives an empty string.
 */
export const textOf = ({ props, children }: View): string =>
  typeof props.text === 'string' ? props.text : children.map(textOf).join('');

const isMeasured = ({ name }: View) => ['RCTText', 'AndroidTextInput', 'AndroidSwitch'].includes(name);

/** Estimates the size of a text or control. Tests only need to know whether it has any. */
function measure(view: View, width: number, widthMode: number, height: number, heightMode: number) {
  // Without styles a line is 14 × 1.2 = 16.8 dp high.
  const { fontSize = 14, lineHeight = Number(fontSize) * 1.2, numberOfLines } = view.props;
  const text = view.name === 'AndroidSwitch' ? '_____' : view.name === 'RCTText' ? textOf(view) : 'Text';
  const letter = Number(fontSize) * 0.55;
  // The limit is at least one letter wide, which avoids a division by zero below. Without a limit
  // each line stays whole.
  const limit = widthMode === MeasureMode.Undefined ? Infinity : Math.max(width, letter);
  const lines = text ? text.split('\n').map((line) => line.length * letter) : [];
  // At font size 14 a letter takes 7.7, so 'Menu' is 30.8 wide. With a limit of 20 it wraps into 2
  // lines and wants a height of 33.6. A blank line still counts as one, but an empty text has
  // none.
  const count = lines.reduce((sum, line) => sum + Math.max(1, Math.ceil(line / limit)), 0);
  // A missing or zero `numberOfLines` sets no maximum.
  const wanted = Math.min(count, Number(numberOfLines) || Infinity) * Number(lineHeight);
  return {
    width: widthMode === MeasureMode.Exactly ? width : Math.min(Math.max(0, ...lines), limit),
    height:
      heightMode === MeasureMode.Undefined
        ? wanted
        : heightMode === MeasureMode.Exactly
          ? height
          : Math.min(wanted, height),
  };
}

/** Converts a style value to Yoga's enum key: `flex-start` to `FlexStart`. */
const pascalCase = (text: string) => text.replace(/(?:^|-)(\w)/g, (_, letter: string) => letter.toUpperCase());

/** Yoga's setters by the names of React Native's styles. */
const setters = createSetters();

function createSetters() {
  const setters: Record<string, (node: Node, value: never) => void> = {};
  const keywords = {
    ...{ FlexDirection, JustifyContent: Justify, AlignItems: Align, AlignSelf: Align, AlignContent: Align },
    ...{ PositionType, FlexWrap: Wrap, Overflow, Display, BoxSizing },
  };
  for (const [name, values] of Object.entries(keywords)) {
    const style = name === 'PositionType' ? 'position' : name[0]?.toLowerCase() + name.slice(1);
    setters[style] = (node, value: string) => {
      // Yoga spells this key `NoWrap`, which `pascalCase` can't derive from 'nowrap'. Other values
      // follow the rule, as 'space-between' becomes `SpaceBetween`. An unknown value leaves the
      // node unchanged.
      const known = (values as Record<string, unknown>)[value === 'nowrap' ? 'NoWrap' : pascalCase(value)];
      if (known !== undefined) node[`set${name}` as 'setDisplay'](known as never);
    };
  }
  for (const name of ['Width', 'Height', 'MinWidth', 'MinHeight', 'MaxWidth', 'MaxHeight', 'FlexBasis'] as const) {
    setters[name[0]?.toLowerCase() + name.slice(1)] = (node, value) => node[`set${name}`](value);
  }
  for (const name of ['Flex', 'FlexGrow', 'FlexShrink', 'AspectRatio'] as const) {
    setters[name[0]?.toLowerCase() + name.slice(1)] = (node, value) => node[`set${name}`](Number(value));
  }
  for (const [name, gutter] of Object.entries({ gap: Gutter.All, columnGap: Gutter.Column, rowGap: Gutter.Row })) {
    setters[name] = (node, value) => node.setGap(gutter, value);
  }
  for (const side of ['Left', 'Top', 'Right', 'Bottom', 'Start', 'End', 'Horizontal', 'Vertical', ''] as const) {
    // The empty side stands for all edges and yields the plain names `margin`, `padding` and
    // `borderWidth`. Yoga prefers a specific edge to an axis, and an axis to all edges, so the
    // order of the styles doesn't matter.
    const edge = Edge[side || 'All'];
    setters[`margin${side}`] = (node, value) => node.setMargin(edge, value);
    setters[`padding${side}`] = (node, value) => node.setPadding(edge, value);
    setters[`border${side}Width`] = (node, value) => node.setBorder(edge, Number(value));
    // There are no position styles for the axes: `horizontal` is a prop of lists.
    if (edge < Edge.Horizontal || !side)
      setters[side.toLowerCase() || 'inset'] = (node, value) => node.setPosition(edge, value);
  }
  return setters;
}
