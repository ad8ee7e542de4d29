import {useOneAnswer} from '@/src/app/Components/sheets/useOneAnswer';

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
  const answer = useOneAnswer(close);
  return [answer(onSubmitFunction), answer(onCancelFunction), () => onCloseFunction?.(componentId)] as const;
}
