/*
 * Holds the state of what is open: layers own stacks, stacks own screens, and `layer` and `stack`
 * link back up. Values that views follow are in cells, while the plain fields change without
 * telling anyone. A layer takes its transitions and transparency from the first screen of its
 * front stack, and its readiness from that stack's screens.
 */
import {Cell} from './Cell';
import {loadedComponent} from './components';
import {mergeOptions} from './mergeOptions';
import type {AnimatedOperation, BottomTabOptions, ComponentLayout, Layout, OneScreen, Options} from './types';

export interface Transition {
  kind: 'fade' | 'slide';
  ms: number;
}

/**
 * Operations that are missing here, such as `setRoot`, take 0 ms unless the options name a
 * duration.
 */
const DEFAULT_MS: Partial<Record<AnimatedOperation, number>> = {push: 300, pop: 300, showModal: 300, dismissModal: 300};

/**
 * Shared by screens, stacks and layers, so a key is unique among all of them.
 */
let count = 0;

/** What one view moves: a screen in its stack, or a whole root or modal. Ids come back, keys never do. */
abstract class Item {
  readonly key = String(++count);
  openedBy: AnimatedOperation = 'setRoot';
  closedBy: AnimatedOperation = 'pop';
  isAtRest = false;

  abstract readonly isTransparent: boolean;
  protected abstract readonly shownOptions: Options;

  get enter() {
    return this.transitionOf(this.openedBy);
  }

  get exit() {
    return this.transitionOf(this.closedBy);
  }

  /**
   * A horizontal movement wins over a fade. For `push`, a `translationX` of 250 ms gives a slide
   * of 250 ms, only an `alpha` of 200 ms a fade of 200 ms, and neither a fade of 300 ms. An
   * `alpha` duration of 0 is kept, because `??` replaces only missing values.
   */
  private transitionOf(operation: AnimatedOperation): Transition {
    const {alpha, translationX} = this.shownOptions.animations?.[operation] ?? {};
    if (translationX) return {kind: 'slide', ms: translationX.duration};
    return {kind: 'fade', ms: alpha?.duration ?? DEFAULT_MS[operation] ?? 0};
  }
}

export class Screen extends Item {
  readonly id: string;
  readonly name: string;
  readonly props: Cell<object>;
  /** Everything that holds for the screen, defaults included. */
  readonly options = new Cell<Options>({});
  readonly isTransparent = false;
  /** Drawn in its place until its module is there. */
  replaced: Screen[] = [];
  stack?: Stack;
  isMounted = false;
  private ownOptions: Options;

  constructor({id, name, passProps = {}, options = {}}: ComponentLayout) {
    super();
    this.id = id ?? `component${this.key}`;
    this.name = name;
    this.props = new Cell(passProps);
    this.ownOptions = options;
  }

  get component() {
    return loadedComponent(this.name);
  }

  get isReady() {
    return Boolean(this.component);
  }

  /** Static options, below those of the layout and of later merges. */
  get own() {
    // Computed at each read, because a function's result depends on the current props. Until the
    // component has loaded, only the screen's own options count.
    const fixed = this.component?.options;
    return mergeOptions(typeof fixed === 'function' ? fixed(this.props.get()) : fixed, this.ownOptions);
  }

  merge(options: Options) {
    // Leaves the `options` cell as it is, so views that follow that cell don't see the change from
    // this call alone.
    this.ownOptions = mergeOptions(this.ownOptions, options);
  }

  protected get shownOptions() {
    return this.options.get();
  }
}

export class Stack {
  readonly key = String(++count);
  readonly id: string;
  options: Options;
  screens: Screen[];
  readonly drawn = new Cell<Screen[]>([]);
  readonly tab = new Cell<BottomTabOptions>({});
  layer?: Layer;

  constructor(layout: OneScreen | {stack: {id?: string; children: OneScreen[]; options?: Options}}) {
    // A single screen gets a stack of its own with the top bar hidden, so the rest of the code
    // deals only with stacks.
    const {id, children, options} =
      'stack' in layout ? layout.stack : {id: undefined, children: [layout], options: {topBar: {visible: false}}};
    this.id = id ?? `stack${this.key}`;
    this.options = options ?? {};
    this.screens = children.map(child => this.adopt(new Screen(child.component)));
  }

  /**
   * Only sets the link back to this stack; the caller must put the screen into `screens`.
   */
  adopt(screen: Screen) {
    screen.stack = this;
    return screen;
  }

  /**
   * A stack is found by its own id or by that of a screen in it.
   */
  holds(id: string) {
    return this.id === id || this.screens.some(screen => screen.id === id);
  }
}

/** The root or a modal: one stack, or one for each tab. */
export class Layer extends Item {
  readonly id: string;
  readonly hasTabs: boolean;
  options: Options;
  readonly stacks: Stack[];
  readonly selected: Cell<number>;
  replaced: Layer[] = [];
  private wasReady = false;

  constructor(layout: Layout) {
    super();
    const tabs = 'bottomTabs' in layout ? layout.bottomTabs : undefined;
    this.hasTabs = Boolean(tabs);
    this.id = tabs?.id ?? `layer${this.key}`;
    this.options = tabs?.options ?? {};
    // Without tabs, the whole layout becomes the only stack, at index 0, which is also where
    // `selected` then starts.
    this.stacks = (tabs?.children ?? [layout as Exclude<Layout, {bottomTabs: unknown}>]).map(child => new Stack(child));
    for (const stack of this.stacks) stack.layer = this;
    this.selected = new Cell(this.options.bottomTabs?.currentTabIndex ?? 0);
  }

  get front() {
    return this.stacks[this.selected.get()];
  }

  /** Ready once, always ready: a screen pushed later does not take the layer away. */
  get isReady() {
    // Only the selected tab counts, so screens in the other tabs don't hold the layer back. Once
    // this was true, `||=` no longer looks at the screens.
    this.wasReady ||= this.front.screens.every(screen => screen.isReady);
    return this.wasReady;
  }

  get isTransparent() {
    return this.shownOptions.modalPresentationStyle?.startsWith('over') ?? false;
  }

  protected get shownOptions() {
    // The bottom screen speaks for the layer, so pushing another onto it changes neither
    // transition nor transparency. An empty stack gives the defaults.
    return this.front.screens[0]?.options.get() ?? {};
  }
}

/**
 * Includes the screens of tabs that aren't selected, tab by tab.
 */
export const screensOf = (layer: Layer) => layer.stacks.flatMap(({screens}) => screens);
