import {Navigation} from '../navigation';
import type {Options} from '../navigation/types';
import type {CropOptions, CropRect, Photo} from './types';

const SCREEN = 'platform/crop';

/**
 * Lets the member crop an image. A phone needs seconds to cut it out, and the screen stays open until then. Otherwise
 * the member could save the form below before it has the new image.
 */
export function crop(options: CropOptions) {
  Navigation.registerComponent(SCREEN, () => import('./CropScreen').then(module => module.CropScreen));
  return new Promise<Photo>((resolve, reject) => {
    const onChosen = async (rect: CropRect, componentId: string) => {
      const cut = import('./cutOut').then(async ({cutOut}) => ({...(await cutOut(options, rect)), cropRect: rect}));
      await Promise.allSettled([cut]);
      if (!Navigation.presentationOf(componentId)) return; // the member has closed the screen in the meantime
      resolve(cut);
      await Navigation.dismissModal(componentId);
    };
    const onGone = () => reject({isCancelled: true}); // has no effect when the promise is already resolved
    const screen: Options = {
      layout: {backgroundColor: '#131416'},
      topBar: {visible: false},
      statusBar: {style: 'light', backgroundColor: '#131416'},
    };
    const passProps = {...options, onChosen, onGone};
    Navigation.showModal({component: {name: SCREEN, passProps, options: screen}}).catch(reject);
  });
}
