/*
 * Draws a layer with tabs through the part registered as `TABS`, and one without tabs directly as
 * its single stack.
 */
import {memo} from 'react';
import {BarPart} from './BarPart';
import type {Layer} from './nodes';
import {TABS} from './partNames';
import {Screens} from './Screens';

/** The root or a modal. */
export const LayerView = memo(function LayerView({layer}: {layer: Layer}) {
  return layer.hasTabs ? <BarPart name={TABS} passProps={{layer}} /> : <Screens stack={layer.front} />;
});
