import type {BottomTabOptions, Options, Presentation} from '@/platform/navigation/types';
import type {Layer} from './Layer';
import {mergeOptions} from './mergeOptions';
import type {Screen} from './Screen';
import type {Stack} from './Stack';
import {SubscribableValue} from './SubscribableValue';

/** The error message in place of a failed screen is white up to the top, so the status bar needs dark icons. */
const ON_WHITE: Options = {statusBar: {style: 'dark'}};

export class OpenScreens {
  /** The root, then the modals. */
  layers: Layer[] = [];
  overlays: Screen[] = [];
  defaults: Options = {};

  readonly drawnLayers = new SubscribableValue<Layer[]>([]);
  readonly drawnOverlays = new SubscribableValue<Screen[]>([]);
  /** True while the module of a screen that the member has opened is loading. */
  readonly isWaiting = new SubscribableValue(false);

  get root() {
    return this.layers[0];
  }

  get frontLayer() {
    return this.layers[this.layers.length - 1];
  }

  get screens(): Screen[] {
    return [...this.layers.flatMap(({screens}) => screens), ...this.overlays];
  }

  /** The screen that the member can use. Notices may lie above it, but let touches pass. */
  get front(): Screen | undefined {
    return this.overlays.findLast(({isCatchingTouches}) => isCatchingTouches) ?? this.frontLayer?.front.screens.at(-1);
  }

  screen(id: string): Screen | undefined {
    return this.screens.findLast(screen => screen.id === id);
  }

  /** Finds a layer by its own id, or by the id of a stack or screen in it. */
  layer(id: string): Layer | undefined {
    return this.layers.findLast(layer => layer.id === id || layer.stacks.some(stack => stack.holds(id)));
  }

  stack(id: string): Stack {
    const layer = this.layer(id);
    if (!layer) throw new Error(`No open stack holds the id "${id}"`);
    return layer.stacks.find(stack => stack.holds(id)) ?? layer.front;
  }

  presentation(id: string): Presentation | undefined {
    const screen = this.screen(id);
    if (!screen) return undefined;
    const {stack} = screen;
    if (!stack) return 'overlay';
    if (stack.screens[0] !== screen) return 'pushed';
    if (stack.layer === this.root) return 'root';
    return stack.layer?.isTransparent ? 'sheet' : 'modal';
  }

  refreshOptions(screens: Screen[]) {
    for (const {options, stack, own, hasFailed} of screens) {
      const signs = hasFailed && !stack?.layer?.isTransparent ? ON_WHITE : undefined;
      options.set(mergeOptions(this.defaults, stack?.layer?.options, stack?.options, own, signs));
    }
  }

  /** Removes screens that couldn't be loaded, and brings back the screens that they were going to replace. */
  takeAway(failed: Screen[]) {
    const replace = <T extends {replaced: T[]}>(items: T[], isGone: (item: T) => boolean): T[] =>
      items.flatMap(item => (isGone(item) ? item.replaced : [item]));

    this.overlays = replace(this.overlays, overlay => failed.includes(overlay));
    for (const {stack} of failed) if (stack) stack.screens = replace(stack.screens, screen => failed.includes(screen));
    this.layers = replace(this.layers, layer => layer.front.screens.length === 0);
  }

  redraw() {
    this.isWaiting.set(this.isLate);
    setIfOther(this.drawnOverlays, drawable(this.overlays));
    setIfOther(this.drawnLayers, drawable(this.layers));
    for (const {stacks, options} of this.layers) {
      for (const stack of stacks) {
        setIfOther(stack.drawn, drawable(stack.screens));
        setIfOther(stack.tab, this.tabOf(stack, options));
      }
    }
  }

  /**
   * Whether the member is waiting for the module of a screen. A new root doesn't count, because the old one is visible
   * until it is loaded. Neither do notices, because no tap opens them.
   */
  private get isLate() {
    const front = this.frontLayer;
    if (this.overlays.some(({isReady, isCatchingTouches}) => !isReady && isCatchingTouches)) return true;
    return front?.isReady ? front.front.screens.some(({isReady}) => !isReady) : front !== this.root;
  }

  /** All screens of a tab can set options for its button in the tab bar, even before they are rendered. */
  private tabOf(stack: Stack, layerOptions: Options): BottomTabOptions {
    const sources = [this.defaults, layerOptions, stack.options, ...stack.screens.map(({own}) => own)];
    return Object.assign({}, ...sources.map(({bottomTab}) => bottomTab));
  }
}

/** Until the module of an item is loaded, the items that it replaces are rendered. */
const drawable = <T extends {isReady: boolean; replaced: T[]}>(items: T[]): T[] =>
  items.flatMap(item => {
    if (!item.isReady) return drawable(item.replaced);
    item.replaced = [];
    return [item];
  });

function setIfOther<T extends object>(cell: SubscribableValue<T>, value: T) {
  const before = Object.entries(cell.get());
  const isSame =
    before.length === Object.keys(value).length && before.every(([key, old]) => old === value[key as keyof T]);
  if (!isSame) cell.set(value);
}
