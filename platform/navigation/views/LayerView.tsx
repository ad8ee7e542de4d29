/*
 * Draws a layer either as tabs, through a part that is looked up by name, or as the screens of its
 * front stack.
 */
import {memo} from 'react';
import type {Layer} from '@/platform/navigation/tree/Layer';
import {TABS} from '@/platform/navigation/tree/partNames';
import {Part} from './Part';
import {Screens} from './Screens';

export const LayerView = memo(function LayerView({layer}: {layer: Layer}) {
  return layer.hasTabs ? <Part name={TABS} passProps={{layer}} /> : <Screens stack={layer.front} />;
});
