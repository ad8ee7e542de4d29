/*
 * Opens an editing screen as a page sheet through `openModal`, with a text button for saving at
 * the right of the top bar. The `topBar` given here has no `title` or `leftButtons`, so those that
 * `openModal` builds from `title` and `backId` stay. The screen gets an empty `data` object,
 * whatever its name.
 */
import {FONTS} from '@/constants/AppConstants/FONTS';
import {Colors} from '@/constants/Colors';
import type {RouteName} from '@/navigation/ScreenProps';
import {openModal} from './openModal';

interface EditScreen {
  name: RouteName;
  title: string;
  backId: string;
  saveId: string;
  backgroundColor?: string;
  testIds?: {back: string; save: string};
}

export const openEditScreen = ({
  name,
  title,
  backId,
  saveId,
  backgroundColor = Colors.WHITE._THREE,
  testIds,
}: EditScreen) =>
  openModal({
    name,
    title,
    passProps: {data: {}},
    closeId: backId,
    testID: testIds?.back,
    options: {
      modalPresentationStyle: 'pageSheet',
      layout: {componentBackgroundColor: backgroundColor},
      animations: {showModal: {waitForRender: true}},
      topBar: {
        animate: false,
        noBorder: true,
        elevation: 0,
        rightButtons: [
          {
            id: saveId,
            text: 'SAVE',
            color: Colors.BLUE._THREE,
            fontFamily: FONTS.PROXIMA_NOVA._SEMI_BOLD,
            testID: testIds?.save,
          },
        ],
      },
    },
  });
