/*
 * Shows the small sheets and alerts used while pricing a file: choosing a unit, editing the
 * discount or the tax, and asking for a recipient. Discount and tax share one path, in which the
 * saved value is read from the file's vendorProposal and loaded into the matching store of
 * rootStore when the overlay is set up. The unit sheet and the alert keep no state and answer
 * through callbacks.
 */
import type {NonRealmWorkspaceFile} from '@/model/entities/NonRealmWorkspaceFile';
import {ActionSheetPresenter} from '@/navigation/ActionSheetPresenter';
import {NavigationAdapter} from '@/navigation/NavigationAdapter';
import {PrivateRoutes} from '@/navigation/RouteNames';
import {showAlert} from '@/platform/dialogs';
import type {BaseGrandTotalStore} from '@/stores/BaseGrandTotalStore';
import {type Amount, type AmountType, configurePayables} from '@/stores/payables';
import {rootStore} from '@/stores/rootStore';
import {PayableController} from './PayableController';

/**
 * The caller gets these words as they stand, while the sheet shows them in lower case: "Hour"
 * appears as "Per hour".
 */
const UNITS = ['Item', 'Hour', 'Day', 'Week', 'Month'];

/** `onSelect` gets an empty text for no unit. */
export const openUnitActionSheet = (unit: string | undefined, onSelect: (unit: string) => void) =>
  ActionSheetPresenter.showActionSheetWithOptions(
    {
      title: 'Unit type',
      options: [
        ...UNITS.map(value => ({title: `Per ${value.toLowerCase()}`, value})),
        ...(unit ? [{title: 'Select none', value: '', isDestructive: true}] : []),
      ],
    },
    ({value}) => onSelect(value),
  );

interface Adjustment {
  value?: Amount | null;
  type?: AmountType;
}

function editAdjustment(
  screen: typeof PrivateRoutes.Discount | typeof PrivateRoutes.EditTax,
  store: BaseGrandTotalStore,
  file: NonRealmWorkspaceFile,
  {value, type = 'absolute'}: Adjustment,
) {
  configurePayables(PayableController);
  return ActionSheetPresenter.showActionSheetOverlay({
    screen,
    // The stores are shared by all files, so each opening has to set every one of these values, or
    // those of the file before would remain.
    setParams() {
      store.setDismissType(NavigationAdapter.ORDER._DISMISS_OVERLAY);
      store.setFileId(file.id);
      // A saved 0 counts as a value and can be deleted; only null and undefined hide the trash.
      store.setShowTrash(value !== null && value !== undefined);
      store.setTotalPrice(file.getSubtotalPrice() ?? 0);
      // The type is handed over before the value. Its promise is not awaited, so the next line
      // runs without waiting for it to settle.
      void store.setTypeWrapper(type, true);
      store.setDefaultValueWrapper(value);
    },
  });
}

export function editDiscount(file: NonRealmWorkspaceFile) {
  // A file without a vendorProposal gives undefined twice, which opens an empty sheet of type
  // 'absolute'.
  const {discount: value, discountType: type} = file.vendorProposal ?? {};
  return editAdjustment(PrivateRoutes.Discount, rootStore.discountStore, file, {value, type});
}

export function editTax(file: NonRealmWorkspaceFile) {
  const {tax: value, taxType: type} = file.vendorProposal ?? {};
  return editAdjustment(PrivateRoutes.EditTax, rootStore.taxStore, file, {value, type});
}

export const showAddRecipientAlert = (fileType: string, onPress: () => void) =>
  showAlert(
    `Who should receive this ${fileType}?`,
    `\nIn order to attach this ${fileType} you’ll need to add a billable client. Don’t worry we won’t send anything just yet.`,
    [{text: 'Cancel'}, {text: 'Add client', onPress}],
  );
