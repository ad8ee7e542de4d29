/*
 * Puts a guard around one screen, so that a failure while drawing stays within this screen. The
 * guard hands the error to the tree and calls `failure` for what to draw instead, unless the
 * screen is a notice.
 */
import type {ReactNode} from 'react';
import {DrawingGuard} from '@/platform/DrawingGuard';
import {FAILURE} from '@/platform/navigation/tree/partNames';
import type {Screen} from '@/platform/navigation/tree/Screen';
import {tree} from '@/platform/navigation/tree/tree';
import type {FailureProps} from '@/platform/navigation/types';
import {Part} from './Part';

interface ScreenGuardProps extends Pick<FailureProps, 'isSheet'> {
  screen: Screen;
  children: ReactNode;
}

/** In place of a screen that cannot be drawn stands a way on; a notice just goes. */
export function ScreenGuard({screen, isSheet, children}: ScreenGuardProps) {
  const failure = (drawAgain: () => void) => {
    const onRetry = () => {
      // The failed state must be cleared first. After `drawAgain`, the call could hide a new
      // failure.
      tree.setFailed(screen, false);
      drawAgain();
    };
    const isFirst = tree.presentationOf(screen.id) === 'root';
    // Undefined for a root screen, as there is none below it. `void` drops the result of `goBack`.
    const onBack = isFirst ? undefined : () => void tree.goBack();
    const passProps: FailureProps = {isSheet, onRetry, onBack};
    return <Part name={FAILURE} passProps={passProps} />;
  };

  return (
    <DrawingGuard onFailure={error => tree.reportFailed(screen, error)} inPlace={screen.isNotice ? undefined : failure}>
      {children}
    </DrawingGuard>
  );
}
