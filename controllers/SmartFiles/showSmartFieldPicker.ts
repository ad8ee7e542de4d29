import {Colors} from '@/constants/Colors';
import {Screens} from '@/constants/Screens';
import {NavigationAdapter} from '@/navigation/NavigationAdapter';
import {openModal} from '@/navigation/openModal';
import {PrivateRoutes} from '@/navigation/RouteNames';
import type {SmartFieldChoice} from '@/src/routes/private/Search/SmartFieldPicker/fieldSections';

interface FieldPicker {
  smartFields?: readonly SmartFieldChoice[];
  /** Over the list. */
  text?: string;
  onPressItem?(field: SmartFieldChoice): void;
  /** The member wants one of their own. */
  onCreate?(label: string): void;
}

/** The texts that a contract can take from project and client. It closes with the choice. */
export function showSmartFieldPicker({smartFields = [], text, onPressItem, onCreate}: FieldPicker) {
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
