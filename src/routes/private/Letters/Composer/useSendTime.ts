/*
 * Keeps the send time of a letter and who is responsible for it, and sets the top bar button to
 * match. A letter that arrives with a date starts with the server, any other with the composer.
 * Taking it back from the server passes through 'nobody', during which it can be neither sent nor
 * given a date by setDateAndTime.
 */
import {useEffect, useState} from 'react';
import type {ComposerData} from '@/controllers/Letters/ComposerData';
import {ComposerViewController} from '@/controllers/Letters/ComposerViewController';
import {showEmailSchedule} from '@/controllers/Letters/composerSheets';
import {ProjectViewController} from '@/controllers/Projects/ProjectViewController';
import {Navigation} from '@/navigation/Navigation';
import {useLatestCallback} from '@/src/app/Components/screens/useLatestCallback';

/** Who waits for the send time: the server, nobody while it takes the letter back, or this composer. */
type Holder = 'server' | 'nobody' | 'composer';

const buttonOf = (holder: Holder, date?: Date | null) => {
  if (holder === 'server') return ComposerViewController.getComposerRightButton('DONE', false);
  if (holder === 'nobody') return ComposerViewController.getComposerRightButton('SEND', false);
  return ComposerViewController.getComposerRightButton(date ? 'SEND LATER' : 'SEND', true);
};

/** When the letter goes out. One that the server holds already can only be taken back. */
export function useSendTime(componentId: string, data: ComposerData) {
  const [date, setDate] = useState(data.scheduledToBeSent);
  const [holder, setHolder] = useState<Holder>(data.scheduledToBeSent ? 'server' : 'composer');

  useEffect(() => {
    // Runs again when holder or date changes: 'server' shows a disabled DONE, 'nobody' a disabled
    // SEND, and 'composer' an enabled SEND or, with a date, SEND LATER.
    Navigation.mergeOptions(componentId, {topBar: {rightButtons: [buttonOf(holder, date)]}});
  }, [componentId, holder, date]);

  const cancelScheduleSend = useLatestCallback(() => {
    const flowId = data.qnFlowWrapper?.flowId;
    const onRemove = () => setDate(undefined);
    // The server knows nothing of a date that only the composer holds, so clearing it here is
    // enough.
    if (holder !== 'server') {
      return void ProjectViewController.openLazyProjectCancelScheduleActionSheet({flowId, onRemove});
    }
    void ProjectViewController.openProjectCancelScheduleActionSheet({
      workspaceId: data.workspaceId,
      feedItemId: data.feedItemId,
      flowId,
      // For a letter due at 9:00, the date is cleared and the holder becomes 'nobody'. If the
      // removal fails, the holder is 'server' again and 9:00 returns, because "date" is still the
      // value from when the sheet was opened.
      onRemove() {
        onRemove();
        setHolder('nobody');
      },
      onRemoved(isRemoved) {
        setHolder(isRemoved ? 'composer' : 'server');
        if (isRemoved) data.onCancelScheduleSend?.();
        else setDate(date);
      },
    });
  });

  return {
    scheduledToBeSent: date,
    isHeldByServer: holder === 'server',
    canSend: holder === 'composer',
    setDateAndTime: (chosen: Date) => holder === 'composer' && setDate(chosen),
    cancelScheduleSend,
    openScheduleEmail: () =>
      void showEmailSchedule({
        scheduledToBeSent: date,
        isHideAllDates: holder === 'server',
        cancelScheduleSend,
        setDateAndTime: setDate,
      }),
  };
}
