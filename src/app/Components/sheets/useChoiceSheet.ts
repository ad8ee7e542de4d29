import {useRef} from 'react';
import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {useModalScreen} from '@/src/app/Components/screens/useModalScreen';
import {useUltraActionSheet} from '@/src/app/Components/sheets/useUltraActionSheet';

interface ChoiceSheet {
  analytics: {eventName: string; pageName: string};
  /** Called once, with whether the member has selected something. */
  onClose?(hasChosen: boolean): void;
}

/** After this time the sheet has closed, and the next one can open. */
const MS_UNTIL_CLOSED = 400;

/** A sheet that closes when the member taps a row. The action of the row follows when the sheet has closed. */
export function useChoiceSheet(componentId: string, {analytics, onClose}: ChoiceSheet, presentation?: string) {
  const {actionSheetRef, close} = useUltraActionSheet();
  const {eventName, pageName} = analytics;
  const [dismiss] = useModalScreen(
    componentId,
    {mainEvent: ANALYTICS_EVENT_NAMES._LOAD, eventName, pageName},
    close,
    presentation,
  );
  const hasChosen = useRef(false);

  const choose = (action: () => void, isAtOnce = false) => {
    if (hasChosen.current) return;
    hasChosen.current = true;
    onClose?.(true);
    if (isAtOnce) action();
    else setTimeout(action, MS_UNTIL_CLOSED);
    close();
  };

  const onClosed = () => {
    dismiss();
    if (!hasChosen.current) onClose?.(false);
  };

  return {actionSheetRef, choose, onClosed};
}
