import {useRef, useState} from 'react';
import {EditedRows, type RowEdits} from '@/controllers/ClassicFiles/RowEdits';
import {LoadingViewController} from '@/navigation/LoadingViewController';
import {NavigationAdapter} from '@/navigation/NavigationAdapter';
import {notices} from '@/navigation/notices';
import {showAlertViewSheet} from '@/navigation/showAlertViewSheet';
import {appState} from '@/platform/appState';
import {dismissKeyboard} from '@/platform/keyboard';
import type {ListHandle} from '@/platform/list/types';
import {useOnMount} from '@/src/app/Components/screens/useOnMount';

/** Farther than any list goes. */
const END = 1_000_000;
/** By then the rows have been drawn. */
const MS_UNTIL_DRAWN = 100;

/** The cards of a list that save themselves. It closes when the server has everything, or the member gives it up. */
export function useEditedRows(componentId: string, fileId: string) {
  const [rows] = useState(() => new EditedRows(fileId));
  const list = useRef<ListHandle>(null);
  useOnMount(() => appState.subscribe(() => void rows.save()));
  const dismiss = () => NavigationAdapter.dismissModal(componentId, 'edited rows');

  const leave = () => {
    rows.giveUp();
    dismiss();
  };

  async function close() {
    if (rows.isClosing) return;
    rows.isClosing = true;
    dismissKeyboard();
    LoadingViewController.showLoadingLater();
    const isSaved = await rows.save();
    LoadingViewController.dismissLoading();
    rows.isClosing = false;
    if (isSaved) return dismiss();

    let answer = () => {};
    await showAlertViewSheet({
      title: 'Your last change was not saved',
      actions: [
        {label: 'TRY AGAIN', onPress: () => (answer = () => void close())},
        {label: 'LEAVE WITHOUT SAVING', theme: 'secondary', onPress: () => (answer = leave)},
      ],
      close: () => answer(),
    });
  }

  /** Twice: until rows have been drawn, the list may take itself for shorter than it is, and stop on the way. */
  const scrollTo = (offset: number) => {
    const scroll = () => list.current?.scrollToOffset({offset, animated: false});
    setTimeout(scroll, MS_UNTIL_DRAWN);
    setTimeout(scroll, 2 * MS_UNTIL_DRAWN);
  };

  return {
    rows,
    close,
    listProps: {
      ref: list,
      onMomentumScrollBegin: () => rows.move(true),
      onMomentumScrollEnd: () => rows.move(false),
    } as const,
    scrollTo,
    /**
     * Takes all rows as the list opens, also those out of sight. They are saved at once: whatever else is done here goes
     * by what the server has, such as marking a payment as paid.
     */
    saveRestored(opened: RowEdits[]) {
      if (!opened.some(({changed}) => changed.size)) return;
      notices.success('Your unsaved changes were restored');
      void rows.save();
    },
    showEnd: () => scrollTo(END),
  };
}
