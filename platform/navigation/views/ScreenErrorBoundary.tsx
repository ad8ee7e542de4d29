/*
 * Catches the errors of one screen, reports them to the tree and draws the failure part in the
 * screen's place. The part gets its handlers from here: one resets the tree's failed state and
 * then the boundary, the other leaves the screen.
 */
import type {ReactNode} from 'react';
import {ErrorBoundary} from '@/platform/ErrorBoundary';
import {FAILURE} from '@/platform/navigation/tree/partNames';
import type {Screen} from '@/platform/navigation/tree/Screen';
import {tree} from '@/platform/navigation/tree/tree';
import type {FailureProps} from '@/platform/navigation/types';
import {Part} from './Part';

interface ScreenErrorBoundaryProps extends Pick<FailureProps, 'isSheet'> {
  screen: Screen;
  children: ReactNode;
}

/** An error message with buttons to try again and to go back replaces a failed screen. A notice just disappears. */
export function ScreenErrorBoundary({screen, isSheet, children}: ScreenErrorBoundaryProps) {
  const failure = (retry: () => void) => {
    const onRetry = () => {
      // Comes before `retry`, so that this reset can't wipe out the report of a screen that fails
      // again at once.
      tree.setFailed(screen, false);
      retry();
    };
    // A root screen has nothing to go back to, so the failure part gets no `onBack`.
    const isFirst = tree.presentationOf(screen.id) === 'root';
    const onBack = isFirst ? undefined : () => void tree.goBack();
    const passProps: FailureProps = {isSheet, onRetry, onBack};
    return <Part name={FAILURE} passProps={passProps} />;
  };

  return (
    <ErrorBoundary
      onFailure={error => tree.reportFailed(screen, error)}
      renderFallback={screen.isNotice ? undefined : failure}
    >
      {children}
    </ErrorBoundary>
  );
}
