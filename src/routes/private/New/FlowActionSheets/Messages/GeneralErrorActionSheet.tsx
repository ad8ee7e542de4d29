import type {ReactNode} from 'react';
import {NavigationAdapter} from '@/navigation/NavigationAdapter';
import {useUltraActionSheet} from '@/src/app/Components/sheets/useUltraActionSheet';
import {ErrorActionSheet} from './ErrorActionSheet';

interface GeneralErrorActionSheetProps {
  /** Only of an overlay, which goes when the sheet has closed. */
  componentId?: string;
  data?: {
    title?: string;
    text?: string;
    textComponent?: ReactNode;
    /** The sheet has closed. */
    onClose?(): void;
  };
}

/** Tells why something cannot be done. */
export function GeneralErrorActionSheet({componentId, data = {}}: GeneralErrorActionSheetProps) {
  const {actionSheetRef, close} = useUltraActionSheet();
  const onClosed = () => {
    if (componentId) NavigationAdapter.dismissOverlay(componentId);
    data.onClose?.();
  };
  return (
    <ErrorActionSheet {...data} actionSheetRef={actionSheetRef} buttonText="GOT IT" onDone={close} onClose={onClosed} />
  );
}
