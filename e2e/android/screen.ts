/*
 * Plays the native side of React Native's renderer without drawing anything. React builds views
 * through `manager` and hands over finished trees with `completeRoot`, which indexes them by tag
 * and schedules a layout. Measuring, pressing and searching for texts then work on that index, and
 * events return to React through the handler it has registered. The callbacks on `screen` do
 * nothing at first, so the phone must set them before the app starts.
 */
import { createLayout, type Frame, isText, textOf, type View } from './layout';
import { findInvalidProps } from './nativeTypes';

export type Screen = Awaited<ReturnType<typeof createScreen>>;
type Measured = (...place: number[]) => void;

export const WIDTH = 390;
export const HEIGHT = 844;

/** Receives the views that React renders, lays them out, and sends layout and touch events to the app. */
export async function createScreen() {
  const calculateFrames = await createLayout(WIDTH, HEIGHT);
  const roots = new Map<number, View[]>();
  // This map and `views` are rebuilt on every commit, so they hold the latest versions and no
  // removed views.
  let parents = new Map<number, View | undefined>();
  let views = new Map<number, View>();
  let frames = new Map<number, Frame>();
  // False from a commit until the next layout. It also tells whether a layout is already
  // scheduled.
  let isLaidOut = true;
  let handleEvent: (handle: unknown, event: string, value: object) => void = () => {};

  /** Updates the layout after changes, and sends `onLayout` events to the views whose frame has changed. */
  function updateLayout() {
    if (isLaidOut) return;
    isLaidOut = true;
    const before = frames;
    frames = calculateFrames([...roots.values()].flat());
    for (const { tag, props } of views.values()) {
      const frame = frames.get(tag);
      // Frames are compared as strings such as "0,10,390,44". A new view has no earlier frame,
      // which gives "undefined", so it gets its first event too.
      if (!props.onLayout || !frame || String(frame) === String(before.get(tag))) continue;
      const [x, y, width, height] = frame;
      // Deferred because a measuring call from the app can trigger this layout, and the event
      // shouldn't run inside that call. `fire` ignores the tag if the view is gone by then.
      screen.schedule(() => fire(tag, 'topLayout', { layout: { x, y, width, height } }));
    }
  }

  function completeRoot(root: number, children: View[]) {
    roots.set(root, children);
    const before = views;
    views = new Map();
    parents = new Map();
    const remember = (view: View, parent?: View) => {
      views.set(view.tag, view);
      parents.set(view.tag, parent);
      for (const child of view.children) remember(child, view);
    };
    for (const view of [...roots.values()].flat()) remember(view);
    // Clones keep their tag, so a view that was merely rendered again doesn't count as new.
    for (const view of views.values()) if (!before.has(view.tag)) screen.onMount(view);
    // Must be checked before the flag is cleared. Commits that follow while a layout is pending
    // share it instead of scheduling their own.
    if (isLaidOut) screen.schedule(updateLayout, 20);
    isLaidOut = false;
  }

  function fire(tag: number, event: string, value: object = {}) {
    const view = views.get(tag);
    if (view) handleEvent(view.handle, event, { target: tag, ...value });
  }

  const frameOf = ({ tag, props }: View): Frame => {
    // Brings a pending layout forward, so that measurements never use frames from before the last
    // commit.
    updateLayout();
    const [left, top, width, height] = frames.get(tag) ?? [0, 0, 0, 0];
    // Merges a list such as [{ translateX: 5 }, { scale: 2 }] into one object. Only translations
    // move the frame; here it shifts by 5 and keeps its size.
    const { translateX = 0, translateY = 0 } = Object.assign({}, ...[props.transform ?? []].flat());
    return [left + translateX, top + translateY, width, height];
  };

  /** Returns a view's frame on the screen. */
  function rectangle(view: View): Frame {
    let [left, top, width, height] = frameOf(view);
    // Frames are relative to the parent, so the offsets of all ancestors add up: a view at 10, 20
    // in a parent at 0, 100 is at 10, 120. Views directly below a root have no parent, which ends
    // the loop.
    for (let parent = parents.get(view.tag); parent; parent = parents.get(parent.tag)) {
      const [x, y] = frameOf(parent);
      left += x;
      top += y;
    }
    return [left, top, width, height];
  }

  /** Returns a view's frame relative to an ancestor. */
  function within(view: View, ancestor: View): Frame {
    const [x, y, width, height] = rectangle(view);
    const [left, top] = rectangle(ancestor);
    return [x - left, y - top, width, height];
  }

  const measures = {
    // Passes six numbers: the frame within the parent, then left and top on the screen.
    measure: (view: View, done: Measured) => done(...frameOf(view), ...rectangle(view).slice(0, 2)),
    measureInWindow: (view: View, done: Measured) => done(...rectangle(view)),
    measureLayout: (view: View, ancestor: View, _: unknown, done: Measured) => done(...within(view, ancestor)),
    getBoundingClientRect: rectangle,
  };

  function copy(view: View, changes: View['props'] | null, children = view.children): View {
    for (const error of findInvalidProps(view.name, changes ?? {})) screen.report(error);
    // Null or undefined removes a prop: { a: 1, b: 2 } changed by { b: null } leaves { a: 1 }. The
    // old view stays as it is, since React may still use it.
    const props = Object.entries({ ...view.props, ...changes }).filter(
      ([, value]) => value !== null && value !== undefined,
    );
    return { ...view, props: Object.fromEntries(props), children };
  }

  const nothing = () => {};
  /** The native UI manager that React Native's renderer calls. */
  const manager = {
    ...measures,
    createNode: (tag: number, name: string, _: number, props: View['props'], handle: unknown) =>
      copy({ tag, name, props: {}, handle, children: [] }, props),
    cloneNode: (view: View) => ({ ...view }),
    cloneNodeWithNewChildren: (view: View, children: View[] = []) => ({ ...view, children }),
    cloneNodeWithNewProps: (view: View, props: View['props']) => copy(view, props),
    // The children are optional.
    cloneNodeWithNewChildrenAndProps: (view: View, ...rest: unknown[]) =>
      copy(view, rest.pop() as View['props'], (rest.pop() as View[]) ?? []),
    appendChild: (parent: View, child: View) => {
      // Makes a new array, because `cloneNode` shares the children of the original. A `push` would
      // add the child to the older version as well.
      parent.children = [...parent.children, child];
      return parent;
    },
    createChildSet: () => [],
    appendChildToSet: (set: View[], child: View) => set.push(child),
    completeRoot,
    registerEventHandler: (handler: typeof handleEvent) => {
      handleEvent = handler;
    },
    getRelativeLayoutMetrics: within,
    setNativeProps: (view: View, props: View['props']) => {
      for (const error of findInvalidProps(view.name, props)) screen.report(error);
    },
    findNodeAtPoint: (_view: View, _x: number, _y: number, done: (view: null) => void) => done(null),
    compareDocumentPosition: () => 0,
    // Reads `onCommand` from `screen` at the time of the call. The callbacks are replaced after
    // creation, so a copy taken earlier would still do nothing.
    dispatchCommand: ({ tag }: View, command: string, args: unknown[]) => screen.onCommand(tag, command, args),
    ...{ configureNextLayoutAnimation: nothing, sendAccessibilityEvent: nothing, setIsJSResponder: nothing },
    ...{ unstable_DefaultEventPriority: 32, unstable_DiscreteEventPriority: 2, unstable_ContinuousEventPriority: 8 },
    ...{ unstable_IdleEventPriority: 268435456, unstable_getCurrentEventPriority: () => 32 },
  };

  const screen = {
    ...{ manager, measures, fire, rectangle },
    /** Returns the latest version of a view. React may still refer to an older one. */
    current: (view: View) => views.get(view.tag) ?? view,
    // Callbacks, set by the phone.
    report: (_fault: string) => {},
    schedule: (_task: () => void, _ms?: number) => {},
    onMount: (_view: View) => {},
    onCommand: (_tag: number, _command: string, _args: unknown[]) => {},
    /**
     * Returns all visible views, parents first. Views hidden from screen readers, such as covered ones, are optional.
     */
    shown(withHidden = false) {
      const list: View[] = [];
      const visit = (view: View) => {
        const { display, importantForAccessibility } = view.props;
        if (display === 'none' || (!withHidden && importantForAccessibility === 'no-hide-descendants')) return;
        list.push(view);
        // The parts of a text aren't listed, as `textOf` reads them from the outer view. Later
        // views lie on top, which is why the phone searches from the end.
        if (!isText(view)) view.children.forEach(visit);
      };
      [...roots.values()].flat().forEach(visit);
      return list;
    },
    /** Describes texts, images, fields and pages with an empty size. Browsers may show them anyway, phones don't. */
    findEmptyViews() {
      return screen.shown(true).flatMap((view) => {
        const [, , width, height] = frameOf(view);
        const content = contentOf(view);
        // One flat side is enough: 300 × 0 is reported. Views without content pass, including
        // texts of mere spaces, which `contentOf` trims to an empty string.
        return content && Math.min(width, height) < 1 ? [`${view.name} "${content}" is ${width} × ${height}`] : [];
      });
    },
  };
  return screen;
}

/** Returns a description of the view's own content, or nothing for a mere container. */
function contentOf(view: View) {
  if (view.name === 'RCTText') return textOf(view).trim();
  // Accepts a single source or a list, of which the first entry counts. An image without a URI has
  // no content.
  const [picture] = [view.props.source ?? view.props.src].flat() as ({ uri?: string } | undefined)[];
  if (/ExpoImage|RCTImageView/.test(view.name)) return picture?.uri;
  return /RNSVGSvgView|RNCWebView|AndroidTextInput|AndroidSwitch/.test(view.name) ? view.name : undefined;
}
