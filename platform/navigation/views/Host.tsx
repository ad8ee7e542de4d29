/*
 * Draws the layers in one stack and puts the overlays over them, each in an area of its own, with
 * the loading indicator last. The tree owns both lists. This component subscribes to them, works
 * out what can still be reached, and passes the end of each layer's transition back to the tree.
 */
import type {Layer} from '@/platform/navigation/tree/Layer';
import type {Screen} from '@/platform/navigation/tree/Screen';
import {tree} from '@/platform/navigation/tree/tree';
import {FocusArea} from './FocusArea';
import {FrontStatusBar} from './FrontStatusBar';
import {InsetsProvider} from './insets';
import {LayerView} from './LayerView';
import {LoadingIndicator} from './LoadingIndicator';
import {ScreenView} from './ScreenView';
import {StackView} from './StackView';
import {useSubscribableValue} from './useSubscribableValue';

export function Host() {
  const layers = useSubscribableValue(tree.open.drawnLayers);
  const overlays = useSubscribableValue(tree.open.drawnOverlays);
  // An overlay that lets touches pass doesn't block what is below it. With a dialog that catches
  // touches and a notice above it that doesn't, the layers are not reachable, but the dialog is.
  const isReachableUnder = (above: Screen[]) => !above.some(overlay => overlay.isCatchingTouches);

  return (
    <InsetsProvider>
      <FrontStatusBar layer={layers.at(-1)} overlay={overlays.at(-1)} />
      <FocusArea isReachable={isReachableUnder(overlays)} isVisible isAtRest>
        <StackView items={layers} render={renderLayer} onAtRest={tree.reportAtRest} />
      </FocusArea>
      {overlays.map((overlay, index) => (
        <FocusArea
          key={overlay.key}
          isReachable={isReachableUnder(overlays.slice(index + 1))}
          isVisible
          isAtRest={overlay.isCatchingTouches} // a notice does not take the focus
          isTouchable={overlay.isCatchingTouches}
          onTyped={() => {
            overlay.isTypedIn = true;
          }}
        >
          <ScreenView screen={overlay} />
        </FocusArea>
      ))}
      <LoadingIndicator />
    </InsetsProvider>
  );
}

const renderLayer = (layer: Layer) => <LayerView layer={layer} />;
