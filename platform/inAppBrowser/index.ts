import * as WebBrowser from 'expo-web-browser';
import type {OpenInAppBrowser} from './types';

// On Android, `toolbarColor` has no effect on the toolbar: the package sets the color of a second toolbar at the
// bottom.
const LOOK: WebBrowser.WebBrowserOpenOptions = {
  toolbarColor: '#131416',
  controlsColor: '#FFFFFF',
  dismissButtonStyle: 'done',
  presentationStyle: WebBrowser.WebBrowserPresentationStyle.FULL_SCREEN,
  showTitle: true,
  enableDefaultShareMenuItem: true,
  enableBarCollapsing: true,
};

export const openInAppBrowser: OpenInAppBrowser = async (address, {isArticle = false} = {}) => {
  await WebBrowser.openBrowserAsync(address, {...LOOK, readerMode: isArticle});
};
