/*
 * Reacts to the block that the web page reports as selected. An effect sorts the block into one of
 * several paths: choose an image, do nothing more, log that a schedule is disabled, or store the
 * payments and open the schedule. Refs remember which report was handled and how to stop the last
 * opening, so neither causes a render.
 */
import {useEffect, useRef} from 'react';
import type {ReportedBlock} from '@/bridge/PageReports';
import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {TBlockType} from '@/constants/BlockEnums';
import {ViewState} from '@/constants/ViewState';
import {needsPicture} from '@/controllers/SmartFileBuilder/needsPicture';
import {openSelectedSchedule} from '@/controllers/SmartFiles/openSelectedSchedule';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import {LoadingViewController} from '@/navigation/LoadingViewController';
import {useLatestCallback} from '@/src/app/Components/screens/useLatestCallback';
import {rootStore} from '@/stores/rootStore';
import type {BuilderSheetContext} from './builderSheet';

/**
 * Typed as `unknown` so that `includes` accepts the type of any block.
 */
const SCHEDULES: readonly unknown[] = [TBlockType.PaymentSchedule, TBlockType.RecurringSchedule];

const isSchedule = ({type}: ReportedBlock) => SCHEDULES.includes(type);

/** Whether selecting the block opens the photo library or a screen of its own, instead of a sheet in the builder. */
export const opensElsewhere = (block: ReportedBlock) =>
  needsPicture(block) || (isSchedule(block) && !block.isPaymentScheduleBlockDisabled);

/**
 * A missing list of payments is stored as an empty one, and a missing error as an empty text.
 */
function keepPayments(smartFileId: string, {paymentBlocks, grandTotal, errorMessage}: ReportedBlock) {
  const schedule = {updatedPayments: paymentBlocks ?? [], grandTotal, errorMessage: errorMessage ?? ''};
  rootStore.invoicePaymentsScheduleStore.updatePaymentsBySmartFileId({smartFileId, ...schedule});
}

/**
 * Does everything except showing the sheet when a block is selected. Runs once each time the web page reports the
 * block.
 */
export function useSelectedBlock({flowId, builder, event}: Omit<BuilderSheetContext, 'block'>) {
  const {viewState, block} = builder;
  const onChoseImage = useLatestCallback(event.onChoseImage);
  // The report handled last, compared by identity. A rerun of the effect with the same object does
  // nothing, while a new object for the same block is handled again.
  const reported = useRef<ReportedBlock>(null);
  // Starts as an empty function, so it can be called before any schedule has been opened.
  const stopOpening = useRef(() => {});
  // Reads the ref at the time of unmounting, and so stops the latest opening and not the one from
  // the first render.
  useEffect(() => () => stopOpening.current(), []);

  useEffect(() => {
    if (viewState !== ViewState.BlockView || !block || reported.current === block) return;
    reported.current = block;
    if (needsPicture(block)) return onChoseImage();
    if (!isSchedule(block)) return;
    // Comes before the check for a disabled schedule, so an update ends the loading view in both
    // cases.
    if (block.isPaymentScheduleUpdate) LoadingViewController.dismissLoading();

    // For a disabled schedule, `opensElsewhere` is false too. Here it's only logged: no payments
    // are stored and nothing is opened.
    if (block.isPaymentScheduleBlockDisabled) {
      const type = block.type === TBlockType.RecurringSchedule ? 'recurring' : 'service_selection';
      const properties = {page: 'Builder', type};
      QNAnalyticsController.newTrackWithProperties(ANALYTICS_EVENT_NAMES._LOAD, 'invoice_go_to_desktop', properties);
      return;
    }
    keepPayments(flowId, block);
    // An update only refreshes the stored payments. Going on would open the schedule a second
    // time.
    if (block.isPaymentScheduleUpdate) return;
    // The earlier opening is stopped before its stop function is overwritten, because nothing
    // could reach it afterwards.
    stopOpening.current();
    stopOpening.current = openSelectedSchedule(flowId, block.block_id);
  }, [flowId, viewState, block, onChoseImage]);
}
