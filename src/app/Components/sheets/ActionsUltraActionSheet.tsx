import {UltraActionSheet, type UltraActionSheetProps} from '@/src/app/Components/sheets/UltraActionSheet';
import type {useActionsUltraActionSheet} from '@/src/app/Components/sheets/useActionsUltraActionSheet';

type WrapperProps = ReturnType<typeof useActionsUltraActionSheet>['wrapperProps'];

/** Needs `useActionsUltraActionSheet`. If you pass your own `onClose`, it must close the screen. */
export const ActionsUltraActionSheet = ({
  scrollViewProps,
  onClosed,
  ...props
}: WrapperProps & Partial<UltraActionSheetProps>) => (
  <UltraActionSheet useScrollView={scrollViewProps?.scrollEnabled} onClose={onClosed} {...props} />
);
