import {useEffect, useState} from 'react';
import type {ComposerData} from '@/controllers/Emails/ComposerData';
import {ComposerViewController} from '@/controllers/Emails/ComposerViewController';
import {showEmailSchedule} from '@/controllers/Emails/composerSheets';
import {ProjectViewController} from '@/controllers/Projects/ProjectViewController';
import {parseDate} from '@/core/date/parseDate';
import {Navigation} from '@/navigation/Navigation';
import {useLatestCallback} from '@/src/app/Components/screens/useLatestCallback';

/** Who waits for the send time: the server, nobody while it takes the letter back, or this composer. */
type Holder = 'server' | 'nobody' | 'composer';

const buttonOf = (holder: Holder, canChange: boolean, date?: Date | null) => {
  if (holder === 'server') return ComposerViewController.getComposerRightButton('DONE', canChange);
  if (holder === 'nobody') return ComposerViewController.getComposerRightButton('SEND', false);
  return ComposerViewController.getComposerRightButton(date ? 'SEND LATER' : 'SEND', true);
};

/**
 * When the letter goes out. One that the server holds can only be taken back, unless it was opened to be changed. Once it is
 * taken back, nobody else has it.
 */
export function useSendTime(componentId: string, data: ComposerData, onTakenBack: () => void) {
  const first = parseDate(data.scheduledToBeSent); // smart files may bring it as a text
  const [date, setDate] = useState(first);
  const [holder, setHolder] = useState<Holder>(first ? 'server' : 'composer');
  const canChange = !!data.feedItemId;

  useEffect(() => {
    Navigation.mergeOptions(componentId, {topBar: {rightButtons: [buttonOf(holder, canChange, date)]}});
  }, [componentId, holder, canChange, date]);

  const cancelScheduleSend = useLatestCallback(() => {
    const flowId = data.qnFlowWrapper?.flowId;
    const onRemove = () => setDate(undefined);
    if (holder !== 'server') {
      return void ProjectViewController.openLazyProjectCancelScheduleActionSheet({flowId, onRemove});
    }
    void ProjectViewController.openProjectCancelScheduleActionSheet({
      workspaceId: data.workspaceId,
      feedItemId: data.feedItemId,
      flowId,
      onRemove() {
        onRemove();
        setHolder('nobody');
      },
      onRemoved(isRemoved) {
        setHolder(isRemoved ? 'composer' : 'server');
        if (!isRemoved) return setDate(date);
        onTakenBack();
        data.onCancelScheduleSend?.();
      },
    });
  });

  return {
    scheduledToBeSent: date,
    isHeldByServer: holder === 'server',
    canSend: holder === 'composer' || (holder === 'server' && canChange),
    isChanged: date?.getTime() !== first?.getTime(),
    /** The server holds the letter no longer. */
    forget() {
      setDate(undefined);
      setHolder('composer');
    },
    setDateAndTime: (chosen: Date) => holder === 'composer' && setDate(parseDate(chosen)),
    cancelScheduleSend,
    openScheduleEmail: () =>
      void showEmailSchedule({
        scheduledToBeSent: date,
        isHideAllDates: holder === 'server' && !canChange,
        cancelScheduleSend,
        setDateAndTime: setDate,
      }),
  };
}
