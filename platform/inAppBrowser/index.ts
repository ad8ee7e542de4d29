import * as WebBrowser from 'expo-web-browser';
import type {OpenInAppBrowser} from './types';

// Android keeps its own bar: the package's Kotlin takes `toolbarColor` for a second, lower one.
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
