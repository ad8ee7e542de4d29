/** For tests. */
export const openedPages: string[] = [];

export const openInAppBrowser = async (address: string) => void openedPages.push(address);
