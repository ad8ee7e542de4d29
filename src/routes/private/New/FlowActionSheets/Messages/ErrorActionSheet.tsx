import type {ReactNode} from 'react';
import {ConfirmDeclineActionSheet} from '@/src/app/Components/sheets/ConfirmDeclineActionSheet';
import type {ActionSheetRef} from '@/src/app/Components/sheets/useUltraActionSheet';

interface ErrorActionSheetProps {
  actionSheetRef: ActionSheetRef;
  title?: string;
  text?: string;
  /** In place of the text, for one with a link. */
  textComponent?: ReactNode;
  /** Without it there is no button. */
  buttonText?: string;
  onDone?(): void;
  onClose?(): void;
}

/** Says something in one sheet. */
export const ErrorActionSheet = ({buttonText, textComponent, text, ...props}: ErrorActionSheetProps) => (
  <ConfirmDeclineActionSheet
    {...props}
    text={textComponent ?? text}
    confirmButtonText={buttonText}
    isCapitalizedButtonText={false}
  />
);
