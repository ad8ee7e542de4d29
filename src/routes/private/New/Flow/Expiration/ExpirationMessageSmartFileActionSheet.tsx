/*
 * Puts the message form in a sheet and passes the result back to the form below through
 * updateExpirationMessage. Cancelling and saving both go through one answer helper, which is built
 * from the sheet's close function.
 */
import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import {FlowController} from '@/model/controllers/FlowController';
import {ActionsUltraActionSheet} from '@/src/app/Components/sheets/ActionsUltraActionSheet';
import {useActionsUltraActionSheet} from '@/src/app/Components/sheets/useActionsUltraActionSheet';
import {useSinglePress} from '@/src/app/Components/sheets/useSinglePress';
import {ExpirationMessageForm} from './ExpirationMessageForm';

interface ExpirationMessageData {
  flowId: string;
  /**
   * Becomes the form's starting text; undefined starts it empty.
   */
  currentExpirationMessage?: string;
  updateExpirationMessage(message: string): void;
}

/** Doesn't save the message: it's saved with the form below the sheet. */
export function ExpirationMessageSmartFileActionSheet(props: {componentId: string; data: ExpirationMessageData}) {
  const {flowId, currentExpirationMessage, updateExpirationMessage} = props.data;
  const {providerProps, wrapperProps} = useActionsUltraActionSheet({
    componentId: props.componentId,
    data: undefined,
  });
  // Turns an action into a press handler tied to closing the sheet. Called without an action, as
  // for cancelling, it gives a handler that just closes.
  const answer = useSinglePress(providerProps.close);

  // The message is known only when the form calls this, so the handler is made at that moment and
  // run at once by the trailing ().
  const onSave = (message: string) =>
    answer(() => {
      // Read on saving and not when the sheet opens, so the event carries the status of that
      // moment.
      const status = FlowController.getFlowWithId(flowId)?.status;
      QNAnalyticsController.newTrackWithProperties(ANALYTICS_EVENT_NAMES._ACTION, 'save_expiration_message', {status});
      updateExpirationMessage(message);
    })();
  return (
    <ActionsUltraActionSheet {...wrapperProps} accessibilityLabel="Expiration message">
      <ExpirationMessageForm flowId={flowId} message={currentExpirationMessage} onCancel={answer()} onSave={onSave} />
    </ActionsUltraActionSheet>
  );
}
