/*
 * Draws what a stack's `drawn` cell holds, by handing its screens to `StackView` together with the
 * tree's callback for rest.
 */
import type {Screen, Stack} from './nodes';
import {ScreenView} from './ScreenView';
import {StackView} from './StackView';
import {tree} from './tree';
import {useCell} from './useCell';

/** The screens of one stack. */
export function Screens({stack}: {stack: Stack}) {
  return <StackView items={useCell(stack.drawn)} render={renderScreen} onAtRest={tree.reportAtRest} />;
}

/**
 * Defined outside of the component, so that `StackView` gets the same function at each render.
 */
const renderScreen = (screen: Screen) => <ScreenView screen={screen} />;
