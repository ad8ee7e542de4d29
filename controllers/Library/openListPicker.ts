/*
 * Shows a list to choose from, under a top bar with the given title. Whether there is a
 * `componentId` decides three things at once: push or modal, the `isModal` flag, which overrides
 * one in `data`, and the kind of leave button.
 */
import {DESIGN} from '@/constants/AppConstants/DESIGN';
import {Screens} from '@/constants/Screens';
import {leaveButton} from '@/navigation/leaveButton';
import {pushOrShow} from '@/navigation/pushOrShow';
import {PrivateRoutes} from '@/navigation/RouteNames';
import type {DataOf} from '@/navigation/ScreenProps';

/**
 * Derived from the route, so it follows the screen's props.
 */
export type ChooserData = DataOf<typeof PrivateRoutes.FileChooserList>;

/** The list is pushed onto the screen `componentId`, or opens in a modal without it. */
export const openListPicker = (title: string, data: ChooserData, componentId?: string) =>
  pushOrShow(componentId, {
    name: PrivateRoutes.FileChooserList,
    passProps: {data: {...data, isModal: !componentId}},
    options: {
      modalPresentationStyle: 'fullScreen',
      topBar: {
        visible: true,
        title: {text: title, ...DESIGN._TITLE},
        leftButtons: [{...leaveButton(!!componentId, Screens.COMPOSER.LIBRARY_FILES), testID: 'e2e_rules'}],
      },
    },
  });
