/*
 * Connects a confirmation sheet to its overlay screen. An answer runs its action and starts
 * closing the sheet; `onClose`, which the caller must pass to the sheet, then removes the overlay.
 */
import {useRef} from 'react';
import {NavigationAdapter} from '@/navigation/NavigationAdapter';
import {useAndroidBackButton} from '@/src/app/Components/screens/useAndroidBackButton';
import {useLatestCallback} from '@/src/app/Components/screens/useLatestCallback';
import {useUltraActionSheet} from './useUltraActionSheet';

export interface ConfirmAnswers {
  onConfirm?(): unknown;
  /** Not called if the member only pulls the sheet down. */
  onDecline?(): unknown;
  onClose?(componentId: string): void;
}

/** The first answer closes the sheet, and further presses are ignored. */
export function useConfirmSheet(
  componentId: string,
  {onConfirm, onDecline, onClose}: ConfirmAnswers,
  isDeclinedByBack = false,
) {
  const {actionSheetRef, close} = useUltraActionSheet();
  const isAnswered = useRef(false);

  // Both answers share one ref, so a press on decline after confirm is ignored too.
  const answer = (action?: () => unknown) => () => {
    if (isAnswered.current) return;
    isAnswered.current = true;
    action?.();
    close();
  };
  const decline = useLatestCallback(answer(onDecline));
  useAndroidBackButton(() => {
    if (isDeclinedByBack) decline();
    else close();
    // True marks the press as handled, so the sheet's own back handler isn't called as well.
    return true;
  });

  return {
    actionSheetRef,
    onDone: answer(onConfirm),
    onDecline: decline,
    // The overlay is dismissed here and not in `answer`, so that the sheet can slide away first.
    onClose() {
      NavigationAdapter.dismissOverlay(componentId);
      onClose?.(componentId);
    },
  };
}
