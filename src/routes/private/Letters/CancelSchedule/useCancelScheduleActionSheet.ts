/*
 * Runs the removal of a scheduled send and reports it to the opener in two steps: onRemove at
 * once, onRemoved after the answer.
 */
import {useRef} from 'react';
import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import type {ScheduledSend} from '@/controllers/Projects/openCancelScheduledSend';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import {NavigationAdapter} from '@/navigation/NavigationAdapter';
import {useUltraActionSheet} from '@/src/app/Components/useUltraActionSheet';

export function useCancelScheduleActionSheet({componentId, data}: {componentId: string; data: ScheduledSend}) {
  const {actionSheetRef, close} = useUltraActionSheet();
  // Lets one removal through, however often the button is tapped while the sheet closes.
  const isRemoved = useRef(false);

  const remove = () => {
    if (isRemoved.current) return;
    isRemoved.current = true;
    QNAnalyticsController.newTrackWithProperties(ANALYTICS_EVENT_NAMES._ACTION, 'remove_scheduled_email', {
      hasFlow: 'no',
    });
    // Comes before the request, so the opener can change its display without waiting. Afterwards,
    // only an answer of exactly false counts as not removed; undefined counts as removed.
    data.onRemove?.();
    void data.cancelScheduleSend?.().then(isRemoved => data.onRemoved?.(isRemoved !== false));
    close();
  };

  return {actionSheetRef, onClose: () => NavigationAdapter.dismissOverlay(componentId), remove, cancel: close};
}
