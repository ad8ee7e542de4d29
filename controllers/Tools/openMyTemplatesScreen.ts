/*
 * Opens the member's smart templates as a full-screen modal with a flat top bar. The `NewFile`
 * data goes to the screen unchanged as its `data` prop, so the screen itself acts on the project
 * and on the standalone setting.
 */
import {Colors} from '@/constants/Colors';
import {Screens} from '@/constants/Screens';
import {TestIds} from '@/constants/TestIds';
import {openModal} from '@/navigation/openModal';
import {PrivateRoutes} from '@/navigation/RouteNames';

interface NewFile {
  /** If it is null, the member is asked for the project. */
  workspaceId: string | null;
  isOpeningStandaloneFile: boolean;
}

export const openMyTemplatesScreen = (data: NewFile) =>
  openModal({
    name: PrivateRoutes.MyTemplates,
    passProps: {data},
    title: 'My smart templates',
    closeId: Screens.MY_TEMPLATES._CLOSE,
    testID: TestIds.MY_TEMPLATES._CLOSE_BUTTON,
    options: {
      modalPresentationStyle: 'fullScreen',
      layout: {backgroundColor: Colors.WHITE._ONE},
      topBar: {elevation: 0},
    },
  });
