/*
 * Draws the screens of one stack. The stack's own list decides which are drawn, and the tree is
 * told when the transition of a screen is over.
 */
import type {Screen} from '@/platform/navigation/tree/Screen';
import type {Stack} from '@/platform/navigation/tree/Stack';
import {tree} from '@/platform/navigation/tree/tree';
import {ScreenView} from './ScreenView';
import {StackView} from './StackView';
import {useSubscribableValue} from './useSubscribableValue';

export function Screens({stack}: {stack: Stack}) {
  return <StackView items={useSubscribableValue(stack.drawn)} render={renderScreen} onAtRest={tree.reportAtRest} />;
}

const renderScreen = (screen: Screen) => <ScreenView screen={screen} />;
