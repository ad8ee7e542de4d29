/** A tab of its own, without a way back into the app's window. */
export const openInAppBrowser = async (address: string) => void open(address, '_blank', 'noopener');
