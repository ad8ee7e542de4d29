import type {EventRegistry} from './EventRegistry';
import type {Layer} from './Layer';
import type {OpenScreens} from './OpenScreens';
import type {Screen} from './Screen';

/** Resolves the promises of the functions that open and close screens, and emits "appeared" and "disappeared". */
export class ScreenObserver {
  private waiting: {isDone: () => boolean; resolve: () => void}[] = [];
  private inSight: Screen[] = [];

  constructor(
    private readonly open: OpenScreens,
    private readonly events: EventRegistry,
  ) {}

  until(isDone: () => boolean) {
    return new Promise<void>(resolve => {
      this.waiting.push({isDone, resolve});
      this.look();
    });
  }

  /** Also called after every change of the tree: a push in a tab that was never opened mounts no view. */
  look() {
    this.announce();
    const done = this.waiting.filter(({isDone}) => isDone());
    this.waiting = this.waiting.filter(promise => !done.includes(promise));
    for (const {resolve} of done) resolve();
  }

  /** Also true for a screen that can't be seen, because it may never report that it is at rest. */
  hasComeToRest(screen: Screen) {
    const {stack} = screen;
    if (!stack?.layer) return screen.isMounted || !this.open.overlays.includes(screen);
    const isHidden = stack.layer.front !== stack || stack.drawn.get().at(-1) !== screen;
    const isOpen = this.open.layers.includes(stack.layer);
    return isHidden || !isOpen || this.isCovered(stack.layer) || isResting(screen);
  }

  private isCovered(layer: Layer) {
    const layers = this.open.drawnLayers.get();
    return layers.slice(layers.indexOf(layer) + 1).some(({isTransparent}) => !isTransparent);
  }

  private announce() {
    const before = this.inSight;
    const now = this.findInSight();
    if (now.length === before.length && now.every(screen => before.includes(screen))) return;
    this.inSight = now;
    const tell = (event: 'appeared' | 'disappeared', screens: Screen[]) => {
      for (const {id, name} of screens) this.events.emit(event, {componentId: id, componentName: name});
    };
    tell(
      'disappeared',
      before.filter(screen => !now.includes(screen)),
    );
    tell(
      'appeared',
      now.filter(screen => !before.includes(screen)),
    );
  }

  /** A screen counts as visible until the screen that covers it has ended its transition. */
  private findInSight() {
    const seen = this.open.drawnOverlays.get().filter(({isMounted}) => isMounted);
    for (const layer of [...this.open.drawnLayers.get()].reverse()) {
      const screens = layer.front.drawn.get();
      const top = screens.findLast(isResting);
      // Below a screen that is still moving, only a screen that was visible before counts.
      if (top && (top === screens.at(-1) || this.inSight.includes(top))) seen.push(top);
      if (layer.isAtRest && !layer.isTransparent) break;
    }
    return seen;
  }
}

const isResting = (screen: Screen) => screen.isMounted && screen.isAtRest && Boolean(screen.stack?.layer?.isAtRest);
