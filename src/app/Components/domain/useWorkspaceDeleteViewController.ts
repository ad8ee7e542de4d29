/*
 * Connects the three outcomes of the confirmation sheet with the caller's callbacks. Submit and
 * cancel share one `useSinglePress` guard, while the close callback stays outside it and receives
 * the component's ID.
 */
import {useSinglePress} from '@/src/app/Components/sheets/useSinglePress';

interface DeleteViewControllerOptions {
  onSubmitFunction(): void;
  onCancelFunction?(): void;
  onCloseFunction?(componentId: string): void;
  close(): void;
  componentId: string;
}

/** Only the first press counts. */
export function useWorkspaceDeleteViewController({
  onSubmitFunction,
  onCancelFunction,
  onCloseFunction,
  close,
  componentId,
}: DeleteViewControllerOptions) {
  const answer = useSinglePress(close);
  return [answer(onSubmitFunction), answer(onCancelFunction), () => onCloseFunction?.(componentId)] as const;
}
