/*
 * Runs `show` whenever the drawn layers, overlays or stacks or a layer's selection change, and
 * reports the difference from the screens of the previous run.
 */
import type {Layer} from './Layer';
import type {NavigationTree} from './NavigationTree';
import type {Screen} from './Screen';

/** Replaces the views in unit tests: reports each screen that could be rendered as mounted and at rest at once. */
export function showWithoutWindow(tree: NavigationTree) {
  const {drawnLayers, drawnOverlays} = tree.open;
  const watched = new WeakSet<Layer>();
  let mounted = new Set<Screen>();

  const show = () => {
    const layers = drawnLayers.get();
    for (const layer of layers) watch(layer);
    // Screens of stacks behind the front one are left out, so leaving a tab unmounts its screens.
    const drawn = new Set([...layers.flatMap(({front}) => front.drawn.get()), ...drawnOverlays.get()]);
    const before = mounted;
    // Stored before reporting, so that a run of `show` started by a report compares with the new
    // set.
    mounted = drawn;
    for (const screen of before) if (!drawn.has(screen)) tree.reportMounted(screen, false);
    for (const screen of drawn) if (!before.has(screen)) tree.reportMounted(screen, true);
    for (const item of [...drawn, ...layers]) if (!item.isAtRest) tree.reportAtRest(item);
  };

  const watch = (layer: Layer) => {
    if (watched.has(layer)) return;
    watched.add(layer);
    layer.selected.subscribe(show);
    for (const {drawn} of layer.stacks) drawn.subscribe(show);
  };

  drawnLayers.subscribe(show);
  drawnOverlays.subscribe(show);
  // Comes last, so that screens opened by a listener meet the subscriptions above.
  tree.events().emit('launched', undefined);
}
