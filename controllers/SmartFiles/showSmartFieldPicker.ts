/*
 * Opens a modal list of smart fields and reports either the chosen field or the label for a new
 * one to the caller. Both outcomes go through the same wrapper, which then dismisses the modal.
 */
import {Colors} from '@/constants/Colors';
import {Screens} from '@/constants/Screens';
import {NavigationAdapter} from '@/navigation/NavigationAdapter';
import {openModal} from '@/navigation/openModal';
import {PrivateRoutes} from '@/navigation/RouteNames';
import type {SmartFieldChoice} from '@/src/routes/private/Search/SmartFieldPicker/fieldSections';

interface FieldPicker {
  smartFields?: readonly SmartFieldChoice[];
  /** The title above the list. */
  text?: string;
  onPressItem?(field: SmartFieldChoice): void;
  onCreate?(label: string): void;
}

/** Smart fields fill in data of the project and the client in a contract. */
export function showSmartFieldPicker({smartFields = [], text, onPressItem, onCreate}: FieldPicker) {
  // Hands the value to the callback first and then closes the picker, whose id arrives as the
  // second argument. Without a callback, a choice just closes the picker.
  const closing =
    <Value>(choose?: (value: Value) => void) =>
    (value: Value, pickerId: string) => {
      choose?.(value);
      NavigationAdapter.dismissModal(pickerId, 'smart field picker');
    };
  return openModal({
    name: PrivateRoutes.SmartFieldPicker,
    title: text,
    passProps: {data: {smartFields, selectItem: closing(onPressItem), onCreate: closing(onCreate)}},
    closeId: Screens.NEW.USER.ATTACH._CLOSE,
    options: {
      modalPresentationStyle: 'pageSheet',
      layout: {componentBackgroundColor: Colors.WHITE._ONE},
      topBar: {noBorder: true, elevation: 0},
    },
  });
}
