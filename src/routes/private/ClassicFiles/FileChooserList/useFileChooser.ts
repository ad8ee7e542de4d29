/*
 * Holds the state of the library chooser: the rows, the marked entries, and whether a refresh or a
 * crop is running. The caller supplies the data and the callbacks. With `selectMultiple` false, a
 * tap goes through `chooseOne` to `callback`; otherwise taps toggle marks, and `onDone` passes
 * them to `onFilesChosen`. Choosing doesn't close the screen here, but the callbacks get its
 * `componentId`.
 */
import {useState} from 'react';
import {Colors} from '@/constants/Colors';
import {Screens} from '@/constants/Screens';
import {cropCoverImage} from '@/controllers/Photos/cropCoverImage';
import {notifyPhotoFailure} from '@/controllers/Photos/notifyPhotoFailure';
import {tryAndLog} from '@/core/tryAndLog';
import {CompanyController} from '@/model/controllers/CompanyController';
import type {NonRealmAsset} from '@/model/entities/NonRealmAsset';
import type {NonRealmCoverImage} from '@/model/entities/NonRealmCoverImage';
import {Navigation} from '@/navigation/Navigation';
import {NavigationAdapter} from '@/navigation/NavigationAdapter';
import {useNavigationScreen} from '@/src/app/Components/screens/useNavigationScreen';
import {type Entry, libraryRows} from './libraryRows';

export interface FileChooserData {
  imageDataSource(): NonRealmCoverImage[];
  fileDataSource?(): NonRealmAsset[];
  /**
   * If false, the first tap chooses an entry, and `callback` gets it. Otherwise the member marks several entries, and a
   * button passes them to `onFilesChosen`.
   */
  selectMultiple?: boolean;
  callback?(entry: Entry, componentId: string): void;
  onFilesChosen?(chosen: {type: string; item: {files: Entry[]; images: Entry[]}}, componentId: string): void;
  /** If only one image can be chosen, it's cropped to this size before `callback` gets it. */
  imageCropParams?: {width?: number; height?: number; downloadFullImage?: boolean};
  /**
   * These entries are marked when the screen opens. They are read in the first render only, so a
   * later change in the source has no effect on the marks.
   */
  selectedFiles?(): Entry[];
  selectedImages?(): Entry[];
  isModal?: boolean;
}

const {_BACK, _CLOSE} = Screens.COMPOSER.LIBRARY_FILES;
const BAR_BEHIND_VEIL = 'rgb(123,123,124)';

const analytics = {pageName: 'File Chooser List View'};

export function useFileChooser(componentId: string, data: FileChooserData) {
  // Without a `fileDataSource` the library has images only. This runs for the first render and
  // again after a successful refresh.
  const readRows = () => libraryRows(data.fileDataSource?.() ?? [], data.imageDataSource());
  const [rows, setRows] = useState(readRows);
  const [marked, setMarked] = useState<Entry[]>(() => [
    ...(data.selectedFiles?.() ?? []),
    ...(data.selectedImages?.() ?? []),
  ]);
  const [isRefreshing, setRefreshing] = useState(false);
  const [isCropping, setCropping] = useState(false);

  /** 'AA14' only appears in the log, to show which screen closed the modal. */
  const close = () =>
    data.isModal ? NavigationAdapter.dismissModal(componentId, 'AA14') : NavigationAdapter.pop(componentId);
  useNavigationScreen(componentId, analytics, close, buttonId => {
    if (buttonId === _BACK || buttonId === _CLOSE) close();
  });

  const files = marked.filter(({type}) => type === 'file');
  const images = marked.filter(({type}) => type === 'image');
  // Files are numbered before images, whatever the order of the taps: after tapping an image and
  // then a file, the file is 1 and the image is 2.
  const numbered = [...files, ...images].map(({item}) => item.id);

  // Entries are compared by id, because `libraryRows` builds new entry objects on each call and
  // the entries marked at the start come from another source.
  const mark = (entry: Entry) =>
    setMarked(
      numbered.includes(entry.item.id) ? marked.filter(({item}) => item.id !== entry.item.id) : [...marked, entry],
    );

  async function chooseOne(entry: Entry) {
    const {width, height, downloadFullImage} = data.imageCropParams ?? {};
    // Cropping needs an image and both sizes. A size of 0 counts as missing, and the entry then
    // goes to `callback` unchanged.
    if (entry.type === 'file' || !width || !height) return data.callback?.(entry, componentId);

    const cover = (isCovered: boolean) => {
      setCropping(isCovered);
      // The veil lies inside the screen's own view, so the top bar has to be darkened and restored
      // separately.
      const color = isCovered ? BAR_BEHIND_VEIL : Colors.WHITE._ONE;
      Navigation.mergeOptions(componentId, {topBar: {background: {color}}});
    };
    cover(true);
    try {
      const croppedImage = await cropCoverImage(entry.item, {width, height, downloadFullImage});
      data.callback?.({...entry, croppedImage}, componentId);
    } catch (error) {
      // `callback` doesn't get the image if cropping fails. The `finally` block lifts the veil in
      // both cases, so the screen can be used again.
      notifyPhotoFailure(error);
    } finally {
      cover(false);
    }
  }

  return {
    rows,
    isRefreshing,
    isCropping,
    canMarkSeveral: data.selectMultiple !== false,
    count: marked.length,
    /** The position of an entry among the marked ones, starting at 1. */
    numberOf: ({item}: Entry) => numbered.indexOf(item.id) + 1 || undefined,
    onPress: (entry: Entry) => (data.selectMultiple === false ? void chooseOne(entry) : mark(entry)),
    // A single marked file makes the type 'file', even next to images: one file and two images
    // give 'file', with both lists in `item`.
    onDone: () => data.onFilesChosen?.({type: files.length ? 'file' : 'image', item: {files, images}}, componentId),

    async onRefresh() {
      setRefreshing(true);
      // The old rows stay if the update fails. The marks aren't touched by a refresh.
      if (await tryAndLog('Refreshing the library', CompanyController.updateCurrentCompany)) setRows(readRows());
      setRefreshing(false);
    },
  };
}
