import type {ComponentProps} from 'react';
import {ConfirmDeclineActionSheet} from '@/src/app/Components/sheets/ConfirmDeclineActionSheet';
import {useSinglePress} from '@/src/app/Components/sheets/useSinglePress';
import {useUltraActionSheet} from '@/src/app/Components/sheets/useUltraActionSheet';

type QuestionSheetProps = Omit<ComponentProps<typeof ConfirmDeclineActionSheet>, 'actionSheetRef'>;

/** A question in the builder. Both buttons close the sheet, and only the first tap counts. */
export function QuestionSheet({onDone, onDecline, ...props}: QuestionSheetProps) {
  const {actionSheetRef, close} = useUltraActionSheet();
  const answer = useSinglePress(close);
  return (
    <ConfirmDeclineActionSheet
      {...props}
      actionSheetRef={actionSheetRef}
      onDone={answer(onDone)}
      onDecline={answer(onDecline)}
    />
  );
}
