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

/** More than the height of any list, so that the list scrolls to its end. */
const END = 1_000_000;
const MS_UNTIL_DRAWN = 100;

/**
 * A list of cards whose changes are saved automatically. The screen closes when the server has saved everything, or
 * when the member chooses to leave without saving.
 */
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

  /**
   * Scrolls twice. Until its rows are rendered, the list may think that it's shorter than it is, and stop too early.
   */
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
     * Saves changes that were restored from an earlier visit, because other actions of this screen use the data on the
     * server. Needs all rows, also those that aren't visible.
     */
    saveRestored(opened: RowEdits[]) {
      if (!opened.some(({changed}) => changed.size)) return;
      notices.success('Your unsaved changes were restored');
      void rows.save();
    },
    showEnd: () => scrollTo(END),
  };
}
