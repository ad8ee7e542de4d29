import {Navigation} from '../navigation';
import type {Options} from '../navigation/types';
import type {CropOptions, CropRect, Photo} from './types';

const SCREEN = 'platform/crop';

/**
 * Lets the member choose the part of a picture, and cuts it out, which takes a phone seconds. The screen stays for as
 * long: whoever saves the form below it right afterwards saves the picture, too.
 */
export function crop(options: CropOptions) {
  Navigation.registerComponent(SCREEN, () => import('./CropScreen').then(module => module.CropScreen));
  return new Promise<Photo>((resolve, reject) => {
    const onChosen = async (rect: CropRect, componentId: string) => {
      const cut = import('./cutOut').then(async ({cutOut}) => ({...(await cutOut(options, rect)), cropRect: rect}));
      await Promise.allSettled([cut]);
      if (!Navigation.presentationOf(componentId)) return; // the member has changed their mind
      resolve(cut);
      await Navigation.dismissModal(componentId);
    };
    const onGone = () => reject({isCancelled: true}); // does nothing once there is a picture
    const screen: Options = {
      layout: {backgroundColor: '#131416'},
      topBar: {visible: false},
      statusBar: {style: 'light', backgroundColor: '#131416'},
    };
    const passProps = {...options, onChosen, onGone};
    Navigation.showModal({component: {name: SCREEN, passProps, options: screen}}).catch(reject);
  });
}
