import {useEffect, useState} from 'react';
import type {ComposerData} from '@/controllers/Emails/ComposerData';
import {ComposerViewController} from '@/controllers/Emails/ComposerViewController';
import {showEmailSchedule} from '@/controllers/Emails/composerSheets';
import {ProjectViewController} from '@/controllers/Projects/ProjectViewController';
import {parseDate} from '@/core/date/parseDate';
import {Navigation} from '@/navigation/Navigation';
import {useLatestCallback} from '@/src/app/Components/screens/useLatestCallback';

/**
 * Where the email is: on the server, which will send it at the scheduled time, or only in this composer. It's `nobody`
 * while the server removes a scheduled email.
 */
type Holder = 'server' | 'nobody' | 'composer';

const buttonOf = (holder: Holder, canChange: boolean, date?: Date | null) => {
  if (holder === 'server') return ComposerViewController.getComposerRightButton('DONE', canChange);
  if (holder === 'nobody') return ComposerViewController.getComposerRightButton('SEND', false);
  return ComposerViewController.getComposerRightButton(date ? 'SEND LATER' : 'SEND', true);
};

/**
 * The time at which the email is sent. If the server already has it as a scheduled email, the member can only remove it
 * there, unless it was opened for editing. After the removal, the email only exists in this composer.
 */
export function useSendTime(componentId: string, data: ComposerData, onTakenBack: () => void) {
  const first = parseDate(data.scheduledToBeSent); // smart files may pass the date as a string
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
    /** Call this when the server no longer has the scheduled email. */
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
