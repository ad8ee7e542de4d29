import type {Layer} from '@/platform/navigation/tree/Layer';
import type {Screen} from '@/platform/navigation/tree/Screen';
import {tree} from '@/platform/navigation/tree/tree';
import {Front} from './Front';
import {FrontStatusBar} from './FrontStatusBar';
import {InsetsProvider} from './insets';
import {LayerView} from './LayerView';
import {ScreenView} from './ScreenView';
import {StackView} from './StackView';
import {useCell} from './useCell';
import {WaitingSign} from './WaitingSign';

/** Everything that is open: the root, the modals over it, and the overlays above all. */
export function Host() {
  const layers = useCell(tree.open.drawnLayers);
  const overlays = useCell(tree.open.drawnOverlays);
  const isReachableUnder = (above: Screen[]) => !above.some(overlay => overlay.isCatchingTouches);

  return (
    <InsetsProvider>
      <FrontStatusBar layer={layers.at(-1)} overlay={overlays.at(-1)} />
      <Front isReachable={isReachableUnder(overlays)} isInSight isAtRest>
        <StackView items={layers} render={renderLayer} onAtRest={tree.reportAtRest} />
      </Front>
      {overlays.map((overlay, index) => (
        <Front
          key={overlay.key}
          isReachable={isReachableUnder(overlays.slice(index + 1))}
          isInSight
          isAtRest={overlay.isCatchingTouches} // a notice does not take the focus
          isTouchable={overlay.isCatchingTouches}
          onTyped={() => {
            overlay.isTypedIn = true;
          }}
        >
          <ScreenView screen={overlay} />
        </Front>
      ))}
      <WaitingSign />
    </InsetsProvider>
  );
}

const renderLayer = (layer: Layer) => <LayerView layer={layer} />;
