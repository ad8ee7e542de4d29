import {Navigation} from '../navigation';
import type {Options} from '../navigation/types';
import type {CropOptions, CropRect, Photo} from './types';

const SCREEN = 'platform/crop';

/** Lets the member choose the part of a picture, and cuts it out. */
export async function crop(options: CropOptions): Promise<Photo> {
  const rect = await chooseRect(options);
  const {cutOut} = await import('./cutOut');
  return {...(await cutOut(options, rect)), cropRect: rect};
}

function chooseRect(options: CropOptions) {
  Navigation.registerComponent(SCREEN, () => import('./CropScreen').then(module => module.CropScreen));
  return new Promise<CropRect>((resolve, reject) => {
    const onEnd = (rect?: CropRect) => (rect ? resolve(rect) : reject({isCancelled: true}));
    const screen: Options = {
      layout: {backgroundColor: '#131416'},
      topBar: {visible: false},
      statusBar: {style: 'light', backgroundColor: '#131416'},
    };
    Navigation.showModal({component: {name: SCREEN, passProps: {...options, onEnd}, options: screen}}).catch(reject);
  });
}
