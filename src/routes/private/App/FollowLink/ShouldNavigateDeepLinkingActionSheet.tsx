/*
 * Asks whether to follow a link, with a text chosen by its destination. `useConfirmSheet` turns
 * the `onConfirm` handler into props for the sheet; no handler for declining is passed.
 */
import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import {NavigationAdapter} from '@/navigation/NavigationAdapter';
import {ConfirmDeclineActionSheet} from '@/src/app/Components/sheets/ConfirmDeclineActionSheet';
import {useConfirmSheet} from '@/src/app/Components/sheets/useConfirmSheet';

/**
 * The keys are also the allowed values of `destination`, because `Proposal` derives its type from
 * them. A new destination therefore needs its text here before callers can use it.
 */
const DESCRIPTIONS = {
  tools: 'It’ll take you to your tools menu.',
  notifications: 'It’ll take you to your notifications.',
  projects: 'It’ll take you to your project pipeline.',
};

interface Proposal {
  componentId: string;
  data: {onDone?(): void; destination: keyof typeof DESCRIPTIONS};
}

/** Asks before a deep link closes the member's open screens and shows another one. */
export function ShouldNavigateDeepLinkingActionSheet({componentId, data: {onDone, destination}}: Proposal) {
  const answers = useConfirmSheet(componentId, {
    onConfirm() {
      onDone?.();
      // Not awaited, so the event below is tracked without waiting for the screens to close.
      void NavigationAdapter.dismissAllModals(componentId, 'DeepLinking');
      QNAnalyticsController.newTrackWithProperties(ANALYTICS_EVENT_NAMES._ACTION, 'deep_linking_confirm_navigation', {
        type: destination,
      });
    },
  });

  return (
    <ConfirmDeclineActionSheet
      {...answers}
      title="Take a peek at the link!"
      text={DESCRIPTIONS[destination]}
      confirmButtonText="FOLLOW LINK"
      declineButtonText="STAY HERE"
    />
  );
}
