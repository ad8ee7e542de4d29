import type {Engine} from '../system/Engine';
import {ownBehaviours} from './behaviours';
import {isMeasured, prepareLayout, style} from './layout';
import {WINDOW} from './measures';
import {isModal, isWithin, type Place, type Props, type ShadowNode, View} from './View';

type TellEvent = (handle: object, name: string, payload: object) => void;
/** React refers to a view by its newest node. A reference without a `view` means the window itself. */
type Reference = Partial<ShadowNode>;

/** What a native view does itself when React creates, changes, moves or removes it, or sends it a command. */
export interface Behaviour {
  come?(view: View): void;
  change?(view: View): void;
  move?(view: View): void;
  go?(view: View): void;
  obey?(view: View, command: string, given: unknown[]): void;
}

/** The value of `Node.DOCUMENT_POSITION_CONTAINED_BY` in browsers. */
const CONTAINED_BY = 16;

/** Nodes with these names aren't views, but parts of the text that contains them. */
const TEXTS = new Set(['RCTRawText', 'RCTVirtualText']);

/** Replaces React Native's native renderer: creates the views, lays them out, and sends their events. */
export class Window {
  readonly root = new View(1, 'Root', {});
  readonly behaviours: Record<string, Behaviour | undefined> = ownBehaviours(this);
  statusBarStyle = 'dark-content';
  /** The field that has the focus. While there is one, the keyboard is open. */
  focused?: View;
  /** The number of changes. While it grows, something on the screen is still moving. */
  changes = 0;

  private readonly views = new Map<number, View>();
  private tell: TellEvent = () => {};

  constructor(readonly engine: Engine) {}

  async prepare() {
    await prepareLayout();
    this.root.node = {view: this.root, props: WINDOW, children: []};
    style(this.root);
  }

  send(view: View, name: string, payload: object = {}) {
    this.engine.enter(() => this.tell(view.handle, name, this.engine.own({...payload, target: view.tag})));
  }

  /** Sends an event later, as Android's own thread does. Does nothing if the view has been removed by then. */
  sendSoon(view: View, name: string, payload?: object) {
    setTimeout(() => {
      if (view.node) this.send(view, name, payload);
    });
  }

  *all(from = this.root): Generator<View> {
    yield from;
    for (const child of from.children) yield* this.all(child);
  }

  /** The position of a view in the window, including scrolling and transforms. */
  placeOf(view: View): Place {
    const {width, height} = view.place;
    let [left, top] = [0, 0];
    for (let each: View | undefined = view; each; each = outerOf(each)) {
      const moved = movedBy(each);
      const scroll = outerOf(each)?.scroll;
      left += each.place.left + moved.x - (scroll?.x ?? 0);
      top += each.place.top + moved.y - (scroll?.y ?? 0);
    }
    return {left, top, width, height};
  }

  readonly fabric = {
    createNode: (tag: number, name: string, _root: number, props: Props, handle: object): ShadowNode => {
      const view = new View(tag, name, handle);
      this.views.set(tag, view);
      return {view, props: withoutNull(props), children: []};
    },
    cloneNode: (node: ShadowNode) => ({...node}),
    cloneNodeWithNewChildren: (node: ShadowNode, children: ShadowNode[] = []) => ({...node, children}),
    cloneNodeWithNewProps: (node: ShadowNode, changed: Props) => ({...node, props: changedProps(node, changed)}),
    cloneNodeWithNewChildrenAndProps: (node: ShadowNode, changed: Props) => ({
      ...node,
      props: changedProps(node, changed),
      children: [],
    }),
    createChildSet: (): ShadowNode[] => [],
    appendChild: (parent: ShadowNode, child: ShadowNode) => {
      parent.children.push(child);
      return parent;
    },
    appendChildToSet: (all: ShadowNode[], child: ShadowNode) => void all.push(child),
    completeRoot: (_root: number, children: ShadowNode[]) => this.show(children),
    registerEventHandler: (tell: TellEvent) => {
      this.tell = tell;
    },
    measure: (of: Reference, tell: (...place: number[]) => void) => {
      const {left, top} = viewOf(of, this.root).place;
      const [x, y, width, height] = this.rectOf(of);
      tell(left, top, width, height, x, y);
    },
    measureInWindow: (of: Reference, tell: (...place: number[]) => void) => tell(...this.rectOf(of)),
    measureLayout: (of: Reference, from: Reference, _fail: unknown, tell: (...place: number[]) => void) => {
      const outer = laidOutAt(viewOf(from, this.root));
      const {left, top} = laidOutAt(viewOf(of, this.root));
      const {width, height} = viewOf(of, this.root).place;
      tell(left - outer.left, top - outer.top, width, height);
    },
    getBoundingClientRect: (of: Reference) => this.rectOf(of),
    configureNextLayoutAnimation: (_config: object, done = () => {}) => void setTimeout(() => this.engine.enter(done)),
    sendAccessibilityEvent: () => {},
    findShadowNodeByTag_DEPRECATED: (tag: number) => this.views.get(tag)?.node,
    setNativeProps: (of: Reference, props: Props) => this.change(viewOf(of, this.root), props),
    dispatchCommand: (of: Reference, command: string, given: unknown[]) => {
      const view = viewOf(of, this.root);
      this.behaviours[view.name]?.obey?.(view, command, given);
    },
    setIsJSResponder: () => {},
    findNodeAtPoint: () => {},
    compareDocumentPosition: (of: Reference, other: Reference) =>
      isWithin(viewOf(other, this.root), viewOf(of, this.root)) ? CONTAINED_BY : 0,
    unstable_DefaultEventPriority: 0,
    unstable_DiscreteEventPriority: 1,
    unstable_ContinuousEventPriority: 2,
    unstable_IdleEventPriority: 3,
    unstable_getCurrentEventPriority: () => 0,
  };

  /** The functions behind the refs of components, such as `ref.current.parentNode`. */
  readonly dom = {
    ...this.fabric,
    linkRootNode: () => this.root.node,
    isConnected: (of: Reference) => !!viewOf(of, this.root).node,
    getParentNode: (of: Reference) => viewOf(of, this.root).parent?.handle,
    getChildNodes: (of: Reference) => viewOf(of, this.root).children.map(({handle}) => handle),
    getScrollPosition: (of: Reference) => Object.values(viewOf(of, this.root).scroll),
    getInnerSize: (of: Reference) => this.rectOf(of).slice(2),
    getTagName: (of: Reference) => `RN:${viewOf(of, this.root).name}`,
    getTextContent: (of: Reference) => textOf(viewOf(of, this.root)),
  };

  private rectOf(of: Reference) {
    const {left, top, width, height} = this.placeOf(viewOf(of, this.root));
    return [left, top, width, height];
  }

  private show(children: ShadowNode[]) {
    const added: View[] = [];
    this.take({view: this.root, props: WINDOW, children}, added);
    this.arrange();
    for (const view of added) this.behaviours[view.name]?.come?.(view);
  }

  /** Applies a node to its view, and does the same for all children that have changed. */
  private take(node: ShadowNode, added: View[]) {
    const {view} = node;
    const before = view.node;
    if (before === node) return;
    view.node = node;
    if (!before) added.push(view);
    if (before?.props !== node.props || isMeasured(view)) style(view);
    if (before && before.props !== node.props) this.behaviours[view.name]?.change?.(view);
    if (isMeasured(view)) return;

    const shown = node.children.filter(child => !TEXTS.has(child.view.name));
    for (const child of shown) this.take(child, added);
    this.place(
      view,
      shown.map(child => child.view),
    );
  }

  private place(parent: View, children: View[]) {
    const before = parent.children;
    if (children.length === before.length && children.every((child, at) => child === before[at])) return;
    for (const child of before) if (child.yoga) parent.yoga?.removeChild(child.yoga);
    for (const child of before) if (!children.includes(child)) this.drop(child);
    for (const [at, child] of children.entries()) {
      child.parent = parent;
      if (child.yoga) parent.yoga?.insertChild(child.yoga, at);
    }
    parent.children = children;
  }

  private drop(view: View) {
    for (const child of view.children) this.drop(child);
    this.behaviours[view.name]?.go?.(view);
    this.views.delete(view.tag);
    view.yoga?.free();
    Object.assign(view, {yoga: undefined, node: undefined, parent: undefined, children: []});
  }

  private arrange() {
    this.changes++;
    this.root.yoga?.calculateLayout(WINDOW.width, WINDOW.height);
    this.readPlace(this.root);
  }

  private readPlace(view: View) {
    const {yoga, place: before} = view;
    if (!yoga?.hasNewLayout()) return;
    yoga.markLayoutSeen();
    const {width, height, ...corner} = yoga.getComputedLayout();
    const {left, top} = isModal(view) ? {left: 0, top: 0} : corner;
    view.place = {left, top, width, height};
    for (const child of view.children) this.readPlace(child);

    const isSame = left === before.left && top === before.top && width === before.width && height === before.height;
    if (isSame && view.isPlaced) return;
    view.isPlaced = true;
    if (view.props.onLayout) this.sendSoon(view, 'topLayout', {layout: {x: left, y: top, width, height}});
    this.behaviours[view.name]?.move?.(view);
  }

  change(view: View, props: Props) {
    Object.assign(view.direct, props);
    if (!view.yoga) return;
    style(view);
    this.arrange();
  }
}

/** The view that a view's position is relative to. Modals have none, as they cover the whole window. */
const outerOf = (view: View) => (isModal(view) ? undefined : view.parent);

const viewOf = ({view}: Reference, root: View) => view ?? root;

/** React sends null for a prop that was removed. */
const withoutNull = (props: Props | null) =>
  Object.fromEntries(Object.entries(props ?? {}).filter(([, value]) => value != null));

function changedProps({view, props}: ShadowNode, changed: Props) {
  for (const name in changed) delete view.direct[name];
  return withoutNull({...props, ...changed});
}

/** The position of a view without scrolling and transforms. Lists need it to calculate the positions of their rows. */
function laidOutAt(view: View): {left: number; top: number} {
  const {left, top} = view.place;
  const parent = outerOf(view);
  const outer = parent ? laidOutAt(parent) : {left: 0, top: 0};
  return {left: outer.left + left, top: outer.top + top};
}

export function movedBy({props: {transform}}: View) {
  const moves: Props[] = Array.isArray(transform) ? transform : [];
  return {
    x: moves.reduce((sum, {translateX = 0}) => sum + translateX, 0),
    y: moves.reduce((sum, {translateY = 0}) => sum + translateY, 0),
  };
}

export function textOf(view: View): string {
  const read = ({view: {name}, props, children}: ShadowNode): string =>
    name === 'RCTRawText' ? props.text : children.map(read).join('');
  return view.node ? read(view.node) : '';
}
