import {openTab} from '../openTab.web';

export const openInAppBrowser = async (address: string) => openTab(address);
