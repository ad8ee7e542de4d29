/*
 * Puts a `Pager` with several steps into an `UltraActionSheet`. The sheet's props and the pager's
 * props arrive together and are split here, with `ref` going to the pager and `actionSheetRef` to
 * the sheet.
 */
import type {Ref} from 'react';
import {Pager, type PagerHandle, type PagerProps} from '@/src/app/Components/pages/Pager';
import {UltraActionSheet, type UltraActionSheetProps} from '@/src/app/Components/sheets/UltraActionSheet';

type SheetProps = Pick<
  UltraActionSheetProps,
  'actionSheetRef' | 'onClose' | 'HeaderComponent' | 'keyboardShouldPersistTaps' | 'withOverlay' | 'backdropComponent'
>;

interface PagerActionSheetProps extends SheetProps, Omit<PagerProps, 'ref'> {
  /**
   * Spread after `actionSheetRef` and `onClose`, so it can replace these, but before the other
   * sheet props, which win even when undefined. For example, `withOverlay: false` in here has no
   * effect, because the prop of that name defaults to true.
   */
  actionSheetProps?: Partial<UltraActionSheetProps>;
  ref?: Ref<PagerHandle>;
}

/** It is as high as the step that is shown. */
export const PagerActionSheet = ({
  tabs,
  onChangePage,
  ref,
  actionSheetRef,
  onClose,
  actionSheetProps,
  HeaderComponent,
  keyboardShouldPersistTaps,
  withOverlay = true,
  backdropComponent,
}: PagerActionSheetProps) => (
  <UltraActionSheet
    actionSheetRef={actionSheetRef}
    onClose={onClose}
    {...actionSheetProps}
    HeaderComponent={HeaderComponent}
    keyboardShouldPersistTaps={keyboardShouldPersistTaps}
    withOverlay={withOverlay}
    backdropComponent={backdropComponent}
    isUsingExternalList
  >
    <Pager ref={ref} tabs={tabs} onChangePage={onChangePage} />
  </UltraActionSheet>
);
