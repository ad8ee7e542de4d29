/*
 * Shows a placeholder sheet with a title and a Done callback wired to `close`. The sheet's
 * `onClose` unselects the block in the web page first and then tells the parent, if it passed a
 * handler.
 */
import {FlowBuilderCommands} from '@/bridge/FlowBuilderCommands';
import {injectJavaScript} from '@/bridge/WebViewController';
import {useUltraActionSheet} from '@/src/app/Components/useUltraActionSheet';
import {FlowActionSheet} from './FlowActionSheet';

/** Stands where a sheet of the builder will stand. */
export function NotReadySheet({onClose}: {onClose?(): void}) {
  const {actionSheetRef, close} = useUltraActionSheet();
  const onClosed = () => {
    injectJavaScript(FlowBuilderCommands.unselectBlock());
    onClose?.();
  };
  return (
    <FlowActionSheet
      actionSheetRef={actionSheetRef}
      title="Not ready yet"
      callbacks={{onDone: close}}
      onClose={onClosed}
    />
  );
}
