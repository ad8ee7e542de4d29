/*
 * Supplies the item list with its rows, their edits and the actions behind its buttons. Unsaved
 * texts live in useEditedRows, and editsOf tells it how to save each kind of row. Adding and
 * deleting run under a loading overlay and, only if they succeed, announce the new counts.
 * Pictures take their own path, and a ref tracks whether one is being saved.
 */
import {useEffect, useRef} from 'react';
import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {EVENT} from '@/constants/AppConstants/EVENT';
import {FILE} from '@/constants/AppConstants/FILE';
import {FILE_DELETION} from '@/constants/AppConstants/FILE_DELETION';
import {PayableController} from '@/controllers/ClassicFiles/PayableController';
import {openAddItem, openServiceImageFullView} from '@/controllers/ClassicFiles/payableScreens';
import {linePrice} from '@/controllers/ClassicFiles/pricingEdits';
import {requestWithLoadingOverlay} from '@/controllers/ClassicFiles/requestWithLoadingOverlay';
import {AppEventBus} from '@/core/AppEventBus';
import {getInvoiceContentText} from '@/core/common/counts';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import {CompanyController} from '@/model/controllers/CompanyController';
import type {ItemRow} from '@/model/entities/itemEntry';
import type {NonRealmPackageService} from '@/model/entities/NonRealmPackageService';
import type {NonRealmWorkspaceFile} from '@/model/entities/NonRealmWorkspaceFile';
import {ActionSheetPresenter} from '@/navigation/ActionSheetPresenter';
import {dismissKeyboard} from '@/platform/keyboard';
import {useOnMount} from '@/src/app/Components/screens/useOnMount';
import {payableNames} from '../payableNames';
import {useEditedRows} from '../useEditedRows';
import {usePricingScreen} from '../usePricingScreen';

/** With up to this many rows, the last one is visible without scrolling. */
const FEW = 3;

/**
 * Picks one of three deletions. A package "p1" sends its id as packageId and has no serviceId. An
 * item "s1" inside it sends both ids, and an item outside a package sends its serviceId with
 * packageId undefined.
 */
function deletionOf(fileId: string, {type, val: {id}, packageId}: ItemRow) {
  if (type === FILE._PACKAGE) return {type: FILE_DELETION._PACKAGE, fileId, packageId: id};
  return {type: packageId ? FILE_DELETION._ITEM : FILE_DELETION._SINGLE_ITEM, fileId, packageId, serviceId: id};
}

export function useItemList(componentId: string, file: NonRealmWorkspaceFile) {
  const {rows: edited, close, listProps, saveRestored, showEnd} = useEditedRows(componentId, file.id);
  const {type, title, screens, pages} = payableNames(file);
  const fileId = file.id;
  const isSavingPicture = useIsSavingPicture();

  const items = file.getItems();
  // Follows the order of arrayObj, which ItemList reads back with Object.keys. This holds as long
  // as the keys don't look like whole numbers, since JavaScript puts those first. A file without
  // items gives an empty map and so the empty state.
  const rows = Object.fromEntries(items?.arrayObj.map(key => [key, items.keyObj[key]]) ?? []);

  // The save function of an item also sends a price, worked out by linePrice from the edits it is
  // given at that moment, so the price matches the edited row and not the stored one. A package is
  // sent without a price.
  const editsOf = ({type: kind, val, packageId}: ItemRow) =>
    edited.of(
      val,
      (changes, row) =>
        kind === FILE._PACKAGE
          ? PayableController.updatePackage({fileId, entity: val, edited: changes})
          : PayableController.updateService({
              fileId,
              packageId,
              entity: val,
              edited: changes,
              price: linePrice(row, 'price'),
            }),
      file.canEdit(),
    );
  // Goes through all rows and not just the visible ones, because a virtual list doesn't create the
  // cards far from the view. Closing pieces are skipped, as they have nothing to save.
  useOnMount(() => {
    const cards = Object.values(rows).filter(row => row.type !== FILE._PACKAGE_END);
    saveRestored(cards.map(editsOf));
  });

  // Runs after a deletion too, despite the name of the event. It reads the counts from the file
  // when called, so it belongs after the request.
  const showCount = () =>
    void AppEventBus.asyncEmit(
      EVENT.PAYABLE._ITEM_CREATED,
      getInvoiceContentText(file.getNumberOfPackages(), file.getTotalNumberOfItems()),
    );

  // A falsy result ends here, without an announcement or a scroll. The row count includes package
  // cards and closing pieces: a package with one item makes 3 rows and stays put, one with two
  // items makes 4 and scrolls to the end.
  const create = async (action: () => Promise<unknown>) => {
    if (!(await requestWithLoadingOverlay('Adding an item', action, 'oops... failed to create new item'))) return;
    showCount();
    if ((file.getItems()?.arrayObj.length ?? 0) > FEW) showEnd();
  };

  const add = () => {
    QNAnalyticsController.newTrackWithProperties(ANALYTICS_EVENT_NAMES._ACTION, 'add_item', {
      page: pages._PACKAGES_AND_ITEMS,
    });
    dismissKeyboard();
    // The choice screen is opened only if there is a saved package to choose. Its answer comes
    // back as a function and runs through the same create as the direct path below.
    if (CompanyController.getConnectedCompany()?.vendorPackages?.length) {
      return void openAddItem(componentId, file, action => void create(action));
    }
    void create(() => PayableController.createNewCustomItem(fileId));
  };

  // A package takes its contents along, so the rows that carry its id as packageId are collected
  // before the request. Their edits are dropped only after a successful deletion; if it fails, the
  // unsaved texts remain.
  const remove = async (row: ItemRow) => {
    const {id} = row.val;
    const inside = Object.values(rows).filter(({packageId}) => packageId === id);
    const action = () => PayableController.deleteItem(deletionOf(fileId, row));
    if (!(await requestWithLoadingOverlay('Deleting an item', action, 'oops... failed to delete Item'))) return;
    edited.drop([id, ...inside.map(({val}) => val.id)]);
    showCount();
  };

  const {_CLOSE, _CREATE} = screens.ITEM_LIST;
  usePricingScreen(componentId, `${title} Item List Screen View`, _CLOSE, close, {
    // Reads the ref at the time of the press, so the answer is current even though a change of the
    // ref causes no render.
    [_CLOSE]: () => (isSavingPicture.current ? undefined : close()),
    [_CREATE]: add,
  });

  return {
    file,
    rows,
    listProps,
    add,

    editsOf,

    onMenuPress(row: ItemRow) {
      dismissKeyboard();
      const isPackage = row.type === FILE._PACKAGE;
      // Only a package puts its name in the sheet. An empty name becomes undefined, so that the
      // sheet gets no blank title.
      void ActionSheetPresenter.showActionSheetWithOptions(
        {
          title: isPackage ? (row.val as {title?: string}).title || undefined : undefined,
          options: [{title: `Delete ${isPackage ? 'package' : 'item'}`, icon: 'trash', isDestructive: true}],
        },
        () => void remove(row),
      );
    },

    // An item with a saved picture opens the full view, even while another picture is being saved.
    // Choosing a picture for an item without one is ignored during that time.
    onPicturePress(item: NonRealmPackageService, packageId?: string) {
      const place = {fileId, packageId, serviceId: item.id};
      if (item.packageServiceImage) {
        return void openServiceImageFullView(componentId, type, {getItem: () => item, place});
      }
      if (!isSavingPicture.current) {
        void PayableController.selectServiceImage(place, pages._PACKAGES_AND_ITEMS);
      }
    },
  };
}

/**
 * Returns a ref that is true while the new image of an item is being saved. The close button does nothing during this
 * time, but Android's back button still closes the screen.
 */
function useIsSavingPicture() {
  const isSaving = useRef(false);
  // Subscribes once and removes the listener on unmount. The event isn't matched to an item or a
  // file, so the latest news sets the flag for the whole list.
  useEffect(() => {
    const {_PAYABLE_SERVICE_IMAGE_SAVE_PROGRESS: progress} = EVENT.WORKSPACE_FILE;
    const subscription = AppEventBus.instance.addListener(progress, news => {
      isSaving.current = news.isSaving;
    });
    return () => subscription.remove();
  }, []);
  return isSaving;
}
