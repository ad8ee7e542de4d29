import {settings} from '../settings';

/** In the browser the app is the Android build; a test may ask for the other. */
export const isIphoneWanted = settings.platform === 'ios';
