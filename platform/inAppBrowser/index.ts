import * as WebBrowser from 'expo-web-browser';

/** Shows a page over the app; closing it leads back. */
export const openInAppBrowser = async (address: string) => void (await WebBrowser.openBrowserAsync(address));
