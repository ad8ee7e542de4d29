/*
 * Gives the flow sheets their common parts: the props of the sheet, the status of the flow, a
 * wrapper for the answers and a log function. `answer` is built from the sheet's close function,
 * and `logAction` puts the status from the current render into the record before `tag` gets it.
 */
import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {FlowAnalyticsEvents, FlowAnalyticsEventTypes} from '@/controllers/SmartFiles/flowAnalytics';
import {AnalyticsController} from '@/core/AnalyticsController';
import type {AnalyticsRecord} from '@/core/AnalyticsPageProps';
import {FlowController} from '@/model/controllers/FlowController';
import {useActionsUltraActionSheet} from '@/src/app/Components/sheets/useActionsUltraActionSheet';
import {useSinglePress} from '@/src/app/Components/sheets/useSinglePress';

type SheetOptions = Parameters<typeof useActionsUltraActionSheet>[0];

export function useFlowSheet(
  componentId: string,
  data: {id?: string; onClosed?(): void},
  [eventName, pageName]: [string, string],
  options?: Partial<SheetOptions>,
) {
  // The options come last and replace whole entries: a caller's `analytics` would drop the event
  // and page names given here.
  const {providerProps, wrapperProps} = useActionsUltraActionSheet({
    componentId,
    data,
    analytics: {mainEvent: ANALYTICS_EVENT_NAMES._LOAD, eventName, pageName},
    ...options,
  });
  const status = data.id ? FlowController.getFlowWithId(data.id)?.status : undefined;
  return {
    wrapperProps: {...wrapperProps, withHandle: false},
    status,
    answer: useSinglePress(providerProps.close),
    logAction: (tag: (record: AnalyticsRecord) => AnalyticsRecord) =>
      AnalyticsController.log(
        FlowAnalyticsEventTypes.action(FlowAnalyticsEvents.flowAction(tag({innerProps: {status}}))),
      ),
  };
}
