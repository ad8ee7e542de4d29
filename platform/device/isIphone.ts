import {settings} from '../settings';

/** In a browser, the app behaves like the Android build, unless a test sets `platform` to "ios". */
export const isIphoneWanted = settings.platform === 'ios';
