/*
 * Wraps `ErrorActionSheet` with its own sheet ref and a fixed button, for use as an overlay or
 * inside another component.
 */
import type {ReactNode} from 'react';
import {NavigationAdapter} from '@/navigation/NavigationAdapter';
import {useUltraActionSheet} from '@/src/app/Components/sheets/useUltraActionSheet';
import {ErrorActionSheet} from './ErrorActionSheet';

interface GeneralErrorActionSheetProps {
  /** Only set if the sheet is an overlay, which is dismissed when the sheet has closed. */
  componentId?: string;
  data?: {
    title?: string;
    text?: string;
    textComponent?: ReactNode;
    onClose?(): void;
  };
}

/**
 * `data` defaults to an empty object, so the sheet can open without texts or a callback.
 */
export function GeneralErrorActionSheet({componentId, data = {}}: GeneralErrorActionSheetProps) {
  const {actionSheetRef, close} = useUltraActionSheet();
  // Dismisses the overlay first, then tells the caller.
  const onClosed = () => {
    if (componentId) NavigationAdapter.dismissOverlay(componentId);
    data.onClose?.();
  };
  // `onClose` must come after the spread, or `data.onClose` would replace `onClosed` and the
  // overlay would stay.
  return (
    <ErrorActionSheet {...data} actionSheetRef={actionSheetRef} buttonText="GOT IT" onDone={close} onClose={onClosed} />
  );
}
