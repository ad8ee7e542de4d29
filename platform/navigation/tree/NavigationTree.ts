import type {BottomTabsOptions, Layout, NavigationLayer, OneScreen, Options} from '@/platform/navigation/types';
import {BackPresses} from './BackPresses';
import {loadComponent, registerComponent, registerLater} from './components';
import {EventRegistry} from './EventRegistry';
import {Layer} from './Layer';
import {mergeOptions} from './mergeOptions';
import {newKey} from './newKey';
import {OpenScreens} from './OpenScreens';
import {partNames} from './partNames';
import {BACK, Screen} from './Screen';
import {ScreenObserver} from './ScreenObserver';
import type {Stack} from './Stack';

/**
 * Opens and closes screens. Only these functions change the tree of open screens, and the views render this tree.
 * Screens are compared as objects and not by id, because the tabs after a new login have the same ids as the old ones,
 * which may still be closing.
 */
export class NavigationTree implements Omit<NavigationLayer, 'constants'> {
  readonly open = new OpenScreens();
  private readonly registry = new EventRegistry();
  private readonly screenObserver = new ScreenObserver(this.open, this.registry);
  readonly backPresses = new BackPresses(this.open, () => this.goBack());

  registerComponent = registerComponent;
  registerLater = registerLater;

  /** If the modules can't be loaded now, they are loaded when the screens are opened. */
  prepare(...names: string[]) {
    for (const name of names) loadComponent(name).catch(() => undefined);
  }

  events = () => this.registry;

  setDefaultOptions(options: Options) {
    this.open.defaults = options;
    this.open.refreshOptions(this.open.screens);
    this.changed();
  }

  async setRoot({root}: {root: Layout}) {
    const layer = new Layer(root);
    layer.replaced = this.open.layers;
    this.open.layers = [layer];
    return this.showLayer(layer);
  }

  async showModal(layout: Layout) {
    const layer = new Layer(layout);
    layer.openedBy = 'showModal';
    layer.closedBy = 'dismissModal';
    this.open.layers = [...this.open.layers, layer];
    return this.showLayer(layer);
  }

  async push(componentId: string, {component}: OneScreen) {
    const stack = this.open.stack(componentId);
    const screen = stack.adopt(new Screen(component));
    screen.openedBy = 'push';
    stack.screens = [...stack.screens, screen];
    return this.show([screen]);
  }

  async setStackRoot(componentId: string, layout: OneScreen | OneScreen[]) {
    const stack = this.open.stack(componentId);
    const screens = [layout].flat().map(({component}) => stack.adopt(new Screen(component)));
    for (const screen of screens) screen.openedBy = 'setStackRoot';
    screens[0].replaced = stack.screens;
    stack.screens = screens;
    return this.show(screens);
  }

  /** Closes exactly this screen, even if another one was pushed on top of it in the meantime. */
  async pop(componentId: string, options?: Options) {
    const stack = this.open.stack(componentId);
    if (stack.screens.length === 1) throw new Error(`"${componentId}" is the only screen of its stack`);
    const screen = stack.screens.findLast(({id}) => id === componentId || stack.id === componentId);
    await this.closeScreens(stack, screen ? [screen] : [], options);
  }

  async popTo(componentId: string, options?: Options) {
    const stack = this.open.stack(componentId);
    const position = stack.screens.findLastIndex(({id}) => id === componentId);
    await this.closeScreens(stack, stack.screens.slice(position + 1), options);
  }

  async popToRoot(componentId: string, options?: Options) {
    const stack = this.open.stack(componentId);
    await this.closeScreens(stack, stack.screens.slice(1), options);
  }

  async dismissModal(componentId: string, options?: Options) {
    const layer = this.open.layer(componentId);
    if (!layer || layer === this.open.root) throw new Error(`"${componentId}" is in no modal`);
    await this.closeModals([layer], options);
  }

  async dismissAllModals(options?: Options) {
    await this.closeModals(this.open.layers.slice(1), options);
  }

  async showOverlay({component}: OneScreen) {
    const overlay = new Screen(component);
    this.open.overlays = [...this.open.overlays, overlay];
    return this.show([overlay]);
  }

  async dismissOverlay(componentId: string) {
    const overlay = this.open.overlays.findLast(({id}) => id === componentId);
    if (!overlay) throw new Error(`No overlay has the id "${componentId}"`);
    await this.closeOverlays([overlay]);
  }

  async dismissSheets(except: string[] = []) {
    await this.closeOverlays(
      this.open.overlays.filter(({isCatchingTouches, name}) => isCatchingTouches && !except.includes(name)),
    );
  }

  isSheetTypedIn = () => this.open.overlays.some(({isTypedIn}) => isTypedIn);

  mergeOptions(componentId: string, options: Options) {
    const screen = this.open.screen(componentId);
    const layer = this.open.layer(componentId);
    if (screen) {
      screen.merge(options);
      this.open.refreshOptions([screen]);
    } else if (layer) {
      const node = layer.stacks.find(({id}) => id === componentId) ?? layer;
      node.options = mergeOptions(node.options, options);
      this.open.refreshOptions(layer.screens);
    }
    if (layer && options.bottomTabs) this.selectTab(layer, askedTab(layer, options.bottomTabs));
    this.changed();
  }

  updateProps(componentId: string, props: object) {
    const screen = this.open.screen(componentId);
    screen?.props.set({...screen.props.get(), ...props});
    if (screen?.isNotice) this.raise(screen);
  }

  presentationOf = (componentId: string) => this.open.presentation(componentId);

  isInReach(componentId: string) {
    const screen = this.open.screen(componentId);
    return !!screen && screen.stack === screen.stack?.layer?.front;
  }

  selectTab(layer: Layer, index: number) {
    const before = layer.selected.get();
    if (index === before || !layer.stacks[index]) return;
    layer.selected.set(index);
    this.changed();
    this.registry.emit('tabSelected', {selectedTabIndex: index, unselectedTabIndex: before});
    // If the tab's module can't be loaded, the previous tab is selected again, and the next tap on the tab tries again.
    this.load(layer.front.screens).catch(() => layer.selected.get() === index && this.selectTab(layer, before));
  }

  /**
   * What the back button does if no component has handled the press. Returns false if there is nothing left to close.
   */
  goBack(): boolean {
    const layer = this.open.frontLayer;
    const {front} = this.open;
    if (!front) return false;
    if (!front.stack) {
      if (!front.isReady || front.hasFailed) void this.closeOverlays([front]);
      return true;
    }
    const isFirst = front === front.stack.screens[0];
    if (isFirst && layer === this.open.root) {
      if (!layer.selected.get()) return false;
      this.selectTab(layer, 0);
    } else if (front.wayBack) this.press(front, front.wayBack.id);
    else if (isFirst) void this.closeModals([layer]);
    else void this.closeScreens(front.stack, [front]);
    return true;
  }

  press(screen: Screen, buttonId: string) {
    if (buttonId !== BACK.id) this.registry.emit('buttonPressed', {componentId: screen.id, buttonId});
    else this.pop(screen.id).catch(() => undefined); // after a second tap, the screen is already closing
  }

  /** Called after the effects of the screen's components, which have then subscribed to its first "appeared". */
  reportMounted = (screen: Screen, isMounted: boolean) => {
    screen.isMounted = isMounted;
    this.screenObserver.look();
  };

  reportAtRest = (item: Screen | Layer) => {
    item.isAtRest = true;
    this.screenObserver.look();
  };

  /** Called when a screen has thrown an error during rendering. A notice is closed at once. */
  reportFailed(screen: Screen, error: unknown) {
    this.setFailed(screen, true);
    this.registry.emit('failed', {componentId: screen.id, componentName: screen.name, error});
    if (screen.isNotice) void this.closeOverlays([screen]);
  }

  setFailed(screen: Screen, hasFailed: boolean) {
    screen.hasFailed = hasFailed;
    this.open.refreshOptions([screen]);
  }

  /** Moves a notice with new content above the sheets that were opened after it. */
  private raise(notice: Screen) {
    const {overlays} = this.open;
    if (!overlays.slice(overlays.indexOf(notice)).some(({isCatchingTouches}) => isCatchingTouches)) return;
    // With a new key, only the notice is mounted again. With the old key, Android would remove the sheet for a moment
    // to change the order, and its keyboard would close.
    notice.key = newKey();
    this.open.overlays = [...overlays.filter(overlay => overlay !== notice), notice];
    this.changed();
  }

  private async showLayer(layer: Layer) {
    this.open.refreshOptions(layer.screens);
    const id = await this.show(layer.front.screens);
    // Loads the other tabs, too, so that the first tap on a tab shows its screen at once.
    for (const stack of layer.stacks) this.load(stack.screens).catch(() => undefined);
    return id;
  }

  private async show(screens: Screen[]) {
    const front = screens[screens.length - 1];
    this.open.refreshOptions(screens);
    this.changed();
    try {
      await this.load(screens);
    } catch (error) {
      this.open.takeAway(screens);
      this.changed();
      throw error;
    }
    await this.screenObserver.until(() => this.screenObserver.hasComeToRest(front));
    return front.id;
  }

  private async load(screens: Screen[]) {
    await Promise.all(
      screens.map(async screen => {
        void loadParts(screen);
        if (!screen.component) {
          await loadComponent(screen.name);
          this.open.refreshOptions([screen]); // the component's static options are known only now
        }
        await loadParts(screen); // the static options may name other components, or none
        screen.hasParts = true;
      }),
    );
    this.open.takeAway(screens.filter(({isReady}) => !isReady));
    this.changed();
  }

  private async closeScreens(stack: Stack, leaving: Screen[], options: Options = {}) {
    for (const screen of leaving) screen.merge(options);
    this.open.refreshOptions(leaving);
    stack.screens = stack.screens.filter(screen => !leaving.includes(screen));
    this.changed();
    await this.untilGone(leaving);
  }

  private async closeModals(leaving: Layer[], options: Options = {}) {
    const screens = leaving.flatMap(layer => layer.screens);
    for (const screen of screens) screen.merge(options);
    this.open.refreshOptions(screens);
    this.open.layers = this.open.layers.filter(layer => !leaving.includes(layer));
    this.changed();
    await this.untilGone(screens);
    for (const {front} of leaving) {
      const [{id, name}] = front.screens;
      this.registry.emit('modalDismissed', {componentId: id, componentName: name});
    }
  }

  private async closeOverlays(leaving: Screen[]) {
    this.open.overlays = this.open.overlays.filter(overlay => !leaving.includes(overlay));
    this.changed();
    await this.untilGone(leaving);
  }

  private untilGone(screens: Screen[]) {
    return this.screenObserver.until(() => screens.every(({isMounted}) => !isMounted));
  }

  private changed() {
    this.backPresses.follow();
    this.open.redraw();
    this.screenObserver.look();
  }
}

const loadParts = (screen: Screen) => Promise.allSettled(partNames(screen).map(loadComponent));

const askedTab = ({stacks, selected}: Layer, {currentTabIndex, currentTabId = ''}: BottomTabsOptions) => {
  const byId = stacks.findIndex(stack => stack.holds(currentTabId));
  return currentTabIndex ?? (byId < 0 ? selected.get() : byId);
};
