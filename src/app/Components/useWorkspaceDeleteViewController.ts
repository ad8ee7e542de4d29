import {useRef} from 'react';

interface DeleteViewControllerOptions {
  onSubmitFunction(): void;
  onCancelFunction?(): void;
  onCloseFunction?(componentId: string): void;
  close(): void;
  componentId: string;
}

/** Submit, cancel, and what follows when the sheet has closed. The first answer counts. */
export function useWorkspaceDeleteViewController({
  onSubmitFunction,
  onCancelFunction,
  onCloseFunction,
  close,
  componentId,
}: DeleteViewControllerOptions) {
  const isAnswered = useRef(false);
  const answer = (action?: () => void) => () => {
    if (isAnswered.current) return;
    isAnswered.current = true;
    action?.();
    close();
  };
  return [answer(onSubmitFunction), answer(onCancelFunction), () => onCloseFunction?.(componentId)] as const;
}
