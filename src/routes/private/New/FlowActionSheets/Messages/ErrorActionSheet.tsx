import type {ReactNode} from 'react';
import {ConfirmDeclineActionSheet} from '@/src/app/Components/sheets/ConfirmDeclineActionSheet';
import type {ActionSheetRef} from '@/src/app/Components/sheets/useUltraActionSheet';

interface ErrorActionSheetProps {
  actionSheetRef: ActionSheetRef;
  title?: string;
  text?: string;
  /** Shown instead of `text`, for example if the text contains a link. */
  textComponent?: ReactNode;
  /** Without this text, the sheet has no button. */
  buttonText?: string;
  onDone?(): void;
  onClose?(): void;
}

export const ErrorActionSheet = ({buttonText, textComponent, text, ...props}: ErrorActionSheetProps) => (
  <ConfirmDeclineActionSheet
    {...props}
    text={textComponent ?? text}
    confirmButtonText={buttonText}
    isCapitalizedButtonText={false}
  />
);
