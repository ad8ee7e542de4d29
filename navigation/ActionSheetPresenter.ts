/*
 * Opens action sheets in three ways: as an overlay, as a modal or as a light box. A menu of
 * options is turned into rows for the list picker, which is itself shown as an overlay. The layout
 * comes from `sheetLayout` together with one of the option sets at the end of the file. A choice
 * travels back through the `callBack` of its row to the caller's callback.
 */
import {DESIGN} from '@/constants/AppConstants/DESIGN';
import {Colors} from '@/constants/Colors';
import type {EventOf} from '@/core/AppEvents';
import {wait} from '@/core/wait';
import type {ListPickerData, ListPickerRow} from '@/navigation/ListPickerData';
import {NavigationAdapter} from '@/navigation/NavigationAdapter';
import {PublicRoutes} from '@/navigation/RouteNames';
import type {DataOf, RouteName, SheetArguments} from '@/navigation/ScreenProps';
import {sheetLayout} from '@/navigation/screenLayout';
import {IS_ANDROID} from '@/platform/device';
import type {Options} from '@/platform/navigation/types';

interface SheetDescriptor<Name extends RouteName> {
  screen: Name;
  /**
   * Runs just before the overlay is shown. `showActionSheetModal` doesn't call it.
   */
  setParams?(): void;
}

/** `type` tells the sheet how to close itself. */
export interface SheetData {
  type?: string;
}

/**
 * An option without `callBack`, since the presenter supplies that function itself.
 */
type OptionRecord = Partial<Omit<ListPickerRow, 'callBack'>> & {title: string};

interface OptionsMenu<Option extends string | OptionRecord> {
  title?: string;
  options: Option[];
  /**
   * Counts from 0 in `options`. It is the way to mark an option that is a plain text.
   */
  destructiveButtonIndex?: number;
  analytics?: ListPickerData['analytics'];
}

const MENU_ANALYTICS = {mainEvent: 'load', eventName: 'action_sheet', pageName: 'Action Sheet Screen'};

/** Two calls for the same sheet in quick succession open it once. */
export const ActionSheetPresenter = {
  async showActionSheetOverlay<Name extends RouteName>(
    {screen, setParams}: SheetDescriptor<Name>,
    ...[data]: SheetArguments<Name>
  ): Promise<void> {
    setParams?.();
    await NavigationAdapter.showOverlay({component: sheetLayout(screen, data, overlayOptions)});
  },

  showListPicker(data: ListPickerData): Promise<void> {
    const type = NavigationAdapter.ORDER._LIGHT_BOX;
    // `type` is added to a copy and comes last, so it replaces any type in `data`, and the
    // caller's object isn't touched.
    return ActionSheetPresenter.showActionSheetOverlay({screen: PublicRoutes.ActionSheetListPicker}, {...data, type});
  },

  /** Also writes `type` into the caller's `data` object. */
  showActionSheetModal<Name extends RouteName>(
    {screen}: SheetDescriptor<Name>,
    data: DataOf<Name> & SheetData,
  ): Promise<void> {
    // Must be set before the layout is built, because the sheet receives this same object.
    data.type = NavigationAdapter.ORDER._MODAL;
    return NavigationAdapter.showModal({
      stack: {children: [{component: sheetLayout(screen, data, sheetModalOptions)}]},
    });
  },

  showActionSheetWithOptions<Option extends string | OptionRecord>(
    {title, options, destructiveButtonIndex, analytics = MENU_ANALYTICS}: OptionsMenu<Option>,
    callback: (option: Option, index: number) => void,
  ): Promise<void> {
    return ActionSheetPresenter.showListPicker({
      title,
      isBigHeader: false,
      analytics,
      // The rows are built anew on each call, so later changes to the `options` array show up in
      // them.
      getData: () =>
        options.map((option, position) => ({
          ...rowOf(option),
          isDestructive: rowOf(option).isDestructive || position === destructiveButtonIndex,
          // The index comes from the picker, while `option` is the one this row was built from.
          callBack: async index => {
            // An option with `opensNothing` skips the delay, so its callback runs at once.
            if (!rowOf(option).opensNothing) await wait(500); // the sheet must close before another one opens
            callback(option, index);
          },
        })),
    });
  },

  showDateFakeActionSheet(
    eventToEmit: EventOf<string> | EventOf<Date>,
    title: string,
    value: unknown,
    returnDefaultDate?: boolean,
  ) {
    return showLightBox(PublicRoutes.FakeDateActionSheet, {eventToEmit, title, value, returnDefaultDate});
  },

  showTimeFakeActionSheet(eventToEmit: EventOf<string>, title: string, value: unknown) {
    return showLightBox(PublicRoutes.FakeTimeActionSheet, {eventToEmit, title, value});
  },
};

function rowOf(option: string | OptionRecord): Omit<ListPickerRow, 'callBack'> {
  // A text becomes a row with nothing but a title.
  if (typeof option === 'string') return {title: option};
  const {title, icon, isDestructive, isSelected, opensNothing, extraTextBelow, testID} = option;
  // Fields are picked by name, so that extras on the caller's object, such as an `onPress`, don't
  // end up in the row. A new row field must be added both here and in the line above.
  return {title, icon, isDestructive, isSelected, opensNothing, extraTextBelow, testID};
}

/**
 * Both date and time sheets close on a tap outside them, and take their arguments in a single
 * `data` prop.
 */
const showLightBox = (
  screen: typeof PublicRoutes.FakeDateActionSheet | typeof PublicRoutes.FakeTimeActionSheet,
  data: DataOf<typeof screen>,
) =>
  NavigationAdapter.showLightBox(
    {screen, passProps: {data}, style: {tapBackgroundToDismiss: true}},
    {animateIn: 'fadeInUp', animateOut: 'fadeOutDown'},
  );

/**
 * Defined after the presenter, which works because it is read only when a sheet is opened.
 */
const overlayOptions: Options = {
  layout: {componentBackgroundColor: Colors._TRANSPARENT},
  overlay: {interceptTouchOutside: true, handleKeyboardEvents: true},
};

/**
 * The transparent background and the presentation style keep the screen below visible. The sheet
 * fades in and out over 300 ms, and the fade in waits until the sheet has rendered.
 */
const sheetModalOptions: Options = {
  modalPresentationStyle: IS_ANDROID ? 'overCurrentContext' : 'overFullScreen',
  statusBar: DESIGN.STATUS_BAR._DARK,
  layout: {componentBackgroundColor: Colors._TRANSPARENT},
  animations: {
    showModal: {waitForRender: true, alpha: {from: 0, to: 1, duration: 300}},
    dismissModal: {alpha: {from: 1, to: 0, duration: 300}},
  },
  popGesture: false,
  topBar: {visible: false, animate: false},
};
