import type {Engine} from '../system/Engine';
import {isMeasured, prepareLayout, style} from './layout';
import {BARS, KEYBOARD_HEIGHT, WINDOW} from './measures';
import {type Place, type Props, type ShadowNode, View, within} from './View';

type TellEvent = (handle: object, name: string, payload: object) => void;
type Reference = ShadowNode | {view?: View};

/** What a kind of view does by itself, without being drawn anew. */
export interface Behaviour {
  come?(view: View): void;
  change?(view: View): void;
  go?(view: View): void;
  obey?(view: View, command: string, given: unknown[]): void;
}

const RAW_TEXT = new Set(['RCTRawText', 'RCTVirtualText']);

/** Where the phone draws: what React describes is laid out at once, and told of as Android tells. */
export class Window {
  readonly root = new View(1, 'Root', {});
  statusBarStyle = 'dark-content';
  focused?: View;
  /** Changes with every commit, so that a test can tell whether something still moves. */
  changes = 0;

  readonly behaviours: Record<string, Behaviour | undefined> = {};

  private readonly views = new Map<number, View>();
  private tell: TellEvent = () => {};
  private insets = new WeakMap<View, string>();

  constructor(private readonly engine: Engine) {}

  async prepare() {
    await prepareLayout();
    this.root.node = {view: this.root, props: {...WINDOW}, children: []};
    style(this.root);
  }

  /** An event of a view, such as a touch. */
  send(view: View, name: string, payload: object) {
    this.engine.enter(() => this.tell(view.handle, name, this.engine.own({...payload, target: view.tag})));
  }

  // What React calls.

  readonly fabric = {
    createNode: (tag: number, name: string, _root: number, props: Props, handle: object): ShadowNode => {
      const view = new View(tag, name, handle);
      this.views.set(tag, view);
      return {view, props: clean(props), children: []};
    },
    cloneNode: (node: ShadowNode) => ({...node}),
    cloneNodeWithNewChildren: (node: ShadowNode, children: ShadowNode[] = []) => ({...node, children}),
    cloneNodeWithNewProps: (node: ShadowNode, changed: Props) => ({...node, props: clean({...node.props, ...changed})}),
    cloneNodeWithNewChildrenAndProps: (node: ShadowNode, changed: Props) => ({
      ...node,
      props: clean({...node.props, ...changed}),
      children: [],
    }),
    createChildSet: (): ShadowNode[] => [],
    appendChild: (parent: ShadowNode, child: ShadowNode) => {
      parent.children.push(child);
      return parent;
    },
    appendChildToSet: (all: ShadowNode[], child: ShadowNode) => void all.push(child),
    completeRoot: (_root: number, children: ShadowNode[]) =>
      this.show({view: this.root, props: (this.root.node as ShadowNode).props, children}),
    registerEventHandler: (tell: TellEvent) => {
      this.tell = tell;
    },
    measure: (of: Reference, tell: (...place: number[]) => void) => {
      const view = this.viewOf(of);
      const {left, top, width, height} = this.placeOf(view);
      tell(view.place.left, view.place.top, width, height, left, top);
    },
    measureInWindow: (of: Reference, tell: (...place: number[]) => void) => {
      const {left, top, width, height} = this.placeOf(this.viewOf(of));
      tell(left, top, width, height);
    },
    measureLayout: (of: Reference, from: Reference, _fail: unknown, tell: (...place: number[]) => void) => {
      const outer = laidOutAt(this.viewOf(from));
      const inner = laidOutAt(this.viewOf(of));
      const {width, height} = this.viewOf(of).place;
      tell(inner.left - outer.left, inner.top - outer.top, width, height);
    },
    getBoundingClientRect: (of: Reference) => this.rectOf(of),
    configureNextLayoutAnimation: (_config: object, done?: () => void) =>
      void setTimeout(() => this.engine.enter(() => done?.())),
    sendAccessibilityEvent: () => {},
    findShadowNodeByTag_DEPRECATED: (tag: number) => this.views.get(tag)?.node,
    setNativeProps: (of: Reference, props: Props) => this.change(this.viewOf(of), props),
    dispatchCommand: (of: Reference, command: string, given: unknown[]) =>
      this.command(this.viewOf(of), command, given),
    setIsJSResponder: () => {},
    findNodeAtPoint: () => {},
    compareDocumentPosition: () => 0,
    unstable_DefaultEventPriority: 0,
    unstable_DiscreteEventPriority: 1,
    unstable_ContinuousEventPriority: 2,
    unstable_IdleEventPriority: 3,
    unstable_getCurrentEventPriority: () => 0,
  };

  readonly dom = {
    ...this.fabric,
    linkRootNode: () => this.root.node,
    isConnected: (of: Reference) => !!this.viewOf(of).node,
    getParentNode: (of: Reference) => this.viewOf(of).parent?.handle,
    getChildNodes: (of: Reference) => this.viewOf(of).children.map(({handle}) => handle),
    getScrollPosition: (of: Reference) => [this.viewOf(of).scroll.x, this.viewOf(of).scroll.y],
    getInnerSize: (of: Reference) => this.rectOf(of).slice(2),
    getTagName: (of: Reference) => `RN:${this.viewOf(of).name}`,
    getTextContent: (of: Reference) => textOf(this.viewOf(of)),
  };

  private viewOf = (of: Reference) => of.view ?? this.root;

  private rectOf(of: Reference) {
    const {left, top, width, height} = this.placeOf(this.viewOf(of));
    return [left, top, width, height];
  }

  /** Where a view lies in the window, moved and scrolled as it is. */
  placeOf(view: View): Place {
    const {width, height} = view.place;
    let [left, top] = [0, 0];
    for (let each: View | undefined = view; each; each = each.parent) {
      const moved = movedBy(each);
      left += each.place.left + moved.x - (each.parent?.scroll.x ?? 0);
      top += each.place.top + moved.y - (each.parent?.scroll.y ?? 0);
    }
    return {left, top, width, height};
  }

  // What has changed on the screen.

  private show(node: ShadowNode) {
    const added: View[] = [];
    this.adopt(node, added);
    this.arrange();
    for (const view of added) this.greet(view);
  }

  private adopt(node: ShadowNode, added: View[]) {
    const {view} = node;
    const before = view.node;
    if (before === node && view !== this.root) return;
    view.node = node;
    if (!before) added.push(view);
    if (before?.props !== node.props || !view.yoga || isMeasured(view)) style(view);
    if (before && before.props !== node.props) this.behaviours[view.name]?.change?.(view);
    if (isMeasured(view)) return;

    const children = node.children.filter(child => !RAW_TEXT.has(child.view.name)).map(child => child.view);
    const isSame =
      children.length === view.children.length && children.every((child, at) => child === view.children[at]);
    if (!isSame) {
      for (const child of view.children) if (child.yoga) view.yoga?.removeChild(child.yoga);
      for (const child of view.children) if (!children.includes(child)) this.drop(child);
      view.children = children;
    }
    for (const child of node.children) if (children.includes(child.view)) this.adopt(child, added);
    if (!isSame) {
      for (const [at, child] of children.entries()) {
        child.parent = view;
        if (child.yoga) view.yoga?.insertChild(child.yoga, at);
      }
    }
  }

  private drop(view: View) {
    for (const child of view.children) this.drop(child);
    if (this.focused === view) this.focus(undefined);
    this.behaviours[view.name]?.go?.(view);
    view.yoga?.free();
    view.yoga = undefined;
    view.node = undefined;
    view.parent = undefined;
    view.children = [];
    this.views.delete(view.tag);
  }

  /** Lays everything out, and tells those who want to know their place. */
  private arrange() {
    this.changes++;
    this.root.yoga?.calculateLayout(WINDOW.width, WINDOW.height);
    this.measure(this.root);
  }

  private measure(view: View) {
    const {yoga} = view;
    if (!yoga?.hasNewLayout()) return;
    yoga.markLayoutSeen();
    const {left, top, width, height} = yoga.getComputedLayout();
    const before = view.place;
    const isNew = before.left !== left || before.top !== top || before.width !== width || before.height !== height;
    view.place = {left, top, width, height};
    for (const child of view.children) this.measure(child);
    if (isNew || !view.direct.wasTold) this.tellPlace(view);
  }

  private tellPlace(view: View) {
    view.direct.wasTold = true;
    const {left: x, top: y, width, height} = view.place;
    if (view.props.onLayout) this.soon(view, () => this.send(view, 'topLayout', {layout: {x, y, width, height}}));
    if (view.name === 'RNCSafeAreaProvider') this.soon(view, () => this.tellInsets(view));
  }

  private soon(view: View, run: () => void) {
    setTimeout(() => {
      if (view.node) run();
    });
  }

  private tellInsets(view: View) {
    const {left: x, top: y, width, height} = this.placeOf(view);
    if (!height) return;
    const bottom = Math.max(Math.min(y + height - WINDOW.height, 0) + BARS.bottom, 0);
    const told = {insets: {top: Math.max(BARS.top - y, 0), right: 0, bottom, left: 0}, frame: {x, y, width, height}};
    if (this.insets.get(view) === JSON.stringify(told)) return;
    this.insets.set(view, JSON.stringify(told));
    this.send(view, 'topInsetsChange', told);
  }

  /** What some views do by themselves when they come. */
  private greet(view: View) {
    this.behaviours[view.name]?.come?.(view);
    if (view.name === 'RNSScreen') {
      this.soon(view, () => {
        this.send(view, 'topWillAppear', {});
        this.send(view, 'topAppear', {});
      });
    }
    if (view.name === 'RNCViewPager') {
      view.page = view.props.initialPage ?? 0;
      this.soon(view, () => this.send(view, 'topPageSelected', {position: view.page}));
    }
    if (view.props.autoFocus && view.name === 'AndroidTextInput') this.soon(view, () => this.focus(view));
  }

  /** Sets something past React. */
  change(view: View, props: Props) {
    Object.assign(view.direct, props);
    if (!view.yoga) return;
    style(view);
    this.arrange();
  }

  private command(view: View, command: string, given: unknown[]) {
    this.behaviours[view.name]?.obey?.(view, command, given);
    if (command === 'focus') this.focus(view);
    if (command === 'blur' && this.focused === view) this.focus(undefined);
    if (command === 'setTextAndSelection' && given[1] != null) this.change(view, {text: given[1]});
    if (command === 'scrollTo') this.scrollTo(view, given[0] as number, given[1] as number);
    if (command === 'scrollToEnd') this.scrollTo(view, Infinity, Infinity);
    if (command.startsWith('setPage')) this.turnTo(view, given[0] as number);
  }

  /** Puts the cursor into a field, for which the keyboard comes, or takes it away. */
  focus(view: View | undefined) {
    const before = this.focused;
    if (before === view) return;
    this.focused = view;
    if (before?.node) {
      this.send(before, 'topEndEditing', {text: before.props.text ?? ''});
      this.send(before, 'topBlur', {});
    }
    if (view) this.send(view, 'topFocus', {});
    if (!before === !view) return;
    const {width, height} = WINDOW;
    const screenY = height - BARS.bottom - KEYBOARD_HEIGHT;
    const endCoordinates = {screenX: 0, screenY, width, height: KEYBOARD_HEIGHT};
    if (view) this.engine.emit('keyboardDidShow', {endCoordinates, duration: 0, easing: 'keyboard'});
    else this.engine.emit('keyboardDidHide', {endCoordinates: {...endCoordinates, height: 0}, duration: 0});
  }

  scrollTo(view: View, x: number, y: number) {
    const {width = 0, height = 0} = view.children[0]?.place ?? {};
    const within = (wanted: number, most: number) => Math.max(0, Math.min(wanted, most));
    view.scroll = {x: within(x, width - view.place.width), y: within(y, height - view.place.height)};
    this.changes++;
    const payload = {
      contentOffset: view.scroll,
      contentSize: {width, height},
      layoutMeasurement: {width: view.place.width, height: view.place.height},
      contentInset: {top: 0, left: 0, bottom: 0, right: 0},
      zoomScale: 1,
    };
    this.soon(view, () => {
      this.send(view, 'topScroll', payload);
      this.send(view, 'topMomentumScrollEnd', payload);
    });
  }

  turnTo(pager: View, page: number) {
    pager.page = page;
    this.changes++;
    this.soon(pager, () => {
      this.send(pager, 'topPageScroll', {position: page, offset: 0});
      this.send(pager, 'topPageSelected', {position: page});
      this.send(pager, 'topPageScrollStateChanged', {pageScrollState: 'idle'});
    });
  }

  all() {
    return within(this.root);
  }
}

/** React tells of a removed property by null. */
const clean = (props: Props) => Object.fromEntries(Object.entries(props ?? {}).filter(([, value]) => value != null));

/** Where a view was laid out, however far it has been scrolled or moved since: lists count their rows from there. */
function laidOutAt(view: View) {
  let [left, top] = [0, 0];
  for (let each: View | undefined = view; each; each = each.parent) {
    left += each.place.left;
    top += each.place.top;
  }
  return {left, top};
}

/** How far a view's own transformation moves it. */
export function movedBy(view: View) {
  const moved = {x: 0, y: 0};
  const {transform} = view.props;
  for (const each of Array.isArray(transform) ? transform : []) {
    moved.x += Number(each.translateX ?? each.translate?.[0] ?? 0);
    moved.y += Number(each.translateY ?? each.translate?.[1] ?? 0);
  }
  return moved;
}

export const textOf = (view: View): string => {
  const read = (node: ShadowNode): string =>
    node.view.name === 'RCTRawText' ? node.props.text : node.children.map(read).join('');
  return view.node ? read(view.node) : '';
};
