/*
 * Pushes the screen that lists the templates of one folder. The folder and the callbacks travel
 * together as the single prop `data`, so the screen can load its rows through `folder.templates()`
 * and hand a choice back to the list that opened it.
 */
import {DESIGN} from '@/constants/AppConstants/DESIGN';
import {ICON_IMAGE} from '@/constants/AppConstants/ICON_IMAGE';
import {Colors} from '@/constants/Colors';
import {Screens} from '@/constants/Screens';
import {NavigationAdapter} from '@/navigation/NavigationAdapter';
import {PrivateRoutes} from '@/navigation/RouteNames';
import {screenLayout} from '@/navigation/screenLayout';
import type {TemplateFolder, TemplateRecord} from './templateFolders';

export interface TemplatesFolderData {
  folder: TemplateFolder;
  /** The analytics name of the list from which the folder was opened. */
  page: string;
  onPress(template: TemplateRecord): void;
  startFromBlankFlow(): void;
}

/**
 * The title is `folderName` if there is one: the folder of all templates shows 'All my templates'.
 * A member's own folder has none and shows its `path`.
 */
export const showTemplatesFolderScreen = (componentId: string, data: TemplatesFolderData) =>
  NavigationAdapter.push(componentId, {
    component: screenLayout(
      PrivateRoutes.TemplatesFolder,
      {data},
      {
        layout: {componentBackgroundColor: Colors.WHITE._ONE},
        topBar: {
          visible: true,
          animate: true,
          elevation: 2,
          title: {text: data.folder.folderName ?? data.folder.path, ...DESIGN._TITLE},
          leftButtons: [
            {
              id: Screens.COMPOSER.FILES._BACK,
              icon: ICON_IMAGE.NAV_BAR._BACK,
              color: Colors.GREY._TWO,
              testID: 'e2e_rules',
            },
          ],
        },
      },
    ),
  });
