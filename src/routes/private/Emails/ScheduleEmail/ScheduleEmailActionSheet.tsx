/*
 * Shows a two-page sheet for choosing when an email goes out, and hands the answer back to the
 * opener through `data`. The pages get no props of their own from here. They read the times, the
 * actions and the page switch from the context. Both `setTime` and `removeSchedule` run through
 * `answer`, which is built around the sheet's `close`.
 */
import {useRef, useState} from 'react';
import {Log} from '@/core/Log';
import {NavigationAdapter} from '@/navigation/NavigationAdapter';
import type {PagerHandle} from '@/src/app/Components/pages/Pager';
import {PagerActionSheet} from '@/src/app/Components/sheets/PagerActionSheet';
import {useSinglePress} from '@/src/app/Components/sheets/useSinglePress';
import {useUltraActionSheet} from '@/src/app/Components/sheets/useUltraActionSheet';
import {PredefinedTimesView} from './PredefinedTimesView';
import {ScheduledEmailActionSheetContext} from './ScheduledEmailActionSheetContext';
import {SelectTimesView} from './SelectTimesView';
import {timeToCome} from './timeToCome';

interface ScheduleEmailProps {
  componentId: string;
  data: {
    setDateAndTime(date: Date): void;
    cancelScheduleSend(): void;
    scheduledToBeSent?: Date | null;
    isHideAllDates: boolean;
  };
}

/**
 * The order matters, because the pages call `goTo` with an index. `SelectTimesView` goes back with
 * `goTo(0)`, which must stay the predefined times.
 */
const PAGES = [PredefinedTimesView, SelectTimesView];

/** Asks when an email should be sent. The composer does the scheduling. */
export function ScheduleEmailActionSheet({componentId, data}: ScheduleEmailProps) {
  const {actionSheetRef, close} = useUltraActionSheet();
  const pager = useRef<PagerHandle>(null);
  const answer = useSinglePress(close);

  // The initializer runs once, so the pages get the same context object on each render, with the
  // values of `data` from the first one.
  const [context] = useState(() => ({
    scheduledToBeSent: data.scheduledToBeSent,
    isHideAllDates: data.isHideAllDates,
    // The ref is read when a page calls this, since it is still null when the context is built.
    goTo: (page: number) => pager.current?.goToPageIndex(page),
    /** Moves a time that has passed while the sheet was open. Otherwise the email would be sent at once. */
    setTime(chosen: Date) {
      const date = timeToCome(chosen);
      Log.log('set time', date.toISOString());
      answer(() => data.setDateAndTime(date))();
    },
    removeSchedule() {
      Log.log('remove schedule called');
      answer(data.cancelScheduleSend)();
    },
  }));

  return (
    <ScheduledEmailActionSheetContext value={context}>
      <PagerActionSheet
        ref={pager}
        actionSheetRef={actionSheetRef}
        onClose={() => NavigationAdapter.dismissOverlay(componentId)}
        tabs={PAGES}
      />
    </ScheduledEmailActionSheetContext>
  );
}
